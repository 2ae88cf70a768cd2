using System.Globalization;
using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A text in the player's language, which shrinks or wraps rather than leave its box.</summary>
public sealed class Label(ElementKit kit) : Element
{
    private readonly TextBlock _block = new();
    private Dictionary<string, object?> _style = [];
    private (Vector2 Room, int Version) _laid = (new(-1), 0);
    private string? _key, _value;
    private object[] _arguments = [];

    /// <summary>What is written there.</summary>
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
    public void Write(string text) => (_key, _value, _arguments, _laid) = (null, text, [], (new(-1), 0));

    /// <summary>Shows the text of a key, and follows the language.</summary>
    public void Show(string key, params object[] arguments) => (_key, _value, _arguments, _laid) = (key, null, arguments, (new(-1), 0));

    internal override Vector2 Measure(float width)
    {
        var wish = base.Measure(width);
        if (Wish.Y >= 0) return wish;
        Lay(new(wish.X, 0));
        return new(wish.X, _block.Count * _block.LineHeight);
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "style": Dress(value as string); break;
            case "text": (_key, _laid) = (value as string, (new(-1), 0)); break;
            case "value": (_value, _laid) = (TextOf(value), (new(-1), 0)); break;
            case "args": _arguments = value as string[] ?? []; break;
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

    private void Forget() => _laid = (new(-1), 0);

    private void Dress(string? name)
    {
        _style = name is null ? [] : kit.Style(name);
        IsUpperCase = _style.GetValueOrDefault("case") is "upper";
        foreach (var property in (ReadOnlySpan<string>)["face", "size", "color", "outline"]) Take(property, null);
    }

    private TextStyle Style(float alpha) =>
        new(Face, Size, Colour.Fade(alpha), Outline ?? (IsLight(Colour) ? Size / 9 : 0), Align);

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
        return IsUpperCase ? text.ToUpperInvariant() : text;
    }

    private static string? TextOf(object? value) => value is float number ? number.ToString(CultureInfo.InvariantCulture) : value as string;

    private static bool IsLight(Colour colour) => colour.Red * .3f + colour.Green * .59f + colour.Blue * .11f > 127;
}
