namespace Brevane.Tarnwick.Signals;

/// <summary>Something worth keeping has changed. A deferred save waits for more of it.</summary>
internal sealed record UpdateSaveSignal(bool Instant = false)
{
    public static readonly UpdateSaveSignal Defer = new(), Immediately = new(Instant: true);
}

/// <summary>While locked, nothing is saved. The game never does that: tests and measurements do.</summary>
internal sealed record UpdateSaveModeSignal(bool IsLock)
{
    public static readonly UpdateSaveModeSignal Lock = new(IsLock: true), UnLock = new(IsLock: false);
}

/// <param name="IsSuccess">False if nothing was stored, and the game is new.</param>
internal sealed record SaveLoadedSignal(bool IsSuccess);

/// <summary>What has happened since the last save is not kept: the disk may be full.</summary>
internal sealed record SaveFailedSignal;
