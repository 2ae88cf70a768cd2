using Brevane.Tarnwick.Errors;

namespace Brevane.Tarnwick.Scenes;

/// <summary>Leads back to the title when a scene cannot go on. The hub would lead a new player straight into the same trouble.</summary>
internal sealed class WayOut(SceneRunner runner, FaultLog faults)
{
    /// <param name="fault">Told to the player there.</param>
    public void Take(Exception fault)
    {
        faults.Add(this, fault);
        faults.SceneFault = fault;
        runner.Switch(GameScenes.PlanOf(GameScenes.Start));
    }
}
