namespace Brevane.Tarnwick.Traps;

[SuspendableSystem]
internal sealed class ActivateTrapSystem : EntitySystem
{
    private readonly Query _traps = Query.All<TrapTag, TrapTarget>().None<InActiveTag, BrokenTrapTag, TriggeredTrapTag>();

    protected override void Update()
    {
        foreach (var trap in _traps)
            if (!trap.Read<TrapTarget>().Value.IsNull) trap.Add<TriggeredTrapTag>();
    }
}
