/*
 * Binds LevelMusic eagerly in the level scene, so it exists without anyone asking for it.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sounds;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelMusicInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals) => services.Bind<LevelMusic>(eager: true);
}
