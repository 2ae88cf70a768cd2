/*
 * Works out the pay of a mission from the reward row whose Level equals the mission's Lvl. The
 * segment's duration sets a multiplier and a limit of kinds, Divide turns each resource of the row
 * into lines, and HeroExperience.Fit handles the list last. GetDefeatReward goes through all of
 * this anew and scales the outcome down, rather than taking a reward worked out earlier.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Missions;

internal interface IDungeonMissionLootService
{
    /// <summary>Draws what an assignment pays: more for a long one.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetDungeonMissionReward(DungeonMissionInfo mission);

    /// <summary>What is left of it for whoever falls: a little gold and material.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetDefeatReward(DungeonMissionInfo mission);
}

internal sealed class DungeonMissionLootService(IGeneralGameEntitiesProvider entities, ILootModelFactory models, HeroExperience experience)
    : IDungeonMissionLootService
{
    private const float GoldInDefeat = .07f, MaterialInDefeat = .04f;

    public IReadOnlyList<IRewardModelLootInfo> GetDungeonMissionReward(DungeonMissionInfo mission)
    {
        // For 100 of a resource, a long run gives 112.5, a middle one 75 and any other 37.5 before
        // rounding. A mission without a segment model also takes the last case.
        var (multiplier, kinds) = mission.SegmentSpawnModel?.Duration switch
        {
            SegmentDuration.Long => (1.125f, 3),
            SegmentDuration.Middle => (.75f, 3),
            _ => (.375f, 1),
        };
        // Without a row for this level an empty list goes to Fit.
        var row = entities.GetGeneralsGameEntities().DungeonRewardsModels.FirstOrDefault(row => row.Level == mission.Lvl);
        return experience.Fit([.. (row?.EndDungeonReward ?? []).SelectMany(resource => Divide(resource, multiplier * resource.Quantity, kinds))]);
    }

    public IReadOnlyList<IRewardModelLootInfo> GetDefeatReward(DungeonMissionInfo mission) =>
    [
        .. from line in GetDungeonMissionReward(mission)
           where line.LootRewardModel is not ICurrencyModel currency || currency.CurrencyType == CurrencyType.SoftMoney
           let share = line.LootRewardModel switch
           {
               // Currencies other than SoftMoney are already gone here. 200 gold become 14 and 50
               // material become 2, while other things keep their full quantity.
               ICurrencyModel => GoldInDefeat,
               IConsumableRewardModel => MaterialInDefeat,
               _ => 1,
           }
           select new RewardModelLootInfo((uint)MathF.Round(line.Quantity * share), line.LootRewardModel),
    ];

    private IEnumerable<RewardModelLootInfo> Divide(IResourceModel resource, float quantity, int limit)
    {
        var kinds = models.GetLootRewardModel(resource, limit);
        if (kinds.Count == 1) return [new((uint)MathF.Round(quantity), kinds[0])];
        // Several kinds share equally and fractions are cut off: 75 over two kinds gives 37 each.
        // Shares below 1 are dropped, whereas a single kind is rounded and kept even at 0.
        return kinds.Select(kind => new RewardModelLootInfo((uint)(quantity / kinds.Count), kind)).Where(line => line.Quantity > 0);
    }
}
