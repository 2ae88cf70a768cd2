using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A sprite of which only the middle stretches.</summary>
public sealed class Panel(ElementKit kit) : Element
{
    public Sprite? Sprite { get; set; }

    /// <summary>Size of the corners, compared to how they are drawn.</summary>
    public float Border { get; set; } = 1;

    public Colour Tint { get; set; } = Colour.White;

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "sprite": Sprite = value is string name ? kit.Art.Sprite(name) : null; break;
            case "border": Border = value as float? ?? 1; break;
            case "tint": Tint = value is string tint ? Colour.Parse(tint) : Colour.White; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        if (Sprite is { } sprite) quads.AddSlices(sprite, Frame.OnCanvas, new(Tint.Fade(Frame.Alpha)), Border * Frame.Scale.X);
    }
}
