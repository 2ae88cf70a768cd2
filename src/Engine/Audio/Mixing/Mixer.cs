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
    private long _played;
    private float _volume = 1, _pressure = Ceiling;

    public float Volume { get; set; } = 1;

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
            for (var i = _voices.Count - 1; i >= 0; i--)
            {
                _voices[i].AddTo(samples);
                if (_voices[i].HasEnded) Free(i);
            }
        }
        Limit(samples);
        Interlocked.Add(ref _played, samples.Length / 2);
    }

    internal void Start(
        string sound, string file, byte[] data, SoundEntry entry, bool loops = false, float speed = 1, (float, float)? sides = null, float fadeIn = 0)
    {
        lock (_lock)
        {
            if (!loops) MakeRoom(sound, entry);
            var voice = _spare.TryPop(out var spare) ? spare : new();
            voice.Start(sound, file, data, entry.Rank, loops, speed, sides ?? (1, 1), fadeIn);
            _voices.Add(voice);
        }
    }

    /// <summary>Ends one event, or with null all of them.</summary>
    internal void End(string? sound, float seconds)
    {
        lock (_lock)
            foreach (var voice in _voices)
                if (sound is null || voice.Event == sound) voice.End(seconds);
    }

    // Short enough that nobody hears the end, long enough that it does not click.
    private static void Cut(Voice? voice) => voice?.End(.005f);

    private void MakeRoom(string sound, SoundEntry entry)
    {
        var own = _voices.Count(voice => !voice.IsEnding && voice.Event == sound);
        if (own >= entry.Voices) Cut(_voices.Find(voice => !voice.IsEnding && voice.Event == sound));
        else if (_voices.Count(voice => !voice.IsEnding) >= MostVoices)
            Cut(_voices.Where(voice => !voice.IsEnding && !voice.IsLoop).MaxBy(voice => voice.Rank));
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
