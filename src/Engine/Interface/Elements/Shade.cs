using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A plain colour, or one that runs into another from top to bottom.</summary>
public sealed class Shade(ElementKit kit) : Element
{
    public Colour Top { get; set; }

    public Colour Bottom { get; set; }

    public float Radius { get; set; }

    public Colour Colour
    {
        set => (Top, Bottom) = (value, value);
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "color" when value is string colour: Colour = Colour.Parse(colour); break;
            case "color" when value is string[] colours: (Top, Bottom) = (Colour.Parse(colours[0]), Colour.Parse(colours[^1])); break;
            case "radius": Radius = value as float? ?? 0; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        var (top, bottom) = (Top.Fade(Frame.Alpha), Bottom.Fade(Frame.Alpha));
        if (Radius > 0) quads.AddRounded(kit.Heavy, Frame.OnCanvas, top, Radius * Frame.Scale.X);
        else quads.Fill(Frame.OnCanvas, top, bottom);
    }
}
