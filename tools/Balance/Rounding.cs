namespace Brevane.Balance;

internal static class Rounding
{
    /// <summary>Two significant figures for prices and rewards, so that players can remember them.</summary>
    public static int Neat(double value)
    {
        var digits = Math.Floor(Math.Log10(Math.Max(1, value)));
        var unit = Math.Max(1, Math.Max(1, Math.Pow(10, digits - 1)) / 2);
        return (int)(Math.Round(value / unit) * unit);
    }

    /// <summary>As many decimals as the size of a value deserves.</summary>
    public static double Short(double value) => Math.Round(value, Math.Abs(value) switch { >= 100 => 0, >= 10 => 1, >= 1 => 2, _ => 4 });
}
