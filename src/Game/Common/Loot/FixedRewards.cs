/*
 * Looks up the content row behind a reward line or a bare id and wraps it as a reward model where
 * needed. The overload for general lines passes fixed ones to the first overload and matches
 * equipment itself; consumables end in FindConsumable. The line's quantity is not carried over,
 * and null means that no row fits, so callers must allow for both.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Loot.Lootboxes;

namespace Brevane.Tarnwick.Loot;

/// <summary>Finds what a line of the tables stands for.</summary>
internal static class FixedRewards
{
    /// <summary>
    /// The loot row gives the kind of a consumable but the line gives its rank, so one loot id at
    /// ranks 2 and 3 leads to two items. The hero must match exactly too.
    /// </summary>
    public static ILootRewardModel? FindReward(this IGeneralGameEntities content, IFixRewardLootModel line) =>
        content.LootModels.FirstOrDefault(loot => loot.Id == line.LootId) switch
        {
            ICurrencyLootModel currency => new CurrencyModel(currency.Id, currency.Type),
            IHeroLootModel hero => new HeroRewardModel(hero),
            IModeLootModel mode => new ModeRewardModel(mode),
            ILootboxModel chest => new LootboxRewardModel(chest),
            IConsumableLootModel loot => content.FindConsumable(item => item.Rank == line.Rank && item.Type == loot.Type &&
                item.TargetItemType == loot.TargetType && item.OnlyForHeroId == loot.TargetClass),
            _ => null,
        };

    /// <summary>A line that means a kind of equipment gives the plainest of its rank.</summary>
    public static ILootRewardModel? FindReward(this IGeneralGameEntities content, ILootRewardModel line) => line switch
    {
        IFixRewardLootModel fixedLine => content.FindReward(fixedLine),
        IParameterizedGachaLootRewardModel kind => content.EquipmentBalanceModels.FirstOrDefault(row =>
            row.ItemType == kind.Type && row.Rank == kind.MinRank && row.OnlyForHeroId == kind.TargetClass),
        _ => null,
    };

    /// <summary>What a reward's id stands for. Runs pay nothing but currencies and consumables.</summary>
    public static ILootRewardModel? FindReward(this IGeneralGameEntities content, string id) =>
        content.LootModels.OfType<ICurrencyLootModel>().FirstOrDefault(loot => loot.Id == id) is { } currency
            ? new CurrencyModel(currency.Id, currency.Type)
            : content.FindConsumable(item => item.Id == id);

    /// <summary>
    /// The first match in table order wins, so a loose condition makes the order of rows matter.
    /// </summary>
    public static ConsumableRewardModel? FindConsumable(this IGeneralGameEntities content, Func<IConsumableItemModel, bool> isMeant) =>
        content.ConsumableItemModels.FirstOrDefault(isMeant) is { } item ? new(item) : null;
}
