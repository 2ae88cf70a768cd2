/*
 * Animates a taken artifact in two phases, a rise above the stand and then a flight to the hero,
 * and destroys itself on arrival. It is only a picture: the code that creates it sets the sprite,
 * and the artifact's effects are applied elsewhere.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Artifacts;

/// <summary>An artifact that rises from its stand and flies to the hero, who flashes as it becomes his.</summary>
internal sealed class ArtifactFlight : SceneComponent
{
    public const string Template = "Prefabs/Interactive/Stand/Flight";

    private const float Lift = .36f, Seconds = .7f, Height = .5f;

    private static readonly Vector2 Chest = new(0, .55f);
    /// <summary>
    /// Grows from 1 to 1.5 while rising, then shrinks to .55 by the time it arrives.
    /// </summary>
    private static readonly Curve Size = new(new(0, 1), new(Lift, 1.5f), new(Seconds, .55f));

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private Vector2 _start;
    private float _age;

    public required SpriteRenderer Picture { get; init; }

    public required TrailRenderer Trail { get; init; }

    protected override void OnStarted()
    {
        _start = SceneObject.Position;
        _sounds.PlayEvent("ArtifactTaken");
        _vfx.ShowBurst("artifact.lifts", _start, isAboveAll: true);
    }

    protected override void Animate()
    {
        // Without a hero there is nowhere to fly, so it vanishes without the burst.
        if (_characters.HeroRx.CurrentValue is not { } hero)
        {
            SceneObject.Destroy();
            return;
        }
        _age += Time.Delta;
        // Both shares are clamped and then eased. At an age of .53 the rise is complete and the
        // flight is at (.53 - .36) / .34 = .5 before easing.
        var (rise, flight) = (Ease.Out.At(MathF.Min(1, _age / Lift)), Ease.In.At(Math.Clamp((_age - Lift) / (Seconds - Lift), 0, 1)));
        // The hero's position is read anew each frame, so the picture follows him while he walks.
        // As long as flight is 0, only the rise moves it.
        SceneObject.Position = Vector2.Lerp(_start + new Vector2(0, Height * rise), hero.Position + Chest, flight);
        Picture.SceneObject.LocalScale = new(Size.At(_age));
        Trail.IsEnabled = flight > 0;
        if (flight >= 1) Arrive(hero);
    }

    private void Arrive(IHeroController hero)
    {
        hero.SceneObject.Get<CharacterFlashController>().Blaze();
        _vfx.ShowBurst("artifact.taken", hero.Position, isAboveAll: true);
        SceneObject.Destroy();
    }

    [Template(Template)]
    private static void Build(SceneObject artifact) => artifact.Add(new ArtifactFlight
    {
        Picture = artifact.AddChild("Picture").Add(new SpriteRenderer { Layer = Layers.AboveUnits }),
        Trail = artifact.AddChild("Trail").Add(GoldenTrail.Of(width: .35f)),
    });
}
