/*
 * Fires by time or by chance rather than by events in the world. The instant, chance and repeating
 * handlers can fire inside RunListening itself, so whoever wants to hear them must subscribe to
 * Fired before that call. The timers also end with the scene's token.
 */
using R3;

namespace Brevane.Tarnwick.Abilities;

public sealed class InstantTriggerHandler : BaseTriggerHandler<InstantTriggerModel>
{
    public override void RunListening() => Fire();
}

public sealed class ChanceTriggerHandler(Random random) : BaseTriggerHandler<ChanceTriggerModel>
{
    public override void RunListening()
    {
        // The draw lies from 0 to just below 1, so a chance of 1 always fires. A failed draw is
        // not repeated.
        if (random.NextSingle() <= TriggerModel.Chance) Fire();
    }
}

public sealed class DurationTriggerHandler(CancellationToken sceneLife) : BaseTriggerHandler<TimerTriggerModel>
{
    private IDisposable? _timer;

    public override void RunListening() =>
        _timer = Observable.Timer(TimeSpan.FromSeconds(TriggerModel.Seconds), sceneLife).Subscribe(_ => Fire());

    public override void Dispose() => _timer?.Dispose();
}

public sealed class EveryTimeExpiredTriggerHandler(CancellationToken sceneLife) : BaseTriggerHandler<EveryTimeExpiredTriggerModel>
{
    private IDisposable? _timer;

    public override void RunListening()
    {
        // First the timer: the first time may end the effect.
        _timer = Observable.Interval(TimeSpan.FromSeconds(TriggerModel.TickDelay), sceneLife).Subscribe(_ => Fire());
        // With a delay of 2 it fires at 0, 2, 4 seconds and so on; with InvokeOnce this first time
        // also stops the timer.
        Fire();
    }

    public override void Dispose() => _timer?.Dispose();
}
