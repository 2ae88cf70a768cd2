using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.Missions;

/// <summary>Tells of a mission what can be said before its run begins.</summary>
internal interface IDungeonMissionInfoProvider
{
    int GetDungeonMissionLvl(DungeonMissionInfo dungeonMissionInfo);

    /// <summary>Short, whatever its floors are like.</summary>
    string GetDungeonMissionDurationType(DungeonMissionInfo dungeonMissionInfo);
}

internal sealed class DungeonMissionInfoProvider : IDungeonMissionInfoProvider
{
    public int GetDungeonMissionLvl(DungeonMissionInfo dungeonMissionInfo) => dungeonMissionInfo.Lvl;

    public string GetDungeonMissionDurationType(DungeonMissionInfo dungeonMissionInfo) => nameof(SegmentDuration.Short);
}
