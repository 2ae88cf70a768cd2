using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>One piece of a broken picture.</summary>
public sealed class PieceMovementController(Sprite whole, Vector2[] corners, Vector2 centre) : Renderer
{
    private const float FlyingTime = .3f, LongFlyingTime = .36f, LargeHeight = .7f;
    private const float FadeShare = .7f, LeastAlpha = .1f;
    private const float FootShare = .3f;

    /// <summary>Of the ink along a break, in drawing units.</summary>
    private const float InkWidth = 6;

    /// <summary>Lies over the colours of the whole, which makes it as dark as the ink around it.</summary>
    private static readonly Colour Ink = Colour.Parse("#4A3560");

    private readonly Vector2[][] _breaks = [.. Breaks(whole.Bounds, corners, centre)];

    private Action? _onCompleted;
    private Paint _paint;
    private float _currentTime;

    public Vector2 Speed { get; init; }

    /// <summary>Degrees in a second.</summary>
    public float Spin { get; init; }

    /// <summary>Whether it has come to rest.</summary>
    public bool IsStatic { get; private set; }

    private float Height => (corners.Max(corner => corner.Y) - corners.Min(corner => corner.Y)) / Sprite.UnitsPerCell;

    /// <summary>Whether it belongs to the foot of the whole, which stays where it is.</summary>
    private bool IsBottomFragment => whole.Bounds.Bottom - centre.Y < whole.Bounds.Height * FootShare;

    /// <param name="onCompleted">Told when it lies or is gone, which may be at once.</param>
    public void Run(Action onCompleted)
    {
        (_onCompleted, _paint) = (onCompleted, Paint);
        if (IsBottomFragment) Complete();
    }

    protected override void Animate()
    {
        if (IsStatic || _onCompleted is null) return;
        var flyingTime = Height > LargeHeight ? LongFlyingTime : FlyingTime;
        _currentTime += Time.Delta;
        SceneObject.Position += Speed * Time.Delta;
        SceneObject.Rotation += Spin * Time.Delta;
        if (_currentTime > flyingTime * FadeShare) Paint = _paint.Fade(float.Lerp(LeastAlpha, 1, 1 - _currentTime / flyingTime));
        if (_currentTime < flyingTime) return;
        SceneObject.Destroy();
        Complete();
    }

    protected override void Draw(QuadList quads)
    {
        var place = Matrix3x2.CreateTranslation(-centre) * Sprite.InWorld(SceneObject.ToWorld);
        quads.Add(whole, corners, place, Paint);
        var ink = Paint with { Tint = Ink.Fade(Paint.Tint.Alpha / 255f) };
        foreach (var strip in _breaks) quads.Add(whole, strip, place, ink);
    }

    /// <summary>The rims of a piece where it was broken off.</summary>
    private static IEnumerable<Vector2[]> Breaks(Rect whole, Vector2[] corners, Vector2 centre)
    {
        for (var index = 0; index < corners.Length; index++)
        {
            var (from, to) = (corners[index], corners[(index + 1) % corners.Length]);
            if (!whole.Grow(-1).Contains((from + to) / 2)) continue;   // here the picture ends anyway
            yield return [from, to, Inwards(to), Inwards(from)];
        }

        Vector2 Inwards(Vector2 corner) => corner + (centre - corner) * MathF.Min(1, InkWidth / Vector2.Distance(centre, corner));
    }

    private void Complete()
    {
        IsStatic = true;
        _onCompleted?.Invoke();
    }
}
