using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Hub;

internal interface IStartGameObserver
{
    /// <summary>Whether the game has begun since the program was started.</summary>
    bool IsGameLoaded { get; }

    void StartGame();
}

internal sealed class StartGameObserver(SignalBus signals) : IStartGameObserver
{
    public bool IsGameLoaded { get; private set; }

    public void StartGame()
    {
        IsGameLoaded = true;
        signals.Fire(new StartGameSignal());
    }
}
