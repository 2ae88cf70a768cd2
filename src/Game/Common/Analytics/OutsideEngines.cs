namespace Brevane.Tarnwick.Analytics;

// Places for partners outside. The game has none, and nothing leaves the machine.

/// <summary>For a service that counts what players do.</summary>
internal sealed class SecondaryAnalyticsEngineProvider : IAnalyticsEngineProvider;

/// <summary>For a service that knows where players come from.</summary>
internal sealed class AttributionEngineProvider : IAnalyticsEngineProvider;

/// <summary>For a social network.</summary>
internal sealed class SocialEngineProvider : IAnalyticsEngineProvider;
