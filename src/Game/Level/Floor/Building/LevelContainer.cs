using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.LevelGeneration;

internal sealed class LevelContainer : SceneComponent, ILevelContainer
{
    public required SceneObject EnvironmentContainer { get; init; }

    public required SceneObject CharactersContainer { get; init; }

    public required SceneObject InteractiveObjectsContainer { get; init; }

    public required SceneObject PropsObjectsContainer { get; init; }

    public required SceneObject TrapsObjectsContainer { get; init; }

    public required SceneObject AmmoObjectsContainer { get; init; }

    [PutInto(GameScenes.Level, Order = -50)]
    private static void Put(SceneObject scene)
    {
        var level = scene.AddChild(nameof(LevelContainer));
        level.AddChild("Ground").Add<LevelGround>();
        level.Add(new LevelContainer
        {
            EnvironmentContainer = level.AddChild("Environment"),
            PropsObjectsContainer = level.AddChild("Props"),
            TrapsObjectsContainer = level.AddChild("Traps"),
            InteractiveObjectsContainer = level.AddChild("Interactive objects"),
            CharactersContainer = level.AddChild("Characters"),
            AmmoObjectsContainer = level.AddChild("Ammo"),
        });
    }
}
