/*
 * Holds the signal tools that work on raw samples at 44100 a second. Dsp converts units, mixes,
 * fades and halves the rate; Rng, Svf and Room carry state from one call to the next, so each
 * sound or channel needs its own, and the order of calls shapes the result. Rng and Svf are
 * mutable structs: pass them by ref, since a copy goes on by itself and leaves the first one where
 * it was. Limiter takes whole channels and changes them in place.
 */
namespace Brevane.Sound;

/// <summary>Building blocks of the synthesiser: random numbers, filters, delays, room, limiter.</summary>
static class Dsp
{
    public const int Rate = 44100;

    public static int Samples(double ms) => (int)Math.Round(ms * Rate / 1000);
    public static float Gain(double db) => (float)Math.Pow(10, db / 20);
    public static double Db(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));

    /// <summary>Adds a sound into a growing mix.</summary>
    public static void Mix(List<float> mix, float[] sound, int at, float gain)
    {
        // Pads with silence up to the end of the new sound, so that the loop below can add at
        // every index.
        for (var missing = at + sound.Length - mix.Count; missing > 0; missing--) mix.Add(0);
        for (var i = 0; i < sound.Length; i++) mix[at + i] += sound[i] * gain;
    }

    public static void FadeEnds(float[] x, double inMs, double outMs)
    {
        // A fade longer than the sound is cut to its length, and a length of 0 skips its loop, so
        // nothing is divided by zero. Where both fades overlap, their gains multiply.
        int a = Math.Min(Samples(inMs), x.Length), b = Math.Min(Samples(outMs), x.Length);
        for (var i = 0; i < a; i++) x[i] *= Smooth((i + .5) / a);
        for (var i = 0; i < b; i++) x[^(i + 1)] *= Smooth((i + .5) / b);
    }

    /// <summary>
    /// An S-curve with flat ends: 0 gives 0, .5 gives .5 and 1 gives 1. The input is not clamped,
    /// so callers must stay within 0 to 1.
    /// </summary>
    public static float Smooth(double u) => (float)(u * u * (3 - 2 * u));

    /// <summary>
    /// A low-pass of 49 taps that cuts at .475 of half the rate, a little below the new limit, so
    /// that high tones do not fold back. The tap at k = 0 is the limit of the sine quotient, which
    /// would otherwise divide by zero; the cosine window lets the outer taps die away.
    /// </summary>
    static readonly float[] HalfBand = [.. Enumerable.Range(-24, 49).Select(k =>
        (float)((k == 0 ? .475 : Math.Sin(Math.PI * k * .475) / (Math.PI * k)) * (.5 + .5 * Math.Cos(Math.PI * k / 25))))];

    /// <summary>The same sound with half as many samples. What is above a quarter of the rate is lost.</summary>
    public static float[] Half(float[] x)
    {
        var half = new float[x.Length / 2];
        // With 24 samples put in front, the window that starts at 2 * i has its centre on x[2 *
        // i], so the sound is not shifted. The sound needs at least 25 samples, or the ranges
        // throw.
        float[] round = [.. x[^24..], .. x, .. x[..25]];   // a loop goes on where it began
        for (var i = 0; i < half.Length; i++)
        {
            var near = round.AsSpan(2 * i, HalfBand.Length);
            var sum = 0f;
            for (var k = 0; k < near.Length; k++) sum += near[k] * HalfBand[k];
            half[i] = sum;
        }
        return half;
    }

    /// <summary>Cuts the silence after the last audible sample and closes with a short fade.</summary>
    public static float[] Trim(float[] x, double floorDb = -66)
    {
        // The floor is relative to the peak: -66 dB is about a two-thousandth of it. With a peak
        // of 0 no sample is below the floor, so pure silence keeps its length. The range below
        // makes a copy, so the fade leaves the caller's array alone.
        var peak = x.Length == 0 ? 0 : x.Max(Math.Abs);
        var end = x.Length;
        while (end > 1 && Math.Abs(x[end - 1]) < peak * Gain(floorDb)) end--;
        var cut = x[..end];
        FadeEnds(cut, 0, 12);
        return cut;
    }
}

/// <summary>Small, fast random numbers; the same seed always gives the same sound.</summary>
struct Rng(ulong seed)
{
    ulong _state = seed * 0x9E3779B97F4A7C15 + 0x1234567;

    public double Next()
    {
        _state += 0x9E3779B97F4A7C15;
        var z = _state;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        // The top 53 bits, as many as a double holds exactly, give a number from 0 up to but not
        // including 1.
        return ((z ^ (z >> 31)) >> 11) * (1.0 / (1UL << 53));
    }

