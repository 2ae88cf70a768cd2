using System.Globalization;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Localization;

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class LocalizationProvidersInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<IColorsProvider, ColorsProvider>();
        services.Bind<ILocalizationProvider, LocalizationProvider>();
        services.Bind(own => new NumberFormatInfo { NumberDecimalSeparator = own.Resolve<ILocalizationProvider>().Get("ui.number.point") });
        services.Bind<ILocalizationJsonFilePathProvider, LocalizationJsonFilePathProvider>();
        services.Bind<IPrefsLocalizationStorage, PrefsLocalizationStorage>();
    }
}
