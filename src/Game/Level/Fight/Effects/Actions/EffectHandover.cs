namespace Brevane.Tarnwick.Effects.Actions;

internal static class EffectHandover
{
    /// <summary>Gives all targets what the effect carries, and ends its action. An effect that carries nothing goes on waiting.</summary>
    public static void HandToTargets<T>(this Entity effect) where T : struct, IBufferElement
    {
        var carried = effect.Buffer<T>();
        if (carried.IsEmpty) return;
        foreach (var target in effect.Buffer<EffectTarget>()) carried.CopyTo(target.Target);
        effect.Remove<EffectActionTag>();
    }
}
