using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Data.Content;

public interface ILanguagesProvider
{
    /// <returns>Nothing for a language that is spoken but not offered, as Ukrainian.</returns>
    ILanguageItemModel? GetCurrent();

    string GetName(LanguageCode language);
}

public sealed class LanguagesProvider(IGeneralGameEntitiesProvider entities, IPrefsLocalizationStorage storage) : ILanguagesProvider
{
    public ILanguageItemModel? GetCurrent() => Find(storage.Get());

    public string GetName(LanguageCode language) => Find(language)?.LanguageName ?? language.ToString();

    private ILanguageItemModel? Find(LanguageCode language) =>
        entities.GetGeneralsGameEntities().LanguageItemModels.FirstOrDefault(item => item.Language == language);
}
