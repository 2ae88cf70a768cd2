/*
 * Passes game signals and timer ticks on to the session counters.
 */
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

/// <summary>Brings the player's times up to date every half minute.</summary>
internal sealed class UserSessionsUpdateObserver(IUserSessionsProvider sessions, SignalBus signals) : ITimerSlowUpdateObserver, IDisposable
{
    /// <summary>
    /// A started game counts as a session, a started segment as a mission.
    /// </summary>
    private readonly IDisposable[] _subscriptions =
    [
        signals.SubscribeRx<StartGameSignal>(sessions.IncreaseSession),
        signals.SubscribeRx<StartSegmentSignal>(sessions.IncreaseMissionCount),
    ];

    /// <summary>
    /// No tick is skipped, so the played time also grows while nothing else happens.
    /// </summary>
    public bool CheckInvokeCondition() => true;

    public void InvokeConnectable(bool isConnectable) => sessions.IncreaseAll();

    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
    }
}
