using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Cameras;

/// <summary>The object through which the world is seen.</summary>
internal static class MainCamera
{
    public const string Name = "Main Camera";

    public static void Put(SceneObject scene)
    {
        var camera = scene.AddChild(Name);
        camera.Add<WorldCamera>();
        camera.Add<TargetFollower>();
    }
}
