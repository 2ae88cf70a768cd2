/*
 * Lets the player abandon the run after a confirming popup, or leave without one when the run is
 * already won. Both ways end in the same local function, which presents the stage end with GiveUp
 * and then calls the callback.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

internal interface IGiveUpPopupPresenter
{
    /// <param name="onClosed">Called if the player does leave.</param>
    void Present(Action? onClosed = null);
}

internal sealed class GiveUpPopupPresenter(IPopupSystem popups, ILevelParametersSaveProvider run, IStageEndRewardPopupPresenter stageEnd) : IGiveUpPopupPresenter
{
    private const string GiveUpKey = "ui.popup.pause.giveUp", ConfirmKey = "ui.popup.pause.giveUp.confirm", ContinueKey = "ui.continue";

    public void Present(Action? onClosed = null)
    {
        if (run.IsWon)
        {
            Leave();   // there is nothing left to give up
            return;
        }
        var popup = new SimplePopupConfig();
        // Continuing closes only this popup, so onClosed is not called and whatever lies beneath
        // stays open.
        popup.AddWhiteText(ConfirmKey, fontSize: 32).AddIndent(50)
            .AddRow(row => row.AddGreyButton(ContinueKey, () => popups.Close(popup)).AddRedButton(GiveUpKey, GiveUp), spacing: 30);
        popups.ForceShow(popup);

        void GiveUp()
        {
            popups.Close(popup);
            Leave();
        }

        void Leave()
        {
            // The stage end comes up before the callback runs; from the pause screen that callback
            // closes the pause popup.
            stageEnd.Present(EndSegmentWay.GiveUp);
            onClosed?.Invoke();
        }
    }
}
