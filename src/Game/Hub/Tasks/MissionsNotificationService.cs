using Brevane.Engine.Interface;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>Knows whether the way to the tasks is worth it.</summary>
internal interface IMissionsNotificationService
{
    /// <summary>How many can be collected; 0 while there are only new ones, and null if there is nothing to tell.</summary>
    ReadOnlyReactiveProperty<int?> WaitingRx { get; }
}

internal sealed class MissionsNotificationService : IMissionsNotificationService, IDisposable
{
    private readonly Rx<int?> _waiting = new(null);
    private readonly IReadOnlyList<IQuestsProvider> _quests;
    private readonly IUiNotificationsProvider _notifications;
    private readonly CompositeDisposable _life = [];

    public MissionsNotificationService(
        IDailyQuestsProvider daily, IProgressQuestsProvider progress, IUiNotificationsProvider notifications, SignalBus signals)
    {
        (_quests, _notifications) = ([daily, progress], notifications);
        signals.SubscribeRx<HubStartSignal>(RefreshState).AddTo(_life);
        signals.SubscribeRx<HubPopupClosedSignal>(RefreshState).AddTo(_life);
        notifications.IsMissionsRefreshNotificationEnableRx.Where(isNew => isNew).Subscribe(_ => RefreshState()).AddTo(_life);
    }

    public ReadOnlyReactiveProperty<int?> WaitingRx => _waiting;

    public void Dispose() => _life.Dispose();

    private void RefreshState()
    {
        var complete = _quests.Sum(provider => provider.Quests.Count(quest => quest.IsComplete));
        _waiting.Value = complete > 0 || _notifications.IsMissionsRefreshNotificationEnableRx.CurrentValue ? complete : null;
    }
}

/// <summary>The hub's way to the tasks. When none of the day is left, it leads on to the milestones.</summary>
internal sealed class MissionButton : SceneComponent
{
    [Inject] private readonly IMissionsNotificationService _notification = null!;
    [Inject] private readonly IDailyQuestsProvider _daily = null!;
    [Inject] private readonly Pages _pages = null!;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().Clicked += () =>
        {
            if (_daily.Quests.Count == 0) _pages.Open<ProgressQuestsPage>();
        };
        _notification.WaitingRx.Subscribe(waiting =>
            SceneObject.Get<Piece>().Set("pin", waiting is not null).Set("number", waiting > 0 ? $"{waiting}" : null)).AddTo(this);
    }
}
