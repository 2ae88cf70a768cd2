using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Settings;

internal interface ISettingsPopupPresenter : IPopupPresenter;

internal sealed class SettingsPopupPresenter(Pages pages) : PagePresenter<SettingsPage>(pages), ISettingsPopupPresenter;

/// <summary>Sound, reminders, language and a way to write to us.</summary>
[Screen("17-settings")]
internal sealed class SettingsPage(
    IFeedbackService feedback, ISaveManager saves, ISoundSettingsProvider sounds, IPushNotificationsProvider notifications, ILanguagesProvider languages,
    ICommunityButtonsChecker communityButtons, ILocalizationProvider texts, ApplicationInfo application) : Page
{
    private const float DrawTime = .15f, GapBelow = 16;

    [Required] private readonly Switch _soundSwitch = null!;
    [Required] private readonly Switch _pushSwitch = null!;
    [Required] private readonly Button _feedbackButton = null!;
    [Required] private readonly Piece _languageButton = null!;
    [Required] private readonly Label _version = null!;
    [Required] private readonly Element _communityButtonsGo = null!;

    protected override void OnCreated()
    {
        SceneObject.AddView<CommunityButtons>();
        _feedbackButton.Clicked += feedback.SendFeedback;
        _soundSwitch.Set(!sounds.IsSoundOff, DrawTime);
        _soundSwitch.ChangeAction += isOn => Keep(() => sounds.SetSettings(isOff: !isOn));
        _pushSwitch.Set(notifications.Enabled, DrawTime);
        _pushSwitch.ChangeAction += isOn => Keep(() => notifications.SetEnabled(isOn));
        if (!communityButtons.CanShowAll()) CloseGap();
        _version.Write(texts.Get("ui.build.version") + application.VersionText);
        if (languages.GetCurrent() is { } language)
            _languageButton.Set("value", language.LanguageName).Set("icon", $"Sprites/Items/Flags/{language.IconName}");
    }

    private void CloseGap()
    {
        var (window, gap) = (_communityButtonsGo.SceneObject.Parent!.Get<Element>(), _communityButtonsGo.Place.Height + GapBelow);
        window.Place = window.Place with { Y = window.Place.Y + gap / 2, Height = window.Place.Height - gap };
    }

    private void Keep(Action change)
    {
        change();
        saves.Save(isInstant: false);
    }
}