    public float Bipolar() => (float)(Next() * 2 - 1);
    public double Spread(double share) => 1 + (Next() * 2 - 1) * share;
    /// <summary>
    /// Four even draws have a mean of 2 and a variance of 1/3, so this gives mean 0 and a deviation
    /// near 1, and stays within 3.46.
    /// </summary>
    public double Gauss() => (Next() + Next() + Next() + Next() - 2) * 1.73;

    /// <summary>
    /// Gives the same number in every run, which string.GetHashCode does not promise. The product
    /// is meant to wrap around.
    /// </summary>
    public static ulong Seed(string text)
    {
        var h = 1469598103934665603UL;
        foreach (var c in text) h = (h ^ c) * 1099511628211UL;
        return h;
    }
}

/// <summary>State-variable filter; stable while its frequency moves.</summary>
struct Svf
{
    double _s1, _s2, _g, _k, _a;

    /// <summary>
    /// Changes the coefficients and leaves the memory in _s1 and _s2, so it may be called in the
    /// middle of a sound. Until it is called _a is 0 and the outputs stay silent. The clamp keeps
    /// the tangent away from half the rate, where it grows without bound.
    /// </summary>
    public void Set(double hz, double q)
    {
        _g = Math.Tan(Math.PI * Math.Clamp(hz, 8, Dsp.Rate * .47) / Dsp.Rate);
        _k = 1 / Math.Max(q, .05);
        _a = 1 / (1 + _g * (_g + _k));
    }

    public void Run(double x, out double low, out double band, out double high)
    {
        high = (x - (_g + _k) * _s1 - _s2) * _a;
        band = _g * high + _s1;
        _s1 = _g * high + band;
        low = _g * band + _s2;
        _s2 = _g * band + low;
    }

    /// <summary>
    /// These four each advance the filter by one sample. To get several outputs for the same
    /// sample, call Run once.
    /// </summary>
    public double Low(double x) { Run(x, out var l, out _, out _); return l; }
    public double High(double x) { Run(x, out _, out _, out var h); return h; }
    public double Band(double x) { Run(x, out _, out var b, out _); return b * _k; }
    /// <summary>
    /// The band scaled by _k passes its centre at full height, so adding gain - 1 of it makes the
    /// gain there exactly gain; a gain of 1 changes nothing.
    /// </summary>
    public double Bell(double x, double gain) { Run(x, out _, out var b, out _); return x + b * _k * (gain - 1); }
}

/// <summary>A small stone room: first reflections, then eight damped delays that feed each other.</summary>
sealed class Room
{
    static readonly int[] Lengths = [1031, 1213, 1399, 1583, 1747, 1951, 2143, 2389];
    static readonly int[] Early = [311, 557, 743, 1049, 1327, 1693];

    /// <summary>Smears a click into many: lets all frequencies pass alike, but not at once.</summary>
    sealed class Blur(int length)
    {
        readonly float[] _line = new float[length];
        int _at;

        public float Run(float x)
        {
            // The same .62 is taken from the input and added to the output, which is what keeps
            // all frequencies equally loud.
            var old = _line[_at];
            var v = x - .62f * old;
            _line[_at] = v;
            if (++_at == _line.Length) _at = 0;
            return old + .62f * v;
        }
    }

    readonly Blur[] _blurL, _blurR;
    readonly float[][] _lines = new float[8][];
    readonly int[] _pos = new int[8];
    readonly float[] _damp = new float[8], _feed = new float[8];
    readonly float[] _early = new float[4096];
    readonly float _tone, _size;
    Svf _cutL, _cutR;
    int _time;

    /// <param name="seconds">time to fall by 60 dB</param>
    /// <param name="size">1 is a chamber of some six metres</param>
    /// <param name="tone">0 dull to 1 bright</param>
    public Room(double seconds, double size = 1, double tone = .45)
    {
        _size = (float)size;
        _tone = (float)(.15 + .8 * tone);
        var spread = .35 + .45 * size;
        for (var i = 0; i < 8; i++)
        {
            _lines[i] = new float[(int)(Lengths[i] * spread)];
            // A line of 824 samples is passed 44100 / 824 = 53.5 times a second. For a fall of 60
            // dB in one second each pass must keep 10^(-3 * 824 / 44100) = .879. The time must be
            // above 0.
            _feed[i] = (float)Math.Pow(10, -3.0 * _lines[i].Length / Dsp.Rate / seconds);
        }
        Blur[] Blurs(params int[] lengths) => [.. lengths.Select(l => new Blur((int)(l * Math.Sqrt(spread))))];
        _blurL = Blurs(113, 337, 179, 521, 71);
        _blurR = Blurs(127, 307, 197, 547, 83);
        _cutL.Set(180, .6);
        _cutR.Set(180, .6);
    }

