/*
 * Tells whether the player has yet to open the community pages, going by an action counter that is
 * zero until the first opening. The flag is worked out again at each hub start and after each
 * opening.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Community;

internal interface ICommunityNotificationService
{
    /// <summary>Whether the player has never looked at the pages.</summary>
    ReadOnlyReactiveProperty<bool> IsNewRx { get; }

    void OnCommunityOpen();
}

internal sealed class CommunityNotificationService : ICommunityNotificationService, IDisposable
{
    private const string Opened = "FirstCommunityNotification";

    private readonly IActionsCounterProvider _actions;
    /// <summary>
    /// False until the first HubStartSignal, so nothing is shown as new before the counter has been
    /// read.
    /// </summary>
    private readonly Rx<bool> _isNew = new(false);
    private readonly IDisposable _subscription;

    public CommunityNotificationService(IActionsCounterProvider actions, SignalBus signals)
    {
        _actions = actions;
        _subscription = signals.SubscribeRx<HubStartSignal>(Update);
    }

    public ReadOnlyReactiveProperty<bool> IsNewRx => _isNew;

    public void OnCommunityOpen()
    {
        // Only the first opening raises the counter. The Update after it clears the flag at once,
        // without waiting for the next hub start.
        if (_actions.GetActionCount(Opened) == 0) _actions.IncrementActionCount(Opened);
        Update();
    }

    public void Dispose() => _subscription.Dispose();

    private void Update() => _isNew.Value = _actions.GetActionCount(Opened) == 0;
}
