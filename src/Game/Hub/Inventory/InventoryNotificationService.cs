using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Notifications;
using R3;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows where in the inventory something waits: a new item, a better one than what is worn, or one that can be enhanced.</summary>
internal interface IInventoryNotificationService
{
    /// <summary>Whether something waits for a hero who is not shown.</summary>
    ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification { get; }

    void UiHeroChanged(string heroId);

    /// <summary>What the hero should put on: for each place the best there is, if it is better than what he wears there, or soon will be.</summary>
    IReadOnlySet<GachaItemInfo> UpgradesFor(string heroId);
}

internal sealed class InventoryNotificationService(
    IUserInventory inventory, INotificationsContainer notifications, IUserHeroesProvider heroes, IEnhanceService enhancing, IHeroEquipService equipment,
    EquipmentWorth worths) : IInventoryNotificationService, INotificationsUpdater
{
    private readonly Rx<bool> _isOtherHeroHaveNotification = new(false);

    public ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification => _isOtherHeroHaveNotification;

    public void DrawHubNotification()
    {
        var (newItems, isWaiting) = UpdateState(heroes.ActiveHeroId.CurrentValue);
        notifications.SetInventoryNotificationVisible(isWaiting || newItems > 0, newItems);
    }

    public void UiHeroChanged(string heroId) => UpdateState(heroId);

    public IReadOnlySet<GachaItemInfo> UpgradesFor(string heroId)
    {
        // A full bag holds hundreds, so the places are looked at only for the best of each kind.
        var best = new Dictionary<(InventoryItemType, ItemSlotType), (GachaItemInfo Item, (float, float) Worth)>();
        foreach (var item in inventory.AllAvailableEquipmentForHero(heroId))
        {
            if (item.IsEquipped) continue;
            var (kind, worth) = ((item.EquipmentBalancedModel.ItemType, item.EquipmentBalancedModel.SlotType), worths.Of(item));
            if (!best.TryGetValue(kind, out var other) || worth.CompareTo(other.Worth) > 0) best[kind] = (item, worth);
        }
        var worn = equipment.CurrentHeroEquipment(heroId);
        return best.Values.Where(one => EquipController.PlaceOf(one.Item, worn).Old is not { } old || one.Worth.CompareTo(worths.Of(old)) > 0).Select(one => one.Item).ToHashSet();
    }

    /// <summary>Counts what is new for each hero who could wear it.</summary>
    private (int NewItems, bool IsWaiting) UpdateState(string shownHeroId)
    {
        var (newItems, isWaiting, isOther) = (0, false, false);
        foreach (var heroId in heroes.OwnedHeroes)
        {
            var added = inventory.AllAvailableEquipmentForHero(heroId).Count(item => item.IsNewItem);
            var isUseful = UpgradesFor(heroId).Count > 0 || equipment.CurrentHeroEquipment(heroId).Any(enhancing.CanEnhance);
            newItems += added;
            isWaiting |= isUseful;
            isOther |= heroId != shownHeroId && (isUseful || added > 0);
        }
        _isOtherHeroHaveNotification.Value = isOther;
        return (newItems, isWaiting);
    }
}
