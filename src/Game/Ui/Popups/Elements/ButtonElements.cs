using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Ui.Popups;

public interface IClickablePopupElement : IPopupElement
{
    /// <summary>Without it nothing can be pressed.</summary>
    Action? OnClickCallback { get; }
}

public interface IButtonPopupElement : IClickablePopupElement
{
    ITextPopupElement? Text { get; set; }

    /// <summary>The ground of the button.</summary>
    ISpriteAtlasImage? Image { get; set; }

    ISpriteAtlasImage? Icon { get; set; }

    IPreferredSize? PreferredSize { get; set; }
}

public abstract class ButtonPopupElementBase : IButtonPopupElement
{
    public Action? OnClickCallback { get; set; }

    public ITextPopupElement? Text { get; set; }

    public ISpriteAtlasImage? Image { get; set; }

    public ISpriteAtlasImage? Icon { get; set; }

    public IPreferredSize? PreferredSize { get; set; }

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
public class SquareButtonPopupElement : ButtonPopupElementBase
{
    public SquareButtonPopupElement() => TakeSquareLook();
}

/// <summary>Leads to an advert with a reward.</summary>
[PopupElementRender(typeof(ButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/AdRewardButtonPopupElement")]
public sealed class AdRewardButtonPopupElement : SquareButtonPopupElement;

/// <summary>Pays in crystals before it does what it is for.</summary>
[PopupElementRender(typeof(HardButtonPopupRenderer), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/SquareButtonPopupElement")]
public sealed class HardButtonPopupElement : SquareButtonPopupElement
{
    public HardButtonPopupElement(uint amount, Action? onClickCallback)
    {
        (Amount, OnClickCallback) = (amount, onClickCallback);
        (Text!.Text, Text.TextArgs, Text.IsLocalizable) = ("{0}", [amount], false);
        Icon = new SpriteAtlasImage
        {
            SpriteAtlasPath = SimplePopupConstants.CurrencySmallImages,
            ImageName = nameof(CurrencyType.HardMoney),
            PreferredSize = SimplePopupConstants.SizeOf(SimplePopupConstants.SquareButtonIconWidthDefault, SimplePopupConstants.SquareButtonIconHeightDefault),
        };
    }

    public uint Amount { get; }
}

/// <summary>A picture with a word below it.</summary>
[PopupElementRender(typeof(ButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/RoundButton")]
public sealed class RoundButtonPopupElement : ButtonPopupElementBase
{
    public RoundButtonPopupElement()
    {
        Text = new TextPopupElement();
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
public sealed class LinkButtonPopupElement : ButtonPopupElementBase
{
    public LinkButtonPopupElement() => TakeSquareLook();

    public string? Url { get; set; }
}

[PopupElementRender(typeof(SimpleButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/VkButton")]
public sealed class VkButtonElement : ButtonPopupElementBase;

[PopupElementRender(typeof(SimpleButtonPopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Buttons/FbButton")]
public sealed class FbButtonElement : ButtonPopupElementBase;
