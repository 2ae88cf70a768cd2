/*
 * Writes TargetMovementPosition for enemies that carry NeedFindPathToTargetTag. The tag stays on,
 * because UnitMoveOrderSystem needs it to turn the position into a path request, and removes it
 * there.
 */
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Paths;

/// <summary>Chooses where an enemy that wants to reach its target should stand.</summary>
internal sealed class FindTargetMovePositionSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _asking =
        Query.All<EnemyTag, NeedFindPathToTargetTag, CanMoveTag, TargetMovementPosition, BehaviorParameters, NearestTarget>()
            .Any<SimpleEnemyBehaviorTag, OptimalDistanceBehaviorTag, HauntEnemyBehaviorTag>();

    protected override void Update()
    {
        foreach (var enemy in _asking)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || !grids.TryGetGrid(enemy, out var grid)) continue;
            // Stands one unit inside the attack range: 4 gives 3. A range of 1 or less would leave
            // nothing, so 1 is used.
            var distance = enemy.Read<BehaviorParameters>().AttackDistance - 1;
            enemy.Change(new TargetMovementPosition(
                grids.ChoosePlaceAround(places, grid, enemy, target.CurrentPosition, distance > 0 ? distance : 1)));
        }
    }
}
