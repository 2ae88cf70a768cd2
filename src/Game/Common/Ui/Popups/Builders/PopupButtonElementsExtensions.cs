/*
 * Builds button elements and adds them to a popup's container, which is returned so that calls can
 * be chained. The coloured buttons only choose an image and a text colour and pass the rest to
 * AddSquareButton. Buttons for ads and for crystals have their own private builders, while round,
 * link and community buttons are made directly. Write fills in text and style for the square, ad
 * and link kinds. The builders count on the element having made its own Text and Image, and only
 * fill them.
 */
using Brevane.Engine.Drawing;
using static Brevane.Tarnwick.Ui.Popups.SimplePopupConstants;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Buttons in the house style. Each call adds one and gives the container back.</summary>
internal static class PopupButtonElementsExtensions
{
    /// <summary>
    /// One shared callback that does nothing, for link buttons whose caller gives none.
    /// </summary>
    private static readonly Action Nothing = () => { };

    /// <param name="imageName">The ground of the button.</param>
    /// <param name="icon">Name of a picture before the text.</param>
    public static IPopupElementsContainer AddSquareButton(
        this IPopupElementsContainer container, string imageName, Colour textColor, string text, Action? onClickCallback = null,
        IReadOnlyList<object>? textArgs = null, float fontSize = SquareButtonTextFontSizeDefault,
        FontStyle fontStyle = SquareButtonTextFontStyleDefault, bool isLocalizable = true, string? icon = null,
        IPreferredSize? preferredSize = null, float width = DecoratedButtonWidthDefault, float height = DecoratedButtonHeightDefault)
    {
        // Two sizes are at work: width and height set the button itself, preferredSize only its
        // ground image.
        var button = new SquareButtonPopupElement { OnClickCallback = onClickCallback, PreferredSize = SizeOf(width, height) };
        // The font is passed on only here. The other callers of Write leave it to the defaults.
        Write(button, text, textArgs, isLocalizable, textColor, fontSize, fontStyle);
        (button.Image!.ImageName, button.Image.PreferredSize) = (imageName, preferredSize);
        // The icon is made only on demand, from the atlas of button icons. Without a name the
        // element keeps what it had.
        if (icon is not null) button.Icon = new SpriteAtlasImage { SpriteAtlasPath = PopupButtonIcons, ImageName = icon };
        return container.AddElement(button);
    }

