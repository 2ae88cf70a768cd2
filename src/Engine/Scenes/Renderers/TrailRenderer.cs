using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Leaves a tail behind its object that grows thinner and fades. Switched off, it begins anew.</summary>
public sealed class TrailRenderer : Renderer
{
    private const int Points = 24;

    private readonly Vector2[] _points = new Vector2[Points];
    private readonly double[] _times = new double[Points];
    private int _newest = -1, _count;

    /// <summary>Seconds that each piece of it stays.</summary>
    public float Length { get; set; } = .25f;

    public float Width { get; set; } = .2f;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _count = 0;
    }

    protected override void LateUpdate()
    {
        if (Time.Delta == 0 || Time.Elapsed - TimeAt(0) < Length / (Points - 1) && _count > 0) return;
        _newest = (_newest + 1) % Points;
        (_points[_newest], _times[_newest]) = (SceneObject.Position, Time.Elapsed);
        _count = Math.Min(_count + 1, Points);
    }

    protected override void Draw(QuadList quads)
    {
        var (from, fromShare) = (SceneObject.Position, 1f);
        for (var age = 0; age < _count && fromShare > 0; age++)
        {
            var (to, toShare) = (PointAt(age), MathF.Max(0, 1 - (float)(Time.Elapsed - TimeAt(age)) / Length));
            DrawPiece(quads, from, to, fromShare, toShare);
            (from, fromShare) = (to, toShare);
        }
    }

    private void DrawPiece(QuadList quads, Vector2 from, Vector2 to, float fromShare, float toShare)
    {
        if (from == to) return;
        var side = Vector2.Normalize(new(from.Y - to.Y, to.X - from.X)) * Width / 2;
        var (near, far) = (Shade(fromShare), Shade(toShare));
        quads.Fill(from - side * fromShare, from + side * fromShare, to + side * toShare, to - side * toShare, near, near, far, far);
    }

    private Colour Shade(float share) => Paint.Tint.Fade(share);

    private Vector2 PointAt(int age) => _points[(_newest - age + Points) % Points];

    private double TimeAt(int age) => _newest < 0 ? 0 : _times[(_newest - age + Points) % Points];
}
