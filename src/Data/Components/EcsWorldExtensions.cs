/*
 * Looks entities up by tag or by number, and spreads a tag over a unit and its parts. The lookups
 * by number build on one another: the first scans, the second turns down a find with DisposeTag,
 * the third also one with DeadTag. Tags are changed on the entities directly, without a
 * CommandBuffer.
 */
namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Finds the hero and the entities of scene objects. Who is not there is the null entity.</summary>
public static class EcsWorldExtensions
{
    public static Entity GetMainPlayerEntityOrDefault(this EntityManager entities) => entities.Single<MainPlayerTag>();

    public static Entity GetMainPlayerArmsEntityOrDefault(this EntityManager entities) =>
        Query.All<PlayerTag, ArmsTag>().In(entities).Single;

    /// <summary>
    /// Leaves out the hero itself, which would otherwise match too if it carried BodyTag.
    /// </summary>
    public static Entity GetMainPlayerBodyEntityOrDefault(this EntityManager entities) =>
        Query.All<PlayerTag, BodyTag>().None<MainPlayerTag>().In(entities).Single;

    /// <summary>Also one that is dead or about to go.</summary>
    public static Entity GetEntityWithInstanceId(this EntityManager entities, int instanceId)
    {
        // Stops at the first match, so among entities that share a number the query's order
        // decides.
        foreach (var entity in Query.All<InstanceId>().In(entities))
            if (entity.Read<InstanceId>().Value == instanceId) return entity;
        return default;
    }

    public static Entity GetEntityAliveOrDeadWithInstanceId(this EntityManager entities, int instanceId) =>
        entities.GetEntityWithInstanceId(instanceId) is var found && found.Has<DisposeTag>() ? default : found;

    public static Entity GetEntityAliveWithInstanceId(this EntityManager entities, int instanceId) =>
        entities.GetEntityAliveOrDeadWithInstanceId(instanceId) is var found && found.Has<DeadTag>() ? default : found;

    public static Entity[] GetEntitiesWithComponent<T>(this EntityManager entities) => Query.All<T>().In(entities).ToArray();

    /// <summary>Tags the unit and all its parts.</summary>
    public static void AddInParentAndChildren<T>(this Entity parent)
    {
        parent.Add<T>();
        // A unit without linked parts is tagged alone, and parts that no longer exist are passed
        // over.
        if (parent.Has<LinkedEntity>()) foreach (Entity part in parent.Linked) if (part.Exists) part.Add<T>();
    }

    public static void RemoveInParentAndChildren<T>(this Entity parent)
    {
        parent.Remove<T>();
        if (parent.Has<LinkedEntity>()) foreach (Entity part in parent.Linked) part.Remove<T>();
    }
}
