/*
 * Compares the distance to the target with the attack distance on each update, keeps the result in
 * AttackPositionStatus and asks for the next blow. An enemy with AttackTag is passed over, so its
 * status stands still until the tag is gone.
 */
namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Lets haunting enemies strike again and again as long as their target is in reach.</summary>
internal sealed class CheckAttackHauntDistanceSystem : EntitySystem
{
    private const float Reach = .65f;

    private readonly Query _enemies = Query.All<HauntEnemyBehaviorTag, EnemyTag, BehaviorParameters, NearestTarget, AttackPositionStatus, Position>()
        .None<MovementBlockTag, InActiveTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || enemy.Has<AttackTag>()) continue;
            var distance = Vector2.Distance(target.CurrentPosition, enemy.WorldPosition());
            // With an AttackDistance of 1, the target is in reach below 1.65.
            var isInReach = distance < enemy.Read<BehaviorParameters>().AttackDistance + Reach;
            if (enemy.Change(new AttackPositionStatus(isInReach)) && !isInReach) enemy.Remove<WaitEndAttackTag>();
            // A blow already asked for is not asked for again.
            if (isInReach && !enemy.Has<StartAttackTag>()) enemy.Add<StartAttackTag>().Add<WaitEndAttackTag>().Add<ResetPathTag>();
        }
    }
}
