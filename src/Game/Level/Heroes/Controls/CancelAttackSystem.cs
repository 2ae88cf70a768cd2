namespace Brevane.Tarnwick.Heroes;

/// <summary>A dash takes the aim of the power attack away.</summary>
internal sealed class CancelAttackSystem(IAttackJoystickComponent attack) : EntitySystem
{
    private readonly Query _dashing = Query.All<MainPlayerTag, AttackBlockTag, PlayerAutoAttackBlockTag>();

    protected override void Update()
    {
        foreach (var _ in _dashing) attack.StopAttack();
    }
}
