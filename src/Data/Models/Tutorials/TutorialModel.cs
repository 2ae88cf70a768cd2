namespace Brevane.Tarnwick.Data.Models.Tutorials;

public interface ITutorialModel : IIdHolder<string>
{
    IReadOnlyList<ITutorialStepModel> Steps { get; }

    /// <summary>The name of what can start it.</summary>
    string Trigger { get; }

    /// <summary>Belongs to a run and starts over with it.</summary>
    bool IsLevelTutor { get; }

    ITutorialTriggerParameters? TriggerParameters { get; }

    /// <summary>Whoever does this before has nothing to learn from it.</summary>
    ITutorialTriggerModel? KnownBy { get; }
}

/// <summary>What else must be true for a tutorial to start.</summary>
public interface ITutorialTriggerParameters;

public sealed record TutorialModel : ITutorialModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<ITutorialStepModel> Steps { get; init; } = [];
    public string Trigger { get; init; } = "";
    public bool IsLevelTutor { get; init; }
    public ITutorialTriggerParameters? TriggerParameters { get; init; }
    public ITutorialTriggerModel? KnownBy { get; init; }
}
