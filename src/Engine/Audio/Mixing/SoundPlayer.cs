using System.Numerics;

namespace Brevane.Engine.Audio;

/// <summary>Plays the baked sounds through a mixer, by the rules in their table.</summary>
/// <param name="folder">Where the table and its sounds lie.</param>
/// <param name="random">Of its own, so that what is heard never changes what happens.</param>
public sealed class SoundPlayer(string folder, Mixer mixer, Random random) : ISoundPlayer
{
    // In units of the world: what is on the screen is near.
    private const float Near = 7, Far = 18, Aside = 14;

    private const float ClearlyLouder = 1.4f;

    // Of what warns from out of sight.
    private const float Carried = .7f, CarriedAside = .85f;

    private const string Everywhere = "";

    private readonly Dictionary<string, SoundEntry> _events = SoundEntry.ReadAll(Path.Combine(folder, "sounds.json"));
    private readonly Dictionary<string, byte[]> _files = [];
    private readonly HashSet<string> _banks = [], _loops = [];
    private readonly Dictionary<string, LastStart> _last = [];
    private Vector2 _listener;

    public float Volume
    {
        get => mixer.Volume;
        set => mixer.Volume = Math.Clamp(value, 0, 1);
    }

    public float LoopVolume
    {
        get => mixer.LoopVolume;
        set => mixer.LoopVolume = Math.Clamp(value, 0, 1);
    }

    public bool IsTense
    {
        get => mixer.IsTense;
        set => mixer.IsTense = value;
    }

    public string Surroundings
    {
        get;
        set
        {
            var changed = _loops.Where(sound => For(value, _events[sound].Loops) != For(field, _events[sound].Loops)).ToList();
            field = value;
            foreach (var sound in changed) StartLoops(sound, _events[sound]);
        }
    } = Everywhere;

    public void LoadBank(string bank)
    {
        if (!_banks.Add(bank)) return;
        foreach (var file in FilesOf(bank)) _files[file] = File.ReadAllBytes(Path.Combine(folder, file));
    }

    public void UnloadBank(string bank)
    {
        if (!_banks.Remove(bank)) return;
        foreach (var file in FilesOf(bank)) _files.Remove(file);   // what plays still has it
    }

    public void Play(string sound, Vector2? place = null)
    {
        if (!_events.TryGetValue(sound, out var entry) || !_banks.Contains(entry.Bank)) return;
        if (entry.Stops is { } other) End(other, entry.Fade);
        if (entry.Loops is not null && _loops.Add(sound)) StartLoops(sound, entry);   // what plays already plays on
        if (entry.Files is { Length: > 0 } files) PlayOnce(sound, entry, files, place);
    }

    public void ListenAt(Vector2 place) => _listener = place;

    public void StopAll()
    {
        _loops.Clear();
        mixer.End(null, .05f);
    }

    private void PlayOnce(string sound, SoundEntry entry, string[] files, Vector2? place)
    {
        if (SidesOf(place, entry.Carries) is not { Left: > 0 } sides) return;
        var (last, loudness) = (_last.GetValueOrDefault(sound, LastStart.None), MathF.Max(sides.Left, sides.Right));
        if (mixer.Time - last.Time < entry.Gap)
        {
            if (loudness < last.Loudness * ClearlyLouder) return;
            mixer.TakeBack(sound);   // of a crowd, the nearest is heard
        }
        var file = Choose(files, last.File);
        _last[sound] = new(mixer.Time, file, loudness);
        mixer.Start(sound, file, _files[file], entry, speed: 1 + entry.Pitch * (random.NextSingle() * 2 - 1), sides);
    }

    // The same take twice in a row is what an ear notices.
    private string Choose(string[] files, string? last)
    {
        var index = random.Next(files.Length);
        return files.Length > 1 && files[index] == last ? files[(index + 1) % files.Length] : files[index];
    }

    private void StartLoops(string sound, SoundEntry entry)
    {
        mixer.End(sound, entry.Fade);
        mixer.StartLoops(sound, entry, [.. Read(entry.Loops, Part.Loop), .. Read(entry.Danger, Part.Danger)]);
    }

    // Too large to be kept ready, and seldom started.
    private IEnumerable<(string File, byte[] Data, Part Part)> Read(Dictionary<string, string[]>? loops, Part part) =>
        (For(Surroundings, loops) ?? []).Select(file => (file, File.ReadAllBytes(Path.Combine(folder, file)), part));

    private static string[]? For(string surroundings, Dictionary<string, string[]>? loops) =>
        loops?.GetValueOrDefault(surroundings) ?? loops?.GetValueOrDefault(Everywhere);

    private void End(string sound, float fade)
    {
        _loops.Remove(sound);
        mixer.End(sound, fade);
    }

    // Sounds from aside are a little louder on that side, and those out of sight fade.
    private (float Left, float Right) SidesOf(Vector2? place, bool carries)
    {
        if (place is not { } there) return (1, 1);
        var way = there - _listener;
        var isCarried = carries && way.Length() > Near;
        var loudness = Math.Clamp(1 - (way.Length() - Near) / (Far - Near), isCarried ? Carried : 0, 1);
        var aside = isCarried ? Math.Clamp(way.X / Near, -CarriedAside, CarriedAside) : Math.Clamp(way.X / Aside, -.5f, .5f);
        return (loudness * MathF.Min(1, 1 - aside), loudness * MathF.Min(1, 1 + aside));
    }

    private IEnumerable<string> FilesOf(string bank) =>
        _events.Values.Where(entry => entry.Bank == bank).SelectMany(entry => entry.Files ?? []);

    private readonly record struct LastStart(double Time, string? File, float Loudness)
    {
        public static readonly LastStart None = new(double.NegativeInfinity, null, 0);
    }
}
