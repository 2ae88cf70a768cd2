using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Items;

/// <summary>Asks before the one item that the hero carries is lost for another.</summary>
internal sealed class ItemChangeQuestion(IPopupSystem popups, IPauseService pause, IPlayerActiveItemProvider items, ArtLibrary art)
{
    private const float TextSize = 32, PictureSize = 96;

    /// <param name="picture">Of the other one, by its path.</param>
    public void Ask(string picture, Action agreed)
    {
        pause.PauseGame();
        var popup = new SimplePopupConfig { OnCloseCallback = pause.ResumeGame, IsDear = true };
        popup.AddYellowText("ui.popup.levelShop.confirm.title", fontSize: TextSize);
        if (items.ActiveSlotItemRx.CurrentValue?.Picture() is { } carried && art.HasSprite(carried))
            popup.AddWhiteText($"<icon {carried}> <icon icons/button/arrow> <icon {picture}>", fontSize: PictureSize, isLocalizable: false);
        popup.AddWhiteText("ui.popup.levelShop.confirm", fontSize: TextSize);
        popup.AddAnswers(popups, agreed);
        popups.AddToShowQueue(popup);
    }
}
