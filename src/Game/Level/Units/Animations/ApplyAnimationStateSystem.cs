using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Animations;

/// <summary>Tells the animators what their units are to be seen doing. During a pause they stand still, and what is asked for waits.</summary>
[SuspendableSystem]
internal sealed class ApplyAnimationStateSystem : EntitySystem
{
    private static readonly Dictionary<string, string> AnimatorStateMap = new()
    {
        ["Idle"] = "IsIdle",
        ["Walk"] = "IsWalk",
        ["Death"] = "IsDeath",
        ["Attack"] = "IsAttack",
        ["Attack2"] = "IsAttack2",
        ["Boost"] = "IsBoost",
        ["Crit"] = "IsCrit",
    };

    private readonly Query _changed = Query.All<AnimationStateChangedTag, AnimationState, Animator>().None<DisposeTag, InActiveTag>();

    protected override void Update()
    {
        foreach (var unit in _changed)
        {
            unit.Remove<AnimationStateChangedTag>();
            if (!AnimatorStateMap.TryGetValue(unit.Read<AnimationState>().Value ?? "", out var trigger)) continue;
            ref var state = ref unit.Write<AnimationState>();
            state.SetTrigger(trigger);
            if (unit.Object<Animator>() is not { } animator || (trigger == "IsAttack" && IsBusy(unit))) continue;
            if (state.PreviousTrigger is { } previous) animator.ResetTrigger(previous);
            animator.SetTrigger(trigger);
        }
    }

    /// <summary>A charge and the hero's power attack have animations of their own.</summary>
    private static bool IsBusy(Entity unit) => unit.Has<SpurtAttackTag>() || unit.Has<PlayerSkillAttackTag>();
}
