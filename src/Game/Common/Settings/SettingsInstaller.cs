/*
 * Binds the sound switch, made at once with its scene, and the question asked before a language
 * change, in hub and level.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Settings;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class SettingsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<SoundSwitch>(eager: true);
        services.Bind<IConfirmLanguageChangePopupPresenter, ConfirmLanguageChangePopupPresenter>();
    }
}
