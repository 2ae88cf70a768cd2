/*
 * Shows a welcome popup when a segment starts during the first tutorial, as long as no consent is
 * stored. Accepting closes the popup, stores the answer and fires the install signal. If an answer
 * is stored but the move lesson is not completed, the tutorial system is told of the install event
 * directly instead. The subscription lives until Dispose.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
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
    private readonly UrlConstants _links;
    private readonly ArtLibrary _art;
    private readonly IDisposable _subscription;

    public PrivacyPolicyPresenter(
        IPopupSystem popups, IPauseService pause, IPreferences preferences, IStatisticProvider statistics,
        ITutorialsSaveProvider learnt, ITutorialSystem tutorials, SignalBus signals, UrlConstants links, ArtLibrary art)
    {
        (_popups, _pause, _preferences, _signals, _links, _art) = (popups, pause, preferences, signals, links, art);
        // This runs at each segment start, so the stored answer is what keeps the welcome from
        // coming back.
        _subscription = signals.SubscribeRx<StartSegmentSignal>(() =>
        {
            if (!statistics.IsFirstTutorSegment) return;
            if (preferences.Read(PrefsKeys.Consent) is null) Welcome();
            else if (!learnt.IsCompleted(TutorialIdConstants.Move)) tutorials.Happened("InstallGame");   // the first try has ended too soon
        });
    }

    /// <summary>Nobody is asked to accept what cannot be read.</summary>
    private bool HasTerms => (_links.TermsOfUse + _links.PrivacyPolicy).Length > 0;

    public void Dispose() => _subscription.Dispose();

    private void Welcome()
    {
        var popup = new SimplePopupConfig();
        // The popup is given the pause service to hold the game while the player reads.
        popup.HoldGame(_pause);
        popup.AddElement(new SpritePopupElement(_art.Sprite("icons/lesson/welcome")));
        popup.AddWhiteText("ui.start.lvl.tutotial.welcome", fontSize: TextSize).AddIndent(Gap);
        // The terms text appears if at least one address is set, while each link depends on its
        // own address. With only a privacy address there is the text and one link.
        if (HasTerms) popup.AddWhiteText("ui.start.lvl.tutotial.terms", fontSize: TextSize).AddIndent(Gap);
        Link(_links.TermsOfUse, "ui.start.termsofuse");
        Link(_links.PrivacyPolicy, "ui.start.privacypolicy");
        popup.AddGreenButton("ui.start.lvl.tutotial.welcome.button", () => Accept(popup), width: Width, height: Height);
        _popups.ForceShow(popup);

        void Link(string address, string text)
        {
            // An empty address adds neither button nor gap, so the layout closes up.
            if (address.Length > 0) popup.AddLinkButton(address, text, width: Width, height: Height).AddIndent(Gap);
        }
    }

    private void Accept(SimplePopupConfig popup)
    {
        _popups.Close(popup);
        // Stores "True" or "False" depending on whether there were terms to show. Either one stops
        // the welcome from now on, since the check at the segment start is only for null.
        _preferences.Write(PrefsKeys.Consent, $"{HasTerms}");
        _signals.Fire(new InstallGameSignal());
    }
}
