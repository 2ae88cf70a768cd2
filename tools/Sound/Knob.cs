using System.Globalization;

namespace Brevane.Sound;

/// <summary>
/// A number as recipes write it: "440", a note "d4", a glide "900>200" over the whole layer or "900>200@60>150" with times in ms,
/// a list "d5,f5,a5" of which each repetition takes the next, and "~8" anywhere: up to 8 % off, anew each time.
/// </summary>
sealed class Knob
{
    readonly double[] _values, _times;
    readonly bool _ratio;

    Knob(double[] values, double[] times)
    {
        (_values, _times) = (values, times);
        _ratio = values.All(v => v > 0);
    }

    public static Knob Read(string text, int turn, ref Rng rng)
    {
        var off = 1.0;
        if (text.IndexOf('~') is >= 0 and var mark)
        {
            var end = mark + 1;
            while (end < text.Length && (char.IsDigit(text[end]) || text[end] == '.')) end++;
            off = rng.Spread(Number(text[(mark + 1)..end]) / 100);
            text = text[..mark] + text[end..];
        }
        var options = text.Split(',');
        text = options[turn % options.Length];
        var points = text.Split('>');
        var values = new double[points.Length];
        var times = new double[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var parts = points[i].Split('@');
            values[i] = (Note(parts[0]) ?? Number(parts[0])) * off;
            times[i] = parts.Length > 1 ? Number(parts[1]) : i == 0 ? 0 : double.NaN;
        }
        return new(values, times);
    }

    public static Knob Of(double value) => new([value], [0]);

    public double First => _values[0];
    public bool Moves => _values.Length > 1;

    /// <param name="ms">time since the layer began</param>
    /// <param name="length">length of the layer in ms</param>
    public double At(double ms, double length)
    {
        for (var i = 1; i < _values.Length; i++)
        {
            double from = _times[i - 1], to = double.IsNaN(_times[i]) ? length : _times[i];
            if (ms >= to && i < _values.Length - 1) continue;
            var u = to > from ? Math.Clamp((ms - from) / (to - from), 0, 1) : 1;
            return _ratio ? _values[i - 1] * Math.Pow(_values[i] / _values[i - 1], u) : _values[i - 1] + (_values[i] - _values[i - 1]) * u;
        }
        return _values[0];
    }

    public static double Number(string text) => double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>Frequency of a note name such as "c4" or "f#5" or "bb3"; nothing for other texts.</summary>
    public static double? Note(string text) => Key(text) is { } key ? 440 * Math.Pow(2, (key - 69) / 12.0) : null;

    /// <summary>Number of a note on the keyboard; middle c is 60.</summary>
    public static int? Key(string text)
    {
        if (text.Length < 2 || text[0] is < 'a' or > 'g' || !char.IsDigit(text[^1])) return null;
        var step = "c d ef g a b".IndexOf(text[0]);
        foreach (var sign in text[1..^1]) step += sign == '#' ? 1 : -1;
        return step + 12 * (text[^1] - '0' + 1);
    }
}
