/*
 * Turns a level into a factor along a rising power curve.
 */
namespace Brevane.Tarnwick.Data.Models;

public interface IGrowthFunction
{
    float GetFunFactor(int level);
}

public sealed class GrowthFunction : IGrowthFunction
{
    private const float A = 15, B = 6, C = 1.9f, D = 25;

    /// <summary>
    /// At level 4 this is 15 * 10^1.9 + 25, about 1216.5. A level below -6 gives NaN.
    /// </summary>
    public float GetFunFactor(int level) => (A * MathF.Pow(level + B, C)) + D;
}
