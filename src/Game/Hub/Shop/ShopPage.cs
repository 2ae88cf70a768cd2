/*
 * Draws the shelves of the shop, one page for each, which differ only in the item type they hand
 * to ShopPage. Refresh empties the listing and adds a slot for each item of that type; Fill sets
 * its texts, marks and price and ties its two buttons to the buying service. Once something is
 * bought, Refresh runs again, so that prices and the free chest match the new state. The guard
 * keeps the crystals page shut while no store is connected.
 */
using System.Globalization;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Shop;

[Screen("08-shop-chests")]
internal sealed class ChestsShopPage() : ShopPage(ShopSelectorItemType.Chest);

[Screen("09-shop-crystals")]
internal sealed class CrystalsShopPage() : ShopPage(ShopSelectorItemType.Gem);

/// <summary>Crystals are sold for money only, so without a store nobody is led to them.</summary>
internal sealed class CrystalsShelfGuard(IStoreController store) : IPageGuard
{
    public bool IsShut(Type page) => page == typeof(CrystalsShopPage) && !store.IsConnected;
}

[Screen("10-shop-gold")]
internal sealed class GoldShopPage() : ShopPage(ShopSelectorItemType.Gold);

/// <summary>One of the three shelves of the shop.</summary>
internal abstract class ShopPage(ShopSelectorItemType shelf) : Page
{
    private const string PriceOnGrey = "#756D7C";

    /// <summary>How a price looks by what it is paid with: the button, and the number if the purse holds so much and if not.</summary>
    private static readonly (string Button, string Price, string TooDear) InGold = ("yellow", "#973504", "#D3201C"), InCrystals = ("blue", "#FFFFFF", "#FF7A6B");

    /// <summary>
    /// Indexed by the number of the ShopSelectorItemType, so the order of the pieces must follow
    /// that enum.
    /// </summary>
    [Required] private readonly Piece[] _shopSelectItemTypeButton = null!;
    [Required] private readonly Listing _content = null!;

    [Inject] private readonly IHubEntitiesProvider _entities = null!;
    [Inject] private readonly IHubShopProvider _gold = null!;
    [Inject] private readonly IHubShopBuyService _buying = null!;
    [Inject] private readonly IFreeChestObserver _free = null!;
    [Inject] private readonly IPurchaseManager _store = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;

    public override string TutorialName => "Shop";

    public override void Refresh()
    {
        // The pin points to the free chest from the other shelves; on the chest shelf itself it is
        // off.
        _shopSelectItemTypeButton[(int)ShopSelectorItemType.Chest].Set("pin", shelf != ShopSelectorItemType.Chest && _free.FreeChestExist);
        // Slots are built anew each time, so the old ones must go first or the items would be
        // listed twice.
        _content.Clear();
        foreach (var item in _entities.GetHubGameEntities().HubShops.Where(item => item.ItemType == shelf)) Fill(_content.Add(), item);
    }

    private void Fill(Piece slot, IHubShop item)
    {
        slot.Set("text", item.Id).Set("picture", item.PrefabName).Set("contents", item.ContentsKey).Set("benefit", BenefitOf(item)).Set("free", _free.CheckFreeState(item));
        if (item.ItemType == ShopSelectorItemType.Gem) slot.Set("benefitColor", "#EADEDF");
        SetPrice(slot, item);
        if (item.SimpleMarker == MarkerType.Popular) slot.Set("mark", "ui.label.popular").Set("markColor", "#E8383B").Set("glow", "#760E11");
        if (item.SimpleMarker == MarkerType.Best) slot.Set("mark", "ui.label.best").Set("markColor", "#2F7FE0").Set("glow", "#0536A5");
        // The callback may come long after the tap, when the page is gone, hence the check before
        // it is drawn again.
        slot.SceneObject.FindChild("_buttonBuy")!.Get<Button>().Clicked += () => _buying.HubShopBuy(item, () =>
        {
            if (!IsDestroyed) Refresh();   // a store takes its time
        });
        slot.SceneObject.FindChild("_freeBuyButton")!.Get<Button>().Clicked += () =>
        {
            _buying.HubShopBuyFree(item);
            Refresh();
        };
    }

    private void SetPrice(Piece slot, IHubShop item)
    {
        // Money prices are written the same in every language, so 4.5 becomes "US $4.50". Without
        // a store they stay visible, but grey.
        if (item.CostType is ICostMoney money)
            slot.Set("price", $"US ${money.Price.ToString("0.00", CultureInfo.InvariantCulture)}")
                .Set("color", _store.IsInitialized ? "green" : "gray").Set("priceColor", _store.IsInitialized ? "#045A39" : PriceOnGrey);
        else if (item.CostType is ISimpleCost { CurrencyModel.CurrencyType: var currency })
        {
            var look = currency == CurrencyType.SoftMoney ? InGold : InCrystals;
            // An item that is too dear keeps its button colour; only the number changes colour.
            slot.Set("color", look.Button).Set("price", $"<sprite name=\"{currency}\"> {_buying.PriceOf(item)}")
                .Set("priceColor", _buying.CanPay(item) ? look.Price : look.TooDear);
        }
    }

    private string? BenefitOf(IHubShop item)
    {
        // Groups thousands with a comma whatever the system's language, so 12500 becomes "12,500".
        if (item.Benefit is { } benefit) return benefit.CurrencyModel.Quantity.ToString("0,0", CultureInfo.InvariantCulture);
        // Neither a benefit nor a table entry leaves the field empty.
        if (item.IdForBalanceTable is not { } id || _gold.GetHubShopItem(id) is not { } pack) return null;
        // A pack of 500 with a bonus of 50 reads "500+50" and then the bonus text; without a bonus
        // it is just "500".
        return pack.GoldBonus == 0 ? $"{pack.GoldBenefit}" : $"{pack.GoldBenefit}+{pack.GoldBonus} {_texts.Get(item.BonusId!)}";
    }
}
