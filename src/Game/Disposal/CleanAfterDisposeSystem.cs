using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Disposal;

/// <summary>Takes those that go out of the lists of those that stay.</summary>
[SuspendableSystem]
internal sealed class CleanAfterDisposeSystem : EntitySystem
{
    private readonly Query _owners = Query.All<LinkedEntity>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var owner in _owners)
        {
            var linked = owner.Linked;
            for (var index = linked.Count - 1; index >= 0; index--)
                if (!linked[index].Entity.Exists || linked[index].Entity.Has<DisposeTag>()) linked.RemoveAt(index);
        }
    }
}
