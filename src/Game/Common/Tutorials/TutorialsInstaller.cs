/*
 * Binds the tutorial system eagerly, so it subscribes to signals before anyone asks for it.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tutorials;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class TutorialsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindInterfaces<TutorialSystem>(eager: true);
}
