namespace Brevane.Tarnwick.Data.Models.Tutorials.Parameters;

public interface ITutorialsProgressParameters : ITutorialTriggerParameters
{
    /// <summary>The tutorial that must come before, if any.</summary>
    string TutorCompleted { get; }
}

public sealed record TutorialsProgressParameters : ITutorialsProgressParameters
{
    public string TutorCompleted { get; init; } = "";
}
