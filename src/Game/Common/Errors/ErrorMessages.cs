using Brevane.Engine.Storage;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Errors;

/// <summary>Tells the player what has gone wrong. One message is enough, however often the same thing fails.</summary>
/// <param name="popups">Made late: they report their own faults.</param>
internal sealed class ErrorMessages(FaultLog log, IEventLog file, Lazy<IPopupSystem> popups)
{
    public const string TitleKey = "ui.popup.exception.title", CloseKey = "ui.close", PlaceKey = "ui.popup.exception.place";

    private readonly HashSet<string> _shown = [];

    public void Show(string message)
    {
        if (!_shown.Add(message)) return;
        var popup = new SimplePopupConfig { UseBackgroundImage = false, OnCloseCallback = () => _shown.Remove(message) };
        popup.AddTitleText(TitleKey)
            .AddWhiteText(message, fontSize: 32, fontStyle: FontStyle.UpperCase, isLocalizable: false);
        if (file.Place is { } place) popup.AddIndent(20).AddGrayText(PlaceKey, [place], fontSize: 22);
        popup.AddIndent(20).AddGreenButton(CloseKey, () => popups.Value.Close(popup));
        try
        {
            popups.Value.ForceShow(popup);
        }
        catch (Exception fault)
        {
            _shown.Remove(message);
            log.Add(this, fault);   // the scene is not ready for popups yet
        }
    }
}
