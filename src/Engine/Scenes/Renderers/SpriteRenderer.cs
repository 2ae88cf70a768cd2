using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Shows a picture.</summary>
public sealed class SpriteRenderer : Renderer
{
    /// <summary>Its name in the art. Templates have no art at hand, so they give this.</summary>
    public string? Picture { get; init; }

    public Sprite? Sprite { get; set; }

    protected override void Draw(QuadList quads)
    {
        if (Sprite is { } sprite) quads.Add(sprite, Drawing.Sprite.InWorld(SceneObject.ToWorld), Paint);
    }

    [Inject]
    private void Find(ArtLibrary? art)
    {
        if (Picture is not null) Sprite ??= art!.Sprite(Picture);
    }
}
