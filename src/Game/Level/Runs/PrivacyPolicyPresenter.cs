/*
 * Waits for segments to start and, in the first tutorial segment, shows a welcome popup as long as
 * no consent is stored. The game is paused while the popup is open and resumes through its close
 * callback. The green button leads to Accept, which closes the popup, stores the consent and fires
 * the install signal.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Welcomes the player to the very first run, and asks once for consent to the terms.</summary>
internal sealed class PrivacyPolicyPresenter : IDisposable
{
    private const float TextSize = 32, Gap = 30, Width = 700, Height = 100;

    private readonly IPopupSystem _popups;
    private readonly IPauseService _pause;
    private readonly IPreferences _preferences;
    private readonly SignalBus _signals;
    private readonly IDisposable _subscription;

    public PrivacyPolicyPresenter(
        IPopupSystem popups, IPauseService pause, IPreferences preferences, IStatisticProvider statistics, SignalBus signals)
    {
        (_popups, _pause, _preferences, _signals) = (popups, pause, preferences, signals);
        // Checked at each segment start, not just once. The stored consent is what keeps the
        // welcome from coming back.
        _subscription = signals.SubscribeRx<StartSegmentSignal>(() =>
        {
            // Only a missing entry counts as not asked yet. Any stored text, whatever it says,
            // stops the popup.
            if (statistics.IsFirstTutorSegment && preferences.Read(PrefsKeys.Consent) is null) Welcome();
        });
    }

    public void Dispose() => _subscription.Dispose();

    private void Welcome()
    {
        _pause.PauseGame();
        // Resuming hangs on the closing and not on the button, so Accept need not end the pause
        // itself.
        var popup = new SimplePopupConfig { OnCloseCallback = _pause.ResumeGame };
        popup.AddWhiteText("ui.start.lvl.tutotial.welcome", fontSize: TextSize).AddIndent(Gap)
            .AddLinkButton(UrlConstants.TermsOfUse, "ui.start.termsofuse", width: Width, height: Height)
            .AddLinkButton(UrlConstants.PrivacyPolicy, "ui.start.privacypolicy", width: Width, height: Height).AddIndent(Gap)
            .AddGreenButton("ui.start.lvl.tutotial.welcome.button", () => Accept(popup), width: Width, height: Height);
        // The config must be complete before it is shown; the button's handler holds on to it so
        // that Accept can close this very popup.
        _popups.ForceShow(popup);
    }

    private void Accept(SimplePopupConfig popup)
    {
        _popups.Close(popup);
        // Stored before the signal goes out, so that whoever hears it already finds the consent.
        _preferences.Write(PrefsKeys.Consent, bool.TrueString);
        _signals.Fire(new InstallGameSignal());
    }
}
