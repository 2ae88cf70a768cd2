namespace Brevane.Tarnwick.Abilities;

public sealed class CreateSubEffectActionController : BaseEffectLogicActionController<CreateSubEffectActionModel>
{
    private IEffectController? _effect;

    protected override void Do()
    {
        _effect = Target.EntityEffectManager.CreateEffect(LogicModel.EffectModel, CastContext);
        Target.EntityEffectManager.ApplyEffect(_effect);
    }

    protected override void Undo() => _effect?.Stop();
}

public sealed class IncrementEffectCountActionController(EffectsStackProvider stacks)
    : BaseEffectLogicActionController<IncrementEffectCountActionModel>
{
    protected override void Do() => stacks.ChangeEffectStackCount(Target.Id, LogicModel.EffectId, 1);

    protected override void Undo() => stacks.ChangeEffectStackCount(Target.Id, LogicModel.EffectId, -1);
}
