using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A dark sector that covers what has still to pass, and shrinks with the clock.</summary>
public sealed class Pie(ElementKit kit) : Element
{
    public float Part { get; set; }

    public Colour Colour { get; set; }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "part": Part = value as float? ?? 0; break;
            case "color": Colour = value is string colour ? Colour.Parse(colour) : Colour.White; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        var place = Frame.OnCanvas;
        if (Part > 0) quads.AddPie(kit.Heavy, place.Centre, place.Width / 2, 1 - Part, 1, Colour.Fade(Frame.Alpha));
    }
}
