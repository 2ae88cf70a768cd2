/*
 * Binds the artifact manager for the level scene, where the hero takes artifacts.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Artifacts;

[InstalledIn(GameScenes.Level)]
internal sealed class ArtifactsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<IArtifactManager, ArtifactManager>();
}
