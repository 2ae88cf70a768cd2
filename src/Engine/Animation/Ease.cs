namespace Brevane.Engine.Animation;

/// <summary>How a change gets under way and comes to rest.</summary>
public enum Ease { Linear, In, Out, InOut, Back, SineIn, CubicOut, CubicInOut }

public static class Easing
{
    /// <summary>The share of the way that is gone when a share of the time is.</summary>
    public static float At(this Ease ease, float u) => ease switch
    {
        Ease.In => u * u,
        Ease.Out => 1 - (1 - u) * (1 - u),
        Ease.InOut => u * u * (3 - 2 * u),
        Ease.Back => 1 + 2.7f * (u - 1) * (u - 1) * (u - 1) + 1.7f * (u - 1) * (u - 1),   // a little too far, and back
        Ease.SineIn => 1 - MathF.Cos(u * MathF.PI / 2),
        Ease.CubicOut => 1 - (1 - u) * (1 - u) * (1 - u),
        Ease.CubicInOut => u < .5f ? 4 * u * u * u : 1 - 4 * (1 - u) * (1 - u) * (1 - u),
        _ => u,
    };
}
