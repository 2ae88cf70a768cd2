using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface ITextStyle
{
    /// <summary>In units of popups, of which 1.5 are a pixel.</summary>
    float FontSize { get; set; }

    FontStyle FontStyle { get; set; }

    Colour Color { get; set; }
}

internal sealed class TextStyle : ITextStyle
{
    public float FontSize { get; set; }

    public FontStyle FontStyle { get; set; }

    public Colour Color { get; set; }
}

/// <summary>In units of popups; below zero a size is not set.</summary>
internal interface IPreferredSize
{
    float MinWidth { get; set; }

    float MinHeight { get; set; }

    float PreferredWidth { get; set; }

    float PreferredHeight { get; set; }
}

internal sealed class PreferredSize : IPreferredSize
{
    public float MinWidth { get; set; } = -1;

    public float MinHeight { get; set; } = -1;

    public float PreferredWidth { get; set; } = -1;

    public float PreferredHeight { get; set; } = -1;
}

/// <summary>A picture by the path of its atlas and its name there.</summary>
internal interface ISpriteAtlasImage : IPopupElement
{
    string? SpriteAtlasPath { get; set; }

    string? ImageName { get; set; }

    IPreferredSize? PreferredSize { get; set; }

    bool PreserveAspect { get; set; }
}

internal class SpriteAtlasImage : ISpriteAtlasImage
{
    public string? SpriteAtlasPath { get; set; }

    public string? ImageName { get; set; }

    public IPreferredSize? PreferredSize { get; set; }

    public bool PreserveAspect { get; set; }
}

internal interface ITextPopupElement : IPopupElement
{
    /// <summary>A key, or the text itself if it is not localizable.</summary>
    string? Text { get; set; }

    IReadOnlyList<object>? TextArgs { get; set; }

    bool IsLocalizable { get; set; }

    ITextStyle? Style { get; set; }

    IPreferredSize? PreferredSize { get; set; }

    /// <summary>Behind the text.</summary>
    ISpriteAtlasImage? Image { get; set; }
}

[PopupElementRender(typeof(TextPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Texts/RegularTextPopupElement")]
internal class TextPopupElement : ITextPopupElement
{
    public string? Text { get; set; }

    public IReadOnlyList<object>? TextArgs { get; set; }

    public bool IsLocalizable { get; set; } = true;

    public ITextStyle? Style { get; set; }

    public IPreferredSize? PreferredSize { get; set; }

    public ISpriteAtlasImage? Image { get; set; }
}

/// <summary>A text between ornaments of its colour.</summary>
[PopupElementRender(typeof(TextWithImageRecolorPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Texts/DecoratedTextPopupElement")]
internal sealed class DecoratedTextPopupElement : TextPopupElement;

[PopupElementRender(typeof(TextPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Texts/RibbonTitleTextPopupElement")]
internal sealed class RibbonTitleTextPopupElement : TextPopupElement;
