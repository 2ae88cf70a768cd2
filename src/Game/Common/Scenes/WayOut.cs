using Brevane.Tarnwick.Errors;

namespace Brevane.Tarnwick.Scenes;

/// <summary>Leads out of a scene that cannot go on, and tells the player there why.</summary>
internal sealed class WayOut(SceneRunner runner, FaultLog faults, ErrorMessages messages, ISceneLoadBindingService bindings)
{
    /// <param name="scene">The title, where the player decides what comes next, or the hub if there is one for the player.</param>
    public void Take(Exception fault, string scene = GameScenes.Start)
    {
        faults.Add(this, fault);
        faults.SceneFault = fault;
        runner.Switch(GameScenes.PlanOf(scene), bindings.BindCrossScenesInstances);
    }

    /// <summary>Whether a scene has just failed, and the player does not know it yet.</summary>
    public bool IsTaken => faults.SceneFault is not null;

    /// <summary>To be called once the scene is ready for messages.</summary>
    public void TellWhy()
    {
        if (faults.SceneFault is { } fault) messages.Show(fault.Message);
        faults.SceneFault = null;
    }
}
