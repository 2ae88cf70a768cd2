/*
 * Splits a death into two payouts: the carried loot, which the drop system credits at once and
 * throws, and the loot model, spawned with the luck stored for its id.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelItems;

namespace Brevane.Tarnwick.Loot;

/// <summary>Lets an enemy drop what it has.</summary>
internal sealed class EnemyDeathLootService : SceneComponent, IDieHandler
{
    [Inject] private readonly ILevelLootSpawnService _levelLootSpawnService = null!;
    [Inject] private readonly IDroppedLootItemDropSystem _dropped = null!;
    [Inject] private readonly LootChanceModifierProvider _lootChanceModifierProvider = null!;

    public void OnDie()
    {
        var enemy = SceneObject.Get<Enemy>();
        _dropped.Drop(enemy.CarriedLoot, SceneObject.Position, isTreasure: enemy.IsBoss);
        // Without a loot model only the carried loot drops; an id without stored luck passes 0.
        if (enemy.EnemyServiceModel?.LootModel is { } loot)
            _levelLootSpawnService.SpawnLevelLoot(loot, SceneObject.Position, _lootChanceModifierProvider.Get(loot.Id));
    }
}
