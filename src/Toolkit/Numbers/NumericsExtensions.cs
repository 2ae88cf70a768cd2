using System.Numerics;

namespace Brevane.Toolkit;

public static class NumericsExtensions
{
    private const string ReadableFormat = "{0:0.##}{1}";

    private static readonly string[] Sizes = ["", "K", "M", "G", "T"];

    /// <summary>Shortens a number for a label: 1500 is 1.5K.</summary>
    /// <param name="minValue">Numbers up to this one are written out.</param>
    /// <param name="customFormat">Has the number as {0} and its size as {1}.</param>
    /// <param name="language">Knows how numbers are written there.</param>
    public static string ToReadable<T>(this T value, double minValue = 0, string customFormat = "", IFormatProvider? language = null) where T : INumber<T>
    {
        var (number, size) = (double.CreateChecked(value), 0);
        if (number > minValue)
            for (; number >= 1000 && size < Sizes.Length - 1; size++) number /= 1000;
        return string.Format(language, customFormat == "" ? ReadableFormat : customFormat, number, Sizes[size]);
    }
}
