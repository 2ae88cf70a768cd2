using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Props;

/// <summary>The light around a flame: a wide one on the ground and a small glow in the air.</summary>
internal sealed class LampLight(string glow = "fx/glow-fire") : SceneComponent
{
    private const float Reach = 2.5f, GlowReach = .96f, Strength = .75f;

    private Sprite _glow;

    /// <summary>1 for a torch.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How bright the air is, which takes colour from what is seen through it.</summary>
    public float Glow { get; init; } = .55f;

    /// <summary>From 1 to 0, by which the light grows weaker.</summary>
    public float Night { get; set; } = 1;

    protected override void Draw(Stage stage)
    {
        var place = SceneObject.Position;
        if (!stage.Camera.View.Grow(2 * Reach).Contains(place)) return;
        // Lamps stand in different places, so they do not flicker as one.
        var time = (float)Time.Elapsed + place.X;
        var size = Size * (1 + .03f * MathF.Sin(time * 50) + .03f * MathF.Sin(time * 31 + place.Y));
        stage.Lights.Add(_glow, Sprite.InWorld(place, Reach * size), Paint.Light.Fade(Strength * Night));
        stage.Figures.PlaceAt(Layers.Glows);
        stage.Figures.Add(_glow, Sprite.InWorld(place, GlowReach * size), Paint.Light.Fade(Glow * Night));
    }

    [Inject]
    private void Find(ArtLibrary art) => _glow = art.Sprite(glow);
}
