namespace Brevane.Tarnwick.Disposal;

/// <summary>Takes those that go out of the lists of those that stay.</summary>
[SuspendableSystem]
internal sealed class CleanAfterDisposeSystem : EntitySystem
{
    private readonly Query _owners = Query.All<LinkedEntity>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var owner in _owners) owner.Linked.RemoveAll(static part => !part.Entity.Exists || part.Entity.Has<DisposeTag>());
    }
}
