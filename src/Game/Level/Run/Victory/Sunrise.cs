using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Runs;

/// <summary>Lets it grow light on the floor, and the sun shine in from the side where all light comes from.</summary>
internal sealed class Sunrise : SceneComponent
{
    public const float Seconds = 4;

    public static readonly Colour Gold = Colour.Parse("#FFA040");

    private const float Strength = .65f;

    /// <summary>The sun's light, in parts of the screen.</summary>
    private static readonly Rect Glow = new(-.1f, -1.2f, 1.9f, 2.7f);

    [Inject] private readonly ArtLibrary _art = null!;

    private LevelGround _ground = null!;
    private float _age;

    protected override void OnCreated() => _ground = Scene.Get<LevelGround>();

    protected override void Animate()
    {
        _age += Time.Delta;
        _ground.Dawn = Ease.InOut.At(MathF.Min(1, _age / Seconds));
    }

    protected override void Draw(Stage stage)
    {
        var (canvas, light) = (stage.Canvas, Paint.Light with { Tint = Gold.Fade(Strength * _ground.Dawn) });
        stage.Interface.PlaceAt(Layers.Vignette);
        stage.Interface.Add(_art.Sprite("fx/p-soft"), new Rect(Glow.X * canvas.X, Glow.Y * canvas.Y, Glow.Width * canvas.X, Glow.Height * canvas.Y), light);
    }
}
