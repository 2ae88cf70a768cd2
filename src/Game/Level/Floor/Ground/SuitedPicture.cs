using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Lets a thing look as it does on floors like this one, where the art has such a picture of it: "…/Banner#Royal".</summary>
internal sealed class SuitedPicture : SceneComponent
{
    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly LevelGround _ground = null!;

    protected override void OnCreated()
    {
        foreach (var shown in SceneObject.FindAllBelow<SpriteRenderer>(inactive: true))
            if ($"{shown.Picture}#{_ground.Look.Tiles}" is var name && _art.HasSprite(name)) shown.Sprite = _art.Sprite(name);
    }
}
