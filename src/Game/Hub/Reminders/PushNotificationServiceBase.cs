using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Reminders;

/// <summary>Plans reminders of one kind. To write one is enough: it is found by itself.</summary>
internal interface IPushNotificationService;

/// <summary>Plans them as the player comes to the hub, unless he wants none, and anew when he changes his mind.</summary>
internal abstract class PushNotificationServiceBase : IPushNotificationService, IDisposable
{
    private readonly CompositeDisposable _life = [];

    /// <param name="news">A signal after which the plan may be another.</param>
    protected PushNotificationServiceBase(PushNotificationsPlanner planner, SignalBus signals, Type? news = null)
    {
        Planner = planner;
        signals.SubscribeRx<HubStartSignal>(() => planner.EnabledRx.Subscribe(_ => PlanIfWanted()).AddTo(_life)).AddTo(_life);
        if (news is not null) signals.SubscribeRx(news, _ => PlanIfWanted()).AddTo(_life);
    }

    protected PushNotificationsPlanner Planner { get; }

    public void Dispose() => _life.Dispose();

    protected abstract void Plan();

    private void PlanIfWanted()
    {
        if (Planner.EnabledRx.CurrentValue) Plan();
    }
}
