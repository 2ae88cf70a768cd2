/*
 * Writes an exception to the event log as one entry, asking for inner stack traces only if the
 * fault itself has none.
 */
using Brevane.Engine.Storage;

namespace Brevane.Toolkit;

public static class EventLogExtensions
{
    public static void Note(this IEventLog log, Exception fault) => log.Note("Exception", new Dictionary<string, object>
    {
        ["message"] = fault.Message,
        ["stackTrace"] = fault.StackTrace ?? "",
        ["inner"] = fault.ExpandInnerExceptions(includeStackTrace: fault.StackTrace is null),
    });
}
