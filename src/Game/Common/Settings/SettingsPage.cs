/*
 * Fills the settings page and connects its controls when it is created. Switches start from the
 * present state and pass changes on to the sound settings or the window. Ways out that are not
 * available are hidden, and the window shrinks by the room they took.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Settings;

internal interface ISettingsPopupPresenter : IPopupPresenter;

internal sealed class SettingsPopupPresenter(Pages pages) : PagePresenter<SettingsPage>(pages), ISettingsPopupPresenter;

/// <summary>Sound, full screen, language, ways to us, and the way out.</summary>
[Screen("17-settings")]
internal sealed class SettingsPage(
    IFeedbackService feedback, ISaveManager saves, ISoundSettingsProvider sounds, ScreenMode screen, ILanguagesProvider languages,
    ICommunityButtonsChecker communityButtons, UrlConstants links, ILocalizationProvider texts, ApplicationInfo application, QuitService program,
    AnalyticsLogger records) : Page
{
    private const float DrawTime = .15f, GapBelow = 16;

    [Required] private readonly Switch _soundSwitch = null!;
    [Required] private readonly Switch _fullScreenSwitch = null!;
    [Required] private readonly Button _feedbackButton = null!, _quitButton = null!;
    [Required] private readonly Piece _languageButton = null!;
    [Required] private readonly Label _version = null!;
    [Required] private readonly Element _communityButtonsGo = null!, _ways = null!;

    protected override void OnCreated()
    {
        SceneObject.AddView<CommunityButtons>();
        // Handlers run in the order they are added, so the click is recorded before the feedback
        // is sent.
        _feedbackButton.Clicked += records.SettingsFeedback;
        _feedbackButton.Clicked += feedback.SendFeedback;
        _soundSwitch.Set(!sounds.IsSoundOff, DrawTime);
        _soundSwitch.ChangeAction += isOn =>
        {
            // The switch says "on" while the setting says "off", hence the negation here and in
            // Set above.
            sounds.SetSettings(isOff: !isOn);
            saves.Save(isInstant: false);
        };
        _fullScreenSwitch.Set(screen.IsFull, DrawTime);
        // The switch's value is ignored: the screen flips from whatever state it is in, which a
        // key may have changed meanwhile.
        _fullScreenSwitch.ChangeAction += _ => screen.Toggle();
        _quitButton.Clicked += program.Quit;
        if (!feedback.IsPossible) LeaveOut(_feedbackButton.Element);
        // May follow the call above; each call shrinks the window further by its own height and
        // gap.
        if (!links.HasPages || !communityButtons.CanShowAll()) LeaveOut(_communityButtonsGo);
        _version.Write(texts.Get("ui.build.version") + application.VersionText);
        // Without a current language the button keeps what it shows.
        if (languages.GetCurrent() is { } language)
            _languageButton.Set("value", language.LanguageName).Set("icon", $"{PictureFolders.Flags}/{language.IconName}");
    }

    /// <summary>
    /// Hides one row and closes the space it leaves. For a row 64 high the gap is 64 + 16 = 80: the
    /// window loses 80 in height and its Y grows by 40, half the loss, while the list of ways loses
    /// 80 and keeps its Y.
    /// </summary>
    private void LeaveOut(Element way)
    {
        way.SceneObject.IsActive = false;
        // Needs _ways to have a parent with an Element, which is taken as the window.
        var (window, gap) = (_ways.SceneObject.Parent!.Get<Element>(), way.Place.Height + GapBelow);
        window.Place = window.Place with { Y = window.Place.Y + gap / 2, Height = window.Place.Height - gap };
        _ways.Place = _ways.Place with { Height = _ways.Place.Height - gap };
    }
}
