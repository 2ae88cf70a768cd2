using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Errors;

/// <summary>Notes what services report, and tells the player unless it is of no use to them.</summary>
/// <param name="popups">Made late: they report their own faults here.</param>
internal sealed class ExceptionHandler(FaultLog log, Lazy<IPopupSystem> popups) : IExceptionHandler
{
    private const string ErrorTitleKey = "ui.popup.exception.title", CloseKey = "ui.close";

    private readonly HashSet<string> _shown = [];

    public void Handle(Exception exception, bool suppress = false, bool fatal = false)
    {
        log.Add(this, exception);
        // One message is enough, however often the same thing fails.
        if ((suppress && !fatal) || !_shown.Add(exception.Message)) return;
        try
        {
            Show(exception.Message);
        }
        catch (Exception fault)
        {
            log.Add(this, fault);   // the scene is not ready for popups yet
        }
    }

    private void Show(string message)
    {
        var popup = new SimplePopupConfig { OnCloseCallback = () => _shown.Remove(message) };
        popup.AddTitleText(ErrorTitleKey)
            .AddWhiteText(message, fontSize: 32, fontStyle: FontStyle.UpperCase, isLocalizable: false)
            .AddIndent(20)
            .AddGreenButton(CloseKey, () => popups.Value.Close(popup));
        popups.Value.ForceShow(popup);
    }
}
