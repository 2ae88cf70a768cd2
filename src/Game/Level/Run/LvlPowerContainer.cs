using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels;
using Brevane.Tarnwick.Missions;

namespace Brevane.Tarnwick.Runs;

/// <summary>How strong the mission's rooms are.</summary>
internal interface ILvlPowerContainer
{
    /// <summary>The row of the mission's level, unless another was set. None before a run has begun.</summary>
    ILevelProgressionModel? LevelProgressionModel { get; set; }
}

internal sealed class LvlPowerContainer(IDungeonMissionsProvider missions, ILevelGameEntitiesProvider content) : ILvlPowerContainer
{
    public ILevelProgressionModel? LevelProgressionModel
    {
        get => field ??= content.GetLevelGameEntities().LevelProgressionModels.FirstOrDefault(row => row.EnvironmentLevel == missions.CurrentMission?.Lvl);
        set;
    }
}
