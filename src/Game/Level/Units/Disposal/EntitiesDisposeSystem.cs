namespace Brevane.Tarnwick.Disposal;

/// <summary>The only place where entities of a level end: whoever wants one to go gives it a <see cref="DisposeTag"/>.</summary>
internal sealed class EntitiesDisposeSystem : EntitySystem
{
    private readonly Query _leaving = Query.All<DisposeTag>();

    protected override void Update()
    {
        foreach (var leaving in _leaving) AtFrameEnd.Destroy(leaving);
    }
}
