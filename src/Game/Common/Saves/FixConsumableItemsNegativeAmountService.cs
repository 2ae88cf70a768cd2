using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Saves;

/// <summary>
/// Mends what an older version of the game can have left in the save: items of which there are none, once, and ranks that do not belong to
/// a hero's level, whenever the tables have changed.
/// </summary>
internal sealed class FixConsumableItemsNegativeAmountService(
    FixConsumableItemsAndHeroesRankContainer repairs,
    PlayerGachaInventorySave bag,
    HeroesSaveContainer heroes,
    IGeneralGameEntitiesProvider entities,
    SignalBus signals) : ISavePostLoadHandler
{
    public void OnSaveLoaded(bool success)
    {
        var isChanged = RepairRanks() || !repairs.IsHeroesRankFixed;
        repairs.IsHeroesRankFixed = true;
        if (success && !repairs.IsConsumableItemsFixed)
        {
            bag.ConsumableItems.RemoveAll(item => item.Quantity < 1);
            repairs.IsConsumableItemsFixed = isChanged = true;
        }
        if (isChanged) signals.Fire(UpdateSaveSignal.Immediately);
    }

    private bool RepairRanks()
    {
        var isChanged = false;
        foreach (var hero in heroes.AvailableHeroes.Values)
        {
            var row = entities.GetGeneralsGameEntities().CharactersModels.FirstOrDefault(row => row.Id == hero.HeroId && row.Lvl == hero.Level);
            if (row is null || row.Rank == hero.Rank) continue;
            hero.Rank = row.Rank;
            isChanged = true;
        }
        return isChanged;
    }
}
