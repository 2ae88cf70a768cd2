using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Hub;

/// <summary>Knows what became of the run that the player was on: it ended, or it was left, as when the game was closed.</summary>
internal sealed class LastRun(
    ILevelParametersSaveProvider run, PlayerLevelSave hero, ILevelSaveManager saves, IDungeonMissionsProvider missions, IGeneralGameEntitiesProvider entities)
{
    /// <summary>
    /// Whoever has won is shown what it has paid, whoever has fallen is asked there whether he gets up, and whoever has only changed the language was
    /// told that it goes on.
    /// </summary>
    public bool GoesOnUnasked => (run.IsWon || hero.Health <= 0 || run is { IsLevelRestored: true, IsOnLevelConfirmed: false }) && CanGoOn();

    /// <summary>Puts a run away that is over.</summary>
    /// <returns>How it ended. Null if none has ended since the last time.</returns>
    public EndSegmentWay? PutAway()
    {
        if (!run.IsLevelCompleted) return null;
        var way = run.EndSegmentWay;
        (run.IsLevelCompleted, run.EndSegmentWay) = (false, EndSegmentWay.None);   // or the next run would count as over, too
        saves.DiscardLevelSave();
        return way;
    }

    /// <summary>Whether there is one without an end. If an update took away what it needs, it is over.</summary>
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
