using Brevane.Engine.Reactive;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Notifications;
using R3;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows where in the inventory something waits: a new item, one for a place that is free, or one that can be enhanced.</summary>
internal interface IInventoryNotificationService
{
    /// <summary>Whether something waits for a hero who is not shown.</summary>
    ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification { get; }

    void UiHeroChanged(string heroId);

    /// <summary>What nobody wears and the hero could put on without taking anything off.</summary>
    IReadOnlySet<GachaItemInfo> ForFreePlacesOf(string heroId);
}

internal sealed class InventoryNotificationService(
    IUserInventory inventory, INotificationsContainer notifications, IUserHeroesProvider heroes, IEnhanceService enhancing, IHeroEquipService equipment)
    : IInventoryNotificationService, INotificationsUpdater
{
    private readonly Rx<bool> _isOtherHeroHaveNotification = new(false);

    public ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification => _isOtherHeroHaveNotification;

    public void DrawHubNotification()
    {
        var (newItems, isWaiting) = UpdateState(heroes.ActiveHeroId.CurrentValue);
        notifications.SetInventoryNotificationVisible(isWaiting || newItems > 0, newItems);
    }

    public void UiHeroChanged(string heroId) => UpdateState(heroId);

    public IReadOnlySet<GachaItemInfo> ForFreePlacesOf(string heroId)
    {
        var worn = equipment.CurrentHeroEquipment(heroId);
        return inventory.AllAvailableEquipmentForHero(heroId).Where(item => !item.IsEquipped && EquipController.PlaceOf(item, worn).Old is null).ToHashSet();
    }

    /// <summary>Counts what is new for each hero who could wear it.</summary>
    private (int NewItems, bool IsWaiting) UpdateState(string shownHeroId)
    {
        var (newItems, isWaiting, isOther) = (0, false, false);
        foreach (var heroId in heroes.OwnedHeroes)
        {
            var added = inventory.AllAvailableEquipmentForHero(heroId).Count(item => item.IsNewItem);
            var isUseful = ForFreePlacesOf(heroId).Count > 0 || equipment.CurrentHeroEquipment(heroId).Any(enhancing.CanEnhance);
            newItems += added;
            isWaiting |= isUseful;
            isOther |= heroId != shownHeroId && (isUseful || added > 0);
        }
        _isOtherHeroHaveNotification.Value = isOther;
        return (newItems, isWaiting);
    }
}
