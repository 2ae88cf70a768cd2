/*
 * ExpandInnerExceptions writes the outer message, lets AppendInnerException add the inner ones by
 * recursion, and puts the outer stack trace last. The helpers all append to the same
 * StringBuilder.
 */
using System.Globalization;
using System.Text;

namespace Brevane.Toolkit;

/// <summary>Puts an exception and those that led to it into one text for a report.</summary>
public static class ExceptionExtensions
{
    public const int BytesInMebibyte = 1048576;

    public static string ExpandInnerExceptions(this Exception exception, bool includeStackTrace = true)
    {
        var text = new StringBuilder();
        // Only this exact type gets the line on memory, not a type derived from it. The number is
        // taken now, when the text is made, not when the exception was thrown.
        if (exception.GetType() == typeof(OutOfMemoryException)) text.AddAppMemoryUsage(GC.GetTotalMemory(forceFullCollection: false));
        text.AppendLine(exception.Message);
        var trace = includeStackTrace && !exception.StackTrace.IsNullOrWhiteSpace() ? exception.StackTrace : null;
        // The outer trace tells enough. Only without one are those of the inner exceptions worth their length.
        text.AppendInnerException(exception.InnerException, includeStackTrace && trace is null);
        if (trace is not null) text.AppendLine(trace);
        // Each AppendLine leaves a line break, so the last one is cut off here.
        return text.ToString().TrimEnd('\n', '\r');
    }

    public static void AppendInnerException(this StringBuilder stringBuilder, Exception? ex, bool includeStackTrace)
    {
        // An aggregate can hold several faults, and its InnerException is only the first, so the
        // whole list is walked. Its own message is left out.
        if (ex is AggregateException aggregate)
        {
            stringBuilder.Append(" > AggregateException");
            foreach (var inner in aggregate.InnerExceptions) stringBuilder.AppendInnerException(inner, includeStackTrace);
        }
        else if (ex is not null)
        {
            // A fault B caused by C adds " > B > C" when no traces are wanted.
            stringBuilder.Append(" > ").Append(ex.Message);
            if (includeStackTrace && !ex.StackTrace.IsNullOrWhiteSpace()) stringBuilder.Append(" > ").Append(ex.StackTrace);
            stringBuilder.AppendInnerException(ex.InnerException, includeStackTrace);
        }
    }

    internal static void AddAppMemoryUsage(this StringBuilder stringBuilder, long bytes)
    {
        if (bytes <= BytesInMebibyte) return;
        stringBuilder.AppendLine(string.Format(CultureInfo.InvariantCulture, "({0:F2} mebibyte app used)", bytes / BytesInMebibyte));
    }
}
