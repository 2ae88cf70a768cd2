using System.Runtime.CompilerServices;

namespace Brevane.Engine.Ecs;

/// <summary>The values of one component, looked up once for a whole pass. For systems that visit hundreds of entities in each frame.</summary>
public readonly struct Values<T> where T : struct, IComponent
{
    private readonly ComponentStore<T> _store;

    internal Values(ComponentStore<T> store) => _store = store;

    public ref readonly T this[Entity entity]
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get
        {
            if (!_store.Has(entity)) throw entity.Lacks(typeof(T));
            return ref _store[entity.Index];
        }
    }

    /// <summary>Gives the value for changing, as <see cref="Entity.Write"/> does.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public ref T Write(Entity entity)
    {
        if (!_store.Has(entity)) throw entity.Lacks(typeof(T));
        _store.MarkWritten(entity.Index);
        return ref _store[entity.Index];
    }
}
