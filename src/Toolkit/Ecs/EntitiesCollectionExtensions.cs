/*
 * Filters a sequence of entities by component through chained Where calls. Nothing is tested until
 * the result is enumerated, and each new enumeration tests again, so the answer can change between
 * two.
 */
using Brevane.Engine.Ecs;

namespace Brevane.Toolkit.ECS.Extensions;

/// <summary>Picks entities by what they have when their turn comes.</summary>
public static class EntitiesCollectionExtensions
{
    public static IEnumerable<Entity> WithAll<T>(this IEnumerable<Entity> entities) =>
        entities.Where(static entity => entity.Has<T>());

    public static IEnumerable<Entity> WithAll<T1, T2>(this IEnumerable<Entity> entities) => entities.WithAll<T1>().WithAll<T2>();

    public static IEnumerable<Entity> WithAll<T1, T2, T3>(this IEnumerable<Entity> entities) =>
        entities.WithAll<T1, T2>().WithAll<T3>();

    public static IEnumerable<Entity> WithNone<T>(this IEnumerable<Entity> entities) =>
        entities.Where(static entity => !entity.Has<T>());

    /// <summary>
    /// Each step drops the entities that have its own type, so having one of the two is enough to
    /// be left out.
    /// </summary>
    public static IEnumerable<Entity> WithNone<T1, T2>(this IEnumerable<Entity> entities) => entities.WithNone<T1>().WithNone<T2>();

    public static IEnumerable<Entity> WithNone<T1, T2, T3>(this IEnumerable<Entity> entities) =>
        entities.WithNone<T1, T2>().WithNone<T3>();
}
