/*
 * Builds the button screen inside the pause popup and wires its buttons to the services that do
 * the work. The popup element names the template, whose build step lays out the screen and adds
 * the component; OnCreated then hooks up the clicks. Continuing closes the popup and resumes the
 * game, while giving up only hands the popup's Close along, so the pause screen stays until the
 * player really leaves.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>
/// The element carries no data of its own: the screen gets what it needs by injection, so the
/// render has nothing to set up.
/// </summary>
[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class PauseButtonsPopupElement : IPopupElement
{
    private const string Template = "Prefabs/Ui/LevelScene/Popups/Pause/PauseScreenButtons";

    [Template(Template)]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/37-pause").FindChild("_screenDim")!.IsActive = false;   // the popup has one
        screen.AddView<PauseScreenButtons>();
        screen.FindChild("_controlsHelp")!.Add<ControlsHelp>();
        ArtifactsBar.AddTo(screen);
    }
}

/// <summary>All that a player may want to do in the middle of a fight.</summary>
internal sealed class PauseScreenButtons : SceneComponent
{
    [Required] private readonly Button _soundButton = null!;
    [Required] private readonly Button _continueButton = null!;
    [Required] private readonly Button _giveUpButton = null!;
    [Required] private readonly Button _languageButton = null!;
    [Required] private readonly Button _supportButton = null!;
    [Required] private readonly Button _fullScreenButton = null!;
    [Required] private readonly Button _quitButton = null!;

    [Inject] private readonly IPauseService _pauseService = null!;
    [Inject] private readonly ISoundSettingsProvider _sounds = null!;
    [Inject] private readonly IGiveUpPopupPresenter _giveUpPopup = null!;
    [Inject] private readonly ILanguageSettingsPopupPresenter _languagePopup = null!;
    [Inject] private readonly ISaveManager _saves = null!;
    [Inject] private readonly IPausePopupPresenter _pausePopup = null!;
    [Inject] private readonly IFeedbackService _feedback = null!;
    [Inject] private readonly ScreenMode _screen = null!;
    [Inject] private readonly QuitRunPopupPresenter _quitPopup = null!;
    [Inject] private readonly IStatisticProvider _statistics = null!;
    [Inject] private readonly AnalyticsLogger _records = null!;

    protected override void OnCreated()
    {
        _continueButton.Clicked += Continue;
        _languageButton.Clicked += _languagePopup.Show;
        // Two handlers share this click and run in the order they are added: the record is made
        // first, then the feedback is sent.
        _supportButton.Clicked += _records.PauseFeedback;
        _supportButton.Clicked += _feedback.SendFeedback;
        // The parent is switched rather than the button, so whatever else sits under it goes away
        // as well when feedback is not possible.
        _supportButton.SceneObject.Parent!.IsActive = _feedback.IsPossible;
        _fullScreenButton.Clicked += _screen.Toggle;
        _quitButton.Clicked += _quitPopup.Present;
        _soundButton.Clicked += SwitchSound;
        // Sets the icon once at the start; after that it changes only through SwitchSound.
        ShowSound();
        // The first run has nowhere to give up to: the hub is not open yet.
        _giveUpButton.IsInteractable = !_statistics.IsFirstTutorSegment;
        // Close is passed as the callback and runs only if the player leaves. Backing out of the
        // confirmation leaves the pause popup open and the game paused.
        _giveUpButton.Clicked += () => _giveUpPopup.Present(_pausePopup.Close);
    }

    private void Continue()
    {
        _pausePopup.Close();
        // Close leaves the game paused, so resuming has to be asked for separately.
        _pauseService.ResumeGame();
    }

    private void SwitchSound()
    {
        // Passes the opposite of the current off flag: while it is false, true is handed over. The
        // icon is drawn last because it reads the flag back from the provider.
        _sounds.SetSettings(!_sounds.IsSoundOff);
        _saves.Save(isInstant: false);
        ShowSound();
    }

    private void ShowSound() =>
        _soundButton.SceneObject.Get<Piece>().Set("icon", _sounds.IsSoundOff ? "icons/button/sound-off" : "icons/button/sound-on");
}
