using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>A ring of stones in the middle of a boss's room, faintly lit.</summary>
internal sealed record BossSeal(Vector2 Place, Sprite Stones, Sprite Glow)
{
    private const float GlowSize = 2.2f, GlowStrength = .5f;

    public void Draw(Stage stage)
    {
        stage.Ground.Add(Stones, Sprite.InWorld(Place), Paint.Plain);
        stage.Lights.Add(Glow, Sprite.InWorld(Place, GlowSize), Paint.Light.Fade(GlowStrength));
    }
}
