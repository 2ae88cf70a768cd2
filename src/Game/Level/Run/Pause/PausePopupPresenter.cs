/*
 * Pauses the game and shows the pause buttons in a popup, of which there is one at a time. Closing
 * does not resume the game.
 */
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

internal interface IPausePopupPresenter
{
    void Show();

    /// <summary>The game stays paused: whoever closes it knows what comes next.</summary>
    void Close();
}

internal sealed class PausePopupPresenter(IPopupSystem popups, IPauseService pause) : IPausePopupPresenter
{
    private SimplePopupConfig? _popup;

    public void Show()
    {
        // A second call while the popup is up does nothing; the field is emptied by the close
        // callback, which makes Show work again.
        if (_popup is not null) return;
        pause.PauseGame();
        _popup = new() { UseBackgroundImage = false, FillContent = true, OnCloseCallback = () => _popup = null };
        _popup.AddElement(new PauseButtonsPopupElement());
        popups.ForceShow(_popup);
    }

    public void Close()
    {
        if (_popup is not null) popups.Close(_popup);
    }
}
