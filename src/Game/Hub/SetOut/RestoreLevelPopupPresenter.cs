using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Hub;

internal interface IRestoreLevelPopupPresenter
{
    /// <summary>Asks whether an interrupted run shall go on.</summary>
    /// <param name="onDiscard">Called if the player gives it up.</param>
    void Show(Action? onDiscard = null);

    /// <summary>Lets it go on without asking.</summary>
    void Restore();
}

internal sealed class RestoreLevelPopupPresenter(
    IPopupSystem popups,
    IStartSegmentService startSegment,
    ILoadScreen loadScreen,
    ILevelSaveManager levelSaves,
    ILevelParametersSaveProvider run,
    ITutorialAnswer lesson,
    ISaveManager saves) : IRestoreLevelPopupPresenter
{
    private const string TitleKey = "ui.popup.restoreLevel.title", TextKey = "ui.popup.restoreLevel.text";

    public void Show(Action? onDiscard = null)
    {
        var popup = new SimplePopupConfig { NeedsAnswer = true, IsDear = true };
        popup.AddYellowText(TitleKey, fontSize: 32).AddWhiteText(TextKey, fontSize: 32);
        popup.AddAnswers(popups, Restore, Discard);
        popups.AddToShowQueue(popup);

        void Discard()
        {
            levelSaves.DiscardLevelSave();
            onDiscard?.Invoke();
        }
    }

    public void Restore()
    {
        lesson.PutOff();   // the hub may have begun one behind the question
        loadScreen.SetActive(true, run.CurrentEnvironmentId);
        levelSaves.ConfirmRestoreLevelSave(isRestore: true);
        saves.Save(isInstant: true);
        startSegment.StartSegment();
    }
}
