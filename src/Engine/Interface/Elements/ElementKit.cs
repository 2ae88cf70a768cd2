using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>What elements need to look like something: pictures, texts and the styles of texts.</summary>
public sealed class ElementKit
{
    private readonly Dictionary<string, Dictionary<string, object?>> _styles;

    internal ElementKit(ArtLibrary art, ITextSource texts, Dictionary<string, Dictionary<string, object?>> styles)
    {
        (Art, Texts, _styles) = (art, texts, styles);
        (Heavy, Bold) = (art.Typeface("Black"), art.Typeface("ExtraBold"));
    }

    public ArtLibrary Art { get; }

    public ITextSource Texts { get; }

    public Typeface Heavy { get; }

    public Typeface Bold { get; }

    /// <summary>A picture in a line of text: by its path, or by the name of a currency.</summary>
    public Sprite Inline(string name) => Art.Sprite(name.Contains('/') ? name : "Sprites/UI/CurrencySmallImages/" + name);

    internal Dictionary<string, object?> Style(string name) => _styles[name];
}
