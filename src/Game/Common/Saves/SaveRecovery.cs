using Brevane.Engine.Loop;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Saves;

/// <summary>Sees to it that there always is a game to play.</summary>
internal sealed class SaveRecovery(
    ISaveManager saves, SaveMessages messages, IPopupSystem popups, ILoadScreen loadScreen, IExceptionHandler exceptions, GameLoop loop)
{
    /// <summary>
    /// Loads the save. One that cannot be used is set aside for the one before it. If there is none, the game is new, and goes on once the
    /// player knows.
    /// </summary>
    /// <returns>Whether a save was loaded.</returns>
    public async Task<bool> LoadOrBeginAnew(CancellationToken life)
    {
        var loaded = saves.TryLoad();
        var isBroken = loaded.IsFaulted;
        while (loaded.Exception is { } fault)
        {
            exceptions.Handle(new InvalidDataException($"The saved game cannot be read. {fault.Message}", fault), suppress: true);
            loaded = saves.Reset() ? saves.TryLoad() : throw fault;
        }
        if (isBroken && !loaded.Value) await TellPlayer(life);
        return loaded.Value;
    }

    private async Task TellPlayer(CancellationToken life)
    {
        loadScreen.SetActive(false);
        messages.ShowBroken();
        while (popups.GetLastPopup() is not null) await loop.NextFrame(life);
        loadScreen.SetActive(true);
    }
}
