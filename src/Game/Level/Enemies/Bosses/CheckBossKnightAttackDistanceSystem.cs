using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Begins and ends the duel, and lets the knight strike when its target stands beside it.</summary>
internal sealed class CheckBossKnightAttackDistanceSystem : EntitySystem
{
    private const float DistanceEps = .25f, YBossEps = 1;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, Position, BossKnightBehaviorParameters, NearestTarget, AttackPositionStatus>()
            .None<StartMovementDelay, AttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            if (knight.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            var way = target.CurrentPosition - knight.WorldPosition();
            if (!knight.Has<MovementBlockTag>()) JoinOrLeave(knight, way.Length());
            if (knight.Has<OptimalDistanceSearchingStateTag>() && !IsBusy(knight)) StrikeIfNear(knight, way);
        }
    }

    /// <summary>Whether a target in that direction stands beside the knight, and not above or below it.</summary>
    public static bool IsLevel(Vector2 way) => MathF.Abs(way.Y) <= YBossEps;

    /// <summary>Whether its target presses against it: then it finds no way to his side, and would stand there and never strike.</summary>
    private static bool IsHeldUp(Entity knight) => knight.Object<CharacterColliderService>() is { IsCollisionWithHero: true };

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

    private static void StrikeIfNear(Entity knight, Vector2 way)
    {
        if (way.Length() > knight.Read<BossKnightBehaviorParameters>().CloseAttackDistance + DistanceEps || !IsLevel(way) && !IsHeldUp(knight)) return;
        if (knight.Read<OptimalAttackQuantity>().CurrentValue < 1) return;
        knight.Write<OptimalAttackQuantity>().CurrentValue--;
        knight.Add<StartAttackTag>().Add<ResetPathTag>();
    }
}
