/*
 * Counts down StepsCooldown while the knight walks in the duel, and adds SelectKnightBossAttackTag
 * when it has run out and the target is not close.
 */
namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Asks for a special attack after every few steps of the duel.</summary>
internal sealed class BossKnightStepsCooldownSystem : EntitySystem
{
    private readonly Query _stepping =
        Query.All<EnemyTag, KnightBossBehaviorTag, OptimalDistanceSearchingStateTag, StepsCooldown, BossKnightBehaviorParameters, NearestTarget>()
            .Written<PathfinderHelper>().None<AttackTag, StartAttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _stepping)
        {
            if (knight.Read<NearestTarget>() is not { Value.IsNull: false } target) continue;
            ref var steps = ref knight.Write<StepsCooldown>();
            // A PathIndex of -1 means there is no path, so that is no step.
            if (knight.Read<PathfinderHelper>().PathIndex != -1) steps.Decrease();
            var distance = Vector2.Distance(target.CurrentPosition, knight.WorldPosition());
            // While the target is close the spent count is not reset, so the special attack is
            // asked for as soon as it has moved off.
            if (steps.IsActive || distance < knight.Read<BossKnightBehaviorParameters>().CloseAttackDistance) continue;
            steps.ResetCooldown();
            knight.Add<SelectKnightBossAttackTag>();
        }
    }
}
