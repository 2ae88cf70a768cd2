/*
 * Keeps the wearer noted on an item and the modifiers of that hero's characteristics in step.
 * Equip and UnEquip both change UsedByHero, add or remove the item's AdditionalCharacteristics,
 * ask for a save and then tell the listeners. What a hero wears is not kept here but filtered out
 * of the inventory at each call. When the inventory reports a replaced item, the same two methods
 * do the work.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Puts equipment on heroes, and takes it off. They feel it at once. Which place is free, whoever calls knows.</summary>
internal interface IHeroEquipService
{
    /// <summary>Tells the id of a hero who wears something else now.</summary>
    event Action<string>? EquipmentChanged;

    /// <summary>Whoever has worn it until now no longer does.</summary>
    void Equip(GachaItemInfo item, string heroId);

    void UnEquip(GachaItemInfo item);

    IReadOnlyList<GachaItemInfo> CurrentHeroEquipment(string heroId);

    /// <summary>0 for whoever wears nothing.</summary>
    uint GetAverageEquipmentLvl(string heroId);

    /// <summary>As a number of <see cref="QualityType"/>.</summary>
    uint GetAverageEquipmentQuality(string heroId);
}

internal sealed class HeroEquipService : IHeroEquipService
{
    private readonly IUserInventory _inventory;
    private readonly IAllHeroesCharacteristicsProvider _heroes;
    private readonly SignalBus _signals;

    public HeroEquipService(IUserInventory inventory, IAllHeroesCharacteristicsProvider heroes, SignalBus signals)
    {
        (_inventory, _heroes, _signals) = (inventory, heroes, signals);
        inventory.EquippedItemReplaced += Replace;
    }

    public event Action<string>? EquipmentChanged;

    public void Equip(GachaItemInfo item, string heroId)
    {
        // Has to come before UsedByHero is overwritten, as UnEquip learns from it whose modifiers
        // to remove.
        if (item.IsEquipped) UnEquip(item);
        item.UsedByHero = heroId;
        // For a hero without characteristics only the wearer is noted.
        // HeroProgressInitializationService adds the modifiers of worn items when it makes them.
        foreach (var modifier in item.AdditionalCharacteristics) _heroes.GetHeroCharacteristics(heroId)?.AddAModifier(modifier);
        Tell(heroId);
    }

    public void UnEquip(GachaItemInfo item)
    {
        // An item that nobody wears causes neither a save nor an event.
        if (item.UsedByHero is not { Length: > 0 } heroId) return;
        item.UsedByHero = null;
        foreach (var modifier in item.AdditionalCharacteristics) _heroes.GetHeroCharacteristics(heroId)?.RemoveModifier(modifier);
        Tell(heroId);
    }

    public IReadOnlyList<GachaItemInfo> CurrentHeroEquipment(string heroId) =>
        [.. _inventory.AllGachaItems.Where(item => item.IsEquippedByHero(heroId))];

    public uint GetAverageEquipmentLvl(string heroId) => AverageOf(heroId, item => item.Level);

    public uint GetAverageEquipmentQuality(string heroId) => AverageOf(heroId, item => (int)item.Quality);

    /// <summary>
    /// Average throws on an empty sequence, so DefaultIfEmpty puts in a 0. The cast drops the
    /// fraction: levels 3, 4 and 4 give 3.
    /// </summary>
    private uint AverageOf(string heroId, Func<GachaItemInfo, int> value) =>
        (uint)CurrentHeroEquipment(heroId).Select(value).DefaultIfEmpty().Average();

    private void Replace(GachaItemInfo oldItem, GachaItemInfo newItem)
    {
        // The new item must name its wearer by the time the inventory raises the event.
        var heroId = newItem.UsedByHero!;
        UnEquip(oldItem);
        Equip(newItem, heroId);
    }

    private void Tell(string heroId)
    {
        _signals.Fire(UpdateSaveSignal.Defer);
        EquipmentChanged?.Invoke(heroId);
    }
}
