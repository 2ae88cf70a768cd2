using Brevane.Engine.Loop;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Builds a floor behind the load screen, and shows it to the player once it stands.</summary>
internal sealed class FloorOpening(
    ILevelInstantiateSystem floors, ILoadScreen loadScreen, IPauseService pause, IPopupSystem popups, IStatisticProvider statistics,
    ILevelSaveManager saves, WayOut wayOut, GameLoop loop)
{
    /// <summary>
    /// A floor that cannot be built is told in the hub, instead of letting the player wait for ever. Before there is a hub the run is over: it
    /// would lead into the same trouble again.
    /// </summary>
    public async Task<bool> TryOpen(bool fromSave, CancellationToken life)
    {
        pause.PauseGame();
        try
        {
            await floors.SpawnLevel(fromSave);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            if (statistics.IsFirstTutorSegment) saves.DiscardLevelSave();
            wayOut.Take(fault, statistics.IsFirstTutorSegment ? GameScenes.Start : GameScenes.Hub);
            return false;
        }
        loadScreen.SetActive(false);
        loop.Forget(ResumeOnceAnswered(life));
        return true;
    }

    /// <summary>A window that came up meanwhile found the game paused, so it leaves that to whoever has paused it.</summary>
    private async Task ResumeOnceAnswered(CancellationToken life)
    {
        while (popups.IsWindowOpen) await loop.NextFrame(life);
        pause.ResumeGame();
    }
}
