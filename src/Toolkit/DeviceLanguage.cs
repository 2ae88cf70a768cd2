/*
 * Asks the operating system for its language and maps it to a LanguageCode. Find picks one of
 * three sources by platform, each giving a locale name or an empty text, and CodeOf looks up the
 * first part of that name in Known, with Unknown for the rest.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Brevane.Toolkit;

/// <summary>The language that the player's system speaks.</summary>
public sealed record DeviceLanguage(LanguageCode Code)
{
    private const string CoreFoundation = "/System/Library/Frameworks/CoreFoundation.framework/CoreFoundation";
    private const uint Utf8 = 0x08000100;

    /// <summary>
    /// Keys carry no region, since CodeOf cuts the name at the first separator: ru_RU.UTF-8 becomes
    /// ru.
    /// </summary>
    private static readonly Dictionary<string, LanguageCode> Known = new(StringComparer.OrdinalIgnoreCase)
    {
        ["en"] = LanguageCode.English, ["ru"] = LanguageCode.Russian, ["be"] = LanguageCode.Belarusian, ["uk"] = LanguageCode.Ukrainian,
    };

    public static DeviceLanguage Find() => new(CodeOf(
        OperatingSystem.IsWindows() ? NameOnWindows() : OperatingSystem.IsMacOS() ? NameOnMac() : NameElsewhere()));

    /// <param name="name">Like "ru-RU" or "ru_RU.UTF-8".</param>
    public static LanguageCode CodeOf(string name) => Known.GetValueOrDefault(name.Split('-', '_', '.')[0], LanguageCode.Unknown);

    /// <summary>
    /// The first variable that is set and not empty wins, so LC_ALL overrides LANG.
    /// </summary>
    private static string NameElsewhere() =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(name => !string.IsNullOrEmpty(name))
        ?? "";

    // The program carries no cultures, so .NET does not know.
    private static string NameOnWindows()
    {
        var name = new char[85];
        // The returned length counts the closing zero character, so 6 for ru-RU makes a name of 5.
        // A failure returns 0, which Max keeps from becoming -1.
        return new(name, 0, Math.Max(GetUserDefaultLocaleName(name, name.Length) - 1, 0));
    }

    // What the Finder starts has no LANG.
    private static string NameOnMac()
    {
        var languages = CFLocaleCopyPreferredLanguages();
        var name = new byte[85];
        if (CFArrayGetCount(languages) > 0) CFStringGetCString(CFArrayGetValueAtIndex(languages, 0), name, name.Length, Utf8);
        // A Copy function hands over ownership, so the array is released here, but only after its
        // element, which it owns, has been read.
        CFRelease(languages);
        return Encoding.UTF8.GetString(name).TrimEnd('\0');
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode, ExactSpelling = true)]
    private static extern int GetUserDefaultLocaleName([Out] char[] name, int length);

    [DllImport(CoreFoundation)]
    private static extern nint CFLocaleCopyPreferredLanguages();

    [DllImport(CoreFoundation)]
    private static extern nint CFArrayGetCount(nint array);

    [DllImport(CoreFoundation)]
    private static extern nint CFArrayGetValueAtIndex(nint array, nint index);

    [DllImport(CoreFoundation)]
    private static extern byte CFStringGetCString(nint text, [Out] byte[] buffer, nint size, uint encoding);

    [DllImport(CoreFoundation)]
    private static extern void CFRelease(nint value);
}