    /// <summary>
    /// AddGreyButton("ui.no", close) becomes AddSquareButton with the grey image, the grey text
    /// colour, that key and that callback. Font, width and height are not passed, so the defaults
    /// hold. AddAnswers uses it for the no.
    /// </summary>
    public static IPopupElementsContainer AddGreyButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(GreySquareButtonImage, GreyButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// Shares its ground image with AddBlueHardButton, so a change to that constant shows on both.
    /// </summary>
    public static IPopupElementsContainer AddBlueButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(BlueSquareButtonImage, BlueButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// The only one of the plain coloured buttons that lets the caller set width and height.
    /// AddAnswers uses it for a yes that can be taken back.
    /// </summary>
    public static IPopupElementsContainer AddGreenButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null,
        float width = DecoratedButtonWidthDefault, float height = DecoratedButtonHeightDefault) =>
        container.AddSquareButton(GreenSquareButtonImage, GreenButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize,
            width: width, height: height);

    /// <summary>
    /// Its ground image also serves AddMintHardButton, whose text does not come from here.
    /// </summary>
    public static IPopupElementsContainer AddMintButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(MintSquareButtonImage, MintButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// The preferred size given here reaches the ground image only. Whoever needs another button
    /// size has to call AddSquareButton.
    /// </summary>
    public static IPopupElementsContainer AddPurpleButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(PurpleSquareButtonImage, PurpleButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// AddAnswers puts it in place of the green one when a yes cannot be taken back.
    /// </summary>
    public static IPopupElementsContainer AddRedButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(RedSquareButtonImage, RedButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// Image and text colour are the same as for the link button and the yellow ad button, so the
    /// constants change all three together.
    /// </summary>
    public static IPopupElementsContainer AddYellowButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(YellowSquareButtonImage, YellowButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// The arguments after textArgs are named because the font parameters lie between them in
    /// AddSquareButton. By position they would land in the wrong places.
    /// </summary>
    public static IPopupElementsContainer AddDarkButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true, string? icon = null, IPreferredSize? preferredSize = null) =>
        container.AddSquareButton(DarkSquareButtonImage, DarkButtonTextColorDefault, text, onClickCallback, textArgs,
            isLocalizable: isLocalizable, icon: icon, preferredSize: preferredSize);

    /// <summary>
    /// Takes neither icon nor size, since the builder for ads sets only callback, text and ground
    /// image.
    /// </summary>
    public static IPopupElementsContainer AddYellowAdRewardButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true) =>
        container.AddAdRewardButton(YellowSquareButtonImage, YellowButtonTextColorDefault, text, onClickCallback, textArgs, isLocalizable);

    /// <summary>
    /// Differs from the yellow one in image and text colour alone, and shares both with
    /// AddGreenButton.
    /// </summary>
    public static IPopupElementsContainer AddGreenAdRewardButton(
        this IPopupElementsContainer container, string text, Action? onClickCallback = null, IReadOnlyList<object>? textArgs = null,
        bool isLocalizable = true) =>
        container.AddAdRewardButton(GreenSquareButtonImage, GreenButtonTextColorDefault, text, onClickCallback, textArgs, isLocalizable);

    /// <summary>
    /// The text is set without Write, so the style that the element brings along is kept. The sizes
    /// given are those of the icon, not of the button.
    /// </summary>
    public static IPopupElementsContainer AddRoundButton(
        this IPopupElementsContainer container, string text, string icon, Action? onClickCallback = null,
        IReadOnlyList<object>? textArgs = null, bool isLocalizable = true, float iconWidth = RoundButtonIconWidthDefault,
        float iconHeight = RoundButtonIconHeightDefault)
    {
        // This element is expected to have its icon already, unlike the square one, so just the
        // name and size are put into it.
        var button = new RoundButtonPopupElement { OnClickCallback = onClickCallback };
        (button.Text!.Text, button.Text.TextArgs, button.Text.IsLocalizable) = (text, textArgs, isLocalizable);
        (button.Icon!.ImageName, button.Icon.PreferredSize) = (icon, SizeOf(iconWidth, iconHeight));
        return container.AddElement(button);
    }

    /// <summary>A button that costs crystals.</summary>
    public static IPopupElementsContainer AddMintHardButton(this IPopupElementsContainer container, uint amount, Action? onClickCallback = null) =>
        container.AddHardButton(MintSquareButtonImage, amount, onClickCallback);

    /// <summary>
    /// The amount is unsigned, so a negative price cannot be passed without a cast.
    /// </summary>
    public static IPopupElementsContainer AddBlueHardButton(this IPopupElementsContainer container, uint amount, Action? onClickCallback = null) =>
        container.AddHardButton(BlueSquareButtonImage, amount, onClickCallback);

    public static IPopupElementsContainer AddLinkButton(
        this IPopupElementsContainer container, string url, string text, Action? onClickCallback = null,
        float width = DecoratedButtonWidthDefault, float height = DecoratedButtonHeightDefault)
    {
        // Without a callback it could not be pressed.
        var button = new LinkButtonPopupElement { Url = url, OnClickCallback = onClickCallback ?? Nothing, PreferredSize = SizeOf(width, height) };
        // The text is passed as localizable and without arguments, so callers give a key here and
        // not a finished sentence.
        Write(button, text, null, true, YellowButtonTextColorDefault);
        button.Image!.ImageName = YellowSquareButtonImage;
        return container.AddElement(button);
    }

    /// <summary>
    /// The type argument decides the whole look, and only the callback is set. A null callback is
    /// passed on as it is, where AddLinkButton would put in an empty one.
    /// </summary>
    public static IPopupElementsContainer AddCommunityButton<T>(this IPopupElementsContainer container, Action? onClickCallback = null)
        where T : ButtonPopupElementBase, new() => container.AddElement(new T { OnClickCallback = onClickCallback });

    /// <summary>
    /// Common to both ad buttons. Size and icon are left as the element makes them.
    /// </summary>
    private static IPopupElementsContainer AddAdRewardButton(
        this IPopupElementsContainer container, string image, Colour textColor, string text, Action? onClickCallback,
        IReadOnlyList<object>? textArgs, bool isLocalizable)
    {
        var button = new AdRewardButtonPopupElement { OnClickCallback = onClickCallback };
        Write(button, text, textArgs, isLocalizable, textColor);
        button.Image!.ImageName = image;
        return container.AddElement(button);
    }

    /// <summary>
    /// The amount goes to the element's constructor and no text is written here, so the caller
    /// cannot give a caption.
    /// </summary>
    private static IPopupElementsContainer AddHardButton(this IPopupElementsContainer container, string image, uint amount, Action? onClickCallback)
    {
        var button = new HardButtonPopupElement(amount, onClickCallback);
        button.Image!.ImageName = image;
        return container.AddElement(button);
    }

    /// <summary>
    /// Needs a button whose Text already exists: the mark after it only quiets the compiler, and
    /// null would throw here.
    /// </summary>
    private static void Write(
        ButtonPopupElementBase button, string text, IReadOnlyList<object>? textArgs, bool isLocalizable, Colour color,
        float fontSize = SquareButtonTextFontSizeDefault, FontStyle fontStyle = SquareButtonTextFontStyleDefault)
    {
        (button.Text!.Text, button.Text.TextArgs, button.Text.IsLocalizable) = (text, textArgs, isLocalizable);
        // Replaces the whole style with a new object, so buttons do not share one, and settings
        // not named here fall back to those of a fresh TextStyle.
        button.Text.Style = new TextStyle { FontSize = fontSize, FontStyle = fontStyle, Color = color };
    }
}
