using System.Collections.ObjectModel;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Localization;

/// <summary>Gives the texts that the player reads, by their keys.</summary>
public interface ILocalizationProvider
{
    /// <returns>The key itself if there is no text, which is reported unless the caller expects it.</returns>
    string Get(string key, bool suppressError = false);

    bool ContainsKey(string key);
}

public sealed record LocalizationEntities
{
    public IReadOnlyDictionary<string, string> Values { get; init; } = ReadOnlyDictionary<string, string>.Empty;
}

public sealed class LocalizationProvider : ILocalizationProvider
{
    private readonly IExceptionHandler _exceptionHandler;
    private readonly IReadOnlyDictionary<string, string> _texts;

    public LocalizationProvider(IResourceJsonHelper tables, ILocalizationJsonFilePathProvider path, IExceptionHandler exceptionHandler)
    {
        _exceptionHandler = exceptionHandler;
        var table = tables.TryLoadAndDeserialize<LocalizationEntities>(path.GetFilePath());
        if (table.Exception is { } fault) exceptionHandler.Handle(fault, suppress: true);
        _texts = (table.Value ?? new()).Values;
    }

    public string Get(string key, bool suppressError = false)
    {
        if (_texts.TryGetValue(key, out var text)) return text;
        if (!suppressError) _exceptionHandler.Handle(new KeyNotFoundException($"Localization key '{key}' not found"), suppress: true);
        return key;
    }

    public bool ContainsKey(string key) => _texts.ContainsKey(key);
}
