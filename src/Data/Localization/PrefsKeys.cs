namespace Brevane.Tarnwick.Data.Localization;

public static class PrefsKeys
{
    public const string Language = "Language";
}
