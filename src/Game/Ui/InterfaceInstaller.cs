using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Installers;

namespace Brevane.Tarnwick.Ui;

/// <summary>Makes the screens of screens.json known as templates.</summary>
[InstalledIn(FeatureInstallers.Game)]
internal sealed class InterfaceInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ITextSource>(_ => new JsonTexts(Path.Combine(GameHost.ContentFolder, "Json"), "En"));
        services.Bind(game => new ScreenLibrary(
            Path.Combine(GameHost.ContentFolder, "screens", "screens.json"),
            game.Resolve<ArtLibrary>(), game.Resolve<ITextSource>(), game.Resolve<TemplateLibrary>()), eager: true);
    }
}
