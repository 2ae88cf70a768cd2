/*
 * Effect actions that change how a target is animated. Animators sit on the entities linked to the
 * target, so Do goes through those and skips parts without the component it needs. The state and
 * trigger actions act once, while the clip duration action also has an Undo.
 */
using Brevane.Engine.Animation;
using Brevane.Tarnwick.Animations;
using Brevane.Toolkit.ECS.Extensions;

namespace Brevane.Tarnwick.Abilities;

internal sealed class ChangeAnimatorStateActionController : BaseEffectLogicActionController<ChangeAnimatorStateActionModel>
{
    protected override void Do()
    {
        // The target may be gone by the time the effect acts.
        if (!Target.Entity.Exists) return;
        foreach (Entity part in Target.Entity.Linked)
            if (part.Has<AnimationState>()) part.ShowAnew(LogicModel.State);
    }
}

internal sealed class InvokeAnimatorTriggerActionController : BaseEffectLogicActionController<InvokeAnimatorTriggerActionModel>
{
    protected override void Do()
    {
        if (!Target.Entity.Exists) return;
        foreach (Entity part in Target.Entity.Linked)
            if (part.Has<Animator>()) part.Object<Animator>()!.SetTrigger(LogicModel.Trigger);
    }
}

internal sealed class ChangeAnimationClipDurationActionController : BaseEffectLogicActionController<ChangeAnimationClipDurationActionModel>
{
    private readonly List<Animator> _changed = [];

    protected override void Do()
    {
        if (!Target.Entity.Has<LinkedEntity>()) return;
        foreach (var animator in Target.Entity.Linked.SelectAllWithObjects<Animator>())
        {
            if (animator.State != LogicModel.StageName) continue;
            // Scales the speed so that the clip fills the wanted time: a state of 1.5 seconds with
            // a ClipDuration of 0.5 runs 3 times as fast.
            animator[Animator.Overall] *= animator.StateLength / LogicModel.ClipDuration;
            _changed.Add(animator);
        }
    }

    protected override void Undo()
    {
        // Goes by the remembered animators, not by the state, which may have changed since Do.
        foreach (var animator in _changed) animator[Animator.Overall] = 1;
    }
}
