/*
 * Describes, as plain data, the events that start or end a tutorial's steps. Name tells the kind
 * of event; the screen triggers fix it and add which screen, while the simple one takes whatever
 * name it is given.
 */
namespace Brevane.Tarnwick.Data.Models.Tutorials;

/// <summary>Something that happens in the game and that a tutorial waits for.</summary>
public interface ITutorialTriggerModel
{
    string Name { get; }
}

public interface ISimpleTutorialTrigger : ITutorialTriggerModel;

public interface IScreenOpenTutorialTrigger : ITutorialTriggerModel
{
    string ScreenName { get; }
}

public interface IScreenCloseTutorialTrigger : ITutorialTriggerModel
{
    string ScreenName { get; }
}

public sealed record SimpleTutorialTrigger : ISimpleTutorialTrigger
{
    public string Name { get; init; } = "";
}

public sealed record ScreenOpenTutorialTrigger : IScreenOpenTutorialTrigger
{
    /// <summary>
    /// Computed, so no initializer can change it. An open and a close trigger for the same screen
    /// still differ, since record equality compares the type too.
    /// </summary>
    public string Name => "OpenScreen";
    public string ScreenName { get; init; } = "";
}

public sealed record ScreenCloseTutorialTrigger : IScreenCloseTutorialTrigger
{
    public string Name => "CloseScreen";
    public string ScreenName { get; init; } = "";
}
