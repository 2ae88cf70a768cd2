using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>The house style of popups. Sizes are in units of popups, of which 1.5 are a pixel.</summary>
internal static class SimplePopupConstants
{
    public const float UnitsPerPixel = 1.5f;

    public const float TextFontSizeDefault = 32, TitleFontSizeDefault = 100, RibbonTitleFontSizeDefault = 44,
        DecoratedTextFontSizeDefault = 20, SquareButtonTextFontSizeDefault = 40;

    public const FontStyle TextFontStyleDefault = FontStyle.Normal, SquareButtonTextFontStyleDefault = FontStyle.Normal,
        TitleFontStyleDefault = FontStyle.UpperCase, RibbonTitleFontStyleDefault = FontStyle.UpperCase,
        DecoratedTextFontStyleDefault = FontStyle.UpperCase;

    public const float DecoratedButtonWideWidthDefault = 700, DecoratedButtonWidthDefault = 300, DecoratedButtonHeightDefault = 100,
        DecoratedTextWidthDefault = 700, DecoratedTextHeightDefault = 20,
        RibbonTitleTextWidthDefault = 1040, RibbonTitleTextHeightDefault = 136,
        RoundButtonIconWidthDefault = 80, RoundButtonIconHeightDefault = 80,
        SquareButtonIconWidthDefault = 80, SquareButtonIconHeightDefault = 80, SpacingDefault = 30;

    public const string GreySquareButtonImage = "common_btn_gray", BlueSquareButtonImage = "common_btn_blue",
        GreenSquareButtonImage = "common_btn_green", MintSquareButtonImage = "common_btn_mint",
        PurpleSquareButtonImage = "common_btn_purple", RedSquareButtonImage = "common_btn_red",
        YellowSquareButtonImage = "common_btn_yellow", DarkSquareButtonImage = "common_btn_dark",
        PopupRibbonTitleImage = "popup_title_ribbon", ResultRibbonTitleImage = "result_title_ribbon";

    public const string ButtonImages = "Sprites/UI/ButtonImages", RibbonImages = "Sprites/UI/RibbonImages",
        CurrencySmallImages = PictureFolders.SmallCurrencies, PopupButtonIcons = "Sprites/Popups/PopupButtonIcons";

    public static readonly Vector2 SpacingVector2Default = new(30, 30), CellSizeDefault = new(120, 120);

    public static readonly Colour YellowTextColor = new(244, 212, 135), GrayTextColor = new(190, 181, 182), WhiteTextColor = Colour.White,
        RedTextColor = new(255, 0, 0), RibbonTitleTextColor = new(251, 244, 189), GreyButtonTextColorDefault = new(23, 22, 23),
        BlueButtonTextColorDefault = Colour.White, GreenButtonTextColorDefault = new(4, 90, 57), MintButtonTextColorDefault = new(24, 71, 85),
        PurpleButtonTextColorDefault = new(69, 29, 100), RedButtonTextColorDefault = new(104, 11, 12),
        YellowButtonTextColorDefault = new(151, 53, 4), DarkButtonTextColorDefault = new(122, 113, 108);

    internal static IPreferredSize SizeOf(float width, float height) => new PreferredSize { PreferredWidth = width, PreferredHeight = height };

    internal static ITextPopupElement LabelOf(string text) => new TextPopupElement
    {
        Text = text,
        Style = new TextStyle { FontSize = SquareButtonTextFontSizeDefault, Color = WhiteTextColor },
    };
}
