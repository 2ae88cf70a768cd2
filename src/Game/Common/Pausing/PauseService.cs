using Brevane.Engine.Loop;
using Brevane.Engine.Reactive;

namespace Brevane.Tarnwick.Pausing;

/// <summary>Lets game time stand still, and with it the systems marked for that. Pauses do not add up: one call resumes.</summary>
internal sealed class PauseService(GameLoop loop, World world, IReadOnlyList<IPausable> pausables) : IPauseService
{
    public Rx<bool> IsPaused { get; } = new(false);

    public void PauseGame()
    {
        Set(paused: true);
        foreach (var pausable in pausables) pausable.Pause();
    }

    public void ResumeGame()
    {
        Set(paused: false);
        foreach (var pausable in pausables) pausable.Resume();
    }

    private void Set(bool paused)
    {
        IsPaused.Value = paused;
        loop.TimeScale = paused ? 0 : 1;
        world.Suspended = paused;
    }
}
