namespace Brevane.Tarnwick.Effects.Modifiers;

internal static class EffectSpeed
{
    /// <summary>The name under which an effect changes speeds. Effects of one kind share it, so they also end together.</summary>
    public static string ModifierId(Entity effect) => "EffectSpeedModifierId" + effect.Read<EffectData>().Id;
}
