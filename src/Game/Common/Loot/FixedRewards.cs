using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

/// <summary>Finds what a line of the tables stands for.</summary>
internal static class FixedRewards
{
    /// <returns>Nothing for a chest or a mode: neither can be given yet.</returns>
    public static ILootRewardModel? FindReward(this IGeneralGameEntities content, IFixRewardLootModel line) =>
        content.LootModels.FirstOrDefault(loot => loot.Id == line.LootId) switch
        {
            ICurrencyLootModel currency => new CurrencyModel(currency.Id, currency.Type),
            IHeroLootModel hero => new HeroRewardModel(hero),
            IConsumableLootModel loot => content.FindConsumable(item => item.Rank == line.Rank && item.Type == loot.Type &&
                item.TargetItemType == loot.TargetType && item.OnlyForHeroId == loot.TargetClass),
            _ => null,
        };

    public static ConsumableRewardModel? FindConsumable(this IGeneralGameEntities content, Func<IConsumableItemModel, bool> isMeant) =>
        content.ConsumableItemModels.FirstOrDefault(isMeant) is { } item ? new(item) : null;
}
