using Brevane.Engine.Animation;
using Brevane.Tarnwick.Animations;

namespace Brevane.Tarnwick.Abilities;

internal sealed class ChangeAnimatorStateActionController : BaseEffectLogicActionController<ChangeAnimatorStateActionModel>
{
    protected override void Do()
    {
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
