/*
 * Binds what pauses, gives up, loses or wins a run in the level scene.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Runs;

[InstalledIn(GameScenes.Level)]
internal sealed class RunEndsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<PauseButtonPresenter>(eager: true);
        services.Bind<IPausePopupPresenter, PausePopupPresenter>();
        services.Bind<QuitRunPopupPresenter>();
        services.Bind<IGiveUpPopupPresenter, GiveUpPopupPresenter>();
        services.Bind<SecondChance>();
        services.BindInterfacesAndSelf<DefeatPopupPresenter>();
        // Bound by its interfaces so that its Initialize and Dispose can be reached, and as itself
        // for whoever calls BossFalls.
        services.BindInterfacesAndSelf<StoryEnd>();
        services.Bind<ILevelUserChoiceService, LevelUserChoiceService>();
    }
}
