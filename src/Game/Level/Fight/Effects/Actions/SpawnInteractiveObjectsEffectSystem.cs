/*
 * Answers an effect's action with one item, placed at the caster or at a random position in the
 * grid nearest to it, unless enough items of that id exist already. The count covers all items
 * that are not being disposed of, whoever called them and wherever they lie.
 */
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LevelItems;

namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Puts items into the caster's room, only so many of a kind.</summary>
internal sealed class SpawnInteractiveObjectsEffectSystem(
    ILevelLootSpawnService spawning, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _effects = Query.All<SpawnInteractiveObjectEffectTag, EffectActionTag, EffectCaster, InteractiveObjectSpawnParameters>()
        .None<DisposeTag, EffectDestroyTag>();
    private readonly Query _items = Query.All<LevelItem, LevelLootObject>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            // Removed before the checks, so an action that may not spawn is used up and not tried
            // again on the next update.
            effect.Remove<EffectActionTag>();
            var (caster, rule) = (effect.Read<EffectCaster>().Caster, effect.Read<InteractiveObjectSpawnParameters>());
            if (!caster.Has<Position>() || Count(rule.InteractiveItemId) >= rule.MaxSpawnedAmount) continue;
            var place = caster.WorldPosition();
            // When no grid is found the item lands on the caster, even if the rule asks for
            // another place.
            if (!rule.SpawnOnCaster && places.GetNearestGrid(grids.LevelGrids.Values, place) is { } grid) place = places.GetRandomPositions(grid);
            spawning.SpawnInteractiveItem(rule.InteractiveItemId, place, caster.Object<Enemy>()?.BaseDamage);
        }
    }

    private int Count(string itemId)
    {
        var count = 0;
        foreach (var item in _items)
            if (item.Object<LevelLootObject>()?.ModelId == itemId) count++;
        return count;
    }
}
