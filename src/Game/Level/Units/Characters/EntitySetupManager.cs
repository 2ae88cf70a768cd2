using Brevane.Tarnwick.Data.Entities;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Entities;

internal interface IEntitySetupManager
{
    /// <summary>Makes the entity of a scene object one of a kind: first it gets what the kind has, then its values in their order.</summary>
    /// <param name="extensions">Archetypes that add to its own.</param>
    void Setup(Entity entity, SceneObject sceneObject, string archetype, IReadOnlyList<SetupAction> actions, IReadOnlyCollection<string>? extensions = null);
}

internal sealed class EntitySetupManager(IArchetypeProvider archetypes) : IEntitySetupManager
{
    public void Setup(
        Entity entity, SceneObject sceneObject, string archetype, IReadOnlyList<SetupAction> actions, IReadOnlyCollection<string>? extensions = null)
    {
        entity.Reshape(archetypes.GetArchetype(archetype, extensions ?? []));
        for (var index = 0; index < actions.Count; index++) actions[index](entity);
        if (entity.Has<InstanceId>()) entity.Set(new InstanceId(sceneObject.InstanceId));
        if (entity.Has<Position>()) entity.Set(new Position(sceneObject.Position));
        if (entity.Has<Rotation>()) entity.Set(new Rotation(sceneObject.Rotation));
    }
}
