namespace Brevane.Sound;

/// <summary>What a sound runs through after its source.</summary>
static class Units
{
    public static void Full(float[] x)
    {
        var peak = 1e-6f;
        foreach (var v in x) peak = Math.Max(peak, Math.Abs(v));
        for (var i = 0; i < x.Length; i++) x[i] /= peak;
    }

    public static float[] Run(Unit u, float[] x, ref Rng rng)
    {
        var ms = x.Length * 1000.0 / Dsp.Rate;
        switch (u.Name)
        {
            case "env":
                Envelope(x, u.Value("attack", 0, 1, ref rng), u.Value("decay", 1, 100, ref rng), u.Value("hold", 2, 0, ref rng));
                break;
            case "arch":
                Arch(x, u.Value("up", 0, 80, ref rng), u.Value("down", 1, 120, ref rng));
                break;
            case "hold":
                break;
            case "low" or "high" or "band" or "bell":
                Filter(u, x, ms, ref rng);
                break;
            case "drive":
                Full(x);
                var push = u.Value("push", 0, 2, ref rng);
                for (var i = 0; i < x.Length; i++) x[i] = (float)Math.Tanh(x[i] * push + .06 * push * x[i] * x[i]);
                break;
            case "in":
                Bodies.Through(x, u.Word("body", 0, "wood"), u.Value("f", 1, 180, ref rng), u.Value("decay", 2, 60, ref rng), u.Value("mix", 3, .6, ref rng));
                break;
            case "say":
                Say(x, u.Word("vowel", 0, "o"), u.Value("size", 1, 1, ref rng));
                break;
            case "flutter":
                Knob rate = u.Knob("rate", 0, 20, ref rng), depth = u.Knob("depth", 1, .5, ref rng);
                double turn = rng.Next();
                for (var i = 0; i < x.Length; i++)
                {
                    var t = i * 1000.0 / Dsp.Rate;
                    turn += rate.At(t, ms) / Dsp.Rate;
                    x[i] *= (float)(1 - depth.At(t, ms) * (.5 + .5 * Math.Sin(2 * Math.PI * turn)));
                }
                break;
            case "gust":
                Gust(x, u.Value("rate", 0, 14, ref rng), u.Value("depth", 1, .6, ref rng), ref rng);
                break;
            case "thick":
                return Thick(x, u.Value("ms", 0, 9, ref rng), u.Value("rate", 1, .9, ref rng), u.Value("mix", 2, .6, ref rng));
            case "echo":
                return Echo(x, u.Value("ms", 0, 120, ref rng), u.Value("db", 1, -8, ref rng), (int)u.Value("times", 2, 3, ref rng));
            case "room":
                return InRoom(x, u.Value("seconds", 0, .4, ref rng), u.Value("db", 1, -14, ref rng), u.Value("size", 2, .7, ref rng), out _);
            default:
                throw new FormatException($"No unit is called \"{u.Name}\".");
        }
        return x;
    }

    static void Envelope(float[] x, double attack, double decay, double hold)
    {
        int a = Math.Max(1, Dsp.Samples(attack)), h = a + Dsp.Samples(hold);
        var fall = Math.Exp(-6.2 / Math.Max(1, Dsp.Samples(decay)));
        double level = 1;
        for (var i = 0; i < x.Length; i++)
        {
            if (i >= h) level *= fall;
            x[i] *= (float)(i < a ? Math.Sin(Math.PI / 2 * (i + .5) / a) : level);
        }
        Dsp.FadeEnds(x, 0, Math.Min(8, decay * .2));
    }

    /// <summary>Uneven strength, as of flames, wind and rubble: never twice the same.</summary>
    static void Gust(float[] x, double rate, double depth, ref Rng rng)
    {
        double step = 1 - Math.Exp(-2 * Math.PI * rate / Dsp.Rate), a = 0, b = 0, scale = 1.2 / Math.Sqrt(step);
        for (var i = 0; i < x.Length; i++)
        {
            a += (rng.Bipolar() * scale - a) * step;
            b += (a - b) * step;
            x[i] *= (float)Math.Exp(depth * Math.Clamp(b * 2.6, -2.2, 1.6));
        }
    }

    static void Arch(float[] x, double up, double down)
    {
        int a = Math.Max(1, Dsp.Samples(up)), b = Math.Max(1, x.Length - a);
        for (var i = 0; i < x.Length; i++)
        {
            var u = i < a ? (i + .5) / a : 1 - (i - a + .5) / b;
            x[i] *= (float)Math.Pow(Dsp.Smooth(Math.Clamp(u, 0, 1)), 1.4);
        }
    }

