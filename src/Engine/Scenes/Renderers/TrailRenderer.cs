using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Leaves a tail behind its object that grows thinner and fades. Switched off, it begins anew.</summary>
public sealed class TrailRenderer : Renderer
{
    private const int Points = 12;

    private static readonly float[] Halves = [-1, 1];

    private readonly Vector2[] _points = new Vector2[Points];
    private readonly double[] _times = new double[Points];
    private int _newest = -1, _count;

    /// <summary>Seconds that each piece of it stays.</summary>
    public float Length { get; set; } = .25f;

    public float Width { get; set; } = .2f;

    /// <summary>How far beside its object it begins.</summary>
    public Vector2 Offset { get; init; }

    private Vector2 Place => SceneObject.Position + Offset;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _count = 0;
    }

    protected override void LateUpdate()
    {
        if (Time.Delta == 0 || Time.Elapsed - TimeAt(0) < Length / (Points - 1) && _count > 0) return;
        _newest = (_newest + 1) % Points;
        (_points[_newest], _times[_newest]) = (Place, Time.Elapsed);
        _count = Math.Min(_count + 1, Points);
    }

    protected override void Draw(QuadList quads)
    {
        var (from, side, colour) = (Place, SideAt(-1), Paint.Tint);
        for (var age = 0; age < _count; age++)
        {
            var share = MathF.Max(0, 1 - (float)(Time.Elapsed - TimeAt(age)) / Length);
            var (to, nextSide, nextColour) = (PointAt(age), SideAt(age) * share, Paint.Fade(share).Tint);
            // Each half fades towards its edge, which would else be ragged.
            foreach (var half in Halves)
                quads.Fill(from, from + side * half, to + nextSide * half, to, colour, colour.Fade(0), nextColour.Fade(0), nextColour);
            if (share == 0) return;
            (from, side, colour) = (to, nextSide, nextColour);
        }
    }

    // Across the way from the point before to the one after, so that the pieces join in a bend.
    private Vector2 SideAt(int age)
    {
        var way = PointAt(Math.Max(age - 1, -1)) - PointAt(Math.Min(age + 1, _count - 1));
        return way == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new(-way.Y, way.X)) * Width / 2;
    }

    /// <summary>Where the object was, or with -1 where it is.</summary>
    private Vector2 PointAt(int age) => age < 0 ? Place : _points[(_newest - age + Points) % Points];

    private double TimeAt(int age) => _newest < 0 ? 0 : _times[(_newest - age + Points) % Points];
}
