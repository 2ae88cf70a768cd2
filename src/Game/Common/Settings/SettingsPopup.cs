/*
 * Opens the settings popup and ties its controls to the services behind them. The presenter forces
 * a new popup element onto the popup system, the render attribute names the template that builds
 * it, and the component then fills the controls in OnCreated. From there each switch changes its
 * own provider and asks for a save, while the buttons hand over to feedback and to the language
 * popup. The component keeps no settings of its own, so the providers remain the source of truth.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Settings;

internal interface ISettingsPopupPresenter
{
    void Show();
}

internal sealed class SettingsPopupPresenter(IPopupSystem popups) : ISettingsPopupPresenter
{
    public void Show() => popups.ForceShow(WindowPopup.With(new SettingsPopupElement()));
}

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class SettingsPopupElement : IPopupElement
{
    /// <summary>
    /// Shared by the render attribute and by Build, so that the path asked for and the path built
    /// cannot drift apart.
    /// </summary>
    private const string Template = "Prefabs/UI/HubScene/Popups/Settings/SettingsPopupElement";

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/17-settings/SettingsPopupElement").AddView<SettingsPopupComponent>();
        popup.AddView<CommunityButtons>();
        popup.AddView<WindowCloseButton>();
    }
}

/// <summary>Sound, reminders, language and a way to write to us.</summary>
internal sealed class SettingsPopupComponent : SceneComponent
{
    private const float DrawTime = .15f, GapBelow = 16;

    [Required] private readonly Switch _soundSwitch = null!;
    [Required] private readonly Switch _pushSwitch = null!;
    [Required] private readonly Button _feedbackButton = null!;
    [Required] private readonly Button _LanguageButton = null!;
    [Required] private readonly Label _version = null!;
    [Required] private readonly Element _communityButtonsGo = null!;

    [Inject] private readonly IFeedbackService _feedbackService = null!;
    [Inject] private readonly ISaveManager _saveManager = null!;
    [Inject] private readonly ISoundSettingsProvider _sounds = null!;
    [Inject] private readonly IPushNotificationsProvider _notifications = null!;
    [Inject] private readonly ILanguageSettingsPopupPresenter _languagePopup = null!;
    [Inject] private readonly ILanguagesProvider _languages = null!;
    [Inject] private readonly ICommunityButtonsChecker _communityButtons = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly ApplicationInfo _application = null!;

    protected override void OnCreated()
    {
        _feedbackButton.Clicked += _feedbackService.SendFeedback;
        _LanguageButton.Clicked += _languagePopup.Show;
        // The provider stores "off" and the switch shows "on", so the value is turned round both
        // here and in the handler: a switch moved to on calls SetSettings with isOff false. The
        // handler is attached only after the stored value is shown, so this Set does not reach
        // Keep.
        _soundSwitch.Set(!_sounds.IsSoundOff, DrawTime);
        _soundSwitch.ChangeAction += isOn => Keep(() => _sounds.SetSettings(isOff: !isOn));
        _pushSwitch.Set(_notifications.Enabled, DrawTime);
        _pushSwitch.ChangeAction += isOn => Keep(() => _notifications.SetEnabled(isOn));
        if (!_communityButtons.CanShowAll()) CloseGap();
        _version.Write(_texts.Get("ui.build.version") + _application.VersionText);
        // Without a current language the button keeps what its template gave it.
        if (_languages.GetCurrent() is { } language)
            _LanguageButton.SceneObject.Get<Piece>().Set("value", language.LanguageName).Set("icon", $"Sprites/Items/Flags/{language.IconName}");
    }

    /// <summary>
    /// Takes out the room of the hidden community buttons. With buttons 64 high, the gap is 64 + 16
    /// = 80: the window loses 80 in height and its Y moves by 40, which shares the loss between top
    /// and bottom. Each call shrinks the window again, so it may run only once per popup.
    /// </summary>
    private void CloseGap()
    {
        var (window, gap) = (_communityButtonsGo.SceneObject.Parent!.Get<Element>(), _communityButtonsGo.Place.Height + GapBelow);
        window.Place = window.Place with { Y = window.Place.Y + gap / 2, Height = window.Place.Height - gap };
    }

    /// <summary>
    /// The change comes first, so that the save asked for after it already holds the new value.
    /// </summary>
    private void Keep(Action change)
    {
        change();
        _saveManager.Save(isInstant: false);
    }
}
