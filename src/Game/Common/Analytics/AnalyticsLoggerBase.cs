using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells all engines of events, and how often each has happened to this player.</summary>
internal abstract class AnalyticsLoggerBase(AnalyticsEngines engines, IActionsCounterProvider actions)
{
    protected AnalyticsEngines Engines => engines;

    /// <param name="eventInfo">Enumerations are told by their names.</param>
    protected void LogEvent(string eventName, params ReadOnlySpan<(string Name, object Value)> eventInfo)
    {
        var fields = new Dictionary<string, object>(eventInfo.Length + 1);
        foreach (var (name, value) in eventInfo) fields.Add(name, value is Enum ? value.ToString()! : value);
        fields.Add("actionCount", actions.IncrementActionCount("Analytics_" + eventName));
        engines.Tell(engine => engine.LogEvent(eventName, fields));
    }

    protected void SetProperty(string propertyName, object value) => engines.Tell(engine => engine.SetProperty(propertyName, value));
}
