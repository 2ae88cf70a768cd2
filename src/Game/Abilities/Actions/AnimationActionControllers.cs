using Brevane.Engine.Animation;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Animations;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Abilities;

public sealed class ChangeAnimatorStateActionController : BaseEffectLogicActionController<ChangeAnimatorStateActionModel>
{
    protected override void Do()
    {
        if (!Target.Entity.Exists) return;
        foreach (Entity part in Target.Entity.Linked)
            if (part.Has<AnimationState>()) part.ShowAnew(LogicModel.State);
    }
}

public sealed class InvokeAnimatorTriggerActionController : BaseEffectLogicActionController<InvokeAnimatorTriggerActionModel>
{
    protected override void Do()
    {
        if (!Target.Entity.Exists) return;
        foreach (Entity part in Target.Entity.Linked)
            if (part.Has<Animator>()) part.Object<Animator>()!.SetTrigger(LogicModel.Trigger);
    }
}
