namespace Brevane.Engine.Audio;

/// <summary>
/// Adds up all that sounds. The sound device takes samples from a thread of its own, all other calls come from the game.
/// </summary>
public sealed class Mixer
{
    /// <summary>Samples in a second, for each side.</summary>
    public const int Rate = 44100;

    private const int MostVoices = 32;

    // Loud fights add up beyond what a device can play. The whole is then turned down, and comes back within a fifth of a second.
    private const float Ceiling = .89f, Recovery = 1 / (.07f * Rate);

    private readonly Lock _lock = new();
    private readonly List<Voice> _voices = [];
    private readonly Stack<Voice> _spare = new();
    private Fader _loops = new(Rise: .7f, Fall: .06f, Now: 1), _danger = new(Rise: .8f, Fall: 2.5f, Now: 0);
    private long _played;
    private float _volume = 1, _pressure = Ceiling;

    public float Volume { get; set; } = 1;

    /// <summary>The loudness of loops beside all else.</summary>
    public float LoopVolume { get; set; } = 1;

    /// <summary>Whether those loops are heard that are kept for danger. They run along all the time, or they would lose the beat.</summary>
    public bool IsTense { get; set; }

    /// <summary>Silent, and everything goes on later where it stood.</summary>
    public bool IsPaused { get; set; }

    /// <summary>How long the device has played, in seconds.</summary>
    public double Time => Interlocked.Read(ref _played) / (double)Rate;

    /// <summary>The files that sound now.</summary>
    public IReadOnlyList<string> Playing
    {
        get
        {
            lock (_lock) return [.. _voices.Where(voice => !voice.IsEnding).Select(voice => voice.File)];
        }
    }

    /// <summary>Fills the span with samples for the left and the right side in turn.</summary>
    public void Mix(Span<float> samples)
    {
        samples.Clear();
        if (IsPaused) return;
        lock (_lock)
        {
            Fade(samples.Length / 2f / Rate);
            for (var i = _voices.Count - 1; i >= 0; i--)
            {
                var (from, to) = LevelsOf(_voices[i].Part);
                _voices[i].AddTo(samples, from, to);
                if (_voices[i].HasEnded) Free(i);
            }
        }
        Limit(samples);
        Interlocked.Add(ref _played, samples.Length / 2);
    }

    internal void Start(string sound, string file, byte[] data, SoundEntry entry, float speed, (float Left, float Right) sides)
    {
        lock (_lock)
        {
            MakeRoom(sound, entry);
            TakeVoice().Start(sound, file, data, entry, Part.Once, speed, sides);
        }
    }

    /// <summary>Starts loops that belong together, in the same moment.</summary>
    internal void StartLoops(string sound, SoundEntry entry, IReadOnlyList<(string File, byte[] Data, Part Part)> loops)
    {
        lock (_lock)
            foreach (var (file, data, part) in loops) TakeVoice().Start(sound, file, data, entry, part, speed: 1, sides: (1, 1));
    }

    /// <summary>Ends one event, or with null all of them.</summary>
    internal void End(string? sound, float seconds)
    {
        lock (_lock)
            foreach (var voice in _voices)
                if (sound is null || voice.Event == sound) voice.End(seconds);
    }

    /// <summary>Ends the latest start of an event.</summary>
    internal void TakeBack(string sound)
    {
        lock (_lock) Cut(_voices.FindLast(voice => !voice.IsEnding && voice.Event == sound));
    }

    private Voice TakeVoice()
    {
        var voice = _spare.TryPop(out var spare) ? spare : new();
        _voices.Add(voice);
        return voice;
    }

    // Loops make room while something sounds that has to be made out.
    private void Fade(float seconds)
    {
        var hush = 0f;
        foreach (var voice in _voices)
            if (!voice.IsEnding) hush = MathF.Max(hush, voice.Hush);
        _loops.Step(LoopVolume * (1 - hush), seconds);
        _danger.Step(IsTense ? 1 : 0, seconds);
    }

    private (float From, float To) LevelsOf(Part part) => part switch
    {
        Part.Once => (1, 1),
        Part.Loop => (_loops.Before, _loops.Now),
        _ => (_loops.Before * _danger.Before, _loops.Now * _danger.Now),
    };

    // Short enough that nobody hears the end, long enough that it does not click.
    private static void Cut(Voice? voice) => voice?.End(.005f);

    private void MakeRoom(string sound, SoundEntry entry)
    {
        var own = _voices.Count(voice => !voice.IsEnding && voice.Event == sound);
        if (own >= entry.Voices) Cut(_voices.Find(voice => !voice.IsEnding && voice.Event == sound));
        else if (_voices.Count(voice => !voice.IsEnding) >= MostVoices)
            Cut(_voices.Where(voice => !voice.IsEnding && voice.Part == Part.Once).MaxBy(voice => voice.Rank));
    }

    private void Free(int index)
    {
        _spare.Push(_voices[index]);
        _voices.RemoveAt(index);
    }

    private void Limit(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i += 2)
        {
            _volume += Math.Clamp(Volume - _volume, -.0005f, .0005f);
            var (left, right) = (samples[i] * _volume, samples[i + 1] * _volume);
            _pressure = MathF.Max(MathF.Max(MathF.Abs(left), MathF.Abs(right)), _pressure - (_pressure - Ceiling) * Recovery);
            var gain = _pressure > Ceiling ? Ceiling / _pressure : 1;
            (samples[i], samples[i + 1]) = (left * gain, right * gain);
        }
    }
}
