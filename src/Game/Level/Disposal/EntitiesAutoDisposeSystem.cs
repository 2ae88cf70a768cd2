namespace Brevane.Tarnwick.Disposal;

[SuspendableSystem]
internal sealed class EntitiesAutoDisposeSystem : EntitySystem
{
    private readonly Query _timed = Query.All<AutoDispose>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var timed in _timed)
        {
            if (timed.Read<AutoDispose>().DisposeTime > Time.Now) continue;
            AtFrameEnd.Add<DisposeTag>(timed);
            AtFrameEnd.Remove<AutoDispose>(timed);
        }
    }
}
