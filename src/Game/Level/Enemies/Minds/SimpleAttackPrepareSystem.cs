/*
 * Notes where the enemy stands and the walkable place nearest to its target, then sets AttackTag,
 * all in one update.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Aims once and asks for the attack at once.</summary>
internal sealed class SimpleAttackPrepareSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _enemies = Query.All<AttackPrepareGlobalStateTag, SimpleAttackPrepareStateTag, EnemyTag, SimpleAttackParameters, NearestTarget>()
        .None<InActiveTag, AnnouncedTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            // An enemy without a target or a grid gets no AnnouncedTag, so it is tried again with
            // the next update.
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || !grids.TryGetGrid(enemy, out var grid)) continue;
            enemy.Write<SimpleAttackParameters>() =
                new(enemy.WorldPosition(), places.GetNearestWalkableCellWorldPosition(grid, target.CurrentPosition));
            // AnnouncedTag takes the enemy out of the query, so it aims once until RemovePattern
            // clears the tag.
            enemy.Set(new AttackTag(IsReset: true)).Add<AnnouncedTag>();
        }
    }
}
