namespace Brevane.Sound;

/// <summary>Things that ring when struck: wood, bone, metal, glass, skin. Each is a set of modes.</summary>
static class Bodies
{
    /// <param name="Ratios">frequencies of the modes, the lowest is 1</param>
    /// <param name="Loss">how much faster high modes die: 0 all alike, 1 in proportion to their frequency</param>
    /// <param name="Tilt">level of the high modes: 0 all alike, 1 falling with frequency</param>
    sealed record Body(double[] Ratios, double Loss, double Tilt);

    static readonly Dictionary<string, Body> All = new()
    {
        ["wood"] = new([1, 1.48, 2.09, 2.76, 3.55, 4.36, 5.4, 6.7, 8.3], .9, .55),
        ["bar"] = new([1, 2.756, 5.404, 8.933], .9, .8),
        ["bone"] = new([1, 1.83, 2.62, 3.91, 5.15, 6.8], .6, .35),
        ["stone"] = new([1, 1.37, 1.93, 2.51, 3.3, 4.3, 5.6, 7.1], .5, .6),
        ["clay"] = new([1, 1.62, 2.28, 2.94, 3.72, 4.9, 6.3], .45, .45),
        ["iron"] = new([1, 1.52, 2.08, 2.71, 3.42, 4.17, 5.23, 6.61, 8.05, 9.7], .45, .4),
        ["blade"] = new([1, 1.47, 2.09, 2.56, 3.31, 4.13, 5.07, 6.21, 7.4], .25, .25),
        ["coin"] = new([1, 1.73, 2.33, 3.91, 4.11], .35, .5),
        ["bell"] = new([1, 2, 3.01, 4.17, 5.43, 6.79], .35, .6),
        ["tine"] = new([1, 4, 10.6], .25, .85),
        ["skin"] = new([1, 1.593, 2.135, 2.295, 2.653, 2.917, 3.5, 4.06], .5, .7),
    };

    /// <summary>The sound of one blow.</summary>
    /// <param name="decay">time in ms for the lowest mode to fall by 60 dB</param>
    /// <param name="hard">0 felt to 1 steel: how short the contact is</param>
    /// <param name="drop">pitch at the blow, in halftones above its rest, as on a drum skin</param>
    public static float[] Hit(string body, double hz, double decay, double hard, double drop, ref Rng rng)
    {
        var made = All[body];
        var n = Dsp.Samples(decay * 1.05) + 64;
        var sound = new float[n];
        var contact = Math.Clamp((int)(Dsp.Rate * (.0045 * Math.Pow(.06, hard))), 2, 400);
        var blow = new float[contact];
        for (var i = 0; i < contact; i++) blow[i] = (float)((1 - Math.Cos(2 * Math.PI * (i + .5) / contact)) / contact * (1 + .35 * rng.Bipolar()));
        foreach (var ratio in made.Ratios)
        {
            var f = hz * ratio * rng.Spread(ratio == 1 ? .001 : .018);
            if (f > 15500) continue;
            var fall = decay / (1 + made.Loss * (ratio - 1)) / 1000;
            var level = Math.Pow(ratio, -made.Tilt) * rng.Spread(.25);
            Ring(sound, blow, f, fall, level, drop);
        }
        // A struck body moves air only as fast as it swings: without this every small splinter would thump.
        var slow = new Svf();
        slow.Set(hz * .55, .7);
        for (var i = 0; i < n; i++) sound[i] = (float)slow.High(sound[i]);
        return sound;
    }

    static void Ring(float[] sound, float[] blow, double hz, double fall, double level, double drop)
    {
        var r = Math.Exp(-6.91 / (fall * Dsp.Rate));
        var last = Math.Min(sound.Length, (int)(fall * 1.1 * Dsp.Rate) + blow.Length + 1);
        // A turning pointer instead of a filter: its frequency may move without a change of energy.
        double x = 0, y = 0, c = 0, s = 0;
        for (var i = 0; i < last; i++)
        {
            if ((i & 15) == 0 && (i == 0 || drop != 0))
            {
                var w = 2 * Math.PI * hz * Math.Pow(2, drop / 12 * Math.Exp(-i / (.018 * Dsp.Rate))) / Dsp.Rate;
                (s, c) = Math.SinCos(w);
                s *= r;
                c *= r;
            }
            var nx = x * c - y * s;
            y = x * s + y * c;
            x = nx + (i < blow.Length ? blow[i] : 0);
            sound[i] += (float)(y * level);
        }
    }

