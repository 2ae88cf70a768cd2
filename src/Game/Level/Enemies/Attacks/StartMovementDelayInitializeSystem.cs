namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Keeps new units from moving and attacking for a moment, so that the player sees them come.</summary>
internal sealed class StartMovementDelayInitializeSystem : EntitySystem
{
    private readonly Query _new = Query.All<StartMovementDelay, InteractionBlocker>();

    protected override void Update()
    {
        foreach (var unit in _new)
        {
            var blockers = unit.Buffer<InteractionBlocker>();
            ref var delay = ref unit.Write<StartMovementDelay>();
            if (!delay.Initialized)
            {
                delay.EndTime = Time.Elapsed + delay.Value;
                blockers.Add(new(InteractionBlockType.MovementBlock));
                blockers.Add(new(InteractionBlockType.AttackBlock));
            }
            else if (delay.IsEnded(Time.Elapsed))
            {
                blockers.Remove(new(InteractionBlockType.MovementBlock));
                blockers.Remove(new(InteractionBlockType.AttackBlock));
                AtFrameEnd.Remove<StartMovementDelay>(unit);
            }
        }
    }
}
