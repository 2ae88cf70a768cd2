namespace Brevane.Tarnwick.Loading;

/// <summary>Cleans memory while nobody sees the game go on: in a fight it would be felt.</summary>
internal sealed class MemoryCleaner(Action clean, Action leaveScene)
{
    public void Clean() => clean();

    /// <summary>To be called when the loading screen has gone, with its own pictures.</summary>
    public void LeaveScene() => leaveScene();
}
