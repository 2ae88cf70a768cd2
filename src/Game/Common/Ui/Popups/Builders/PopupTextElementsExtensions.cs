/*
 * Turns short calls such as AddWhiteText or AddPopupRibbonTitle into text elements of a popup. The
 * named variants choose the element type, the colour, the default font and, for ribbons, the
 * image, then hand everything to AddText, which builds the element and adds it to the container.
 * The element type matters beyond its data, since its PopupElementRender attribute names the
 * renderer and the prefab. Nothing is drawn here; styles and sizes are only recorded on the
 * element.
 */
using Brevane.Engine.Drawing;
using static Brevane.Tarnwick.Ui.Popups.SimplePopupConstants;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Texts in the house style. Each call adds one and gives the container back.</summary>
internal static class PopupTextElementsExtensions
{
    /// <param name="image">Name of a ribbon behind the text.</param>
    public static IPopupElementsContainer AddText<T>(
        this IPopupElementsContainer container, string text, Colour color, IReadOnlyList<object>? textArgs = null,
        float fontSize = TextFontSizeDefault, FontStyle fontStyle = TextFontStyleDefault, bool isLocalizable = true,
        IPreferredSize? preferredSize = null, string? image = null) where T : TextPopupElement, new() =>
        container.AddElement(new T
        {
            // T needs a parameterless constructor so that the derived text types can be made here.
            // The text counts as a key by default, so a ready-made string needs isLocalizable set
            // to false. Without an image name Image stays null; with one, the atlas is
            // RibbonImages, so the name has to exist there.
            Text = text,
            TextArgs = textArgs,
            IsLocalizable = isLocalizable,
            PreferredSize = preferredSize,
            Style = new TextStyle { FontSize = fontSize, FontStyle = fontStyle, Color = color },
            Image = image is null ? null : new SpriteAtlasImage { SpriteAtlasPath = RibbonImages, ImageName = image },
        });

    /// <summary>
    /// The size is handed on as given, so null records none. There is no image parameter, and Image
    /// therefore stays null.
    /// </summary>
    public static IPopupElementsContainer AddYellowText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null, float fontSize = TextFontSizeDefault,
        FontStyle fontStyle = TextFontStyleDefault, bool isLocalizable = true, IPreferredSize? preferredSize = null) =>
        container.AddText<TextPopupElement>(text, YellowTextColor, textArgs, fontSize, fontStyle, isLocalizable, preferredSize);

    public static IPopupElementsContainer AddWhiteText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null, float fontSize = TextFontSizeDefault,
        FontStyle fontStyle = TextFontStyleDefault, bool isLocalizable = true, IPreferredSize? preferredSize = null) =>
        container.AddText<TextPopupElement>(text, WhiteTextColor, textArgs, fontSize, fontStyle, isLocalizable, preferredSize);

    public static IPopupElementsContainer AddGrayText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null, float fontSize = TextFontSizeDefault,
        FontStyle fontStyle = TextFontStyleDefault, bool isLocalizable = true, IPreferredSize? preferredSize = null) =>
        container.AddText<TextPopupElement>(text, GrayTextColor, textArgs, fontSize, fontStyle, isLocalizable, preferredSize);

    /// <summary>
    /// Font size and style are fixed to the title constants. A title of another size can go through
    /// AddYellowText, which uses the same element type and colour.
    /// </summary>
    public static IPopupElementsContainer AddTitleText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null, bool isLocalizable = true,
        IPreferredSize? preferredSize = null) =>
        container.AddText<TextPopupElement>(
            text, YellowTextColor, textArgs, TitleFontSizeDefault, TitleFontStyleDefault, isLocalizable, preferredSize);

    /// <summary>
    /// Takes the size as two numbers and packs them with SizeOf, so a caller who passes neither
    /// still gets the decorated defaults. Name these arguments when calling: fontSize is a float
    /// too and comes earlier in the list.
    /// </summary>
    public static IPopupElementsContainer AddDecoratedWhiteText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null,
        float fontSize = DecoratedTextFontSizeDefault, FontStyle fontStyle = DecoratedTextFontStyleDefault, bool isLocalizable = true,
        float width = DecoratedTextWidthDefault, float height = DecoratedTextHeightDefault) =>
        container.AddText<DecoratedTextPopupElement>(text, WhiteTextColor, textArgs, fontSize, fontStyle, isLocalizable, SizeOf(width, height));

    /// <summary>
    /// Only the colour differs from the white variant; element type, font and size defaults are
    /// shared.
    /// </summary>
    public static IPopupElementsContainer AddDecoratedYellowText(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null,
        float fontSize = DecoratedTextFontSizeDefault, FontStyle fontStyle = DecoratedTextFontStyleDefault, bool isLocalizable = true,
        float width = DecoratedTextWidthDefault, float height = DecoratedTextHeightDefault) =>
        container.AddText<DecoratedTextPopupElement>(text, YellowTextColor, textArgs, fontSize, fontStyle, isLocalizable, SizeOf(width, height));

    /// <summary>
    /// The result title and the popup title are the calls here that pass an image name to AddText,
    /// which is what puts a ribbon behind the text.
    /// </summary>
    public static IPopupElementsContainer AddResultRibbonTitle(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null,
        float fontSize = RibbonTitleFontSizeDefault, FontStyle fontStyle = RibbonTitleFontStyleDefault, bool isLocalizable = true,
        float width = RibbonTitleTextWidthDefault, float height = RibbonTitleTextHeightDefault) =>
        container.AddText<RibbonTitleTextPopupElement>(
            text, RibbonTitleTextColor, textArgs, fontSize, fontStyle, isLocalizable, SizeOf(width, height), ResultRibbonTitleImage);

    /// <summary>
    /// Only the image name sets it apart from AddResultRibbonTitle. Both use
    /// RibbonTitleTextPopupElement, so a change to that prefab shows in both titles.
    /// </summary>
    public static IPopupElementsContainer AddPopupRibbonTitle(
        this IPopupElementsContainer container, string text, IReadOnlyList<object>? textArgs = null,
        float fontSize = RibbonTitleFontSizeDefault, FontStyle fontStyle = RibbonTitleFontStyleDefault, bool isLocalizable = true,
        float width = RibbonTitleTextWidthDefault, float height = RibbonTitleTextHeightDefault) =>
        container.AddText<RibbonTitleTextPopupElement>(
            text, RibbonTitleTextColor, textArgs, fontSize, fontStyle, isLocalizable, SizeOf(width, height), PopupRibbonTitleImage);
}
