namespace Brevane.Tarnwick.Data.Localization;

public interface ILanguageItemModel
{
    /// <summary>As its speakers write it.</summary>
    string LanguageName { get; }

    string IconName { get; }
    LanguageCode Language { get; }
}

/// <summary>A language that the player can choose.</summary>
public sealed record LanguageItemModel(string LanguageName, string IconName, LanguageCode Language) : ILanguageItemModel;
