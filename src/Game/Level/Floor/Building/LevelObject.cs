namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>A room that stands in the world. Its instance id is the room's id everywhere.</summary>
internal sealed class LevelObject : SceneComponent
{
    public const string Template = "Prefabs/Levels/Level";

    public required SceneObject Props { get; init; }

    public required SceneObject InteractiveObjects { get; init; }

    [Template(Template)]
    private static void Build(SceneObject room) => room.Add(new LevelObject
    {
        Props = room.AddChild("Props"),
        InteractiveObjects = room.AddChild("Interactive objects"),
    });
}
