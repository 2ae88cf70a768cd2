/*
 * Adds up the rooms of the floors to come and the places a quest still needs in them. Without a
 * quest the rooms are still counted, with no places.
 */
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
        // Two rooms of each floor are left out: floors with 8 and 10 rooms give 6 + 8 = 14.
        var rooms = floorsToCome.Sum(floor => floor.GeneralRoomsQuantity - 2);
        if (quest is null) return new(rooms, 0);
        // Only what is still missing counts: a goal of 5 with 3 done needs 2 places.
        var points = quest.Goals.Where(NeedsPlace).Sum(goal => goal.TargetAmount - goal.CurrentAmount);
        return new(rooms, points, quest.CurrentTask is KillTargetEnemyGoalParameters);
    }

    /// <summary>
    /// The condition on the enemy type belongs to the killing goal alone. A boss as target needs no
    /// place of its own.
    /// </summary>
    private static bool NeedsPlace(GoalInfo goal) => goal.Task is
        FindQuestItemsGoalParameters or InteractObjectsGoalParameters or KillTargetEnemyGoalParameters { TargetEnemyType: not EnemyType.Boss };
}
