/*
 * Binds level-ups, hero previews, passives and the stat text, so that the pages and services of
 * the hub scene can inject them.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.HeroGrowth;

[InstalledIn(GameScenes.Hub)]
internal sealed class HeroGrowthInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IHeroLevelUpService, HeroLevelUpService>();
        services.Bind<IHeroPreviewService, HeroPreviewService>();
        services.Bind<IHeroPassiveProvider, HeroPassiveProvider>();
        services.Bind<StatText>();
    }
}
