using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Chests;

/// <summary>Keeps what is left in the pools that chests are filled from.</summary>
internal interface ILootboxPoolProvider
{
    /// <summary>The pool that the next chest of a kind draws from: one that has something left, if there is any.</summary>
    LootboxPoolInfo? GetLastPoolId(LootboxTypes lootboxType);

    void Add(LootboxPoolInfo pool);
}

internal sealed class LootboxPoolProvider(LootboxPoolSave save) : ILootboxPoolProvider
{
    public LootboxPoolInfo? GetLastPoolId(LootboxTypes lootboxType) =>
        save.RewardsPools.Where(pool => pool.LootboxType == lootboxType).OrderBy(pool => pool.IsComplete).FirstOrDefault();

    public void Add(LootboxPoolInfo pool)
    {
        if (save.RewardsPools.Contains(pool)) return;
        save.RewardsPools.RemoveAll(old => old.LootboxType == pool.LootboxType && old.IsComplete);   // or the save grows with every pool
        save.RewardsPools.Add(pool);
    }
}
