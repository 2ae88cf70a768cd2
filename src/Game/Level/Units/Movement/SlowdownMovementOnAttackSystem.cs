namespace Brevane.Tarnwick.Movement;

/// <summary>Slows units down while they attack.</summary>
[SuspendableSystem]
internal sealed class SlowdownMovementOnAttackSystem : EntitySystem
{
    private const string ModifierId = "SlowdownOnAttack.SpeedModifier.Id";

    private readonly Query _units = Query.All<SlowdownOnAttack, MoveSpeedMultiplierModifier>();

    protected override void Update()
    {
        foreach (var unit in _units)
            unit.Buffer<MoveSpeedMultiplierModifier>().Switch(ModifierId, unit.Has<AttackTag>(), unit.Read<SlowdownOnAttack>().BoostPercentage);
    }
}
