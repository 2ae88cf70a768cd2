using System.Numerics;

namespace Brevane.Sound;

/// <summary>What a finished sound measures: the figures that stand in for ears.</summary>
sealed record Figures(
    double Seconds, double PeakDb, double Loudness, double Crest, double AttackMs, double DecayMs,
    double Centroid, double Sharpness, double Dc, double[] Bands)
{
    public static readonly double[] Edges = [30, 90, 250, 600, 1500, 3500, 7000, 16000];

    public static string Header => $"{"",-24}{"sec",6}{"peak",7}{"loud",7}{"crest",6}{"att",6}{"dec",6}{"centr",7}{"sharp",6}   30-90 -250 -600 -1k5 -3k5  -7k -16k (dB of the whole)";

    public string Line(string name) =>
        $"{name,-24}{Seconds,6:0.00}{PeakDb,7:0.0}{Loudness,7:0.0}{Crest,6:0.0}{AttackMs,6:0}{DecayMs,6:0}{Centroid,7:0}{Sharpness,6:0.00}   {string.Join("", Bands.Select(b => $"{Math.Max(b, -60),5:0}"))}" +
        (Math.Abs(Dc) > .002 ? $"  DC {Dc:0.000}" : "");
}

static class Measure
{
    public static Figures Of(params float[][] channels)
    {
        var mono = Mono(channels);
        var peak = channels.Max(c => c.Length == 0 ? 0 : c.Max(Math.Abs));
        var power = Spectrum(mono, out var step);
        double total = 0, centre = 0;
        var bands = new double[Figures.Edges.Length - 1];
        for (var k = 1; k < power.Length; k++)
        {
            var hz = k * step;
            total += power[k];
            centre += power[k] * hz;
            for (var b = 0; b < bands.Length; b++)
                if (hz >= Figures.Edges[b] && hz < Figures.Edges[b + 1]) bands[b] += power[k];
        }
        for (var b = 0; b < bands.Length; b++) bands[b] = 10 * Math.Log10(bands[b] / Math.Max(total, 1e-20) + 1e-9);

        var envelope = Envelope(mono, 4);
        int top = Array.IndexOf(envelope, envelope.Max()), start = 0, end = top;
        while (start < top && envelope[start] < envelope[top] * .1) start++;
        while (end < envelope.Length - 1 && envelope[end..Math.Min(end + 8, envelope.Length)].Max() > envelope[top] * .1) end++;
        double rms = Math.Sqrt(mono.Sum(x => (double)x * x) / Math.Max(mono.Length, 1));
        return new(mono.Length / (double)Dsp.Rate, Dsp.Db(peak), Fast(channels), Dsp.Db(peak) - Dsp.Db(rms), top - start, end - top,
            centre / Math.Max(total, 1e-20), Sharp(power, step), mono.Length == 0 ? 0 : mono.Average(), bands);
    }

    public static float[] Mono(float[][] channels)
    {
        if (channels.Length == 1) return channels[0];
        var mono = new float[channels[0].Length];
        foreach (var c in channels) for (var i = 0; i < mono.Length; i++) mono[i] += c[i] / channels.Length;
        return mono;
    }

    /// <summary>Peak level per millisecond, smoothed over a few.</summary>
    public static double[] Envelope(float[] x, int smoothMs)
    {
        var ms = Dsp.Rate / 1000.0;
        var raw = new double[Math.Max(1, (int)(x.Length / ms))];
        for (var i = 0; i < raw.Length; i++)
            for (var k = (int)(i * ms); k < Math.Min(x.Length, (i + 1) * ms); k++) raw[i] = Math.Max(raw[i], Math.Abs(x[k]));
        return [.. raw.Select((_, i) => raw[Math.Max(0, i - smoothMs / 2)..Math.Min(raw.Length, i + smoothMs / 2 + 1)].Average())];
    }

    /// <summary>Weights a signal the way loudness meters do: less bass, more presence.</summary>
    public static float[] Weighted(float[] x)
    {
        var (a, b) = (Shelf(1681.97, 4.0, .7072), HighPass(38.135, .5003));
        var y = new float[x.Length];
        double p1 = 0, p2 = 0, q1 = 0, q2 = 0;
        for (var i = 0; i < x.Length; i++)
        {
            var u = a[0] * x[i] + p1;
            p1 = a[1] * x[i] - a[3] * u + p2;
            p2 = a[2] * x[i] - a[4] * u;
            var v = b[0] * u + q1;
            q1 = b[1] * u - b[3] * v + q2;
            q2 = b[2] * u - b[4] * v;
            y[i] = (float)v;
        }
        return y;
    }

    static double[] Shelf(double hz, double db, double q)
    {
        double k = Math.Tan(Math.PI * hz / Dsp.Rate), v = Math.Pow(10, db / 20), vb = Math.Pow(v, .4996668), n = 1 + k / q + k * k;
        return [(v + vb * k / q + k * k) / n, 2 * (k * k - v) / n, (v - vb * k / q + k * k) / n, 2 * (k * k - 1) / n, (1 - k / q + k * k) / n];
    }

