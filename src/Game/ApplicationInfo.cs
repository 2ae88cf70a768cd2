namespace Brevane.Tarnwick;

/// <summary>What the game knows of itself.</summary>
internal sealed record ApplicationInfo(Version Version)
{
    public static ApplicationInfo OfThisBuild { get; } = new(typeof(ApplicationInfo).Assembly.GetName().Version!);

    public string VersionText => Version.ToString(fieldCount: 3);
}
