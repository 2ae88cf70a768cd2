using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Quests;

namespace Brevane.Tarnwick.Runs;

internal enum QuestObjectType { None, SearchTarget, Interactive }

/// <summary>Reads from a quest how many rooms of the run must be made for it.</summary>
internal static class QuestNeeds
{
    public static QuestRoomsNeed Of(QuestInfo? quest, IEnumerable<IFloorModel> floorsToCome)
    {
        var rooms = floorsToCome.Sum(floor => floor.GeneralRoomsQuantity - 2);
        if (quest is null) return new(rooms, 0);
        var points = quest.Goals.Where(NeedsPlace).Sum(goal => goal.TargetAmount - goal.CurrentAmount);
        return new(rooms, points, quest.CurrentTask is KillTargetEnemyGoalParameters);
    }

    /// <summary>What is put into a place that is made for the goal. Ringleaders come by themselves.</summary>
    public static QuestObjectType GetQuestSpawnPointsType(GoalInfo goal) => goal.Task switch
    {
        FindQuestItemsGoalParameters => QuestObjectType.SearchTarget,
        InteractObjectsGoalParameters => QuestObjectType.Interactive,
        _ => QuestObjectType.None,
    };

    private static bool NeedsPlace(GoalInfo goal) =>
        GetQuestSpawnPointsType(goal) != QuestObjectType.None || goal.Task is KillTargetEnemyGoalParameters { TargetEnemyType: not EnemyType.Boss };
}
