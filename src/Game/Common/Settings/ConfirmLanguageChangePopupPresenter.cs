/*
 * Asks before the language is changed, and carries the change out on a yes. Present builds the
 * question and hands Change to its answer; Change stores the language, secures a run if there is
 * one, and then signals the move to the hub.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Settings;

internal interface IConfirmLanguageChangePopupPresenter
{
    void Present(LanguageCode language);
}

/// <summary>A new language comes with a new scene, so the player may lose their place in a run.</summary>
internal sealed class ConfirmLanguageChangePopupPresenter(
    IPopupSystem popups, IPrefsLocalizationStorage storage, ILevelParametersSaveProvider run, Scene scene, SignalBus signals) : IConfirmLanguageChangePopupPresenter
{
    private const string ConfirmTitleKey = "ui.popup.settings.language.change", ConfirmInRunKey = ConfirmTitleKey + ".run";

    public void Present(LanguageCode language)
    {
        // A run that is already won has no floor left to lose, so it gets the plain question.
        var losesFloor = scene.Name == GameScenes.Level && !run.IsWon;
        var popup = new SimplePopupConfig { IsDear = losesFloor };
        popup.AddYellowText(losesFloor ? ConfirmInRunKey : ConfirmTitleKey, fontSize: 32);
        popup.AddAnswers(popups, () => Change(language), yes: "ui.ok", no: "ui.cancel");
        popups.ForceShow(popup);
    }

    private void Change(LanguageCode language)
    {
        // Stored before the move, so that the hub is built with the new language.
        storage.SetAndSave(language);
        if (scene.Name == GameScenes.Level)
        {
            run.IsLevelRestored = true;   // or the hub would ask whether it goes on
            // Written at once, and only after the flag is set, so that the save contains it.
            signals.Fire(UpdateSaveSignal.Immediately);
        }
        signals.Fire(MoveToHubSignal.Default);
    }
}
