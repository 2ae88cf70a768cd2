using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityButtonsChecker
{
    /// <summary>The pages are written in Russian, so only those who read it are led there.</summary>
    bool CanShowAll();
}

internal sealed class CommunityButtonsChecker(IPrefsLocalizationStorage language) : ICommunityButtonsChecker
{
    private static readonly LanguageCode[] Readers = [LanguageCode.Russian, LanguageCode.Ukrainian, LanguageCode.Belarusian];

    public bool CanShowAll() => Readers.Contains(language.Get());
}
