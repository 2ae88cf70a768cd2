/*
 * Describes the buttons of a popup as plain data: text, ground, icon, size and what a press calls.
 * ButtonPopupElementBase stores these, and some constructors fill in defaults that callers may
 * replace. TakeSquareLook serves the square buttons and the link button, while the round button
 * sets up its own text and icon. The attribute on each concrete type pairs it with a renderer and
 * a prefab, so buttons with the same data can still act differently.
 */
using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface IClickablePopupElement : IPopupElement
{
    /// <summary>Without it nothing can be pressed.</summary>
    Action? OnClickCallback { get; }
}

/// <summary>
/// The callback has no setter here, unlike the other parts, so code that holds only the interface
/// can change the look but not the action.
/// </summary>
internal interface IButtonPopupElement : IClickablePopupElement
{
    ITextPopupElement? Text { get; set; }

    /// <summary>The ground of the button.</summary>
    ISpriteAtlasImage? Image { get; set; }

    ISpriteAtlasImage? Icon { get; set; }

    IPreferredSize? PreferredSize { get; set; }
}

internal abstract class ButtonPopupElementBase : IButtonPopupElement
{
    public Action? OnClickCallback { get; set; }

    public ITextPopupElement? Text { get; set; }

    public ISpriteAtlasImage? Image { get; set; }

    public ISpriteAtlasImage? Icon { get; set; }

    public IPreferredSize? PreferredSize { get; set; }

    /// <summary>
    /// Replaces Text and Image as a whole, so it has to run before anything else is set on them.
    /// ImageName stays null until a caller names a picture from the atlas.
    /// </summary>
    private protected void TakeSquareLook()
    {
        Text = new TextPopupElement
        {
            Style = new TextStyle { FontSize = SimplePopupConstants.SquareButtonTextFontSizeDefault, Color = SimplePopupConstants.WhiteTextColor },
        };
        Image = new SpriteAtlasImage { SpriteAtlasPath = SimplePopupConstants.ButtonImages };
    }
}

[PopupElementRender(typeof(ButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/SquareButtonPopupElement")]
internal class SquareButtonPopupElement : ButtonPopupElementBase
{
    public SquareButtonPopupElement() => TakeSquareLook();
}

/// <summary>Leads to an advert with a reward.</summary>
[PopupElementRender(typeof(ButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/AdRewardButtonPopupElement")]
internal sealed class AdRewardButtonPopupElement : SquareButtonPopupElement;

/// <summary>Pays in crystals before it does what it is for.</summary>
[PopupElementRender(typeof(HardButtonPopupRenderer), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/SquareButtonPopupElement")]
internal sealed class HardButtonPopupElement : SquareButtonPopupElement
{
    /// <summary>
    /// The base constructor has already run TakeSquareLook, so Text is not null here and keeps its
    /// square style. The price is an argument to a bare template that is not localizable, so no key
    /// is looked up: an amount of 50 gives "{0}" with [50].
    /// </summary>
    public HardButtonPopupElement(uint amount, Action? onClickCallback)
    {
        (Amount, OnClickCallback) = (amount, onClickCallback);
        (Text!.Text, Text.TextArgs, Text.IsLocalizable) = ("{0}", [amount], false);
        // The picture is asked for by the name of the enum member, "HardMoney", so renaming that
        // member also changes the sprite name.
        Icon = new SpriteAtlasImage
        {
            SpriteAtlasPath = SimplePopupConstants.CurrencySmallImages,
            ImageName = nameof(CurrencyType.HardMoney),
            PreferredSize = SimplePopupConstants.SizeOf(SimplePopupConstants.SquareButtonIconWidthDefault, SimplePopupConstants.SquareButtonIconHeightDefault),
        };
    }

    /// <summary>
    /// Has no setter: replacing the label later does not change the amount.
    /// </summary>
    public uint Amount { get; }
}

/// <summary>A picture with a word below it.</summary>
[PopupElementRender(typeof(ButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/RoundButton")]
internal sealed class RoundButtonPopupElement : ButtonPopupElementBase
{
    public RoundButtonPopupElement()
    {
        Text = new TextPopupElement();
        // Atlas, size and aspect are preset, but ImageName stays null until a caller chooses the
        // icon.
        Icon = new SpriteAtlasImage
        {
            SpriteAtlasPath = SimplePopupConstants.PopupButtonIcons,
            PreferredSize = SimplePopupConstants.SizeOf(SimplePopupConstants.RoundButtonIconWidthDefault, SimplePopupConstants.RoundButtonIconHeightDefault),
            PreserveAspect = true,
        };
    }
}

/// <summary>Opens an address.</summary>
[PopupElementRender(typeof(LinkButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/SquareButtonPopupElement")]
internal sealed class LinkButtonPopupElement : ButtonPopupElementBase
{
    /// <summary>
    /// Borrows the square look without deriving from SquareButtonPopupElement, so a type test for
    /// that class does not match a link button.
    /// </summary>
    public LinkButtonPopupElement() => TakeSquareLook();

    public string? Url { get; set; }
}

[PopupElementRender(typeof(SimpleButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/VkButton")]
internal sealed class VkButtonElement : ButtonPopupElementBase;

[PopupElementRender(typeof(SimpleButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/FbButton")]
internal sealed class FbButtonElement : ButtonPopupElementBase;
