/*
 * Keeps the rewards of the ad marathon in its save and turns them into reward models when asked.
 * Get draws only if the saved list is null or empty, so emptying that list is what brings new
 * rewards. Draw shuffles the lines of one loot table, and IdOf settles whose scroll it is before
 * the id is stored.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Gifts;

/// <summary>Draws the four rewards of a marathon. They stay the same until all is paid.</summary>
internal sealed class MarathonRewards(
    AdMarathonSave save, ILootProvider tables, ILootService loot, IGeneralGameEntitiesProvider entities, IUserHeroesProvider heroes, Random chance,
    SignalBus signals)
{
    private const int Count = 4;

    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    public IReadOnlyList<IRewardModelLootInfo> Get()
    {
        if (save.ConsumableItemInfos is not { Count: > 0 })
        {
            save.ConsumableItemInfos = Draw();
            signals.Fire(UpdateSaveSignal.Defer);
        }
        // Models are looked up at each call; a saved id that the content does not know is left
        // out.
        return
        [
            .. from item in save.ConsumableItemInfos
               let model = Content.FindReward(item.Id)
               where model is not null
               select new RewardModelLootInfo((uint)item.Quantity, model),
        ];
    }

    /// <summary>
    /// Ids without a reward go before Take, so they use up none of the four places. A short table
    /// gives fewer than four.
    /// </summary>
    private List<Inventory.ConsumableItemInfo> Draw() =>
    [
        .. loot.GetLootReward(tables.GetLoot("loot.ad.marathon")).Select(line => (Id: IdOf(line), line.Quantity))
            .Where(line => Content.FindReward(line.Id) is not null).Shuffle(chance).Take(Count)
            .Select(line => new Inventory.ConsumableItemInfo { Id = line.Id, Level = 1, Rank = 1, Quantity = (int)line.Quantity }),
    ];

    /// <summary>Scrolls are for one of the heroes that the player has.</summary>
    private string IdOf(IRewardModelLootInfo line)
    {
        // The hero is picked anew for each scroll line, so two lines may go to different heroes.
        if (line.LootRewardModel is not IConsumableRewardModel { ConsumableItemModel.Type: ConsumableType.HeroScroll }) return line.Id;
        string[] all = [.. heroes.AvailableHeroes];
        var hero = all.RandomElement(chance);
        return Content.FindConsumable(item => item.Type == ConsumableType.HeroScroll && item.OnlyForHeroId == hero)?.Id ?? "";
    }
}
