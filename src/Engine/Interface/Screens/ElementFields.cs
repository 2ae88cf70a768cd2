using System.Collections;
using System.Reflection;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>Fills the fields of a component with the elements of the same names.</summary>
public static class ElementFields
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Adds a component whose fields find their elements below the object: _title gets what the field asks for on the nearest element _title,
    /// title or Title, a list _stars gets _stars.1, _stars.2 and so on. A field that is marked as required must find one.
    /// </summary>
    public static T AddView<T>(this SceneObject sceneObject) where T : SceneComponent, new() => sceneObject.AddView(new T());

    public static T AddView<T>(this SceneObject sceneObject, T view) where T : SceneComponent
    {
        Fill(view, sceneObject);
        return sceneObject.Add(view);
    }

    internal static void Fill(SceneComponent view, SceneObject sceneObject)
    {
        for (var type = view.GetType(); type is not null && type != typeof(SceneComponent); type = type.BaseType)
            foreach (var field in type.GetFields(Own))
                if (field.Name.StartsWith('_') && IsFillable(field.FieldType) && Find(sceneObject, field.Name, field.FieldType) is { } found)
                    field.SetValue(view, found);
    }

    private static bool IsFillable(Type type) => type.IsInterface || type.IsArray || type == typeof(SceneObject) ||
        type.IsSubclassOf(typeof(SceneComponent)) || type.IsGenericType;

    private static object? Find(SceneObject above, string name, Type type)
    {
        if (EntryOf(type) is not { } entry)
            return Below(above).Where(child => IsCalled(child.Name, name)).OrderBy(child => child.Name != name)
                .Select(child => Get(child, type)).FirstOrDefault(found => found is not null);
        var all = Below(above).Where(child => child.Name.LastIndexOf('.') is var end and > 0 && IsCalled(child.Name.AsSpan(0, end), name))
            .Select(child => Get(child, entry)).OfType<object>().ToList();
        if (all.Count == 0) return null;
        var array = Array.CreateInstance(entry, all.Count);
        ((ICollection)all).CopyTo(array, 0);
        return type.IsAssignableFrom(array.GetType()) ? array : Activator.CreateInstance(type, array);
    }

    private static bool IsCalled(ReadOnlySpan<char> element, string field) =>
        element.TrimStart('_').Equals(field.AsSpan(1), StringComparison.OrdinalIgnoreCase);

    private static object? Get(SceneObject child, Type type) =>
        type == typeof(SceneObject) ? child : child.Components.FirstOrDefault(type.IsInstanceOfType);

    /// <summary>The type of the entries, if it is a list.</summary>
    private static Type? EntryOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable)) ? type.GetGenericArguments()[0] : null;

    // The nearest come first, so that an element's own parts never hide one of the screen.
    private static IEnumerable<SceneObject> Below(SceneObject above)
    {
        for (var level = new List<SceneObject>(above.Children); level.Count > 0; level = [.. level.SelectMany(child => child.Children)])
            foreach (var child in level) yield return child;
    }
}
