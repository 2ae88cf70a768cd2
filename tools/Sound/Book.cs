using System.Text.Json;

namespace Brevane.Sound;

/// <summary>All recipes: every named event, its bank and how it is made.</summary>
sealed class Book
{
    public sealed class Group
    {
        /// <summary>Loudness of its sounds, as the short meter reads them.</summary>
        public double Loudness { get; set; }
        /// <summary>Units that every sound of the group runs through at the end.</summary>
        public string Finish { get; set; } = "";
        /// <summary>Together with a higher number it gives way when voices run out.</summary>
        public int Rank { get; set; } = 5;
        /// <summary>So many dB do music and air give way while one of them sounds.</summary>
        public double Hush { get; set; }
    }

    public sealed class Event
    {
        public string Bank { get; set; } = "";
        public string Group { get; set; } = "";
        public string About { get; set; } = "";
        public int Variations { get; set; } = 1;
        /// <summary>dB against the group's loudness.</summary>
        public double Volume { get; set; }
        /// <summary>Pitch changes at random by up to so many percent each time it plays.</summary>
        public double Pitch { get; set; }
        public int Voices { get; set; } = 2;
        /// <summary>Least time in ms between two starts.</summary>
        public double Gap { get; set; } = 30;
        public bool Wide { get; set; }
        /// <summary>Out of sight it grows hardly fainter, and is heard from its side.</summary>
        public bool Carries { get; set; }
        public string[] Layers { get; set; } = [];
        public string Finish { get; set; } = "";
        /// <summary>A piece from the folder music, instead of or under the layers.</summary>
        public string Tune { get; set; } = "";
        /// <summary>Loops by place; "" is the default.</summary>
        public Dictionary<string, string[]>? Loops { get; set; }
        /// <summary>An event that this one ends, in Fade ms.</summary>
        public string? Stops { get; set; }
        public double Fade { get; set; }

        public bool IsEffect => Loops == null && (Stops == null || Layers.Length > 0);
    }

    /// <summary>The air of a place: layers that go round without a seam.</summary>
    public sealed class Bed
    {
        public string About { get; set; } = "";
        public double Seconds { get; set; } = 12;
        public double Loudness { get; set; } = -38;
        /// <summary>Whether its highest tones are worth their room.</summary>
        public bool Fine { get; set; }
        public string[] Layers { get; set; } = [];
        public string Finish { get; set; } = "";
    }

    public Dictionary<string, Group> Groups { get; set; } = [];
    public Dictionary<string, Event> Events { get; set; } = [];
    public Dictionary<string, Bed> Beds { get; set; } = [];
    public Dictionary<string, Tune> Tunes { get; } = [];

    private const string Danger = ".danger";

    /// <summary>The loop that joins a piece in danger, or null.</summary>
    public string? DangerOf(string loop) =>
        Tunes.GetValueOrDefault(loop)?.Players.Values.Any(player => player.InDanger) == true ? loop + Danger : null;

    /// <summary>Whether a loop is kept at the full rate.</summary>
    public bool IsFine(string loop) => Tunes.GetValueOrDefault(loop)?.Fine ?? Beds.GetValueOrDefault(loop)?.Fine ?? false;

    public static Book Read(string folder)
    {
        var book = new Book();
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "recipes"), "*.json").Order(StringComparer.Ordinal))
        {
            var page = JsonSerializer.Deserialize<Book>(File.ReadAllText(file), Tune.Json)!;
            foreach (var (name, group) in page.Groups) book.Groups.Add(name, group);
            foreach (var (name, sound) in page.Events) book.Events.Add(name, sound);
            foreach (var (name, bed) in page.Beds) book.Beds.Add(name, bed);
        }
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "music"), "*.json").Order(StringComparer.Ordinal))
            book.Tunes.Add(Path.GetFileNameWithoutExtension(file), JsonSerializer.Deserialize<Tune>(File.ReadAllText(file), Tune.Json)!);
        return book;
    }

    /// <summary>One variation of an event, finished and at its loudness.</summary>
    public float[][] Render(string name, int variation)
    {
        var sound = Events[name];
        var group = Groups[sound.Group];
        var rng = new Rng(Rng.Seed(name) + (ulong)variation * 7919);
        float[][] channels;
        if (sound.Tune != "") channels = new Performance(Tunes[sound.Tune], sound.Tune, inDanger: false).Play();
        else
        {
            var mix = new List<float>();
            foreach (var layer in sound.Layers) Layer.Play(layer, mix, variation, ref rng);
            channels = [[.. mix]];
        }
        foreach (var text in $"{sound.Finish}|{group.Finish}".Split('|', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var unit = Unit.Read(text);
            if (unit.Name == "room" && sound.Wide && channels.Length == 1)
                channels = [Units.InRoom(channels[0], unit.Value("seconds", 0, .4, ref rng), unit.Value("db", 1, -14, ref rng), unit.Value("size", 2, .7, ref rng), out var right), right];
            else channels = [.. channels.Select(c => Units.Run(unit, c, ref rng))];
        }
        Finish(channels, Measure.Fast, group.Loudness + sound.Volume);
        return Cut(channels);
    }

    /// <summary>Music or air that goes round for ever.</summary>
    public float[][] RenderLoop(string name)
    {
        var inDanger = name.EndsWith(Danger);
        if (Tunes.TryGetValue(inDanger ? name[..^Danger.Length] : name, out var tune))
        {
            var music = new Performance(tune, name, inDanger).Play();
            if (inDanger) music = [Measure.Mono(music)];   // low strings and drums stand in the middle anyway
            Finish(music, c => Measure.Whole(c).Lufs, inDanger ? tune.Danger : tune.Loudness, true);
            return music;
        }
        var bed = Beds[name];
        var rng = new Rng(Rng.Seed(name));
        int length = Dsp.Samples(bed.Seconds * 1000), cross = Dsp.Samples(2000);
        var mix = new List<float>(new float[length + cross]);
        foreach (var layer in bed.Layers) Layer.Play(layer, mix, 0, ref rng);
        var left = Units.InRoom([.. mix], 1.2, -9, 1.2, out var right);
        float[][] air = [new float[length], new float[length]];
        for (var side = 0; side < 2; side++)
            for (var i = 0; i < length; i++)
            {
                var from = side == 0 ? left : right;
                var u = Math.Min(1, i / (double)cross) * Math.PI / 2;
                air[side][i] = (float)(from[i] * Math.Sin(u) + (i < cross ? from[length + i] * Math.Cos(u) : 0));
            }
        Finish(air, c => Measure.Whole(c).Lufs, bed.Loudness, true);
        return air;
    }

    static void Finish(float[][] channels, Func<float[][], double> meter, double loudness, bool loop = false)
    {
        foreach (var c in channels)
        {
            var rumble = new Svf();
            rumble.Set(28, .7);
            for (var i = loop ? Math.Max(0, c.Length - Dsp.Rate) : c.Length; i < c.Length; i++) rumble.High(c[i]); // a loop comes from its own end
            for (var i = 0; i < c.Length; i++) c[i] = (float)rumble.High(c[i]);
        }
        var gain = Dsp.Gain(loudness - meter(channels));
        foreach (var c in channels) for (var i = 0; i < c.Length; i++) c[i] *= gain;
        Limiter.Run(channels);
    }

    static float[][] Cut(float[][] channels)
    {
        var cut = channels.Select(c => Dsp.Trim(c)).ToArray();
        var length = cut.Max(c => c.Length);
        return [.. cut.Select(c => c.Length == length ? c : [.. c, .. new float[length - c.Length]])];
    }
}
