namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Begins and ends the duel, and lets the knight strike when its target stands near it.</summary>
internal sealed class CheckBossKnightAttackDistanceSystem : EntitySystem
{
    private const float DistanceEps = .25f;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, Position, BossKnightBehaviorParameters, NearestTarget, AttackPositionStatus>()
            .None<StartMovementDelay, AttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            if (knight.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var distance = Vector2.Distance(target.CurrentPosition, knight.WorldPosition());
            if (!knight.Has<MovementBlockTag>()) JoinOrLeave(knight, distance);
            if (knight.Has<OptimalDistanceSearchingStateTag>() && !IsBusy(knight)) StrikeIfNear(knight, distance);
        }
    }

    private static bool IsBusy(Entity knight) =>
        knight.Has<StartAttackTag>() || knight.Has<SelectKnightBossAttackTag>() || knight.Has<KnightBossAroundDamageTag>();

    /// <summary>A blow that still waits for its time is not struck at somebody who has left.</summary>
    private static void JoinOrLeave(Entity knight, float distance)
    {
        var isNear = distance < knight.Read<BossKnightBehaviorParameters>().OptimalAttackDistance;
        knight.Change(new AttackPositionStatus(isNear));
        if (!isNear) knight.Remove<OptimalDistanceSearchingStateTag>().Remove<StartAttackTag>();
        else if (!knight.Has<OptimalDistanceSearchingStateTag>()) knight.Add<OptimalDistanceSearchingStateTag>().Add<ResetPathTag>();
    }

    /// <summary>From wherever it stands well, above and below its target too, or it would stand there and never strike.</summary>
    private static void StrikeIfNear(Entity knight, float distance)
    {
        if (distance > knight.Read<BossKnightBehaviorParameters>().CloseAttackDistance + DistanceEps) return;
        if (knight.Read<OptimalAttackQuantity>().CurrentValue < 1) return;
        knight.Write<OptimalAttackQuantity>().CurrentValue--;
        knight.Add<StartAttackTag>().Add<ResetPathTag>();
    }
}
