using Brevane.Engine.Drawing;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Localization;

public enum ColorKey { None, Red, White, MoneyHard }

/// <summary>Gives the colours of texts and their grounds by name; white for one that it does not know or cannot read.</summary>
public interface IColorsProvider
{
    Colour GetColor(string key);

    Colour GetColor(ColorKey key);

    string GetColorHex(string key);

    string GetColorHex(ColorKey key);
}

public sealed record ColorEntities
{
    public IReadOnlyList<ColorEntity> Colors { get; init; } = [];
}

/// <param name="Hex">Like #F6C750 or #F6C750AA.</param>
/// <param name="Enum">Another name, if it has one.</param>
public sealed record ColorEntity(string Key, string Hex, ColorKey Enum);

public sealed class ColorsProvider : IColorsProvider
{
    public const string ColorsJsonPath = "Json/Colors", DefaultColorHex = "#FFFFFF";

    private static readonly ColorEntity White = new("", DefaultColorHex, ColorKey.None);

    private readonly IExceptionHandler _exceptionHandler;
    private readonly Dictionary<string, ColorEntity> _byKey;
    private readonly Dictionary<ColorKey, ColorEntity> _byEnum;

    public ColorsProvider(IResourceJsonHelper tables, IExceptionHandler exceptionHandler)
    {
        _exceptionHandler = exceptionHandler;
        var table = tables.TryLoadAndDeserialize<ColorEntities>(ColorsJsonPath);
        if (table.Exception is { } fault) exceptionHandler.Handle(fault, suppress: true);
        var colours = (table.Value ?? new()).Colors;
        _byKey = colours.ToDictionary(colour => colour.Key);
        _byEnum = colours.Where(colour => colour.Enum != ColorKey.None).Append(White).ToDictionary(colour => colour.Enum);
    }

    public Colour GetColor(string key) => ColorFromHex(GetColorHex(key));

    public Colour GetColor(ColorKey key) => ColorFromHex(GetColorHex(key));

    public string GetColorHex(string key) => Find(_byKey, key);

    public string GetColorHex(ColorKey key) => Find(_byEnum, key);

    private Colour ColorFromHex(string hex)
    {
        if (Colour.TryParse(hex, out var colour)) return colour;
        _exceptionHandler.Handle(new InvalidOperationException($"Can't create color from hex {hex}"), suppress: true);
        return Colour.White;
    }

    private string Find<TKey>(Dictionary<TKey, ColorEntity> colours, TKey key) where TKey : notnull
    {
        if (colours.TryGetValue(key, out var colour)) return colour.Hex;
        _exceptionHandler.Handle(new KeyNotFoundException($"Color with key '{key}' not found"), suppress: true);
        return DefaultColorHex;
    }
}
