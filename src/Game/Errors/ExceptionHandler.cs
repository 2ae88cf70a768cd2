using Brevane.Toolkit;

namespace Brevane.Tarnwick.Errors;

/// <summary>Notes what services report.</summary>
internal sealed class ExceptionHandler(FaultLog log) : IExceptionHandler
{
    public void Handle(Exception exception, bool suppress = false, bool fatal = false) => log.Add(this, exception);
}
