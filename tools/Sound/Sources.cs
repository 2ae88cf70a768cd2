namespace Brevane.Sound;

/// <summary>What a chain begins with.</summary>
static class Sources
{
    public static float[] Play(Unit u, double ms, ref Rng rng)
    {
        switch (u.Name)
        {
            case "hit":
                return Bodies.Hit(u.Word("body", 0, "wood"), u.Value("f", 1, 200, ref rng), u.Value("decay", 2, 120, ref rng),
                    u.Value("hard", 3, .6, ref rng), u.Value("drop", 4, 0, ref rng), ref rng);
            case "string":
                return Bodies.Pluck(u.Value("f", 0, 220, ref rng), u.Value("decay", 1, 400, ref rng),
                    u.Value("bright", 2, .6, ref rng), u.Value("pick", 3, .22, ref rng), double.MaxValue, ref rng);
            case "noise":
                return Noise(u.Word("colour", 0, "white"), Dsp.Samples(ms), ref rng);
            case "sparks":
                return Sparks(u.Knob("rate", 0, 40, ref rng), ms, ref rng);
            case "tone":
                return Tone(u, ms, ref rng);
            case "fm":
                return Fm(u, ms, ref rng);
            default:
                throw new FormatException($"No source is called \"{u.Name}\".");
        }
    }

    static float[] Noise(string colour, int n, ref Rng rng)
    {
        var x = new float[n];
        double a = 0, b = 0, c = 0;
        for (var i = 0; i < n; i++)
        {
            var w = rng.Bipolar();
            switch (colour)
            {
                case "pink": // three poles, spaced to fall by 3 dB an octave
                    a += (w - a) * .0045;
                    b += (w - b) * .045;
                    c += (w - c) * .35;
                    x[i] = (float)(a * 7 + b * 2.4 + c * .8 + w * .1);
                    break;
                case "brown":
                    a += (w - a) * .02;
                    x[i] = (float)a * 5;
                    break;
                default:
                    x[i] = w;
                    break;
            }
        }
        return x;
    }

    /// <summary>Single clicks at random moments, as in a fire or in falling rubble.</summary>
    static float[] Sparks(Knob rate, double ms, ref Rng rng)
    {
        var x = new float[Dsp.Samples(ms)];
        for (var i = 0; i < x.Length; i++)
            if (rng.Next() < rate.At(i * 1000.0 / Dsp.Rate, ms) / Dsp.Rate)
            {
                var size = (float)Math.Pow(rng.Next(), 2.5) * (rng.Next() < .5 ? -1 : 1);
                var wide = 1 + (int)(rng.Next() * 6);
                for (var k = 0; k < wide && i + k < x.Length; k++) x[i + k] += size * (1 - k / (float)wide);
            }
        return x;
    }

    /// <summary>"tone saw 200>80 vib=5 depth=.01": sine, tri, saw or square without the mirrored partials of plain ones.</summary>
    static float[] Tone(Unit u, double ms, ref Rng rng)
    {
        var shape = u.Word("shape", 0, "sine");
        Knob f = u.Knob("f", 1, 220, ref rng), vib = u.Knob("vib", 9, 0, ref rng), depth = u.Knob("depth", 9, .01, ref rng);
        var x = new float[Dsp.Samples(ms)];
        double phase = shape == "sine" ? 0 : rng.Next(), turn = rng.Next(), step = 0, tri = 0;
        for (var i = 0; i < x.Length; i++)
        {
            if ((i & 15) == 0)
            {
                var t = i * 1000.0 / Dsp.Rate;
                turn += vib.At(t, ms) * 16 / Dsp.Rate;
                step = f.At(t, ms) * (vib.First > 0 ? 1 + depth.At(t, ms) * Math.Sin(2 * Math.PI * turn) : 1) / Dsp.Rate;
            }
            switch (shape)
            {
                case "sine": x[i] = (float)Math.Sin(2 * Math.PI * phase); break;
                case "saw": x[i] = (float)(2 * phase - 1 - Step(phase, step)); break;
                default:
                    var square = (phase < .5 ? 1 : -1) + Step(phase, step) - Step((phase + .5) % 1, step);
                    tri += 4 * step * square - tri * .002;
                    x[i] = (float)(shape == "tri" ? tri : square);
                    break;
            }
            phase += step;
            phase -= Math.Floor(phase);
        }
        return x;
    }

    /// <summary>Rounds the jump of a saw over the two samples around it.</summary>
    public static double Step(double phase, double step)
    {
        if (phase < step) { var u = phase / step; return u + u - u * u - 1; }
        if (phase > 1 - step) { var u = (phase - 1) / step; return u * u + u + u + 1; }
        return 0;
    }

    /// <summary>"fm 440 1.41 3>0": a sine that another one shakes; the third number is how far.</summary>
    static float[] Fm(Unit u, double ms, ref Rng rng)
    {
        Knob f = u.Knob("f", 0, 440, ref rng), index = u.Knob("index", 2, 2, ref rng);
        var ratio = u.Value("ratio", 1, 1, ref rng);
        var x = new float[Dsp.Samples(ms)];
        double phase = 0, other = rng.Next();
        for (var i = 0; i < x.Length; i++)
        {
            var t = i * 1000.0 / Dsp.Rate;
            var step = f.At(t, ms) / Dsp.Rate;
            x[i] = (float)Math.Sin(2 * Math.PI * phase + index.At(t, ms) * Math.Sin(2 * Math.PI * other));
            phase += step;
            other += step * ratio;
        }
        return x;
    }
}
