using Brevane.Engine.Reactive;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Notifications;
using R3;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows where in the inventory something waits: a new item, one for a free place, or one that can be enhanced.</summary>
internal interface IInventoryNotificationService
{
    /// <summary>Whether something waits for a hero who is not shown.</summary>
    ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification { get; }

    void UiHeroChanged(string heroId);

    /// <summary>Whether an item in the list is marked.</summary>
    bool IsWaiting(GachaItemInfo item);
}

internal sealed class InventoryNotificationService(
    IUserInventory inventory, INotificationsContainer notifications, IUserHeroesProvider heroes, IEnhanceService enhancing, IHeroEquipService equipment) : IInventoryNotificationService, INotificationsUpdater
{
    private readonly Rx<bool> _isOtherHeroHaveNotification = new(false);

    public ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification => _isOtherHeroHaveNotification;

    public void DrawHubNotification()
    {
        var (newItems, isWaiting) = UpdateState(heroes.ActiveHeroId.CurrentValue);
        notifications.SetInventoryNotificationVisible(isWaiting || newItems > 0, newItems);
    }

    public void UiHeroChanged(string heroId) => UpdateState(heroId);

    public bool IsWaiting(GachaItemInfo item)
    {
        if (item.IsEquipped || item.IsNewItem) return !item.IsEquipped;
        var heroId = string.IsNullOrEmpty(item.OnlyForHeroId) ? heroes.ActiveHeroId.CurrentValue : item.OnlyForHeroId;
        return HasPlaceFor(item, equipment.CurrentHeroEquipment(heroId));
    }

    /// <summary>Counts what is new for each hero who could wear it.</summary>
    private (int NewItems, bool IsWaiting) UpdateState(string shownHeroId)
    {
        var (newItems, isWaiting, isOther) = (0, false, false);
        foreach (var heroId in heroes.OwnedHeroes)
        {
            var worn = equipment.CurrentHeroEquipment(heroId);
            foreach (var item in inventory.AllAvailableEquipmentForHero(heroId))
            {
                var isUseful = item.IsEquippedByHero(heroId) ? enhancing.CanEnhance(item) : HasPlaceFor(item, worn);
                if (item.IsNewItem) newItems++;
                isWaiting |= isUseful;
                isOther |= heroId != shownHeroId && (isUseful || item.IsNewItem);
            }
        }
        _isOtherHeroHaveNotification.Value = isOther;
        return (newItems, isWaiting);
    }

    private static bool HasPlaceFor(GachaItemInfo item, IReadOnlyList<GachaItemInfo> worn) => EquipController.PlaceOf(item, worn).Old is null;
}
