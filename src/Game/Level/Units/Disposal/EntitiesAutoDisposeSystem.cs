namespace Brevane.Tarnwick.Disposal;

[SuspendableSystem]
internal sealed class EntitiesAutoDisposeSystem : EntitySystem
{
    private readonly Query _timed = Query.All<AutoDispose>().None<DisposeTag>();

    protected override void Update()
    {
        var ends = Entities.ValuesOf<AutoDispose>();
        foreach (var timed in _timed)
        {
            if (ends[timed].DisposeTime > Time.Now) continue;
            AtFrameEnd.Add<DisposeTag>(timed);
            AtFrameEnd.Remove<AutoDispose>(timed);
        }
    }
}
