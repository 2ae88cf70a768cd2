using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Links;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class LinksInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<OpenUrlService>();
}
