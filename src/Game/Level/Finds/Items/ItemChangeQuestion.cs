using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Items;

/// <summary>Asks before the one item that the hero carries is lost for another.</summary>
internal sealed class ItemChangeQuestion(IPopupSystem popups, IPauseService pause)
{
    public void Ask(Action agreed)
    {
        pause.PauseGame();
        var popup = new SimplePopupConfig { OnCloseCallback = pause.ResumeGame };
        popup.AddYellowText("ui.popup.levelShop.confirm.title", fontSize: 32).AddWhiteText("ui.popup.levelShop.confirm", fontSize: 32);
        popup.AddAnswers(popups, agreed);
        popups.AddToShowQueue(popup);
    }
}
