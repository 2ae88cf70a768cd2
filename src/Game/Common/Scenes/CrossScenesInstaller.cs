using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.Scenes;

/// <summary>Begins what outlives its scene. Later scenes get it from the one before.</summary>
[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class CrossScenesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        if (!services.HasBinding<ICrossScenesInstance>()) services.BindInterfaces<PlayerGameStatisticsContainer>();
    }
}
