/*
 * Chooses a reward model by the consumable type of a resource. GetLootRewardModel draws scrolls
 * itself and otherwise wraps the single result of GetLootRewardSingleModel in a list, empty when
 * there is none. Some types name one exact row, found by FindConsumable, while others leave
 * several candidates, from which DrawOne picks with the shared Random. The two methods accept
 * different sets of types, so a new type has to be considered in both.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Loot;

/// <summary>Turns what chests and assignments say of a resource into something that can be given.</summary>
internal interface ILootModelFactory
{
    /// <summary>All that the resource stands for. Only scrolls for equipment are ever several kinds, fewer than the limit.</summary>
    IReadOnlyList<ILootRewardModel> GetLootRewardModel(IResourceModel resourceModel, int quantityLimit = 1);

    /// <returns>Nothing for a resource that the tables do not have.</returns>
    ILootRewardModel? GetLootRewardSingleModel(IResourceModel resourceModel);
}

internal sealed class LootModelFactory(IGeneralGameEntitiesProvider entities, IUserHeroesProvider heroes, Random chance) : ILootModelFactory
{
    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    public IReadOnlyList<ILootRewardModel> GetLootRewardModel(IResourceModel resourceModel, int quantityLimit = 1) =>
        resourceModel.ConsumableType switch
        {
            ConsumableType.ItemScroll => DrawScrolls(quantityLimit),
            ConsumableType.Soft or ConsumableType.Hard or ConsumableType.Experience or ConsumableType.HeroScroll =>
                GetLootRewardSingleModel(resourceModel) is { } model ? [model] : [],
            _ => [],
        };

    /// <summary>
    /// Only currencies take the quantity of the resource along; for the other types the caller has
    /// to keep it. MathF.Round takes halves to the even number, so 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    public ILootRewardModel? GetLootRewardSingleModel(IResourceModel resourceModel)
    {
        var (type, rank) = (resourceModel.ConsumableType, resourceModel.TargetRank);
        // A hero scroll goes by the active hero and ignores the rank. Equipment is drawn only from
        // rows of level 1, so the same piece at higher levels does not add to its chances.
        return type switch
        {
            ConsumableType.Soft => new CurrencyModel("currency.soft", CurrencyType.SoftMoney, (uint)MathF.Round(resourceModel.Quantity)),
            ConsumableType.Hard => new CurrencyModel("currency.hard", CurrencyType.HardMoney, (uint)MathF.Round(resourceModel.Quantity)),
            ConsumableType.UniversalFirst or ConsumableType.UniversalSecond or ConsumableType.Experience =>
                Content.FindConsumable(item => item.Type == type && item.Rank == rank),
            ConsumableType.Jeton => Draw(item => item.Type == type && item.Rank == rank),
            ConsumableType.HeroScroll => Content.FindConsumable(item => item.Type == type && item.OnlyForHeroId == heroes.ActiveHeroId.CurrentValue),
            ConsumableType.Item =>
                DrawOne(Content.EquipmentBalanceModels.Where(item => item.Lvl == 1 && item.Rank == rank && IsOfUse(item.OnlyForHeroId))),
            ConsumableType.ScrollWeapon => FindScroll(ConsumableItemTargetType.Weapon, rank),
            ConsumableType.ScrollArmor => FindScroll(ConsumableItemTargetType.Armor, rank),
            ConsumableType.ScrollHelmet => FindScroll(ConsumableItemTargetType.Helmet, rank),
            ConsumableType.ScrollAmulet => FindScroll(ConsumableItemTargetType.Amulet, rank),
            _ => null,
        };
    }

    /// <summary>
    /// Shuffling first and taking from the front gives different rows, never the same one twice.
    /// </summary>
    private ConsumableRewardModel[] DrawScrolls(int limit)
    {
        IConsumableItemModel[] scrolls = [.. Content.ConsumableItemModels.Where(item => item.Type == ConsumableType.ItemScroll)];
        chance.Shuffle(scrolls);
        // Next leaves out its upper bound: a limit of 4 gives one to three scrolls, and a limit of
        // 2 always one. The check for more than 1 also keeps an empty table, where the limit
        // becomes 0, from making Next throw; the result is then empty.
        limit = Math.Min(limit, scrolls.Length);
        return [.. scrolls.Take(limit > 1 ? chance.Next(1, limit) : 1).Select(scroll => new ConsumableRewardModel(scroll))];
    }

    private ConsumableRewardModel? FindScroll(ConsumableItemTargetType target, int rank) =>
        Content.FindConsumable(item => item.Type == ConsumableType.ItemScroll && item.TargetItemType == target && item.Rank == rank);

    /// <summary>
    /// Unlike FindConsumable, this gives every matching row a chance instead of taking the first.
    /// </summary>
    private ConsumableRewardModel? Draw(Func<IConsumableItemModel, bool> isMeant) =>
        DrawOne(Content.ConsumableItemModels.Where(isMeant)) is { } item ? new(item) : null;

    /// <summary>
    /// The pool is read once into an array, as both the check for emptiness and the draw need it
    /// whole. An empty pool gives null.
    /// </summary>
    private T? DrawOne<T>(IEnumerable<T> pool) where T : class
    {
        T[] all = [.. pool];
        return all.Length > 0 ? all.RandomElement(chance) : null;
    }

    /// <summary>What only one hero can use is for players who have that hero.</summary>
    private bool IsOfUse(string heroId) => heroId.Length == 0 || heroes.AvailableHeroes.Contains(heroId);
}
