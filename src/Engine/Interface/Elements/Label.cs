using System.Globalization;
using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A text in the player's language, which shrinks or wraps rather than leave its box.</summary>
public sealed class Label(ElementKit kit) : Element
{
    private readonly TextBlock _block = new();
    private Dictionary<string, object?> _style = [];
    private (Vector2 Room, int Version)? _laid;
    private (float Width, int Version, Vector2 Size)? _measured;
    private string? _key, _value;
    private object[] _arguments = [];

    /// <summary>What is written there, as it was last drawn.</summary>
    public string Text { get; private set; } = "";

    public float Size { get; set { field = value; Forget(); } } = 20;

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Width of the ink around the letters; if not set, light letters have one.</summary>
    public float? Outline { get; set; }

    public Align Align { get; set; } = Align.Centre;

    public bool IsUpperCase { get; set { field = value; Forget(); } }

    public bool Wraps { get; set { field = value; Forget(); } }

    private Typeface Face { get; set { field = value; Forget(); } } = kit.Bold;

    private float Shrink { get; set; } = .7f;

    private float LineHeight { get; set; } = 1.22f;

    private bool IsAtTop { get; set; }

    /// <summary>Shows a text as it is.</summary>
    public void Write(string text) => Put(null, text, []);

    /// <summary>Shows the text of a key, and follows the language.</summary>
    public void Show(string key, params object[] arguments) => Put(key, null, arguments);

    internal override Vector2 Measure(float width)
    {
        if (Wish is { X: >= 0, Y: >= 0 }) return base.Measure(width);
        width = Wish.X >= 0 ? MathF.Min(Wish.X, width) : width;
        if (_measured is not { } known || known.Width != width || known.Version != kit.Texts.Version)
            _measured = known = (width, kit.Texts.Version, MeasureText(width));
        return new(Wish.X >= 0 ? width : known.Size.X, Wish.Y >= 0 ? Wish.Y : known.Size.Y);
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "style": Dress(value as string); break;
            case "text": Put(value as string, _value, _arguments); break;
            case "value": Put(_key, TextOf(value), _arguments); break;
            case "args": Put(_key, _value, [.. value as string[] ?? []]); break;
            case "face": Face = (value ?? _style.GetValueOrDefault("face")) is "x" ? kit.Heavy : kit.Bold; break;
            case "size": Size = (value ?? _style.GetValueOrDefault("size")) as float? ?? 20; break;
            case "color": Colour = (value ?? _style.GetValueOrDefault("color")) is string colour ? Colour.Parse(colour) : Colour.White; break;
            case "outline": Outline = (value ?? _style.GetValueOrDefault("outline")) as float?; break;
            case "align": Align = value switch { "left" => Align.Start, "right" => Align.End, _ => Align.Centre }; break;
            case "valign": IsAtTop = value is "top"; break;
            case "wrap": Wraps = value is not null; break;
            case "shrink": Shrink = value as float? ?? .7f; break;
            case "lineHeight": LineHeight = value as float? ?? 1.22f; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        Lay(Frame.Size);
        if (Text.Length > 0) _block.Write(quads, Frame.OnCanvas, Style(Frame.Alpha), Frame.Scale.X, IsAtTop);
    }

    private void Put(string? key, string? value, object[] arguments)
    {
        if (_key == key && _value == value && _arguments.AsSpan().SequenceEqual(arguments)) return;
        (_key, _value, _arguments) = (key, value, arguments);
        Forget();
    }

    private void Forget() => (_laid, _measured) = (null, null);

    private void Dress(string? name)
    {
        _style = name is null ? [] : kit.Style(name);
        IsUpperCase = _style.GetValueOrDefault("case") is "upper";
        foreach (var property in (ReadOnlySpan<string>)["face", "size", "color", "outline"]) Take(property, null);
    }

    private TextStyle Style(float alpha) =>
        new(Face, Size, Colour.Fade(alpha), Outline ?? (IsLight(Colour) ? Size / 9 : 0), Align);

    private Vector2 MeasureText(float width)
    {
        var block = new TextBlock();
        block.Lay(Compose(), kit.Inline, Style(1), new(width, 0), Wraps, Shrink, LineHeight);
        return new(block.Width, block.Count * block.LineHeight + Size * .2f);
    }

    private void Lay(Vector2 room)
    {
        if (_laid == (room, kit.Texts.Version)) return;
        _laid = (room, kit.Texts.Version);
        Text = Compose();
        _block.Lay(Text, kit.Inline, Style(1), room, Wraps, Shrink, LineHeight);
    }

    private string Compose()
    {
        var text = _key is null ? "" : kit.Texts.Find(_key);
        // A brace in a text without arguments is only a brace.
        if (_arguments.Length > 0) text = string.Format(CultureInfo.InvariantCulture, text, _arguments);
        if (_value is { Length: > 0 }) text = text.Length > 0 ? $"{text} {_value}" : _value;
        return IsUpperCase ? UpperCaseOf(text) : text;
    }

    // Tags stay as they are.
    private static string UpperCaseOf(string text) => string.Create(text.Length, text, static (letters, text) =>
    {
        var isTag = false;
        for (var index = 0; index < letters.Length; index++)
        {
            isTag = text[index] == '<' || isTag && text[index] != '>';
            letters[index] = isTag ? text[index] : char.ToUpperInvariant(text[index]);
        }
    });

    private static string? TextOf(object? value) => value is float number ? number.ToString(CultureInfo.InvariantCulture) : value as string;

    private static bool IsLight(Colour colour) => colour.Red * .3f + colour.Green * .59f + colour.Blue * .11f > 150;
}
