namespace Brevane.Engine.Animation;

/// <summary>How a change gets under way and comes to rest.</summary>
public enum Ease { Linear, In, Out, InOut, Back }

public static class Easing
{
    /// <summary>The share of the way that is gone when a share of the time is.</summary>
    public static float At(this Ease ease, float u) => ease switch
    {
        Ease.In => u * u,
        Ease.Out => 1 - (1 - u) * (1 - u),
        Ease.InOut => u * u * (3 - 2 * u),
        Ease.Back => 1 + 2.7f * (u - 1) * (u - 1) * (u - 1) + 1.7f * (u - 1) * (u - 1),   // a little too far, and back
        _ => u,
    };
}
