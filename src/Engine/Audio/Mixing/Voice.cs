namespace Brevane.Engine.Audio;

/// <summary>What a voice is to the whole: a sound that ends, a loop, or a loop that is heard in danger only.</summary>
internal enum Part
{
    Once, Loop, Danger,
}

/// <summary>One sound that is being played.</summary>
internal sealed class Voice
{
    private readonly QoaReader _reader = new();

    private float _left, _right, _nextLeft, _nextRight, _between, _speed;
    private float _loudness, _fade;

    public string Event { get; private set; } = "";

    public string File { get; private set; } = "";

    public int Rank { get; private set; }

    public Part Part { get; private set; }

    /// <summary>By how much loops give way to it.</summary>
    public float Hush { get; private set; }

    public bool HasEnded { get; private set; }

    /// <summary>Whether it is on its way out and no longer counts.</summary>
    public bool IsEnding => _fade < 0;

    public void Start(string sound, string file, byte[] data, SoundEntry entry, Part part, float speed, (float Left, float Right) sides)
    {
        (Event, File, Rank, Hush, Part, HasEnded) = (sound, file, entry.Rank, entry.Hush, part, false);
        (_speed, _between, Sides) = (speed, 0, sides);
        (_loudness, _fade) = part != Part.Once && entry.Fade > 0 ? (0, 1 / (entry.Fade * Mixer.Rate)) : (1, 0);
        _reader.Open(data, loops: part != Part.Once);
        _reader.Read(out _left, out _right);
        HasEnded = !_reader.Read(out _nextLeft, out _nextRight);
    }

    public (float Left, float Right) Sides { get; private set; }

    public void End(float seconds) => _fade = -1 / MathF.Max(1, seconds * Mixer.Rate);

    /// <summary>Adds itself to samples that take turns, left and right, at a level that moves from one end of them to the other.</summary>
    public void AddTo(Span<float> samples, float from, float to)
    {
        var step = (to - from) / samples.Length * 2;
        for (var i = 0; i < samples.Length && !HasEnded; i += 2, from += step)
        {
            samples[i] += (_left + (_nextLeft - _left) * _between) * Sides.Left * _loudness * from;
            samples[i + 1] += (_right + (_nextRight - _right) * _between) * Sides.Right * _loudness * from;
            Fade();
            GoOn();
        }
    }

    private void Fade()
    {
        if (_fade == 0) return;
        _loudness = Math.Clamp(_loudness + _fade, 0, 1);
        if (_loudness == 0) HasEnded = true;
        if (_loudness == 1) _fade = 0;
    }

    private void GoOn()
    {
        for (_between += _speed; _between >= 1; _between--)
        {
            (_left, _right) = (_nextLeft, _nextRight);
            if (!_reader.Read(out _nextLeft, out _nextRight)) HasEnded = true;
        }
    }
}
