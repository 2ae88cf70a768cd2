/*
 * Starts a further effect on the target, or counts one up, and takes it back in Undo.
 */
using Brevane.Tarnwick.Effects.Visuals;

namespace Brevane.Tarnwick.Abilities;

internal sealed class CreateSubEffectActionController : BaseEffectLogicActionController<CreateSubEffectActionModel>
{
    /// <summary>
    /// Kept for Undo; null until Do has run.
    /// </summary>
    private IEffectController? _effect;

    protected override void Do()
    {
        // The sub-effect gets the same cast context, so its hits keep caster and direction.
        _effect = Target.EntityEffectManager.CreateEffect(LogicModel.EffectModel, CastContext);
        Target.EntityEffectManager.ApplyEffect(_effect);
    }

    protected override void Undo() => _effect?.Stop();
}

/// <summary>Counts an effect, also on the icon over its target.</summary>
internal sealed class IncrementEffectCountActionController(EffectsStackProvider stacks)
    : BaseEffectLogicActionController<IncrementEffectCountActionModel>
{
    protected override void Do() => Change(1);

    protected override void Undo() => Change(-1);

    private void Change(int delta)
    {
        // The provider fires its signal before it returns, so count triggers may react before the
        // icon changes.
        var count = stacks.ChangeEffectStackCount(Target.Id, LogicModel.EffectId, delta);
        Target.EntityVfxManager.RootVfxContainer.Find<EffectIconContainer>()?.ChangeEffectCount(LogicModel.EffectId, count);
    }
}
