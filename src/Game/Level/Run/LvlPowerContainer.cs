using Brevane.Tarnwick.Data.Models.Levels;

namespace Brevane.Tarnwick.Runs;

/// <summary>How strong the mission's rooms are.</summary>
internal interface ILvlPowerContainer
{
    /// <summary>The row of the mission's level. None before a run has begun.</summary>
    ILevelProgressionModel? LevelProgressionModel { get; set; }
}

internal sealed class LvlPowerContainer : ILvlPowerContainer
{
    public ILevelProgressionModel? LevelProgressionModel { get; set; }
}
