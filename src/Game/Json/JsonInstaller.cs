using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Installers;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Json;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class JsonInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IResourceLoadService>(_ => new ResourceLoadService(GameHost.ContentFolder));
        services.Bind<IJsonSerializerWrapper, JsonSerializerWrapper>();
        services.Bind(_ => DataClasses.MakeBinder());
        services.Bind<IResourceJsonHelper, ResourceJsonHelper>();
        services.BindAll<IJsonValidator>(typeof(JsonInstaller).Assembly);
    }
}
