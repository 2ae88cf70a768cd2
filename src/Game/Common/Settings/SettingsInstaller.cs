using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Settings;

[InstalledIn(GameScenes.Hub, GameScenes.Level)]
internal sealed class SettingsInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<SoundSwitch>(eager: true);
        services.Bind<ISettingsPopupPresenter, SettingsPopupPresenter>();
        services.Bind<ILanguageSettingsPopupPresenter, LanguageSettingsPopupPresenter>();
        services.Bind<IConfirmLanguageChangePopupPresenter, ConfirmLanguageChangePopupPresenter>();
    }
}
