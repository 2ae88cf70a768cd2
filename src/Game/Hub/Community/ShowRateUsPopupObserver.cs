/*
 * Watches the current story mission and shows the rating popup at mission index 6, to players
 * whose test group is asked after a mission. Each mission reported goes through AskAt, and the
 * action counter, raised once the popup is shown, ends all further asking.
 */
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sessions;
using R3;

namespace Brevane.Tarnwick.Community;

/// <summary>Asks for a rating once, when the player has seen enough of the story to have an opinion.</summary>
internal sealed class ShowRateUsPopupObserver : IDisposable
{
    private const string RateUsActionCounter = "Rate.Us.Show";
    private const int MissionIndex = 6;

    private readonly ITimeToRateUsAbTestService _test;
    private readonly IActionsCounterProvider _actions;
    private readonly IRateUsPopupPresenter _popup;
    private readonly IDisposable _subscription;
    private readonly bool _canAnswer;

    public ShowRateUsPopupObserver(
        IStoryModeProgressProvider progress, ITimeToRateUsAbTestService test, IActionsCounterProvider actions, IRateUsPopupPresenter popup,
        UrlConstants links)
    {
        // If either the market link or the support mail is empty, nobody is asked, whatever the
        // group.
        _canAnswer = links.Market.Length > 0 && links.SupportMail.Length > 0;
        (_test, _actions, _popup) = (test, actions, popup);
        // Subscribing comes last: should the stream report a mission at once, AskAt already needs
        // the fields set above.
        _subscription = progress.CurrentMissionModelRx.Subscribe(AskAt);
    }

    public void Dispose() => _subscription.Dispose();

    private void AskAt(IStoryModeMissionModel? mission)
    {
        if (mission is null || _actions.GetActionCount(RateUsActionCounter) > 0) return;
        // The group comes first: it is decided at the very first mission.
        var isAsked = _test.UserGroupName == TimeToRateUsAbTestService.AfterMission && _test.IsEnabled;
        // Leaving here does not touch the counter, so a player at another mission can still be
        // asked when index 6 comes.
        if (!isAsked || mission.MissionIndex != MissionIndex || !_canAnswer) return;
        _popup.Show();
        _actions.IncrementActionCount(RateUsActionCounter);
    }
}
