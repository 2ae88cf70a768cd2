using System.Collections;
using Brevane.Engine.Animation;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Traps;

/// <summary>
/// Lets the hero fall into its pit, hurts him, and drops him beside it. Until he has come to himself he can neither walk nor fight, and nobody
/// aims at him. If the fall was his end, he comes back once he is called back to life.
/// </summary>
internal sealed class DeepTrapFallingAnimationController : SceneComponent
{
    private const float FallingTime = .35f, RestoringDelay = .2f, RestoringTime = .1f, SmallestSize = .05f;
    private const string Blink = "blink.fall", Trail = "trail.restore", Landing = "Vfx/Effects/Appearance";

    private static readonly Vector2 FallingUpOffset = new(0, 5);

    [Inject] private readonly IPlayerEntityService _places = null!;
    [Inject] private readonly IMainCameraService _camera = null!;
    [Inject] private readonly ISkillCastSystem _skills = null!;
    [Inject] private readonly IHeroAbilityProvidersManager _abilities = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly Tweens _tweens = null!;

    public bool FallingInProcess { get; private set; }

    /// <param name="bottom">Where in the pit he vanishes.</param>
    public void StartFalling(IHeroController hero, Vector2 bottom)
    {
        if (FallingInProcess) return;
        FallingInProcess = true;
        StartRoutine(Fall(hero, hero.Entity.Object<SceneObject>()!, bottom));
    }

    private IEnumerator Fall(IHeroController hero, SceneObject body, Vector2 bottom)
    {
        var (start, effect) = (body.Position, SceneObject.Entity.Read<DeepTrapEffect>());
        Hold(hero.Entity);
        _camera.StopTargetFollowing();
        yield return Vanish(body, bottom);
        yield return Wait.Seconds(RestoringDelay);
        SceneObject.Entity.Write<TrapTarget>() = new(hero.Entity);
        _skills.CastSkill(effect.SkillId, hero.Entity);
        yield return null;
        yield return null;   // the blow has struck by then
        while (hero.Entity.Has<DeadTag>()) yield return null;

        yield return ComeBack(body, _places.TryGetSafePosition(body.Position, out var safe, forForceReplace: true) ? safe : start);
        _camera.BindTarget(body);
        yield return Wait.Seconds(effect.StunDuration);
        Free(hero.Entity);
        FallingInProcess = false;
    }

    private IEnumerator Vanish(SceneObject body, Vector2 bottom)
    {
        var start = body.Position;
        _sounds.PlayEvent("PitFall", start);
        Glide(FallingTime, share => (body.Position, body.LocalScale) = (Vector2.Lerp(start, bottom, share), new(float.Lerp(1, SmallestSize, share))));
        yield return Wait.Seconds(FallingTime);
        _vfx.ShowBurst(Blink, bottom);
    }

    private IEnumerator ComeBack(SceneObject body, Vector2 place)
    {
        body.LocalScale = Vector2.One;
        var trail = _vfx.SpawnVfx(Trail, body);
        Glide(RestoringTime, share => body.Position = Vector2.Lerp(place + FallingUpOffset, place, share));
        yield return Wait.Seconds(RestoringTime);
        body.Position = place;
        trail.Get<ParticleRenderer>().Stop();
        _vfx.ShowBurst(Landing, place);
        _sounds.PlayEvent("PitReturn", place);
        _camera.Shake();
    }

    private void Glide(float seconds, Action<float> set) => _tweens.Start(this, seconds, set, Ease.Linear, inGameTime: true);

    private void Hold(Entity hero)
    {
        _abilities.ChangeCastPredicateState<PlayerNotStunnedPredicateController>(false);   // its buttons say so, too
        hero.Add<IgnoreTrapsTag>().Remove<EnemyTargetTag>().Remove<CanAttackTag>().AddInParentAndChildren<MoveDirectionBlockTag>();
        hero.Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
    }

    private void Free(Entity hero)
    {
        if (!hero.Exists) return;
        _abilities.ChangeCastPredicateState<PlayerNotStunnedPredicateController>(true);
        hero.Remove<IgnoreTrapsTag>().Add<EnemyTargetTag>().Add<CanAttackTag>().RemoveInParentAndChildren<MoveDirectionBlockTag>();
        hero.RemoveBlock(InteractionBlockType.MovementBlock);
        hero.RemoveBlock(InteractionBlockType.AttackBlock);
    }
}
