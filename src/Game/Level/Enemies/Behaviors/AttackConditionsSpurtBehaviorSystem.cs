using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets charging enemies strike a target that is near, and charge at one that stands at the right distance with nothing between.</summary>
internal sealed class AttackConditionsSpurtBehaviorSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const float Reach = .25f;

    private readonly Query _enemies = Query.All<SpurtBehaviorTag, EnemyTag, SpurtBehaviorParameters, NearestTarget, AttackPositionStatus, Position>()
        .None<MovementBlockTag, SpurtAttackTag, StartAttackTag, AttackTag, WaitEndAttackTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var (place, wish) = (enemy.WorldPosition(), enemy.Read<SpurtBehaviorParameters>());
            var distance = Vector2.Distance(target.CurrentPosition, place);
            var isInReach = distance < wish.AttackDistance + Reach;
            enemy.Change(new AttackPositionStatus(isInReach));
            if (MathF.Abs(distance - wish.SpurtAttackDistance) < Reach && grids.TryGetGrid(enemy, out var grid)
                && places.IsWalkableDirectPath(target.CurrentPosition, place, grid)) enemy.Add<SpurtAttackTag>();
            else if (isInReach) enemy.Add<StartAttackTag>().Add<ResetPathTag>().Set(new AttackTargetAnimation("Attack"));
        }
    }
}
