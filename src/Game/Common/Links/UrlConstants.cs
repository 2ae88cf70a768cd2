namespace Brevane.Tarnwick.Links;

/// <summary>Where the game leads outside itself.</summary>
internal static class UrlConstants
{
    private const string Site = "https://tarnwick.example";

    public const string Facebook = Site + "/club";

    public const string Vk = Site + "/news";

    public const string PrivacyPolicy = Site + "/privacy";

    public const string TermsOfUse = Site + "/terms";

    /// <summary>The game's page in the store.</summary>
    public const string Market = Site + "/rate";

    public const string SupportMail = "support@tarnwick.example";
}
