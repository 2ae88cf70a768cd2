/*
 * Draws random numbers and points from the caller's Random, so one with a fixed seed repeats them.
 */
using System.Numerics;

namespace Brevane.Toolkit;

public static class RandomExtensions
{
    /// <summary>
    /// NextSingle stays below 1: from 2 to 6, a draw of 0.5 gives 4.
    /// </summary>
    public static float NextFloat(this Random random, float min, float max) => min + (max - min) * random.NextSingle();

    public static Vector2 RandomV2(this Random random, float minX, float maxX, float minY, float maxY) =>
        new(random.NextFloat(minX, maxX), random.NextFloat(minY, maxY));

    /// <param name="rangeX">The least and the most.</param>
    public static Vector2 RandomV2(this Random random, Vector2 rangeX, Vector2 rangeY) =>
        random.RandomV2(rangeX.X, rangeX.Y, rangeY.X, rangeY.Y);
}
