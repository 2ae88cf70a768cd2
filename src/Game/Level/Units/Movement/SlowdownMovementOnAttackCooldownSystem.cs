namespace Brevane.Tarnwick.Movement;

/// <summary>Changes the speed of units that wait for their next attack.</summary>
[SuspendableSystem]
internal sealed class SlowdownMovementOnAttackCooldownSystem : EntitySystem
{
    private const string ModifierId = "SlowdownOnAttackCooldown.SpeedModifier.Id";

    private readonly Query _units = Query.All<AttackCooldown, MoveSpeedMultiplierModifier>();

    protected override void Update()
    {
        foreach (var unit in _units)
        {
            ref readonly var cooldown = ref unit.Read<AttackCooldown>();
            unit.Buffer<MoveSpeedMultiplierModifier>().Switch(ModifierId, cooldown.IsActive(Time.Now), cooldown.MovementBoostPercentage);
        }
    }
}
