/*
 * Answers which components an entity is made with, by looking its id and those of its extensions
 * up in Archetypes.All.
 */
namespace Brevane.Tarnwick.Data.Entities;

public interface IArchetypeProvider
{
    /// <summary>What a kind of entity has, together with what its extensions add.</summary>
    ComponentType[] GetArchetype(string archetypeId, IReadOnlyCollection<string> archetypeExtensionsIds);
}

public sealed class ArchetypeProvider : IArchetypeProvider
{
    /// <summary>
    /// Extensions are in the same dictionary, so their ids are listed here too.
    /// </summary>
    public static IEnumerable<string> Ids => Archetypes.All.Keys;

    public ComponentType[] GetArchetype(string archetypeId, IReadOnlyCollection<string> archetypeExtensionsIds)
    {
        var types = Find(archetypeId, "archetype");
        // Hands out the shared array itself, so callers must not write to it.
        if (archetypeExtensionsIds.Count == 0) return types;
        // Union drops types that are named twice and puts those of the extensions first.
        return [.. archetypeExtensionsIds.SelectMany(id => Find(id, "archetype extension")).Union(types)];
    }

    private static ComponentType[] Find(string id, string kind) => Archetypes.All.TryGetValue(id, out var types)
        ? types
        : throw new ArgumentOutOfRangeException("archetypeId", $"Components for {kind} '{id}' not found");
}
