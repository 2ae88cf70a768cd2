using Brevane.Tarnwick.Pausing;

namespace Brevane.Tarnwick.Ui.Popups;

internal static class PopupPauseExtensions
{
    /// <summary>Lets the game stand still until the popup is closed. If it does so already, whoever has paused it lets it go on.</summary>
    public static void HoldGame(this SimplePopupConfig popup, IPauseService pause)
    {
        if (pause.IsPaused.Value) return;
        pause.PauseGame();
        popup.OnCloseCallback = pause.ResumeGame;
    }
}
