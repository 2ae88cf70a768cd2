using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Chests;

/// <summary>
/// Fills chests. Each takes something for every one of its places out of a pool, and what has been taken is gone from it: so luck evens out
/// before the pool is empty and the next one begins.
/// </summary>
internal interface ILootboxLootProvider
{
    IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity);
}

internal sealed class LootboxLootProvider(
    ILootboxPoolProvider pools, IGeneralGameEntitiesProvider entities, ILootModelFactory factory, HeroExperience experience, Random chance)
    : ILootboxLootProvider
{
    private static readonly Dictionary<LootboxTypes, (string First, string Last)> PoolIds = new()
    {
        [LootboxTypes.SoftLootbox] = ("id.soft.lootbox.pool.1", "id.soft.lootbox.pool.2"),
        [LootboxTypes.HardLootbox] = ("id.hard.lootbox.pool.1", "id.hard.lootbox.pool.2"),
    };

    public IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity)
    {
        var loot = Enumerable.Range(0, Math.Max(0, lootboxQuantity)).SelectMany(_ => Open(lootboxType));
        return lootboxQuantity == 1 ? [.. loot] : loot.Merge();
    }

    /// <summary>An empty pool shows only as nothing comes out of it. Then the next one gives.</summary>
    private List<IRewardModelLootInfo> Open(LootboxTypes type) =>
        GetSingleLootboxLoot(type) is { Count: > 0 } loot ? loot : GetSingleLootboxLoot(type);

    private List<IRewardModelLootInfo> GetSingleLootboxLoot(LootboxTypes type)
    {
        var pool = pools.GetLastPoolId(type) ?? CreateLootboxPoolSave(PoolIds[type].First, type);
        if (pool is { IsComplete: true, IsRepeat: false }) pool = CreateLootboxPoolSave(PoolIds[type].Last, type);
        if (pool is null) return [];
        var rows = RowsOf(pool.Id!);
        if (pool.IsComplete) (pool.IsComplete, pool.RewardsPools) = (false, GetLootboxSlotReward(rows));
        var loot = rows.Where(IsSlot).Select(slot => Draw(pool, slot)).OfType<IRewardModelLootInfo>().ToList();
        pool.IsComplete = loot.Count == 0;
        return loot;
    }

    private RewardModelLootInfo? Draw(LootboxPoolInfo pool, ILootboxLootModel slot)
    {
        var left = pool.RewardsPools.FindAll(stock => stock.SlotNumber == slot.Slot && stock.Quantity > 0);
        if (left.Count == 0) return null;
        var pick = left.RandomElement(chance);
        var amount = slot.RewardsPools.FirstOrDefault(one => one.ConsumableType == pick.ConsumableType && one.TargetRank == pick.TargetRank);
        if (amount is not { Quantity: > 0 }) return null;
        pick.Quantity -= amount.Quantity;
        // A pool is as good for every hero: only the colour of its experience depends on who he is.
        var model = amount.ConsumableType == ConsumableType.Experience ? experience.Wanted : factory.GetLootRewardSingleModel(amount);
        return model is null ? null : new((uint)MathF.Round(amount.Quantity), model);
    }

    private LootboxPoolInfo? CreateLootboxPoolSave(string poolId, LootboxTypes type)
    {
        var rows = RowsOf(poolId);
        if (rows.Find(row => row.PoolType == PoolType.All) is not { } main) return null;
        var pool = new LootboxPoolInfo { Id = poolId, LootboxType = type, IsRepeat = main.IsRepeat, RewardsPools = GetLootboxSlotReward(rows) };
        pools.Add(pool);
        return pool;
    }

    private List<ILootboxLootModel> RowsOf(string poolId) =>
        [.. entities.GetGeneralsGameEntities().LootboxLootModels.Where(row => row.Id == poolId)];

    /// <summary>All that a new pool holds, each for the place in the chest where it belongs.</summary>
    private static List<LootboxSlotReward> GetLootboxSlotReward(List<ILootboxLootModel> rows) =>
    [
        .. from stock in rows.Find(row => row.PoolType == PoolType.All)?.RewardsPools ?? []
           where stock.Quantity > 0
           let slot = GetSlotNumber(rows, stock)
           where slot > 0
           select new LootboxSlotReward
           {
               ConsumableType = stock.ConsumableType, TargetRank = stock.TargetRank, Quantity = stock.Quantity, SlotNumber = slot,
           },
    ];

    private static int GetSlotNumber(List<ILootboxLootModel> rows, IResourceModel stock) =>
        rows.Find(row => IsSlot(row) && row.RewardsPools.Any(one => one.ConsumableType == stock.ConsumableType && one.Quantity > 0))?.Slot ?? 0;

    private static bool IsSlot(ILootboxLootModel row) => row.PoolType != PoolType.All;
}
