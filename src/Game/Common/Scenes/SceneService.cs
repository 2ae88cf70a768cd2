/*
 * Translates between SceneEnum and the scene names the runner works with. One table serves both
 * ways: LoadScene looks up a name by its enum value, CurrentScene searches for the enum value by
 * its name. What the table lacks goes to the exception handler instead of being thrown.
 */
namespace Brevane.Tarnwick.Scenes;

internal enum SceneEnum { None = 0, Hub = 1, Level = 2 }

internal interface ISceneService
{
    SceneEnum CurrentScene { get; }

    /// <summary>Ends this scene, and begins the other with the next frame.</summary>
    void LoadScene(SceneEnum scene);
}

internal sealed class SceneService(SceneRunner runner, ISceneLoadBindingService bindings, IExceptionHandler exceptions) : ISceneService
{
    /// <summary>
    /// Neither None nor the title has an entry, so asking for CurrentScene in the title reports a
    /// fault and gives None.
    /// </summary>
    private static readonly Dictionary<SceneEnum, string> Scenes = new()
    {
        [SceneEnum.Hub] = GameScenes.Hub,
        [SceneEnum.Level] = GameScenes.Level,
    };

    public SceneEnum CurrentScene
    {
        get
        {
            var name = runner.Scene.Name;
            foreach (var (scene, known) in Scenes)
                if (known == name) return scene;
            exceptions.Handle(new ArgumentOutOfRangeException("scene", SceneEnum.None, $"Can't find scene type with name'{name}'"));
            return SceneEnum.None;
        }
    }

    public void LoadScene(SceneEnum scene)
    {
        // An unknown value leaves the current scene running.
        if (Scenes.TryGetValue(scene, out var name)) runner.Switch(GameScenes.PlanOf(name), bindings.BindCrossScenesInstances);
        else exceptions.Handle(new ArgumentOutOfRangeException(nameof(scene), scene, $"Can't find scene '{scene}'"));
    }
}
