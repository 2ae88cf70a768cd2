namespace Brevane.Tarnwick.Data.Localization;

/// <summary>Knows which table has the player's language.</summary>
public interface ILocalizationJsonFilePathProvider
{
    string GetFilePath();
}

public sealed class LocalizationJsonFilePathProvider(IPrefsLocalizationStorage preferencesLocalizationStorage) : ILocalizationJsonFilePathProvider
{
    public const LanguageCode DefaultLanguage = LanguageCode.English;
    public const string EnPath = "Json/Localization_En", RuPath = "Json/Localization_Ru";

    public static readonly IReadOnlyDictionary<LanguageCode, string> LanguageMap = new Dictionary<LanguageCode, string>
    {
        [LanguageCode.English] = EnPath,
        [LanguageCode.Russian] = RuPath,
        [LanguageCode.Belarusian] = RuPath,
        [LanguageCode.Ukrainian] = RuPath,
    };

    public string GetFilePath()
    {
        var stored = preferencesLocalizationStorage.TryGet();
        if (stored.IsFound && LanguageMap.TryGetValue(stored.Value, out var path)) return path;
        preferencesLocalizationStorage.SetAndSave(DefaultLanguage);
        return LanguageMap[DefaultLanguage];
    }
}
