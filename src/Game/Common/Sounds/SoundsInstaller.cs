/*
 * Binds the sound services at two levels. Banks, the engine adapter and the music flag belong to
 * the whole game, so that the flag outlives a scene; the players belong to the hub and level
 * scenes.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sounds;

[InstalledIn(FeatureInstallers.Game)]
internal sealed class SoundsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ISoundEngineAdapter, SoundEngineAdapter>();
        services.BindInterfaces<SoundBankManager>();
        services.Bind<ISoundRuntimeContainer, SoundRuntimeContainer>();
    }
}

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class SceneSoundsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<ISoundEffectPlayer, SoundEffectPlayer>();
        // Eager, because its constructor subscribes to the sound setting.
        services.BindInterfaces<BackgroundAudioPlayer>(eager: true);
    }
}
