/*
 * Gathers the static methods marked with PutIntoAttribute by reflection, once, on the first call
 * of Put. Put then calls those marked with the scene's name, by Order and then by the name of
 * their type.
 */
using System.Reflection;

namespace Brevane.Tarnwick.Installers;

/// <summary>Finds what the features put into scenes.</summary>
internal static class FeatureObjects
{
    private const BindingFlags Methods = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// A marked method has to fit Action&lt;SceneObject&gt;. Otherwise CreateDelegate throws, and
    /// the Lazy repeats that exception at each later Put.
    /// </summary>
    private static readonly Lazy<(PutIntoAttribute Mark, Action<SceneObject> Put)[]> All = new(() =>
    [
        .. from type in typeof(FeatureObjects).Assembly.GetTypes()
           from method in type.GetMethods(Methods)
           let mark = method.GetCustomAttribute<PutIntoAttribute>()
           where mark is not null
           orderby mark.Order, type.Name
           select (mark, method.CreateDelegate<Action<SceneObject>>()),
    ]);

    /// <param name="scene">The root of a scene, which has its name.</param>
    public static void Put(SceneObject scene)
    {
        foreach (var (mark, put) in All.Value)
            if (mark.Scenes.Contains(scene.Name)) put(scene);
    }
}
