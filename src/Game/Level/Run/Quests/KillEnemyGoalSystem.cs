/*
 * Listens to the signals of the run and turns them into enemy totals, kills and quest progress.
 * Living enemies are added to the total when a floor starts, and each death raises the kills and
 * is offered to the kill quests. Clearing the last floor advances the goal of killing the whole
 * segment.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts fallen enemies, for the quests and for the statistics of the run.</summary>
internal sealed class KillEnemyGoalSystem : IDisposable
{
    private readonly QuestProgressService _quests;
    private readonly IDungeonSegmentStatisticsProvider _statistics;
    private readonly ICharactersContainer _characters;
    private readonly IDisposable _subscriptions;

    public KillEnemyGoalSystem(
        QuestProgressService quests,
        IDungeonSegmentStatisticsProvider statistics,
        ICharactersContainer characters,
        ILevelProgressProvider progress,
        IFloorSpawnContainer floor,
        SignalBus signals)
    {
        (_quests, _statistics, _characters) = (quests, statistics, characters);
        // The cleared property sends its current value on subscribing, and Skip(1) drops it so
        // that only later changes count.
        _subscriptions = Disposable.Combine(
            signals.SubscribeRx<StartSegmentSignal>(CountAgain),
            signals.SubscribeRx<StartLevelSignal>(() => _statistics.TotalEnemies += LivingEnemies),
            signals.SubscribeRx<EnemyDieSignal>(Count),
            progress.IsLevelCleared.Skip(1).Where(isCleared => isCleared && floor.IsLastFloor)
                .Subscribe(_ => quests.Advance<KillAllSegmentEnemiesGoalParameters>()));
    }

    /// <summary>
    /// Adds up the enemies of all rooms at the moment of the call, so it must be read once they are
    /// spawned.
    /// </summary>
    private int LivingEnemies => _characters.EnemiesRx.Sum(room => room.Value.Count);

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>Those of a floor that comes from the save were counted before it was left.</summary>
    private void CountAgain(StartSegmentSignal start)
    {
        // The start of the floor follows and adds the living enemies again, so they are taken off
        // first. With a saved total of 20 and 6 alive, it goes to 14 and back to 20.
        if (start.FromSave) _statistics.TotalEnemies -= LivingEnemies;
    }

    private void Count(EnemyDieSignal death)
    {
        _statistics.KilledEnemies++;
        _quests.Advance<KillTargetEnemyGoalParameters>((target, _) => IsMeant(target, death));
    }

    /// <summary>
    /// One match is enough: any enemy, the same id, or the same type. An empty id or the type None
    /// means that condition is not set, so it matches nothing.
    /// </summary>
    private static bool IsMeant(KillTargetEnemyGoalParameters target, EnemyDieSignal death) =>
        target.Any || target.TargetEnemyId.Length > 0 && target.TargetEnemyId == death.EnemyModel.Id ||
        target.TargetEnemyType != EnemyType.None && target.TargetEnemyType == death.EnemyVisualModel.EnemyType;
}
