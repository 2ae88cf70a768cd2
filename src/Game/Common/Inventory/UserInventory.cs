using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Inventory;

/// <summary>What the player owns. Whoever changes it asks for the save.</summary>
internal interface IUserInventory
{
    /// <summary>The equipment as it is now.</summary>
    IReadOnlyList<GachaItemInfo> AllGachaItems { get; }

    /// <summary>The stacks as they are now.</summary>
    IReadOnlyList<ConsumableItemInfo> ConsumableItems { get; }

    /// <summary>Something worn has made way for a better one: the old one, and the new.</summary>
    event Action<GachaItemInfo, GachaItemInfo>? EquippedItemReplaced;

    void AddGachaItem(GachaItemInfo item);

    /// <summary>Lets a piece of equipment take the place of another, also on the hero who wears it.</summary>
    void ReplaceItems(GachaItemInfo oldItem, GachaItemInfo newItem);

    void RemoveGachaItem(GachaItemInfo item);

    /// <summary>Puts a stack to its like.</summary>
    void AddConsumable(ConsumableItemInfo item);

    void RemoveConsumableItem(ConsumableItemInfo item);

    /// <summary>How much the player has of a consumable.</summary>
    int QuantityOf(string modelId);

    /// <param name="quantity">Below zero to spend. Whoever spends has asked before whether there is enough.</param>
    void ChangeConsumableItemQuantity(string modelId, int quantity);

    IReadOnlyList<GachaItemInfo> AllAvailableEquipmentForHero(string heroId);

    IReadOnlyList<ConsumableItemInfo> AllAvailableConsumablesForHero(string heroId);
}

/// <summary>Keeps in the save also what the tables know no longer, but shows it to nobody.</summary>
internal sealed class UserInventory(
    PlayerGachaInventorySave save, IGachaItemModelsProvider equipment, IGachaItemInfoFactory factory, IGeneralGameEntitiesProvider entities)
    : IUserInventory, ISaveProvider, ISavePostLoadHandler
{
    public event Action<GachaItemInfo, GachaItemInfo>? EquippedItemReplaced;

    public IReadOnlyList<GachaItemInfo> AllGachaItems => [.. save.GachaItemsInfos.Where(item => item.EquipmentBalancedModel is not null)];

    public IReadOnlyList<ConsumableItemInfo> ConsumableItems => [.. save.ConsumableItems.Where(item => item.Model is not null)];

    public void AddGachaItem(GachaItemInfo item) => save.GachaItemsInfos.Add(item);

    public void ReplaceItems(GachaItemInfo oldItem, GachaItemInfo newItem)
    {
        (newItem.UsedByHero, newItem.IsSecondWeapon, newItem.IsNewItem) = (oldItem.UsedByHero, oldItem.IsSecondWeapon, oldItem.IsNewItem);
        RemoveGachaItem(oldItem);
        AddGachaItem(newItem);
        if (newItem.IsEquipped) EquippedItemReplaced?.Invoke(oldItem, newItem);
    }

    public void RemoveGachaItem(GachaItemInfo item) => save.GachaItemsInfos.Remove(item);

    public void AddConsumable(ConsumableItemInfo item)
    {
        if (item.Quantity < 1) return;
        if (Find(item.Id) is { } stack) stack.Quantity = (int)Math.Min(int.MaxValue, (long)stack.Quantity + item.Quantity);
        else save.ConsumableItems.Add(Link(item));
    }

    public void RemoveConsumableItem(ConsumableItemInfo item) => save.ConsumableItems.Remove(item);

    public int QuantityOf(string modelId) => Find(modelId)?.Quantity ?? 0;

    public void ChangeConsumableItemQuantity(string modelId, int quantity)
    {
        if (Find(modelId) is { } stack && (stack.Quantity += quantity) < 1) RemoveConsumableItem(stack);
    }

    public IReadOnlyList<GachaItemInfo> AllAvailableEquipmentForHero(string heroId) =>
        [.. AllGachaItems.Where(item => string.IsNullOrEmpty(item.OnlyForHeroId) || item.OnlyForHeroId == heroId)];

    public IReadOnlyList<ConsumableItemInfo> AllAvailableConsumablesForHero(string heroId) =>
        [.. ConsumableItems.Where(item => item.Model.OnlyForHeroId.Length == 0 || item.Model.OnlyForHeroId == heroId)];

    public void OnSaveLoaded(bool success)
    {
        if (!success) return;
        foreach (var item in save.GachaItemsInfos)
            if (equipment.GetModel(item.Id, item.Rank, item.Level) is { } row) factory.Link(item, row);
        foreach (var stack in save.ConsumableItems) Link(stack);
    }

    private ConsumableItemInfo? Find(string id) => save.ConsumableItems.Find(stack => stack.Id == id);

    /// <summary>Loot tables name things without saying whom or what they are for; the row of the same id does.</summary>
    private ConsumableItemInfo Link(ConsumableItemInfo stack)
    {
        stack.Model = entities.GetGeneralsGameEntities().ConsumableItemModels.FirstOrDefault(row => row.Id == stack.Id)!;
        return stack;
    }
}
