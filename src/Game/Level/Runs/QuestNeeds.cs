using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Quests;

namespace Brevane.Tarnwick.Runs;

/// <summary>Reads from a quest how many rooms of the run must be made for it.</summary>
internal static class QuestNeeds
{
    public static QuestRoomsNeed Of(QuestInfo? quest, IEnumerable<IFloorModel> floorsToCome)
    {
        var rooms = floorsToCome.Sum(floor => floor.GeneralRoomsQuantity - 2);
        if (quest?.QuestModel is not { } model) return new(rooms, 0);
        var points = quest.Goals.Zip(model.Goals).Where(goal => NeedsPlace(goal.Second)).Sum(goal => goal.First.TargetAmount - goal.First.CurrentAmount);
        return new(rooms, points, quest.CurrentTask is KillTargetEnemyGoalParameters);
    }

    private static bool NeedsPlace(IGoalModel goal) => goal.GoalParameters is
        FindQuestItemsGoalParameters or InteractObjectsGoalParameters or KillTargetEnemyGoalParameters { TargetEnemyType: not EnemyType.Boss };
}
