namespace Brevane.Tarnwick.Saves;

internal interface ISaveManager
{
    bool IsCurrentlySaving { get; }

    /// <summary>Does nothing while locked, or before the save was loaded: what is stored must not be lost.</summary>
    /// <param name="isInstant">Done when this returns. Otherwise it waits for more changes and spreads its work over frames.</param>
    void Save(bool isInstant, bool ignoreLock = false);

    /// <summary>Fills all records of the scene. False if nothing is stored, a fault if it cannot be used: then the records are as new.</summary>
    TryResult<bool> TryLoad();

    /// <summary>Sets aside what is stored, so that <see cref="TryLoad"/> finds what was stored before it, or nothing. False if that failed.</summary>
    bool Reset();

    bool IsSaveLock { get; set; }
}
