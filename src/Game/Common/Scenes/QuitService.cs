namespace Brevane.Tarnwick.Scenes;

/// <summary>Ends the program as if its window had been closed.</summary>
/// <param name="obstacle">Why the game cannot be played now: a key or a message. The title tells it, and then there is nothing to do but quit.</param>
internal sealed class QuitService(Action quit, string? obstacle)
{
    public string? Obstacle => obstacle;

    public void Quit() => quit();
}
