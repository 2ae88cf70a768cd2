namespace Brevane.Tarnwick.Links;

/// <summary>Where the game leads outside itself, as content/Json/Links.json says. What has no address there is not offered.</summary>
public sealed record UrlConstants
{
    public string News { get; init; } = "";

    public string Club { get; init; } = "";

    /// <summary>Whether there is a page where players meet.</summary>
    public bool HasPages => (News + Club).Length > 0;

    public string PrivacyPolicy { get; init; } = "";

    public string TermsOfUse { get; init; } = "";

    /// <summary>The game's page in the store.</summary>
    public string Market { get; init; } = "";

    public string SupportMail { get; init; } = "";
}
