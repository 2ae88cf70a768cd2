namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>The messages that many screens share.</summary>
internal interface IBasePopupsPresenter
{
    /// <param name="callback">Told false once the message is shown: nothing was bought.</param>
    void ShowErrorNotEnoughCurrency(Action<bool>? callback = null);

    /// <summary>Says how much of what the player is short of.</summary>
    /// <param name="icon">Of a currency, its name is enough.</param>
    void ShowErrorMissing(string icon, long amount);

    /// <param name="text">A key.</param>
    void ShowError(string text);
}

internal sealed class BasePopupsPresenter(Lazy<IPopupSystem> popupSystem) : IBasePopupsPresenter
{
    private const string NotEnoughResourcesKey = "ui.popup.hero.notEnoughResources", MissingKey = "ui.popup.missing";

    public void ShowErrorNotEnoughCurrency(Action<bool>? callback = null)
    {
        ShowError(NotEnoughResourcesKey);
        callback?.Invoke(false);
    }

    public void ShowErrorMissing(string icon, long amount) =>
        popupSystem.Value.ForceShow(new ErrorPopupConfig(MissingKey, $"<icon {icon}> {amount}"));

    public void ShowError(string text) => popupSystem.Value.ForceShow(new ErrorPopupConfig(text));
}
