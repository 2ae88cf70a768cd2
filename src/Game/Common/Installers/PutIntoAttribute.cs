namespace Brevane.Tarnwick.Installers;

/// <summary>
/// Marks a static method that puts a feature's objects into scenes as they begin: <c>static void Put(SceneObject scene)</c>. The objects'
/// steps begin when all services are there.
/// </summary>
/// <param name="scenes">Names of scenes.</param>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class PutIntoAttribute(params string[] scenes) : Attribute
{
    public string[] Scenes => scenes;

    /// <summary>Lower ones come first. Within one scene, what comes later is updated and drawn later.</summary>
    public int Order { get; init; }
}
