/*
 * Calls back once after a delay, unless the scene's token is cancelled first.
 */
using R3;

namespace Brevane.Tarnwick.Abilities;

public interface IEffectDurationScheduler
{
    /// <summary>Tells after some game time that an effect is over.</summary>
    void Schedule(IEffectController effect, ICastEntity target, double seconds, Action<IEffectController, ICastEntity>? durationExpired = null);
}

public sealed class EffectDurationScheduler(CancellationToken sceneLife) : IEffectDurationScheduler
{
    /// <summary>
    /// The timer does not watch the effect: if that ends early, the callback still comes, and
    /// EffectController ignores a repeated Stop.
    /// </summary>
    public void Schedule(
        IEffectController effect, ICastEntity target, double seconds, Action<IEffectController, ICastEntity>? durationExpired = null) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), sceneLife).Subscribe(_ => durationExpired?.Invoke(effect, target));
}
