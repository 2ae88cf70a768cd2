using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Calls enemies to the caster's side, one at a time and only so many at once.</summary>
internal sealed class SpawnEnemiesEffectSystem(
    IEnemySpawnService spawning, ICharactersContainer characters, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _effects = Query.All<SpawnMobEffectTag, EffectActionTag, SpawnedEnemy, EffectCaster, MobSpawnParameters>()
        .None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            var caster = effect.Read<EffectCaster>().Caster;
            if (caster.Has<StartMovementDelay>()) continue;   // a boss would land on the first
            effect.Remove<EffectActionTag>();
            if (caster.Has<DeadTag>()) continue;   // a boss takes its time to fall
            if (!caster.Has<RoomInstanceId>() || !grids.LevelGrids.TryGetValue(caster.Read<RoomInstanceId>(), out var grid)) continue;
            var (room, rule) = (caster.Read<RoomInstanceId>().Value, effect.Read<MobSpawnParameters>());
            var called = effect.Buffer<SpawnedEnemy>();
            called.RemoveAll(enemy => !IsAlive(enemy.InstanceId, room));
            if (called.Count >= rule.MaxSpawnedAmount) continue;
            var cell = places.GetNearestWalkableGridPositionForNeighborAttack(grid, caster.WorldPosition());
            if (spawning.SpawnEnemy(rule.MobId, LevelOf(caster), grid.GetWorldPosition(cell.X, cell.Y), room) is { } enemy) called.Add(new(enemy.Id));
        }
    }

    // Those who are called are as strong as who calls them.
    private static int LevelOf(Entity caster) => caster.Object<Enemy>()?.EnemyModel.Lvl ?? 1;

    private bool IsAlive(int enemyId, int room)
    {
        if (!characters.EnemiesRx.TryGetValue(room, out var enemies)) return false;
        foreach (var enemy in enemies)
            if (enemy.Id == enemyId) return true;
        return false;
    }
}
