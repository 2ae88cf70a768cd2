using Brevane.Engine.Ecs;

namespace Brevane.Toolkit.ECS.Extensions;

/// <summary>Finds parts of a unit by what they have, in the order of its list. Nothing is allocated.</summary>
public static class LinkedEntitiesExtensions
{
    /// <summary>The null entity if no part has T.</summary>
    public static Entity WithAllFirstOrDefault<T>(this Buffer<LinkedEntity> buffer)
    {
        foreach (var part in buffer.WithAll<T>()) return part;
        return default;
    }

    public static LinkedParts WithAll<T>(this Buffer<LinkedEntity> buffer) => buffer.WithAll<T, T>();

    public static LinkedParts WithAll<T1, T2>(this Buffer<LinkedEntity> buffer) =>
        new(buffer, ComponentType.Of<T1>(), ComponentType.Of<T2>());

    /// <summary>The objects of exactly this class that parts have and that still exist.</summary>
    public static LinkedObjects<T> SelectAllWithObjects<T>(this Buffer<LinkedEntity> buffer) where T : class => new(buffer);

    /// <summary>Tags all parts at the end of the frame.</summary>
    public static void AddComponent<T>(this Buffer<LinkedEntity> buffer, CommandBuffer ecb)
    {
        foreach (Entity part in buffer) ecb.Add<T>(part);
    }

    public static void RemoveComponent<T>(this Buffer<LinkedEntity> buffer, CommandBuffer ecb)
    {
        foreach (Entity part in buffer) ecb.Remove<T>(part);
    }

    public readonly struct LinkedParts(Buffer<LinkedEntity> parts, ComponentType one, ComponentType other)
    {
        public Walk GetEnumerator() => new(parts, one, other);

        public struct Walk(Buffer<LinkedEntity> parts, ComponentType one, ComponentType other)
        {
            private int _index = -1;

            public readonly Entity Current => parts[_index];

            public bool MoveNext()
            {
                while (++_index < parts.Count)
                    if (Current.Has(one) && Current.Has(other)) return true;
                return false;
            }
        }
    }

    public readonly struct LinkedObjects<T>(Buffer<LinkedEntity> parts) where T : class
    {
        public Walk GetEnumerator() => new(parts);

        public struct Walk(Buffer<LinkedEntity> parts)
        {
            private int _index = -1;

            public T Current { get; private set; } = null!;

            public bool MoveNext()
            {
                while (++_index < parts.Count)
                {
                    if (parts[_index].Entity.Object<T>() is not { } found) continue;
                    Current = found;
                    return true;
                }
                return false;
            }
        }
    }
}
