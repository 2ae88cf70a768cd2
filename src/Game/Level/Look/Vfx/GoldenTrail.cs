using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Vfx;

/// <summary>What flies to the hero draws it behind itself.</summary>
internal static class GoldenTrail
{
    private static readonly Paint Gold = Paint.Light with { Tint = Colour.Parse("#ffd76a80") };

    /// <summary>To be switched on when the flight begins.</summary>
    public static TrailRenderer Of(float width) => new() { IsEnabled = false, Layer = Layers.Glows, Width = width, Paint = Gold };
}
