namespace Brevane.Tarnwick.Scenes;

/// <summary>Whether the game fills the whole screen.</summary>
/// <param name="isFull">Asked each time, since a key of the window changes it too.</param>
internal sealed class ScreenMode(Func<bool> isFull, Action toggle)
{
    public bool IsFull => isFull();

    public void Toggle() => toggle();
}
