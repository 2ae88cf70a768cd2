using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Shows the steps of tutorials. A scene without one teaches nothing.</summary>
internal interface ITutorialPresenter
{
    bool IsPopupPresented();

    /// <param name="step">0 for the first.</param>
    /// <param name="onClose">Called when the player closes it himself.</param>
    /// <returns>False if there is nothing to show it at.</returns>
    bool Present(ITutorialModel tutorial, int step = 0, Action? onClose = null);

    void Close();
}
