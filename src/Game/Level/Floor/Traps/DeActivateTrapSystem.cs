namespace Brevane.Tarnwick.Traps;

[SuspendableSystem]
internal sealed class DeActivateTrapSystem : EntitySystem
{
    private readonly Query _traps = Query.All<TrapTag, TriggeredTrapTag, TrapTarget>().None<InActiveTag, BrokenTrapTag>();

    protected override void Update()
    {
        foreach (var trap in _traps)
            if (trap.Read<TrapTarget>().Value.IsNull) trap.Remove<TriggeredTrapTag>();
    }
}
