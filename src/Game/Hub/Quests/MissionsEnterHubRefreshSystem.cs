using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

/// <summary>Whoever comes back to the hub finds new tasks, if there are any.</summary>
internal sealed class MissionsEnterHubRefreshSystem : IDisposable
{
    private readonly IDisposable _subscription;

    public MissionsEnterHubRefreshSystem(IDailyQuestsService daily, IProgressQuestsService progress, SignalBus signals) =>
        _subscription = signals.SubscribeRx<HubStartSignal>(() =>
        {
            daily.UpdateDailyQuests();
            progress.UpdateProgressQuests();
        });

    public void Dispose() => _subscription.Dispose();
}
