namespace Brevane.Tarnwick.Pausing;

/// <summary>A service that has something to do when the game is paused and when it goes on.</summary>
internal interface IPausable
{
    void Pause();

    void Resume();
}
