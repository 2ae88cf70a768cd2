/*
 * Describes triggers as plain data: a name, and for some kinds a screen or the way the last
 * segment ended. Signals carry these through ITriggerSignal, and the interfaces let a reader tell
 * the kinds apart by type.
 */
using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Signals;

/// <summary>What a step of a tutorial may wait for.</summary>
internal interface ITriggerParameters
{
    string TriggerName { get; }
}

internal interface ITutorialsProgressTriggerParameters : ITriggerParameters;

internal interface IHubStartTriggerParameters : ITriggerParameters
{
    EndSegmentWay EndSegmentWay { get; }
}

internal interface IOpenScreenTriggerParameters : ITriggerParameters
{
    string ScreenName { get; }
}

internal interface ICloseScreenTriggerParameters : ITriggerParameters
{
    string ScreenName { get; }
}

internal record SimpleTriggerParameters(string TriggerName) : ITriggerParameters;

/// <summary>
/// Adds no data, only a type. Record equality compares the type too, so it never equals a
/// SimpleTriggerParameters of the same name.
/// </summary>
internal sealed record TutorialsProgressTriggerParameters(string TriggerName)
    : SimpleTriggerParameters(TriggerName), ITutorialsProgressTriggerParameters;

/// <summary>
/// The way takes part in equality, so two hub starts with different ways are different triggers.
/// </summary>
internal sealed record HubStartTriggerParameters(EndSegmentWay EndSegmentWay, string TriggerName)
    : SimpleTriggerParameters(TriggerName), IHubStartTriggerParameters;

internal sealed record OpenScreenTriggerParameters(string TriggerName, string ScreenName) : IOpenScreenTriggerParameters;

internal sealed record CloseScreenTriggerParameters(string TriggerName, string ScreenName) : ICloseScreenTriggerParameters;
