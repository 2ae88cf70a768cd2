namespace Brevane.Tarnwick.Saves;

internal enum SaveCopy
{
    Newest,

    /// <summary>The one before the newest.</summary>
    Earlier,

    /// <summary>The newest without what cannot be read of it.</summary>
    Mended,
}

internal interface ISaveManager
{
    /// <summary>Whether the records are the player's. Before, they are those of a new game, and never saved.</summary>
    bool IsLoaded { get; }

    bool IsCurrentlySaving { get; }

    /// <summary>
    /// Keeps what the records say at the end of a step, so a half of anything is never kept. Does nothing while locked, or before the save was
    /// loaded: what is stored must not be lost.
    /// </summary>
    /// <param name="isInstant">At the end of this step. Otherwise it waits for more changes.</param>
    void Save(bool isInstant, bool ignoreLock = false);

    /// <summary>
    /// Fills all records of the scene. False if nothing is stored, a fault if anything about it is wrong: then nothing is saved, whatever the
    /// records say.
    /// </summary>
    TryResult<bool> TryLoad(SaveCopy copy = SaveCopy.Newest);

    /// <summary>Sets aside what is stored, so that <see cref="TryLoad"/> finds what was stored before it, or nothing. False if that failed.</summary>
    bool Reset();

    bool IsSaveLock { get; set; }
}
