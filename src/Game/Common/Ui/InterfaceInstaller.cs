/*
 * Registers the interface services in two groups: texts and the screen library for the game, and
 * those for sounds, rewards and particles in each scene. The library gets Finish as a callback,
 * which gives drawn elements their behaviour.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Ui;

/// <summary>Makes the screens of screens.json known as templates.</summary>
[InstalledIn(FeatureInstallers.Game)]
internal sealed class InterfaceInstaller : IInstaller
{
    private static readonly string ScreensFile = Path.Combine(GameHost.ContentFolder, "screens", "screens.json");

    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ITextSource, InterfaceTexts>();
        services.Bind(game => new ScreenLibrary(
            ScreensFile, game.Resolve<ArtLibrary>(), game.Resolve<ITextSource>(), game.Resolve<TemplateLibrary>(), Finish), eager: true);
    }

    /// <summary>
    /// The three checks are independent, so one element can get several components. PageButton
    /// reads the element's Opens as it is created, so the flag must go only to elements that have
    /// it.
    /// </summary>
    private static void Finish(Element element, string? press, bool opens)
    {
        if (element is Label) element.SceneObject.Add<LocalizeTextComponent>();
        if (press is not null) element.SceneObject.Add(new PlayClickSound { ClickSoundEventName = press });
        if (opens) element.SceneObject.Add<PageButton>();
    }
}

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class InterfaceTextsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<InterfaceTexts.Feeder>(eager: true);
        services.Bind<InterfaceSounds>();
        services.Bind<RewardItemFillService>();
        services.Bind<IRewardsPresenter, RewardsPresenter>();
        services.Bind<IScreenParticlesPresenter, ScreenParticlesPresenter>();
    }
}
