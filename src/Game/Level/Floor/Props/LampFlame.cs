using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

/// <summary>A lamp's fire, in the colour of the floor: it burns, throws sparks and lights what is near, until the sun is up.</summary>
internal sealed class LampFlame : Renderer
{
    private const int Frames = 8;
    private const float FramesASecond = 12, SparksAbove = .4f;

    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly LevelGround _ground = null!;

    private readonly Sprite[] _frames = new Sprite[Frames];

    private LampLight _light = null!;

    /// <summary>No sparks leave it.</summary>
    public bool IsInGlass { get; init; }

    protected override void OnCreated()
    {
        var fire = _ground.FireAt(SceneObject.Position);
        for (var frame = 0; frame < Frames; frame++) _frames[frame] = _art.Sprite($"fx/flame-{fire}-{frame}");
        var light = SceneObject.AddChild("Light", new(0, SparksAbove));
        _light = light.Add(new LampLight("fx/glow-" + fire));
        if (!IsInGlass) light.Add(new ParticleRenderer { EffectName = "torch." + fire, Layer = Layers.AboveUnits });
    }

    protected override void Animate()
    {
        _light.Night = 1 - _ground.Dawn;
        if (_ground.Dawn == 1) SceneObject.IsActive = false;
    }

    protected override void Draw(QuadList quads)
    {
        var place = SceneObject.ToWorld;
        // Lamps stand in different places, so they do not burn as one.
        var frame = (int)(Time.Elapsed * FramesASecond + MathF.Abs(place.M31 * 3 + place.M32)) % Frames;
        quads.Add(_frames[frame], Sprite.InWorld(place), Paint.Fade(_light.Night));
    }
}
