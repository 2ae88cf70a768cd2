using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Signals;

/// <summary>What a step of a tutorial may wait for.</summary>
public interface ITriggerParameters
{
    string TriggerName { get; }
}

public interface ITutorialsProgressTriggerParameters : ITriggerParameters;

public interface IHubStartTriggerParameters : ITriggerParameters
{
    EndSegmentWay EndSegmentWay { get; }
}

public interface IOpenScreenTriggerParameters : ITriggerParameters
{
    string ScreenName { get; }
}

public interface ICloseScreenTriggerParameters : ITriggerParameters
{
    string ScreenName { get; }
}

public record SimpleTriggerParameters(string TriggerName) : ITriggerParameters;

public sealed record TutorialsProgressTriggerParameters(string TriggerName)
    : SimpleTriggerParameters(TriggerName), ITutorialsProgressTriggerParameters;

public sealed record HubStartTriggerParameters(EndSegmentWay EndSegmentWay, string TriggerName)
    : SimpleTriggerParameters(TriggerName), IHubStartTriggerParameters;

public sealed record OpenScreenTriggerParameters(string TriggerName, string ScreenName) : IOpenScreenTriggerParameters;

public sealed record CloseScreenTriggerParameters(string TriggerName, string ScreenName) : ICloseScreenTriggerParameters;
