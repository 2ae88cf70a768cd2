using System.Text;
using Brevane.Sound;

namespace Brevane.Tarnwick.Play;

/// <summary>What was heard for a while, and what could be made out in it.</summary>
internal sealed class Recording
{
    private const int Window = 2048, Rate = Dsp.Rate;

    /// <summary>Steps in which a sound has to be noticed: later the blow that it warns of has fallen.</summary>
    private const int Notice = 24;

    /// <summary>Steps for which it has to stand out, or the ear takes it for a part of something else.</summary>
    private const int Least = 3;

    /// <summary>In how many bands it has to be louder than all the rest.</summary>
    private const int BandsToKnow = 3;

    private readonly List<float> _left = [], _right = [];
    private readonly Dictionary<string, List<Heard>> _heard = [];
    private readonly Dictionary<string, float[]> _tails = [];
    private readonly float[] _tail = new float[Window];

    public void Add(ReadOnlySpan<float> samples)
    {
        if (samples.IsEmpty) samples = new float[Recorder.Step * 2];
        for (var i = 0; i < samples.Length; i += 2)
        {
            _left.Add(samples[i]);
            _right.Add(samples[i + 1]);
        }
        Push(_tail, samples);
    }

    /// <summary>An event has begun in sight of the player.</summary>
    public void Expect(string sound)
    {
        if (!_heard.TryGetValue(sound, out var heard)) _heard[sound] = heard = [];
        if (heard.Count == 0 || heard[^1].Margins.Count > Notice / 2) heard.Add(new([]));
        _tails[sound] = new float[Window];
    }

    /// <summary>Sets what an event alone sounds like beside the whole of the same step.</summary>
    public void Compare(string sound, ReadOnlySpan<float> alone)
    {
        if (!_heard.TryGetValue(sound, out var heard) || heard[^1].Margins is not { Count: < Notice } margins) return;
        var tail = _tails[sound];
        Push(tail, alone);
        margins.Add(MarginOf(tail, [.. _tail.Zip(tail, (whole, own) => whole - own)]));
    }

    public void Save(string file)
    {
        using var wave = new BinaryWriter(File.Create(file));
        var size = _left.Count * 4;
        wave.Write("RIFF"u8);
        wave.Write(36 + size);
        wave.Write("WAVEfmt "u8);
        wave.Write(16);
        wave.Write([1, 0, 2, 0]);
        wave.Write(Rate);
        wave.Write(Rate * 4);
        wave.Write([4, 0, 16, 0]);
        wave.Write("data"u8);
        wave.Write(size);
        for (var i = 0; i < _left.Count; i++)
        {
            wave.Write((short)(_left[i] * short.MaxValue));
            wave.Write((short)(_right[i] * short.MaxValue));
        }
    }

    /// <summary>Loudness and peak of the whole, and a line for each event: how often it came and was made out, and by how many dB it stood out.</summary>
    public string Describe()
    {
        float[][] whole = [[.. _left], [.. _right]];
        var (loudness, range) = Measure.Whole(whole);
        var text = new StringBuilder($"   {loudness:0.0} LUFS, range {range:0.0}, true peak {Dsp.Db(whole.Max(TruePeak)):0.0} dB\n");
        text.Append($"   {"",-20}{"came",6}{"made out",10}{"stood out",11}{"at first",10}\n");
        foreach (var (sound, all) in _heard.OrderBy(heard => heard.Key, StringComparer.Ordinal))
        {
            var heard = all.Where(one => one.Margins.Count >= Least).ToList();
            if (heard.Count == 0) continue;
            text.Append($"   {sound,-20}{heard.Count,6}{heard.Count(one => one.StandsOut > 0) * 100 / heard.Count,8} %");
            text.Append($"{heard.Average(one => one.StandsOut),8:0.0} dB{heard.Average(one => one.AtFirst),7:0.0} dB\n");
        }
        return text.ToString();
    }

    private static void Push(float[] tail, ReadOnlySpan<float> samples)
    {
        tail.AsSpan(Recorder.Step).CopyTo(tail);
        for (var i = 0; i < Recorder.Step; i++) tail[^(Recorder.Step - i)] = (samples[i * 2] + samples[i * 2 + 1]) / 2;
    }

    // Ears take apart what is far enough from each other in pitch, so a sound is known by its loudest bands.
    private static double MarginOf(float[] alone, float[] rest)
    {
        var (own, other) = (Bands(alone), Bands(rest));
        return own.Zip(other, (a, b) => 10 * Math.Log10((a + 1e-9) / (b + 1e-7))).OrderDescending().ElementAt(BandsToKnow - 1);
    }

    private static double[] Bands(float[] samples)
    {
        var (bins, bands) = (Measure.Fft(samples, 0, Window), new double[24]);
        for (var bin = 2; bin < Window / 2; bin++)
        {
            var hz = bin * (double)Rate / Window;
            var band = (int)(13 * Math.Atan(.00076 * hz) + 3.5 * Math.Atan(hz * hz / 56.25e6));
            if (band < bands.Length) bands[band] += bins[bin].Real * bins[bin].Real + bins[bin].Imaginary * bins[bin].Imaginary;
        }
        return bands;
    }

    // Between two samples the wave may rise above both.
    private static double TruePeak(float[] samples)
    {
        const int Reach = 8;
        var top = samples.Max(MathF.Abs);
        var peak = (double)top;
        for (var i = Reach; i < samples.Length - Reach; i++)
        {
            if (MathF.Abs(samples[i]) < top * .7f) continue;
            for (var part = .25; part < 1; part += .25)
            {
                var sum = 0.0;
                for (var tap = 1 - Reach; tap <= Reach; tap++)
                {
                    var x = Math.PI * (part - tap);
                    sum += samples[i + tap] * Math.Sin(x) / x * (.5 + .5 * Math.Cos(x / Reach));
                }
                peak = Math.Max(peak, Math.Abs(sum));
            }
        }
        return peak;
    }

    /// <param name="Margins">By how many dB it was louder than the rest, step by step.</param>
    private readonly record struct Heard(List<double> Margins)
    {
        private const int First = 15;   // a quarter of a second

        public double StandsOut => Margins.OrderDescending().ElementAt(Least - 1);

        public double AtFirst => Margins.Take(First).OrderDescending().ElementAt(Math.Min(Least, Margins.Count) - 1);
    }
}
