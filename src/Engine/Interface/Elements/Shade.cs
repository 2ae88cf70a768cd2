using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A plain colour, or several that run into each other from top to bottom.</summary>
public sealed class Shade(ElementKit kit) : Element
{
    private Colour[] _colours = [default];

    public float Radius { get; set; }

    public Colour Colour
    {
        set => _colours = [value];
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "color" when value is string colour: Colour = Colour.Parse(colour); break;
            case "color" when value is string[] colours: _colours = [.. colours.Select(Colour.Parse)]; break;
            case "radius": Radius = value as float? ?? 0; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        var (place, bands) = (Frame.OnCanvas, Math.Max(1, _colours.Length - 1));
        if (Radius > 0) quads.AddRounded(kit.Heavy, place, _colours[0].Fade(Frame.Alpha), Radius * Frame.Scale.X);
        else
            for (var (band, height) = (0, place.Height / bands); band < bands; band++)
                quads.Fill(new(place.X, place.Y + band * height, place.Width, height), ColourAt(band), ColourAt(band + 1));
    }

    private Colour ColourAt(int index) => _colours[Math.Min(index, _colours.Length - 1)].Fade(Frame.Alpha);
}
