using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.LevelItems;

internal interface ILevelLootSpawnService
{
    /// <summary>Draws whether the loot comes, and places what of it can lie in a room.</summary>
    /// <param name="modifier">Points of per cent that luck adds.</param>
    void SpawnLevelLoot(ILootModel lootModel, Vector2 position, float modifier);

    /// <param name="strength">The damage of the enemy who leaves it.</param>
    void SpawnInteractiveItem(string itemId, Vector2 position, float? strength = null);
}

internal sealed class LevelLootSpawnService(
    ILevelContainer level, ILevelGameEntitiesProvider content, LootPlaces places, IExceptionHandler faults, Random random) : ILevelLootSpawnService
{
    /// <summary>After so many misses in a row the next draw hits.</summary>
    private const int MostMisses = 4;

    private int _skipSpawnCount;

    public void SpawnLevelLoot(ILootModel lootModel, Vector2 position, float modifier)
    {
        if (random.NextSingle() * 100 > lootModel.Chance + modifier && _skipSpawnCount < MostMisses)
        {
            _skipSpawnCount++;
            return;
        }
        _skipSpawnCount = 0;
        foreach (var line in lootModel.LootRewards)
            if (line.LootRewardModel is IInteractiveItemModel item) Place(item, places.Nearest(position));
    }

    public void SpawnInteractiveItem(string itemId, Vector2 position, float? strength)
    {
        if (content.GetLevelGameEntities().InteractiveItemModels.FirstOrDefault(item => item.Id == itemId) is { } model) Place(model, position, strength);
        else faults.Handle(new ArgumentException($"There is no level item {itemId}.", nameof(itemId)), suppress: true);
    }

    private void Place(IInteractiveItemModel item, Vector2 position, float? strength = null)
    {
        var thing = level.InteractiveObjectsContainer.CreateAt(position, "Prefabs/LevelItems/" + item.LevelPrefabName);
        thing.Get<LevelLootObject>().Strength = strength;
        thing.ConvertToEntity();
    }
}
