using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Attacks;

/// <summary>A shot that flies over the ground: it hits what stands where its shadow would be.</summary>
internal sealed class ShotFigure : SceneComponent
{
    /// <summary>So high it flies above the place at which it hits.</summary>
    public static readonly Vector2 Height = new(0, .45f);

    private Sprite _picture;
    private Sprite? _glow;

    /// <summary>The light that it throws, or null.</summary>
    public string? Glow { get; init; }

    protected override void Draw(Stage stage)
    {
        var place = SceneObject.Position;
        if (_glow is { } glow) stage.Lights.Add(glow, Sprite.InWorld(place, 1.2f), Paint.Light.Fade(.7f));
        stage.Figures.PlaceAt(Layers.Units, DepthOrder.At(place.Y));
        var turned = Matrix3x2.CreateScale(1 / Sprite.UnitsPerCell, -1 / Sprite.UnitsPerCell)
            * Matrix3x2.CreateRotation(float.DegreesToRadians(SceneObject.Rotation)) * Matrix3x2.CreateTranslation(place + Height);
        stage.Figures.Add(_picture, turned, Paint.Plain);
    }

    [Inject]
    private void Dress(ArtLibrary art, AmmoSetup setup)
    {
        _picture = art.Sprite(setup.Template);
        if (Glow is not null) _glow = art.Sprite(Glow);
    }
}
