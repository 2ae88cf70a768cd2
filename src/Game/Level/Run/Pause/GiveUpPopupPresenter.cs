using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

internal interface IGiveUpPopupPresenter
{
    /// <param name="onClosed">Called if the player does give up.</param>
    void Present(Action? onClosed = null);
}

internal sealed class GiveUpPopupPresenter(IPopupSystem popups, IStageEndRewardPopupPresenter stageEnd) : IGiveUpPopupPresenter
{
    private const string GiveUpKey = "ui.popup.pause.giveUp", ConfirmKey = "ui.popup.pause.giveUp.confirm", ContinueKey = "ui.continue";

    public void Present(Action? onClosed = null)
    {
        var popup = new SimplePopupConfig();
        popup.AddWhiteText(ConfirmKey, fontSize: 32).AddIndent(50)
            .AddRow(row => row.AddGreyButton(ContinueKey, () => popups.Close(popup)).AddRedButton(GiveUpKey, GiveUp), spacing: 30);
        popups.ForceShow(popup);

        void GiveUp()
        {
            popups.Close(popup);
            stageEnd.Present(EndSegmentWay.GiveUp);
            onClosed?.Invoke();
        }
    }
}
