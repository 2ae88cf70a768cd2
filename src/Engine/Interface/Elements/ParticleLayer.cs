using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Shows effects in its middle, over what lies below it.</summary>
public sealed class ParticleLayer : Element
{
    private const float PixelsPerCell = 85;   // as large as in a fight

    private readonly ParticleField _particles = new();

    /// <param name="fromMiddle">In pixels, y down.</param>
    public void Play(Effect effect, float scale = 1, Vector2 fromMiddle = default) =>
        _particles.Play(effect, new Vector2(fromMiddle.X, -fromMiddle.Y) / PixelsPerCell, scale: scale);

    protected override void ArrangeContent(in Frame inner)
    {
        _particles.Update(Canvas.Step);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        var (middle, size) = (Frame.OnCanvas.Centre, PixelsPerCell * Frame.Scale.X);
        _particles.Draw(quads, new Matrix3x2(size, 0, 0, -size, middle.X, middle.Y));
    }
}
