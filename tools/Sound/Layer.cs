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
