using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Shows a line between two points of the world, plain or with a picture stretched along it.</summary>
public sealed class LineRenderer : Renderer
{
    public string? Picture { get; init; }

    public Sprite? Sprite { get; set; }

    public Vector2 From { get; set; }

    public Vector2 To { get; set; }

    public float Width { get; set; } = .1f;

    protected override void Draw(QuadList quads)
    {
        if (Sprite is { } sprite) quads.Line(sprite, From, To, Width, Paint);
        else quads.Line(From, To, Width, Paint.Tint);
    }

    [Inject]
    private void Find(ArtLibrary? art)
    {
        if (Picture is not null) Sprite ??= art!.Sprite(Picture);
    }
}
