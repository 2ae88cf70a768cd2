using System.Runtime.InteropServices;

namespace Brevane.Toolkit;

/// <summary>The language that the player's system speaks.</summary>
public sealed record DeviceLanguage(LanguageCode Code)
{
    private static readonly Dictionary<string, LanguageCode> Known = new(StringComparer.OrdinalIgnoreCase)
    {
        ["en"] = LanguageCode.English, ["ru"] = LanguageCode.Russian, ["be"] = LanguageCode.Belarusian, ["uk"] = LanguageCode.Ukrainian,
    };

    public static DeviceLanguage Find() => new(CodeOf(OperatingSystem.IsWindows() ? NameOnWindows() : NameElsewhere()));

    /// <param name="name">Like "ru-RU" or "ru_RU.UTF-8".</param>
    public static LanguageCode CodeOf(string name) => Known.GetValueOrDefault(name.Split('-', '_', '.')[0], LanguageCode.Unknown);

    private static string NameElsewhere() =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(name => !string.IsNullOrEmpty(name))
        ?? "";

    // The program carries no cultures, so .NET does not know.
    private static string NameOnWindows()
    {
        var name = new char[85];
        return new(name, 0, Math.Max(GetUserDefaultLocaleName(name, name.Length) - 1, 0));
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode, ExactSpelling = true)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
