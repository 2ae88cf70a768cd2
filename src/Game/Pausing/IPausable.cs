namespace Brevane.Tarnwick.Pausing;

/// <summary>A service that has something to do when the game is paused and when it goes on.</summary>
public interface IPausable
{
    void Pause();

    void Resume();
}
