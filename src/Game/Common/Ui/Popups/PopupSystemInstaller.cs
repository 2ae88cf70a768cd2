/*
 * Binds the popup services for the start, hub and level scenes. The shower is not constructed here
 * but fetched from the scene, where it is a component.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Ui.Popups;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class PopupSystemInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IPopupSystem, PopupSystem>();
        services.Bind<IPopupShower>(scene => scene.Resolve<Scene>().Get<PopupShower>());
        // PopupShower asks the popup renders in turn and takes the first that accepts the config.
        services.Bind<IPopupRender, SimplePopupRender>();
        services.Bind<IPopupRender, ErrorPopupRender>();
        services.Bind<ISimplePopupElementsContainerRender, PopupElementsContainerRender>();
        services.BindAll<IPopupElementRender>(typeof(PopupSystemInstaller).Assembly);
        services.Bind<IBasePopupsPresenter, BasePopupsPresenter>();
    }
}