    /// <summary>Lets a sound ring through a body, as a bow string does through its stock.</summary>
    public static void Through(float[] x, string body, double hz, double decay, double mix)
    {
        var made = All[body];
        var wet = new float[x.Length];
        foreach (var ratio in made.Ratios.Take(7))
        {
            if (hz * ratio > 14000) continue;
            var q = Math.PI * hz * ratio * decay / 6910 / (1 + made.Loss * (ratio - 1));
            var filter = new Svf();
            filter.Set(hz * ratio, Math.Max(q, .7));
            var level = Math.Pow(ratio, -made.Tilt);
            for (var i = 0; i < x.Length; i++) wet[i] += (float)(filter.Band(x[i]) * level);
        }
        for (var i = 0; i < x.Length; i++) x[i] = (float)(x[i] * (1 - mix) + wet[i] * mix);
    }

    /// <summary>A plucked string: a displacement that runs round a loop and loses its edge on the way.</summary>
    /// <param name="decay">time in ms for the low partials to fall by 60 dB</param>
    /// <param name="bright">0 a soft thumb on gut, 1 a quill on steel</param>
    /// <param name="pick">place of the finger: .5 the middle, small values near the bridge</param>
    /// <param name="length">ms after which nobody listens any more</param>
    public static float[] Pluck(double hz, double decay, double bright, double pick, double length, ref Rng rng)
    {
        var n = Dsp.Samples(Math.Min(decay * 1.02, length)) + 64;
        var sound = new float[n];
        // The loop's filter lets 3 kHz die in a fraction of the time that the low partials have.
        double turns = hz * decay / 1000, loss = Math.Pow(10, -3 / turns), ratio = Math.Pow(10, -3 / turns * (1 / (.05 + .45 * bright) - 1));
        double w = 2 * Math.PI * 3000 / Dsp.Rate, r2 = ratio * ratio, half = 1 - r2 * Math.Cos(w);
        var pole = Math.Clamp((half - Math.Sqrt(Math.Max(0, half * half - (1 - r2) * (1 - r2)))) / (1 - r2), 0, .92);
        w = 2 * Math.PI * hz / Dsp.Rate;
        var period = Dsp.Rate / hz - Math.Atan2(pole * Math.Sin(w), 1 - pole * Math.Cos(w)) / w;
        var whole = (int)(period - .3);
        var part = period - whole;
        var allpass = (1 - part) / (1 + part);

        // The first displacement: one rounded kink with a little dirt, without the partials that have a node under the finger.
        var kink = new double[whole];
        for (var i = 0; i < whole; i++) kink[i] = rng.Bipolar() * .9 / Math.Sqrt(whole) * .35;
        kink[0] += 1;
        foreach (var cut in new[] { hz * (.9 + 7 * bright * bright), 900 + 6500 * bright * bright })
        {
            double smooth = 0, keep = 1 - Math.Exp(-2 * Math.PI * cut / Dsp.Rate);
            for (var pass = 0; pass < 3; pass++)
                for (var i = 0; i < whole; i++)
                {
                    smooth += (kink[i] - smooth) * keep;
                    if (pass == 2) kink[i] = smooth;
                }
        }
        var gap = Math.Clamp((int)(whole * pick), 1, whole - 1);
        var line = new double[whole];
        for (var i = 0; i < whole; i++) line[i] = kink[i] - kink[(i + whole - gap) % whole];
        var power = Math.Sqrt(line.Sum(v => v * v) / whole) + 1e-12;
        for (var i = 0; i < whole; i++) line[i] *= .25 / power;

        double soft = 0, before = 0, turned = 0;
        for (int i = 0, at = 0; i < n; i++)
        {
            var v = line[at];
            sound[i] = (float)v;
            soft = (v * loss) * (1 - pole) + soft * pole;
            turned = allpass * (soft - turned) + before;
            before = soft;
            line[at] = turned;
            if (++at == whole) at = 0;
        }
        Dsp.FadeEnds(sound, 1.2, 0);
        return sound;
    }
}
