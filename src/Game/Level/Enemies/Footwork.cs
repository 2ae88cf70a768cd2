namespace Brevane.Tarnwick.Enemies;

internal static class Footwork
{
    private const float Reach = .25f;

    /// <summary>The distance after a step towards the one that suits an enemy, or 0 when it stands well or wants no step.</summary>
    public static float NewDistance(float distance, float wanted, int step)
    {
        if (step == 0 || MathF.Abs(wanted - distance) <= Reach) return 0;
        return wanted > distance ? distance + step : distance - step;
    }
}
