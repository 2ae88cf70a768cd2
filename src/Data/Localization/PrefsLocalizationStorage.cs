using System.Globalization;
using Brevane.Engine.Storage;

namespace Brevane.Tarnwick.Data.Localization;

/// <summary>Keeps the language that the player has chosen. The texts change with the next scene.</summary>
public interface IPrefsLocalizationStorage
{
    TryGetResult<LanguageCode> TryGet();

    /// <summary>The number as it is kept, known or not.</summary>
    LanguageCode Get();

    void SetAndSave(LanguageCode language);
}

public sealed class PrefsLocalizationStorage : IPrefsLocalizationStorage
{
    private readonly IPreferences _preferences;
    private readonly LanguageCode _device;

    public PrefsLocalizationStorage(IPreferences preferences, DeviceLanguage device)
    {
        (_preferences, _device) = (preferences, device.Code);
        if (preferences.Find(PrefsKeys.Language).State == KeptState.None) SetAndSave(device.Code);
    }

    public TryGetResult<LanguageCode> TryGet() =>
        Read() is { } language && Enum.IsDefined(language) ? TryGetResult.Found(language) : TryGetResult.NotFound<LanguageCode>();

    public LanguageCode Get() => Read() ?? default;

    public void SetAndSave(LanguageCode language) =>
        _preferences.Write(PrefsKeys.Language, ((int)language).ToString(CultureInfo.InvariantCulture));

    private LanguageCode? Read() => _preferences.Find(PrefsKeys.Language) switch
    {
        // Another program has the choice at this moment. Nobody must take that for none and write over it.
        { State: KeptState.Held } => LocalizationJsonFilePathProvider.LanguageMap.ContainsKey(_device) ? _device : LocalizationJsonFilePathProvider.DefaultLanguage,
        { Text: var text } => int.TryParse(text, CultureInfo.InvariantCulture, out var code) ? (LanguageCode)code : null,
    };
}
