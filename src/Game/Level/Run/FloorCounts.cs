using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Runs;

/// <summary>
/// Remembers how much was done when a floor began. Whoever was beaten on one that was not cleared stands there again, and would count twice. What
/// was found or used is gone from it, and stays counted.
/// </summary>
internal sealed class FloorCounts(LevelParametersSave run, IDungeonMissionsProvider missions, IDungeonSegmentStatisticsProvider statistics)
{
    /// <summary>If it is about fights. Older versions counted a cleared last floor, but did not note that it was cleared.</summary>
    private GoalInfo? Goal => missions.CurrentMission?.QuestInfo is { CurrentGoal: var goal, CurrentTask: var task } &&
        task is KillTargetEnemyGoalParameters or KillAllSegmentEnemiesGoalParameters ? goal : null;

    public void Begin() => (run.QuestAmountBefore, run.BattlesBefore) = (Goal?.CurrentAmount, statistics.CompletedBattleRooms);

    public void BeginAgain()
    {
        if (run.IsWon || run.IsLevelCleared) return;   // nobody has to be beaten again
        if (run.QuestAmountBefore is { } amount) Goal?.CurrentAmount = amount;
        if (run.BattlesBefore is { } battles) statistics.CompletedBattleRooms = battles;
    }
}
