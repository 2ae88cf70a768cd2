using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Hub;

/// <summary>Knows of a run that was left without an end, as when the game was closed.</summary>
internal sealed class InterruptedRun(
    ILevelParametersSaveProvider run, ILevelSaveManager saves, IDungeonMissionsProvider missions, IGeneralGameEntitiesProvider entities)
{
    /// <summary>Whether there is one. If an update took away what it needs, it is over.</summary>
    public bool CanGoOn()
    {
        if (!run.IsOnLevel) return false;
        if (IsWhole()) return true;
        saves.DiscardLevelSave();
        return false;
    }

    private bool IsWhole() =>
        missions.CurrentMission is { } mission && missions.IsPlayable(mission) &&
        entities.GetGeneralsGameEntities().SegmentsModels.FirstOrDefault(segment => segment.Id == run.CurrentSegmentId) is { } segment &&
        run.CurrentLevelIndex >= 0 && run.CurrentLevelIndex < segment.Floors.Count;
}
