using Brevane.Toolkit;

namespace Brevane.Tarnwick.Saves;

/// <summary>Sees to it that there always is a game to play.</summary>
internal sealed class SaveRecovery(ISaveManager saves, IExceptionHandler exceptions)
{
    /// <summary>Loads the save. One that cannot be used is set aside, the player is told, and the game is new.</summary>
    /// <returns>Whether it was loaded.</returns>
    public bool LoadOrBeginAnew()
    {
        var loaded = saves.TryLoad();
        if (loaded.Exception is not { } fault) return loaded.Value;
        saves.Reset();
        exceptions.Handle(new InvalidDataException($"The saved game cannot be read. A copy is kept. {fault.Message}", fault));
        return saves.TryLoad().GetValueOrThrow();
    }
}
