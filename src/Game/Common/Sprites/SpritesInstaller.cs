/*
 * Offers the start, hub and level scenes both ways to get sprites: by what they show, and by
 * address.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sprites;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class SpritesInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ISpritesProvider, SpritesProvider>();
        services.Bind<ISpriteRepository, SpriteRepository>();
    }
}
