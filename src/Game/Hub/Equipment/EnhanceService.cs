using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Inventory;

internal interface IEnhanceService
{
    /// <summary>There is a next level, and the player can pay for it.</summary>
    bool CanEnhance(GachaItemInfo gachaItemInfo);

    /// <summary>Pays for the next level, tells <see cref="EnhanceItemSignal"/> and saves. Who is short of something is told so.</summary>
    /// <returns>What has taken the item's place, also on its wearer. None if nothing has changed.</returns>
    GachaItemInfo? Enhance(GachaItemInfo gachaItemInfo);
}

internal sealed class EnhanceService(
    IUserInventory inventory, IGachaEnhanceResourcesProvider prices, IPlayerPaymentService payments, IGachaItemModelsProvider equipment,
    IGachaItemInfoFactory items, IBasePopupsPresenter messages, SignalBus signals) : IEnhanceService
{
    public bool CanEnhance(GachaItemInfo gachaItemInfo) =>
        gachaItemInfo.CanEnhance && payments.IsCurrencyEnough(GoldFor(gachaItemInfo)) &&
        prices.GetResourcesForEnhance(gachaItemInfo).All(resource => payments.IsCurrencyEnough(resource).IsEnough);

    public GachaItemInfo? Enhance(GachaItemInfo gachaItemInfo)
    {
        if (!inventory.AllGachaItems.Contains(gachaItemInfo)) return null;   // a second click on what has just been enhanced
        if (!CanEnhance(gachaItemInfo) || equipment.GetModel(gachaItemInfo.Id, gachaItemInfo.Rank, gachaItemInfo.Level + 1) is not { } next)
        {
            messages.ShowErrorNotEnoughCurrency();
            return null;
        }
        foreach (var resource in prices.GetResourcesForEnhance(gachaItemInfo)) inventory.ChangeConsumableItemQuantity(resource.Id, -resource.Quantity);
        var enhanced = items.Create(next);
        enhanced.CurrentUpgradeValue = gachaItemInfo.CurrentUpgradeValue;   // what it has eaten on the way to this level
        inventory.ReplaceItems(gachaItemInfo, enhanced);
        payments.Pay(GoldFor(gachaItemInfo));   // at last, since it saves at once, and with it all of the above
        signals.Fire(new EnhanceItemSignal(enhanced, gachaItemInfo));
        return enhanced;
    }

    private CurrencyModel GoldFor(GachaItemInfo item) => new("currency.soft", CurrencyType.SoftMoney, (uint)prices.EnhanceItemSoftPrice(item));
}