    static void Filter(Unit u, float[] x, double ms, ref Rng rng)
    {
        Knob f = u.Knob("f", 0, 1000, ref rng), q = u.Knob("q", 1, u.Name == "band" ? 1 : .7, ref rng);
        var gain = u.Name == "bell" ? Dsp.Gain(u.Value("db", 2, 6, ref rng)) : 1;
        Svf first = new(), second = new();
        for (var i = 0; i < x.Length; i++)
        {
            if ((i & 15) == 0 && (i == 0 || f.Moves || q.Moves))
            {
                var t = i * 1000.0 / Dsp.Rate;
                first.Set(f.At(t, ms), q.At(t, ms));
                second.Set(f.At(t, ms), .7);
            }
            x[i] = (float)(u.Name switch
            {
                "low" => second.Low(first.Low(x[i])),
                "high" => second.High(first.High(x[i])),
                "band" => first.Band(x[i]),
                _ => first.Bell(x[i], gain),
            });
        }
    }

    static readonly Dictionary<string, (double Hz, double Db)[]> Vowels = new()
    {
        ["a"] = [(780, 0), (1200, -5), (2600, -18)],
        ["o"] = [(450, 0), (820, -7), (2500, -26)],
        ["u"] = [(330, 0), (700, -14), (2300, -32)],
        ["e"] = [(480, 0), (1750, -9), (2500, -14)],
        ["i"] = [(300, 0), (2150, -14), (2900, -18)],
    };

    static void Say(float[] x, string vowel, double size)
    {
        var said = new float[x.Length];
        foreach (var (hz, db) in Vowels[vowel])
        {
            var filter = new Svf();
            filter.Set(hz / size, 7);
            var gain = Dsp.Gain(db) * 2.2;
            for (var i = 0; i < x.Length; i++) said[i] += (float)(filter.Band(x[i]) * gain);
        }
        for (var i = 0; i < x.Length; i++) x[i] = x[i] * .2f + said[i];
    }

    static float[] Thick(float[] x, double ms, double rate, double mix)
    {
        var y = new float[x.Length + Dsp.Samples(ms * 1.6)];
        for (var i = 0; i < y.Length; i++)
        {
            var sum = i < x.Length ? x[i] : 0f;
            for (var voice = 0; voice < 3; voice++)
            {
                var at = i - ms * Dsp.Rate / 1000 * (1 + .35 * Math.Sin(2 * Math.PI * (rate * i / Dsp.Rate + voice / 3.0)));
                if (at < 0 || at >= x.Length - 1) continue;
                var whole = (int)at;
                sum += (float)(mix * (x[whole] + (x[whole + 1] - x[whole]) * (at - whole)) * (voice == 1 ? -.6 : .6));
            }
            y[i] = sum;
        }
        return y;
    }

    static float[] Echo(float[] x, double ms, double db, int times)
    {
        var gap = Dsp.Samples(ms);
        var y = new float[x.Length + gap * times];
        for (var k = 0; k <= times; k++)
        {
            var soft = new Svf();
            soft.Set(9000 * Math.Pow(.6, k), .6);
            var gain = Dsp.Gain(db * k);
            for (var i = 0; i < x.Length; i++) y[i + k * gap] += (float)(k == 0 ? x[i] : soft.Low(x[i])) * gain;
        }
        return y;
    }

    /// <summary>Puts a sound into a stone room; the room's level is given against the direct sound.</summary>
    public static float[] InRoom(float[] x, double seconds, double db, double size, out float[] right)
    {
        var n = x.Length + Dsp.Samples(seconds * 900);
        var room = new Room(seconds, size);
        var left = new float[n];
        right = new float[n];
        double direct = 1e-9, wet = 1e-9;
        for (var i = 0; i < n; i++)
        {
            var v = i < x.Length ? x[i] : 0;
            room.Run(v, v, out left[i], out right[i]);
            direct = Math.Max(direct, Math.Abs(v));
            wet = Math.Max(wet, Math.Abs(left[i]));
        }
        var gain = (float)(direct / wet * Dsp.Gain(db));
        for (var i = 0; i < n; i++)
        {
            var v = i < x.Length ? x[i] : 0;
            left[i] = v + left[i] * gain;
            right[i] = v + right[i] * gain;
        }
        return left;
    }
}
