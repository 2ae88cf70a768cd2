namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Keeps the views of the popups that are open.</summary>
internal interface IPopupShower
{
    void Show(IPopupConfig config);

    void Close(IPopupConfig config);

    /// <summary>Hides a popup without closing it, or shows it again.</summary>
    void SetEnabled(IPopupConfig config, bool value);
}
