using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Writes a line of text into the world, its middle on the object. Sizes are units of the world.</summary>
public sealed class TextRenderer : Renderer
{
    public string Text { get; set; } = "";

    /// <summary>With colours and pictures in it. Written in place of the text.</summary>
    public RichText? Rich { get; set; }

    public TextStyle? Style { get; set; }

    protected override void Draw(QuadList quads)
    {
        if (Style is not { } style || SceneObject.Scale.Y is var scale && scale == 0) return;
        var first = quads.Count;
        var shown = style with
        {
            Size = style.Size * scale,
            Outline = style.Outline * scale,
            Colour = style.Colour.Fade(Paint.Tint.Alpha / 255f),
            IsInWorld = true,
        };
        if (Rich is not null) quads.Write(Rich, SceneObject.Position, shown);
        else quads.Write(Text, SceneObject.Position, shown);
        if (SceneObject.Rotation != 0) quads.Turn(first, SceneObject.Position, SceneObject.Rotation);
    }
}
