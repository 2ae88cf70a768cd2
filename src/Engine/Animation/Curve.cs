namespace Brevane.Engine.Animation;

/// <param name="In">How steeply the curve comes to the key, per unit of time.</param>
/// <param name="Out">How steeply it leaves it.</param>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);

/// <summary>A value over time, smooth between its keys. Before the first and after the last one it holds.</summary>
public sealed class Curve(params CurveKey[] keys)
{
    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        var next = 0;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == 0) return keys[0].Value;
        if (next == keys.Length) return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        var length = to.Time - from.Time;
        var u = (time - from.Time) / length;
        var (square, cube) = (u * u, u * u * u);
        return (2 * cube - 3 * square + 1) * from.Value + (cube - 2 * square + u) * length * from.Out
            + (3 * square - 2 * cube) * to.Value + (cube - square) * length * to.In;
    }
}
