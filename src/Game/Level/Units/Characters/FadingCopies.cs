using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Characters;

/// <summary>A figure of which copies can be left behind.</summary>
internal interface ICopiedFigure
{
    Pose MakePose();

    /// <summary>Puts the figure as it is into a pose of the same kind, and tells where to draw it.</summary>
    (Rig Rig, Matrix3x2 Place) CopyTo(Pose pose);
}

/// <summary>Copies that a figure leaves on its way when it is faster than anybody walks.</summary>
internal sealed class FadingCopies
{
    private const float Gap = .04f, FadeSeconds = .24f;

    /// <summary>Nobody walks so far within a gap, and only who vanishes here and appears there goes further.</summary>
    private const float LeastWay = .4f, MostWay = 2;

    private readonly Copy[] _copies = new Copy[7];
    private readonly ICopiedFigure _figure;
    private Vector2 _last;
    private float _sinceLast;
    private int _next;

    public FadingCopies(ICopiedFigure figure)
    {
        _figure = figure;
        for (var index = 0; index < _copies.Length; index++) _copies[index] = new(figure.MakePose()) { Age = FadeSeconds };
    }

    /// <summary>Counts the way from here on.</summary>
    public void Begin(Vector2 place) => (_last, _sinceLast) = (place, 0);

    public void Fade(float seconds)
    {
        foreach (var copy in _copies) copy.Age += seconds;
        _sinceLast += seconds;
    }

    public void Follow(Vector2 place)
    {
        if (_sinceLast < Gap) return;
        if (Vector2.Distance(place, _last) is > LeastWay and < MostWay) Leave(_copies[_next++ % _copies.Length]);
        Begin(place);
    }

    public void Draw(QuadList quads, Paint paint)
    {
        foreach (var copy in _copies)
            if (copy.Age < FadeSeconds) copy.Rig!.Draw(quads, copy.Pose, copy.Place, paint.Fade(.5f * (1 - copy.Age / FadeSeconds)));
    }

    private void Leave(Copy copy)
    {
        (copy.Rig, copy.Place) = _figure.CopyTo(copy.Pose);
        copy.Age = 0;
    }

    private sealed class Copy(Pose pose)
    {
        public Pose Pose => pose;

        public Rig? Rig { get; set; }

        public Matrix3x2 Place { get; set; }

        public float Age { get; set; }
    }
}
