/*
 * Blocks steering, blocks movement or changes invulnerability by putting tags on the target's
 * entity or taking them off, and turns this round in Undo.
 */
namespace Brevane.Tarnwick.Abilities;

internal sealed class BlockInputDirectionActionController : BaseEffectLogicActionController<BlockInputActionModel>
{
    protected override void Do()
    {
        if (Target.Entity.Exists) Target.Entity.AddInParentAndChildren<MoveDirectionBlockTag>();
    }

    protected override void Undo() => Target.Entity.RemoveInParentAndChildren<MoveDirectionBlockTag>();
}

internal sealed class FreezePositionActionController : BaseEffectLogicActionController<FreezePositionActionModel>
{
    protected override void Do()
    {
        if (Target.Entity.Exists) Target.Entity.Add<MovementBlockTag>();
    }

    protected override void Undo() => Target.Entity.Remove<MovementBlockTag>();
}

internal sealed class ChangeInvulnerabilityActionController : BaseEffectLogicActionController<ChangeInvulnerabilityEffectActionModel>
{
    protected override void Do() => Switch(LogicModel.IsInvulnerable);

    /// <summary>
    /// Sets the opposite of the model's value; the state before Do is not remembered.
    /// </summary>
    protected override void Undo() => Switch(!LogicModel.IsInvulnerable);

    private void Switch(bool isInvulnerable)
    {
        if (!Target.Entity.Exists) return;
        // DealDamageActionController asks for CanReceiveDamage, so without it hits are dropped.
        if (isInvulnerable) Target.Entity.Add<IgnoreTrapsTag>().Remove<CanReceiveDamage>();
        else
        {
            Target.Entity.Remove<IgnoreTrapsTag>();
            // A unit with ProtectedTag does not get CanReceiveDamage back when its invulnerability
            // ends.
            if (!Target.Entity.Has<ProtectedTag>()) Target.Entity.Add<CanReceiveDamage>();
        }
    }
}
