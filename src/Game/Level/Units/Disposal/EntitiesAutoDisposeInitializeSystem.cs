namespace Brevane.Tarnwick.Disposal;

/// <summary>Starts the clocks of those that go after a while.</summary>
[SuspendableSystem]
internal sealed class EntitiesAutoDisposeInitializeSystem : EntitySystem
{
    private readonly Query _timed = Query.All<AutoDispose>();

    protected override void Update()
    {
        foreach (var timed in _timed)
            if (!timed.Read<AutoDispose>().Initialized) timed.Write<AutoDispose>().Start(Time.Now);
    }
}
