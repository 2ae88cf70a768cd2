/*
 * Turns enemy deaths and the clearing of the last floor into progress of the current quest goal.
 * The constructor subscribes to both, and both ways end in Advance, which raises the goal only if
 * the current task passes the given test. Disposing ends both subscriptions together.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts fallen enemies for the statistics and for the quest of the run.</summary>
internal sealed class KillEnemyGoalSystem : IDisposable
{
    private readonly IDungeonMissionsProvider _missions;
    private readonly IDungeonSegmentStatisticsProvider _statistics;
    private readonly IDisposable _subscriptions;

    public KillEnemyGoalSystem(
        IDungeonMissionsProvider missions,
        IDungeonSegmentStatisticsProvider statistics,
        ILevelProgressProvider progress,
        IFloorSpawnContainer floor,
        SignalBus signals)
    {
        (_missions, _statistics) = (missions, statistics);
        // The first value is skipped, so only a floor that becomes cleared later on counts, not
        // the state found on subscribing.
        _subscriptions = Disposable.Combine(
            signals.SubscribeRx<EnemyDieSignal>(Count),
            progress.IsLevelCleared.Skip(1).Where(isCleared => isCleared && floor.IsLastFloor)
                .Subscribe(_ => Advance(static goal => goal is KillAllSegmentEnemiesGoalParameters)));
    }

    public void Dispose() => _subscriptions.Dispose();

    private void Count(EnemyDieSignal death)
    {
        _statistics.KilledEnemies++;
        Advance(goal => goal is KillTargetEnemyGoalParameters target && IsMeant(target, death));
    }

    /// <summary>
    /// Without the check for None, a target that names no type would match an enemy whose type is
    /// None.
    /// </summary>
    private static bool IsMeant(KillTargetEnemyGoalParameters target, EnemyDieSignal death) =>
        target.Any || target.TargetEnemyId == death.EnemyModel.Id ||
        target.TargetEnemyType != EnemyType.None && target.TargetEnemyType == death.EnemyVisualModel.EnemyType;

    private void Advance(Predicate<IGoalModelParameters> isMeant)
    {
        // A complete goal is left alone, so its amount does not run on. Without a mission, quest
        // or task nothing happens.
        if (_missions.CurrentMission?.QuestInfo is { CurrentGoal: { IsComplete: false } goal, CurrentTask: { } task } && isMeant(task)) goal.CurrentAmount++;
    }
}
