using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Shop;

internal interface IConfirmBuyPopupPresenter
{
    /// <summary>Asks whether the player means it.</summary>
    void Present(IHubShop item, ICurrencyModel price, Action onYes);
}

internal sealed class ConfirmBuyPopupPresenter(IPopupSystem popups, ILocalizationProvider texts) : IConfirmBuyPopupPresenter
{
    public void Present(IHubShop item, ICurrencyModel price, Action onYes)
    {
        var popup = new SimplePopupConfig();
        var offer = $"{texts.Get(item.Id)}  <sprite name=\"{price.CurrencyType}\"> {price.Quantity}";
        popup.AddYellowText("ui.popup.hubshop.buy", fontSize: 32).AddWhiteText(offer, fontSize: 36, isLocalizable: false)
            .AddWhiteText("ui.popup.hubshop.buy.confirm", fontSize: 32);
        popup.AddAnswers(popups, onYes);
        popups.ForceShow(popup);
    }
}
