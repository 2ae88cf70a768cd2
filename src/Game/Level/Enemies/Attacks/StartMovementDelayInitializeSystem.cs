namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Keeps new units from moving and attacking for a moment, so that the player sees them come.</summary>
internal sealed class StartMovementDelayInitializeSystem : EntitySystem
{
    private readonly Query _new = Query.All<StartMovementDelay, InteractionBlocker>();

    protected override void Update()
    {
        foreach (var unit in _new)
        {
            ref var delay = ref unit.Write<StartMovementDelay>();
            if (!delay.Initialized)
            {
                delay.EndTime = Time.Elapsed + delay.Value;
                unit.Append(new InteractionBlocker(InteractionBlockType.MovementBlock));
                unit.Append(new InteractionBlocker(InteractionBlockType.AttackBlock));
            }
            else if (delay.IsEnded(Time.Now))
            {
                unit.RemoveBlock(InteractionBlockType.MovementBlock);
                unit.RemoveBlock(InteractionBlockType.AttackBlock);
                AtFrameEnd.Remove<StartMovementDelay>(unit);
            }
        }
    }
}
