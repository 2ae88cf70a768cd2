namespace Brevane.Engine.Audio;

/// <summary>One sound that is being played.</summary>
internal sealed class Voice
{
    private readonly QoaReader _reader = new();

    private float _left, _right, _nextLeft, _nextRight, _between, _speed;
    private float _loudness, _fade;

    public string Event { get; private set; } = "";

    public string File { get; private set; } = "";

    public int Rank { get; private set; }

    public bool IsLoop { get; private set; }

    public bool HasEnded { get; private set; }

    /// <summary>Whether it is on its way out and no longer counts.</summary>
    public bool IsEnding => _fade < 0;

    public void Start(string sound, string file, byte[] data, int rank, bool loops, float speed, (float Left, float Right) sides, float fadeIn)
    {
        (Event, File, Rank, IsLoop, HasEnded) = (sound, file, rank, loops, false);
        (_speed, _between, Sides) = (speed, 0, sides);
        (_loudness, _fade) = fadeIn > 0 ? (0, 1 / (fadeIn * Mixer.Rate)) : (1, 0);
        _reader.Open(data, loops);
        _reader.Read(out _left, out _right);
        HasEnded = !_reader.Read(out _nextLeft, out _nextRight);
    }

    public (float Left, float Right) Sides { get; private set; }

    public void End(float seconds) => _fade = -1 / MathF.Max(1, seconds * Mixer.Rate);

    /// <summary>Adds itself to samples that take turns, left and right.</summary>
    public void AddTo(Span<float> samples)
    {
        for (var i = 0; i < samples.Length && !HasEnded; i += 2)
        {
            samples[i] += (_left + (_nextLeft - _left) * _between) * Sides.Left * _loudness;
            samples[i + 1] += (_right + (_nextRight - _right) * _between) * Sides.Right * _loudness;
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
