namespace Brevane.Sound;

/// <summary>
/// Plays one line of a recipe: "40 x5/200: hit bone 900~15 60 | low 5000 | gain -6".
/// Before the colon: start in ms, then optionally "x5/200" (5 times over 200 ms, fading like rubble), "n4/270" (4 times, evenly)
/// or "r4/9000" (4 times, anywhere).
/// After it: one source and any number of units it runs through. Every layer is brought to full scale, then "gain" sets its share.
/// </summary>
static class Layer
{
    public static void Play(string line, List<float> mix, int variation, ref Rng rng)
    {
        var colon = line.IndexOf(':');
        var timing = colon < 0 ? [] : line[..colon].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        double start = 0, over = 0;
        var times = 1;
        var order = 'n';
        foreach (var word in timing)
        {
            if (word[0] is 'x' or 'n' or 'r')
            {
                order = word[0];
                var parts = word[1..].Split('/');
                (times, over) = (int.Parse(parts[0]), Knob.Number(parts[1]));
            }
            else start = Knob.Read(word, 0, ref rng).First;
        }
        var chain = line[(colon + 1)..].Split('|', StringSplitOptions.TrimEntries);
        for (var turn = 0; turn < times; turn++)
        {
            var sound = Run(chain, turn + variation * times, ref rng, out var gain);
            var u = turn / (double)times;
            var at = order switch
            {
                'x' when turn > 0 => over * Math.Pow(u, 1.2) + over / times * .45 * rng.Bipolar(),
                'r' => over * (turn + rng.Next()) / times,
                _ => over * u,
            };
            if (order == 'x' && turn > 0) gain *= Dsp.Gain(-2 - 8 * u + 2.5 * rng.Bipolar());
            if (order == 'r') gain *= Dsp.Gain(-9 * rng.Next());
            Dsp.Mix(mix, sound, Dsp.Samples(Math.Max(0, start + at)), gain);
        }
    }

    static float[] Run(string[] chain, int turn, ref Rng rng, out float gain)
    {
        var units = chain.Select(text => Unit.Read(text, turn)).ToArray();
        var shape = units.FirstOrDefault(u => u.Name is "env" or "arch" or "hold");
        var length = shape?.Name switch
        {
            "env" => shape.Value("attack", 0, 1, ref rng) + shape.Value("decay", 1, 100, ref rng) + shape.Value("hold", 2, 0, ref rng),
            "hold" => shape.Value("ms", 0, 1000, ref rng),
            "arch" => shape.Value("up", 0, 80, ref rng) + shape.Value("down", 1, 120, ref rng),
            _ => 400,
        };
        var x = Sources.Play(units[0], length, ref rng);
        gain = 1;
        foreach (var unit in units.Skip(1))
            if (unit.Name == "gain") gain *= Dsp.Gain(unit.Value("db", 0, 0, ref rng));
            else x = Units.Run(unit, x, ref rng);
        Units.Full(x);
        return x;
    }
}

/// <summary>One word of a chain with its settings, given by place or by name: "low 900 .8" or "low f=900 q=.8".</summary>
sealed class Unit
{
    readonly Dictionary<string, string> _named = [];
    readonly List<string> _placed = [];
    readonly int _turn;

    public string Name { get; }

    Unit(string name, int turn) => (Name, _turn) = (name, turn);

    public static Unit Read(string text, int turn = 0)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var unit = new Unit(words[0], turn);
        foreach (var word in words.Skip(1))
            if (word.Split('=') is [var key, var value]) unit._named[key] = value;
            else unit._placed.Add(word);
        return unit;
    }

    public string Word(string key, int place, string otherwise) =>
        _named.GetValueOrDefault(key) ?? (place < _placed.Count ? _placed[place] : otherwise);

    public Knob Knob(string key, int place, double otherwise, ref Rng rng) =>
        Word(key, place, "") is { Length: > 0 } text ? Brevane.Sound.Knob.Read(text, _turn, ref rng) : Brevane.Sound.Knob.Of(otherwise);

    public double Value(string key, int place, double otherwise, ref Rng rng) => Knob(key, place, otherwise, ref rng).First;
}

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
