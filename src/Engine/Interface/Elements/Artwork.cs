using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A picture made by code: a scene that covers its place, or whatever else is to be drawn there.</summary>
public sealed class Artwork(ElementKit kit) : Element
{
    private float _shift;

    /// <summary>A scene that covers it, cropped where it is too large.</summary>
    public Sprite? Backdrop { get; set; }

    /// <summary>Draws more. Gets the frame of the element.</summary>
    public Action<QuadList, Frame>? Painting { get; set; }

    protected internal override void Take(string property, object? value)
    {
        if (property == "shift") _shift = value as float? ?? 0;
        else if (property != "source") base.Take(property, value);
        else if (value is string source && source.StartsWith("scenes/")) Backdrop = kit.Art.Sprite(source.Split(',')[0]);
    }

    protected override void DrawSelf(QuadList quads)
    {
        var place = Frame.OnCanvas;
        if (Backdrop is { } scene)
        {
            var size = new Vector2(scene.Bounds.Width, scene.Bounds.Height);
            size *= MathF.Max(place.Width / size.X, place.Height / size.Y);
            quads.PushClip(place);
            var most = MathF.Max(0, size.X - place.Width) / 2;   // no edge may come into view
            var middle = place.Centre + new Vector2(Math.Clamp(_shift * Frame.Scale.X, -most, most), 0);
            quads.Add(scene, Rect.Around(middle, size.X, size.Y), Paint.Plain.Fade(Frame.Alpha));
            quads.PopClip();
        }
        Painting?.Invoke(quads, Frame);
    }
}
