namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>The messages that many screens share.</summary>
internal interface IBasePopupsPresenter
{
    /// <param name="callback">Told false once the message is shown: nothing was bought.</param>
    void ShowErrorNotEnoughCurrency(Action<bool>? callback = null);

    /// <param name="text">A key.</param>
    void ShowError(string text);
}

internal sealed class BasePopupsPresenter(Lazy<IPopupSystem> popupSystem) : IBasePopupsPresenter
{
    private const string NotEnoughResourcesKey = "ui.popup.hero.notEnoughResources";

    public void ShowErrorNotEnoughCurrency(Action<bool>? callback = null)
    {
        ShowError(NotEnoughResourcesKey);
        callback?.Invoke(false);
    }

    public void ShowError(string text) => popupSystem.Value.ForceShow(new ErrorPopupConfig(text));
}
