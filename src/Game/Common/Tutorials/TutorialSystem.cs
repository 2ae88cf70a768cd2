using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tutorials;

internal interface ITutorialSystem
{
    /// <summary>For what happens without a signal.</summary>
    void SimpleTriggerListener(ITriggerParameters? parameters);

    void CompleteActiveTutorial();
}

/// <summary>The game teaches nothing yet, so no trigger starts anything, and saving is never locked.</summary>
internal sealed class TutorialSystem(ITutorialsSaveProvider progress) : ITutorialSystem
{
    public void SimpleTriggerListener(ITriggerParameters? parameters)
    {
    }

    public void CompleteActiveTutorial() => progress.CompleteActiveTutorial();
}
