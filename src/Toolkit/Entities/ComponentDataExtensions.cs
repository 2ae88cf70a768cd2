using Brevane.Engine.Ecs;

namespace Brevane.Toolkit.Entities;

/// <summary>
/// Makes changes for entities out of values. Unless told otherwise a change touches only what the entity has already, so its kind decides
/// what it is made of, and one list of changes serves several kinds.
/// </summary>
public static class ComponentDataExtensions
{
    public static SetupAction ToAddComponentAction<T>(this T component, bool addOnlyIfExists = true) where T : struct, IComponent =>
        entity =>
        {
            if (!addOnlyIfExists || entity.Has<T>()) entity.Set(component);
        };

    /// <summary>Writes a value. Told to do so in any case, it fails on an entity without the component.</summary>
    public static SetupAction SetComponentAction<T>(this T component, bool addOnlyIfExists = true) where T : struct, IComponent =>
        entity =>
        {
            if (!addOnlyIfExists || entity.Has<T>()) entity.Write<T>() = component;
        };

    public static SetupAction RemoveComponentAction<T>() => static entity => entity.Remove<T>();

    public static SetupAction ToAddBufferAction<T>(this T element, bool addOnlyIfExists = true) where T : struct, IBufferElement =>
        entity =>
        {
            if (!addOnlyIfExists || entity.Has<T>()) entity.Append(element);
        };

    /// <summary>Appends the elements, asked for anew each time.</summary>
    public static SetupAction ToAddBufferAction<T>(this IEnumerable<T> elements, bool addOnlyIfExists = true)
        where T : struct, IBufferElement =>
        entity =>
        {
            if (addOnlyIfExists && !entity.Has<T>()) return;
            entity.Add<T>();
            entity.Buffer<T>().AddRange(elements);
        };

    /// <summary>Gives all entities the same object.</summary>
    public static SetupAction ToAddComponentObjectAction(this object component, bool addOnlyIfExists = true) =>
        entity =>
        {
            if (!addOnlyIfExists || entity.Has(component.GetType())) entity.Attach(component);
        };
}