    static double[] HighPass(double hz, double q)
    {
        double k = Math.Tan(Math.PI * hz / Dsp.Rate), n = 1 + k / q + k * k;
        return [1, -2, 1, 2 * (k * k - 1) / n, (1 - k / q + k * k) / n];
    }

    /// <summary>Loudness of a short sound: the highest reading of a meter with 125 ms inertia, in LUFS.</summary>
    public static double Fast(params float[][] channels)
    {
        var weighted = channels.Select(Weighted).ToArray();
        double step = 1 - Math.Exp(-1 / (.125 * Dsp.Rate)), level = 0, top = 1e-12;
        for (var i = 0; i < weighted[0].Length; i++)
        {
            double power = 0;
            foreach (var c in weighted) power += (double)c[i] * c[i];
            level += (power - level) * step;
            top = Math.Max(top, level);
        }
        return 10 * Math.Log10(top) - .691 + (channels.Length == 1 ? 3 : 0); // a mono sound leaves two loudspeakers
    }

    /// <summary>Gated loudness of a whole piece, and the spread between its quiet and loud moments.</summary>
    public static (double Lufs, double Range) Whole(params float[][] channels)
    {
        var weighted = channels.Select(Weighted).ToArray();
        List<double> Blocks(double seconds)
        {
            int size = Math.Min((int)(seconds * Dsp.Rate), weighted[0].Length), hop = size / 4;
            var blocks = new List<double>();
            for (var at = 0; at + size <= weighted[0].Length; at += hop)
            {
                double power = 0;
                foreach (var c in weighted) for (var i = at; i < at + size; i++) power += (double)c[i] * c[i];
                blocks.Add(power / size * (channels.Length == 1 ? 2 : 1));
            }
            return blocks;
        }
        static double Lufs(double power) => 10 * Math.Log10(power + 1e-12) - .691;
        var loud = Blocks(.4).Where(p => Lufs(p) > -70).ToList();
        if (loud.Count == 0) return (-99, 0);
        var gate = Lufs(loud.Average()) - 10;
        var shortTerm = Blocks(3).Select(Lufs).Where(l => l > gate - 10).Order().ToList();
        return (Lufs(loud.Where(p => Lufs(p) > gate).Average()), shortTerm.Count < 4 ? 0 : shortTerm[(int)(shortTerm.Count * .95)] - shortTerm[(int)(shortTerm.Count * .1)]);
    }

    /// <summary>Average power spectrum.</summary>
    public static double[] Spectrum(float[] x, out double step)
    {
        const int size = 4096;
        step = Dsp.Rate / (double)size;
        var power = new double[size / 2];
        for (var at = -size / 2; at < x.Length; at += size / 2)
        {
            var bins = Fft(x, at, size);
            for (var k = 0; k < power.Length; k++) power[k] += bins[k].Real * bins[k].Real + bins[k].Imaginary * bins[k].Imaginary;
        }
        return power;
    }

    /// <summary>Sharpness in acum, roughly: loudness per ear band, the top bands weighted up. Above 2.5 tires.</summary>
    static double Sharp(double[] power, double step)
    {
        var bark = new double[24];
        for (var k = 1; k < power.Length; k++)
        {
            var hz = k * step;
            var z = 13 * Math.Atan(.00076 * hz) + 3.5 * Math.Atan(hz * hz / 56.25e6);
            bark[Math.Min((int)z, 23)] += power[k];
        }
        double top = bark.Max(), sum = 0, weighted = 0;
        for (var z = 0; z < 24; z++)
        {
            var loudness = Math.Pow(bark[z] / Math.Max(top, 1e-20) + 1e-7, .23) - Math.Pow(1e-7, .23);
            sum += loudness;
            weighted += loudness * (z + .5) * (z < 15 ? 1 : .066 * Math.Exp(.171 * (z + .5)));
        }
        return .11 * weighted / Math.Max(sum, 1e-9);
    }

    static readonly Dictionary<int, float[]> Windows = [];

    public static Complex[] Fft(float[] x, int at, int size)
    {
        float[] window;
        lock (Windows)
            if (!Windows.TryGetValue(size, out window!))
                Windows[size] = window = [.. Enumerable.Range(0, size).Select(i => (float)(.5 - .5 * Math.Cos(2 * Math.PI * i / size)))];
        var a = new Complex[size];
        var bits = BitOperations.Log2((uint)size);
        for (var i = 0; i < size; i++)
        {
            var j = 0;
            for (var b = 0; b < bits; b++) j |= ((i >> b) & 1) << (bits - 1 - b);
            a[j] = at + i >= 0 && at + i < x.Length ? x[at + i] * window[i] : 0;
        }
        for (var half = 1; half < size; half *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.PI / half);
            for (var from = 0; from < size; from += half * 2)
            {
                var w = Complex.One;
                for (var k = from; k < from + half; k++, w *= turn)
                {
                    var (even, odd) = (a[k], a[k + half] * w);
                    a[k] = even + odd;
                    a[k + half] = even - odd;
                }
            }
        }
        return a;
    }
}
