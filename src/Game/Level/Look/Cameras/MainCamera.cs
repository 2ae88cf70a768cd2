using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Cameras;

/// <summary>The object through which the world is seen.</summary>
internal static class MainCamera
{
    public const string Name = "Main Camera";

    [PutInto(GameScenes.Hub, GameScenes.Level, Order = -100)]
    private static void Put(SceneObject scene)
    {
        var camera = scene.AddChild(Name);
        camera.Add(new WorldCamera { Size = 5.2f });
        camera.Add<TargetFollower>();
        camera.Add<Listener>();
    }

    [PutInto(GameScenes.Level)]
    private static void PutEffects(SceneObject scene)
    {
        var effects = scene.AddChild("Camera Effects");
        effects.Add<CameraEffectsControllerService>();
        effects.AddChild("Damage").Add<DamageVignetteCameraEffect>();
    }
}
