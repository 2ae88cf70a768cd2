using Brevane.Engine.Loop;
using Brevane.Tarnwick.Errors;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Saves;

/// <summary>Sees to it that there always is a game to play, and that the player knows when it is not quite the last one.</summary>
internal sealed class SaveRecovery(
    ISaveManager saves, SaveMessages messages, IPopupSystem popups, ILoadScreen loadScreen, IExceptionHandler exceptions, QuitService program,
    GameLoop loop, Scene scene)
{
    /// <summary>In seconds. A synchroniser or a virus scanner holds a file for a moment only.</summary>
    private const double Patience = 1, Pause = .2;

    private static readonly SaveAnswer Close = new(ErrorMessages.CloseKey), Begin = new("ui.label.restart"), TryAgain = new("ui.label.try");

    private SaveAnswer Quit => new("ui.label.quit", program.Quit);

    /// <summary>
    /// Loads the save. For one that is damaged the one before it is taken, or else what can be read of it. If there is nothing left, the game is
    /// new. One that cannot be opened, or comes from a newer version, is left alone.
    /// </summary>
    /// <returns>Whether a save was loaded.</returns>
    public async Task<bool> LoadOrBeginAnew(CancellationToken life)
    {
        var (isBroken, lastTry) = (false, loop.RealTime.Seconds + Patience);
        while (true)
        {
            var loaded = saves.TryLoad();
            switch (loaded.Exception)
            {
                case null:
                    if (isBroken) await Tell("ui.label.save.broken", Begin, life);
                    return loaded.Value;
                case SaveHeldException when loop.RealTime.Seconds < lastTry:
                    await loop.DelayReal(Pause, life);
                    break;
                case SaveHeldException:
                    await Tell("ui.label.save.held", TryAgain, life, Quit);
                    break;
                case NewerSaveException:
                    await Tell("ui.label.save.newer", Quit, life);
                    break;
                case { } fault:
                    exceptions.Handle(new InvalidDataException($"The saved game cannot be read. {fault.Message}", fault), suppress: true);
                    if (saves.TryLoad(SaveCopy.Earlier) is { IsFaulted: false }) return await Take("ui.label.save.earlier", life);
                    if (saves.TryLoad(SaveCopy.Mended) is { IsFaulted: false } mended)
                        return mended.Value && await Take("ui.label.save.mended", life);
                    isBroken = saves.Reset() ? true : throw fault;
                    break;
            }
        }
    }

    /// <summary>Goes on with what was loaded instead of the newest save, which is put aside: it must not take the place of the good one before it.</summary>
    private async Task<bool> Take(string message, CancellationToken life)
    {
        saves.Reset();
        saves.Save(isInstant: true);
        await Tell(message, Close, life);
        return true;
    }

    private async Task Tell(string text, SaveAnswer answer, CancellationToken life, params SaveAnswer[] others)
    {
        loadScreen.SetActive(false);
        scene.Root.ScreenLayer().IsActive = false;   // it would show a player without anything
        messages.Show(text, [.. others, answer]);
        while (popups.GetLastPopup() is not null) await loop.NextFrame(life);
        scene.Root.ScreenLayer().IsActive = true;
        loadScreen.SetActive(true);
    }
}
