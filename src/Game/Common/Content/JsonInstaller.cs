/*
 * Binds for the game what loads resources and reads JSON from them, such as the
 * IResourceJsonHelper that the table readers work with.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.Json;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class JsonInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        // Made by a factory, as it needs the content folder beside the two libraries that the
        // container resolves.
        services.Bind<IResourceLoadService>(game =>
            new ResourceLoadService(GameHost.ContentFolder, game.Resolve<ArtLibrary>(), game.Resolve<TemplateLibrary>()));
        services.Bind<IJsonSerializerWrapper, JsonSerializerWrapper>();
        services.Bind(_ => DataClasses.MakeBinder());
        services.Bind<IResourceJsonHelper, ResourceJsonHelper>();
        // Goes by the assembly, so validators are not listed here one by one.
        services.BindAll<IJsonValidator>(typeof(JsonInstaller).Assembly);
    }
}
