/*
 * Switches the pause; SlowMotion reads IsPaused before it changes the pace.
 */
using Brevane.Engine.Reactive;

namespace Brevane.Tarnwick.Pausing;

internal interface IPauseService
{
    Rx<bool> IsPaused { get; }

    void PauseGame();

    void ResumeGame();
}
