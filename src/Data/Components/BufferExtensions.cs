namespace Brevane.Tarnwick.Data.ECS;

public static class BufferExtensions
{
    /// <summary>Appends all elements to the list that another entity has of them, if it has one.</summary>
    public static void CopyTo<T>(this Buffer<T> elements, Entity other) where T : struct, IBufferElement
    {
        if (!other.Has<T>()) return;
        var received = other.Buffer<T>();
        foreach (var element in elements) received.Add(element);
    }
}
