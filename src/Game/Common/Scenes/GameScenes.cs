namespace Brevane.Tarnwick.Scenes;

/// <summary>The scenes of the game. What is in them, each feature brings: see <see cref="InstalledInAttribute"/> and <see cref="PutIntoAttribute"/>.</summary>
public static class GameScenes
{
    public const string Start = "StartScene", Hub = "HubScene", Level = "LevelScene";

    private static readonly ScenePlan Title = new(Start, FeatureObjects.Put, FeatureInstallers.Run);

    /// <summary>A scene that cannot begin leads back to the title, where the player decides what comes next.</summary>
    public static ScenePlan PlanOf(string name) =>
        name == Start ? Title : Title with { Name = name, Systems = FrameOrder.Level, Fallback = Title };
}
