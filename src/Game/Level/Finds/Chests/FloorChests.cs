using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>Gives the player the chests that floors earn. He opens them in the hub.</summary>
internal sealed class FloorChests(
    ITimeLootBoxProvider chests, PlayerTimeChestsSave save, LevelParametersSave run, ISegmentManager segments, IDungeonMissionsProvider missions)
{
    /// <summary>To be called in the step in which the floor ends, so that no save has only one of both.</summary>
    public void Pay()
    {
        var isWon = segments.IsLastCurrentFloor();
        if (missions.CurrentMission is not { } mission || !isWon && run.CurrentLevelIndex < mission.PaidFloors) return;
        mission.PaidFloors = isWon ? 0 : run.CurrentLevelIndex + 1;   // the last mission can be won again and again
        if (chests.GetAvailableTimeLootBox() is not { } chest) return;
        save.TimeLootBoxInfos.Add(chest);
        run.EarnedChests.Add(chest);
    }
}
