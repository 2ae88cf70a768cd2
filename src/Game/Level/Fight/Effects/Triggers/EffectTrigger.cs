namespace Brevane.Tarnwick.Effects.Triggers;

/// <summary>What happens when an effect is triggered: with some luck it acts, and in any case it has used up one of its ticks.</summary>
internal static class EffectTrigger
{
    public static void Trigger(this Entity effect, Random random)
    {
        if (IsLucky(effect, random)) effect.Add<EffectActionTag>();
        if (effect.Has<EffectTickDuration>()) effect.Set(new DecreaseDuration(1));
    }

    public static void Trigger(this CommandBuffer atFrameEnd, Entity effect, Random random)
    {
        if (IsLucky(effect, random)) atFrameEnd.Add<EffectActionTag>(effect);
        if (effect.Has<EffectTickDuration>()) atFrameEnd.Set(effect, new DecreaseDuration(1));
    }

    private static bool IsLucky(Entity effect, Random random) => effect.Read<EffectActionChance>().Probability > random.NextSingle();
}
