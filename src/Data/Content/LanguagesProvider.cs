/*
 * Finds the row of the language that the player has stored, and the name to show for a language.
 * GetCurrent tries the exact code first and then the first row with the same entry in LanguageMap;
 * without either it is null.
 */
using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Data.Content;

public interface ILanguagesProvider
{
    /// <summary>The one that the player reads: also for a language that has no texts of its own.</summary>
    ILanguageItemModel? GetCurrent();

    string GetName(LanguageCode language);
}

public sealed class LanguagesProvider(IGeneralGameEntitiesProvider entities, IPrefsLocalizationStorage storage) : ILanguagesProvider
{
    public ILanguageItemModel? GetCurrent() =>
        Find(storage.Get()) ?? entities.GetGeneralsGameEntities().LanguageItemModels.FirstOrDefault(item => TextsOf(item.Language) == TextsOf(storage.Get()));

    /// <summary>
    /// A language without a row is shown by its enum name, so the result is not null for want of a
    /// row.
    /// </summary>
    public string GetName(LanguageCode language) => Find(language)?.LanguageName ?? language.ToString();

    private static string? TextsOf(LanguageCode language) => LocalizationJsonFilePathProvider.LanguageMap.GetValueOrDefault(language);

    private ILanguageItemModel? Find(LanguageCode language) =>
        entities.GetGeneralsGameEntities().LanguageItemModels.FirstOrDefault(item => item.Language == language);
}
