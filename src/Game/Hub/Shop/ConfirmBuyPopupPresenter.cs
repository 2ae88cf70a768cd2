/*
 * Builds the popup that asks before game currency is spent: heading, picture, name with price,
 * contents for chests, and the question itself. It pays nothing; the caller's onYes does that once
 * the player agrees.
 */
using Brevane.Engine.Drawing;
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

internal sealed class ConfirmBuyPopupPresenter(IPopupSystem popups, ILocalizationProvider texts, ArtLibrary art) : IConfirmBuyPopupPresenter
{
    public void Present(IHubShop item, ICurrencyModel price, Action onYes)
    {
        var popup = new SimplePopupConfig { IsDear = true };
        var offer = $"{texts.Get(item.Id)}  <sprite name=\"{price.CurrencyType}\"> {price.Quantity}";
        popup.AddYellowText("ui.popup.hubshop.buy", fontSize: 32).AddElement(new SpritePopupElement(art.Sprite("shop/" + item.PrefabName)));
        // The name is translated already and the price is put in, so this is finished text and
        // must not be looked up as a key.
        popup.AddWhiteText(offer, fontSize: 36, isLocalizable: false);
        if (item.ContentsKey is { } contents) popup.AddWhiteText(contents, fontSize: 26);
        popup.AddWhiteText("ui.popup.hubshop.buy.confirm", fontSize: 32);
        // Only a yes has an action here, so a refusal changes nothing.
        popup.AddAnswers(popups, onYes);
        popups.ForceShow(popup);
    }
}
