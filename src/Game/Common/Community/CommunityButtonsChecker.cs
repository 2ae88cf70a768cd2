using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Links;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityButtonsChecker
{
    /// <summary>The pages are written in Russian, so only those who read it are led there.</summary>
    bool CanShowAll();
}

internal sealed class CommunityButtonsChecker(IPrefsLocalizationStorage language, UrlConstants links) : ICommunityButtonsChecker
{
    private static readonly LanguageCode[] Readers = [LanguageCode.Russian, LanguageCode.Ukrainian, LanguageCode.Belarusian];

    public bool CanShowAll() => (links.News + links.Club).Length > 0 && Readers.Contains(language.Get());
}
