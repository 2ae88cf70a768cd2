/*
 * Binds the hint board, by itself and its interfaces, for the level scene.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hints;

[InstalledIn(GameScenes.Level)]
internal sealed class HintsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.BindInterfacesAndSelf<HintBoard>();
}
