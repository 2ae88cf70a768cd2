using Brevane.Engine.Reactive;

namespace Brevane.Tarnwick.Pausing;

public interface IPauseService
{
    Rx<bool> IsPaused { get; }

    void PauseGame();

    void ResumeGame();
}
