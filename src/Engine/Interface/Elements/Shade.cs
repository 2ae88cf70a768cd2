using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A plain colour, or several that run into each other from top to bottom.</summary>
public sealed class Shade(ElementKit kit) : Element
{
    private Colour[] _colours = [Colour.White];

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
            case "color" when value is string[] colours: _colours = Array.ConvertAll(colours, Colour.Parse); break;
            case "radius": Radius = value as float? ?? 0; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        var place = Frame.OnCanvas;
        if (Radius > 0) quads.AddRounded(kit.Heavy, place, _colours[0].Fade(Frame.Alpha), Radius * Frame.Scale.X);
        else if (_colours.Length == 1) quads.Fill(place, _colours[0].Fade(Frame.Alpha));
        for (var band = 0; band < _colours.Length - 1; band++)
        {
            var height = place.Height / (_colours.Length - 1);
            quads.Fill(place with { Y = place.Y + band * height, Height = height },
                _colours[band].Fade(Frame.Alpha), _colours[band + 1].Fade(Frame.Alpha));
        }
    }
}
