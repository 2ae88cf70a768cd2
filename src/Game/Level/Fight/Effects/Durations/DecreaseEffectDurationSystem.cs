/*
 * Takes a pending DecreaseDuration off an effect's tick or death count. Reading it also removes
 * it, so that one decrease is not taken off again on the next update.
 */
namespace Brevane.Tarnwick.Effects.Durations;

/// <summary>Takes the ticks and deaths that have happened off the durations that count them.</summary>
[SuspendableSystem]
internal sealed class DecreaseEffectDurationSystem : EntitySystem
{
    private readonly Query _ticking = Query.All<EffectTickDuration, DecreaseDuration>().None<DisposeTag, EffectDestroyTag>();
    private readonly Query _mortal = Query.All<EffectCasterDieDuration, DecreaseDuration>().None<DisposeTag, EffectDestroyTag>();

    protected override void Update()
    {
        foreach (var effect in _ticking) effect.Write<EffectTickDuration>().Decrease(Take(effect));
        foreach (var effect in _mortal) effect.Write<EffectCasterDieDuration>().Decrease(Take(effect));
    }

    /// <summary>
    /// MathF.Round sends halves to the even neighbour: 1.5 takes off 2, but 0.5 takes off nothing.
    /// </summary>
    private static int Take(Entity effect)
    {
        var value = effect.Read<DecreaseDuration>().Value;
        effect.Remove<DecreaseDuration>();
        return (int)MathF.Round(value);
    }
}
