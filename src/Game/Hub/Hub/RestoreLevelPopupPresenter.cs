using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Hub;

internal interface IRestoreLevelPopupPresenter
{
    /// <summary>Asks whether an interrupted run shall go on.</summary>
    void Show();
}

internal sealed class RestoreLevelPopupPresenter(
    IPopupSystem popups,
    IStartSegmentService startSegment,
    ILoadScreen loadScreen,
    ILevelSaveManager levelSaves,
    ISaveManager saves) : IRestoreLevelPopupPresenter
{
    private const string TitleKey = "ui.popup.restoreLevel.title", TextKey = "ui.popup.restoreLevel.text";

    public void Show()
    {
        var popup = new SimplePopupConfig { NeedsAnswer = true };
        popup.AddYellowText(TitleKey, fontSize: 32).AddWhiteText(TextKey, fontSize: 32).AddIndent(50)
            .AddRow(row => row.AddGreyButton("ui.no", () => Discard(popup)).AddGreenButton("ui.yes", () => Restore(popup)), spacing: 30);
        popups.AddToShowQueue(popup);
    }

    private void Restore(SimplePopupConfig popup)
    {
        popups.Close(popup);
        loadScreen.SetActive(true);
        levelSaves.ConfirmRestoreLevelSave(isRestore: true);
        saves.Save(isInstant: true);
        startSegment.StartSegment();
    }

    private void Discard(SimplePopupConfig popup)
    {
        levelSaves.DiscardLevelSave();
        popups.Close(popup);
    }
}
