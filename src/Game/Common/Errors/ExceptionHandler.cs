namespace Brevane.Tarnwick.Errors;

/// <summary>Notes what services report, and tells the player unless it is of no use to them.</summary>
internal sealed class ExceptionHandler(FaultLog log, ErrorMessages messages) : IExceptionHandler
{
    public void Handle(Exception exception, bool suppress = false, bool fatal = false)
    {
        log.Add(this, exception);
        if (!suppress || fatal) messages.Show(exception.Message);
    }
}