    public void Run(float left, float right, out float outLeft, out float outRight)
    {
        _early[_time & 4095] = (left + right) * .5f;
        float earlyL = 0, earlyR = 0;
        for (var i = 0; i < Early.Length; i++)
        {
            // The mask wraps the index into the ring of 4096, for negative numbers too: at time 0
            // a tap of 312 reads slot 3784, still silent. The limit of 4000 keeps large rooms
            // within the ring.
            var tap = _early[(_time - Math.Min((int)(Early[i] * _size) + 1, 4000)) & 4095] * (.55f - .07f * i);
            if ((i & 1) == 0) earlyL += tap; else earlyR += tap;
        }
        _time++;
        left += earlyL * .4f;
        right += earlyR * .4f;
        foreach (var blur in _blurL) left = blur.Run(left);
        foreach (var blur in _blurR) right = blur.Run(right);

        Span<float> v = stackalloc float[8];
        var sum = 0f;
        for (var i = 0; i < 8; i++)
        {
            _damp[i] += (_lines[i][_pos[i]] - _damp[i]) * _tone;
            v[i] = _damp[i] * _feed[i];
            sum += v[i];
        }
        // Taking a quarter of the sum from each of eight lines mixes them without changing their
        // total energy: eight ones become eight times -1. The decay is therefore left to _feed and
        // _damp; another factor could make the room ring on or grow.
        sum *= .25f;
        for (var i = 0; i < 8; i++)
        {
            _lines[i][_pos[i]] = v[i] - sum + ((i & 1) == 0 ? left : right) * ((i & 2) == 0 ? .5f : -.5f);
            if (++_pos[i] == _lines[i].Length) _pos[i] = 0;
        }
        outLeft = (float)_cutL.High(v[0] - v[2] + v[4] - v[6] + (earlyL + left) * .35f);
        outRight = (float)_cutR.High(v[1] - v[3] + v[5] - v[7] + (earlyR + right) * .35f);
    }
}

/// <summary>Keeps peaks under the ceiling: looks ahead, turns down smoothly, recovers slowly.</summary>
static class Limiter
{
    public static void Run(float[][] channels, double ceilingDb = -1.2, double releaseMs = 90)
    {
        int n = channels[0].Length, ahead = Dsp.Samples(3);
        var ceiling = Dsp.Gain(ceilingDb);
        var wanted = new float[n];
        for (var i = 0; i < n; i++)
        {
            var peak = 0f;
            foreach (var c in channels)
            {
                peak = Math.Max(peak, Math.Abs(c[i]));
                // Estimates the wave halfway between two samples from four neighbours, as it can
                // rise above both. The bounds make sure that all four exist.
                if (i > 0 && i < n - 2) peak = Math.Max(peak, Math.Abs((c[i] + c[i + 1]) * .5625f - (c[i - 1] + c[i + 2]) * .0625f));
            }
            wanted[i] = peak > ceiling ? ceiling / peak : 1;
        }
        if (wanted.All(g => g >= 1)) return;

        var held = new float[n];
        // Holds indices whose wanted gains rise from first to last, so the first is the smallest
        // gain between i and i + ahead. A later gain that is as small or smaller makes those
        // before it useless.
        var window = new LinkedList<int>();
        for (int i = 0, next = 0; i < n; i++)
        {
            for (; next < n && next <= i + ahead; next++)
            {
                while (window.Count > 0 && wanted[window.Last!.Value] >= wanted[next]) window.RemoveLast();
                window.AddLast(next);
            }
            while (window.First!.Value < i) window.RemoveFirst();
            held[i] = wanted[window.First.Value];
        }
        var release = 1 - MathF.Exp(-1000f / (float)releaseMs / Dsp.Rate);
        var gain = 1f;
        double sum = 0;
        // The gain drops at once to what is held and climbs back by a small share each sample;
        // held is reused for the result.
        for (var i = 0; i < n; i++) { gain = Math.Min(held[i], gain + (1 - gain) * release); held[i] = gain; }
        // Fills the average as if the first gain had already lasted for the whole look-ahead.
        for (var i = 0; i < ahead && i < n; i++) sum += held[0];
        for (var i = 0; i < n; i++)
        {
            // The moving average turns steps into ramps that end exactly at the peak.
            sum += held[i] - (i >= ahead ? held[i - ahead] : held[0]);
            var g = (float)Math.Min(sum / ahead, 1);
            foreach (var c in channels) c[i] *= g;
        }
    }
}
