/*
 * Compares the events that the code sends with the table in the documentation, and checks that a
 * failing analytics engine does not disturb the others. The first test finds the methods of
 * AnalyticsLogger by reflection, calls each with sample values and collects what arrives in a
 * memory log. Listed reads the same facts from the document, in the form "name: field field", so
 * that both sides can be compared as texts; RecordTests uses it too.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Brevane.Engine.Signals;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Errors;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Analytics;

/// <summary>docs/EVENTS.md is what those go by who read the records.</summary>
public partial class CatalogueTests
{
    [Fact]
    public void The_catalogue_lists_every_event_with_its_fields()
    {
        var (log, signals) = (new MemoryEventLog(), new SignalBus());
        signals.Declare<UpdateSaveSignal>();
        var events = new AnalyticsLogger(
            new([new PrimaryAnalyticsEngineProvider(log)], new(tell: null)), new ActionsCounterProvider(new ActionsCounterSave(), signals));
        // The filter on the declaring type drops what comes from object. Methods with a ref struct
        // parameter, such as a span, are passed over because reflection cannot box such an
        // argument.
        foreach (var operation in typeof(AnalyticsLogger).GetMethods().Where(method => method.DeclaringType == typeof(AnalyticsLogger)))
            if (!Array.Exists(operation.GetParameters(), parameter => parameter.ParameterType.IsByRefLike))
                operation.Invoke(events, [.. operation.GetParameters().Select(parameter => SampleOf(parameter.Name!, parameter.ParameterType))]);

        // SkipLast drops the last key, where actionCount is expected, as the table does not list
        // it. The order of the other fields counts.
        var told = log.Events.Where(one => one.Fields.ContainsKey("actionCount")).Select(one => $"{one.Name}: {string.Join(' ', one.Fields.Keys.SkipLast(1))}");
        Assert.Equal(Listed().Order(), told.Order());
    }

    [Fact]
    public void An_engine_that_always_fails_is_reported_and_changes_nothing_for_the_others()
    {
        List<string> faults = [];
        var (log, failing) = (new MemoryEventLog(), new Failing());
        var reports = new FaultLog((source, fault) => faults.Add($"{source.GetType().Name}: {fault.Message}"));
        var engines = new AnalyticsEngines([failing, new PrimaryAnalyticsEngineProvider(log)], reports);
        engines.Tell(engine => engine.LogEvent("Hub.Open", new Dictionary<string, object>()));
        reports.Add(this, new InvalidOperationException("The cellar is flooded."));

        // The failing engine fails twice, once for the event and once for the exception it is told
        // of. Its own faults reach the report but not the other engines, whose log has a single
        // Exception; passing them on could go round without end.
        Assert.Equal(["Failing: No line.", "CatalogueTests: The cellar is flooded.", "Failing: No line."], faults);
        Assert.Equal(["Hub.Open", "Exception"], log.Events.Select(one => one.Name));
    }

    /// <summary>
    /// The path is built from the caller's source file, so a caller has to lie four folders below
    /// the root, as RecordTests does. Only the text before "## First steps" is read.
    /// </summary>
    public static IEnumerable<string> Listed([CallerFilePath] string here = "") =>
        from row in Row().Matches(File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "../../../../docs/EVENTS.md")).Split("## First steps")[0])
        select $"{row.Groups[1].Value}: {string.Join(' ', Field().Matches(row.Groups[2].Value).Select(field => field.Groups[1].Value))}";

    /// <summary>
    /// A value is needed for every parameter type: strings and the collection have their own, and
    /// the rest are created by their parameterless constructor, which for numbers gives zero. A new
    /// parameter type without one needs a case here.
    /// </summary>
    private static object SampleOf(string name, Type type) =>
        name == "timeFromLastloginKey" ? "hoursFromLastlogin"
        : type == typeof(string) ? "text"
        : type == typeof(IReadOnlyCollection<string>) ? Array.Empty<string>()
        : Activator.CreateInstance(type)!;

    /// <summary>
    /// Takes the event from the first column and the fields from the third, and skips the second. A
    /// row "| `A.B` | when | `x`, `y` |" becomes "A.B: x y".
    /// </summary>
    [GeneratedRegex(@"^\| `([\w.]+)` \|[^|]*\|([^|]*)\|", RegexOptions.Multiline)]
    private static partial Regex Row();

    [GeneratedRegex(@"`(\w+)`")]
    private static partial Regex Field();

    private sealed class Failing : IAnalyticsEngineProvider
    {
        public void LogEvent(string eventName, IReadOnlyDictionary<string, object> eventInfo) => throw new IOException("No line.");

        public void LogException(Exception exception) => throw new IOException("No line.");
    }
}
