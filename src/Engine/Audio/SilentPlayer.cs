using System.Numerics;

namespace Brevane.Engine.Audio;

/// <summary>Plays nothing, and remembers for a test what would have sounded.</summary>
public sealed class SilentPlayer : ISoundPlayer
{
    private const int Most = 1000;

    private readonly Queue<string> _played = new();

    public float Volume { get; set; } = 1;

    public string Surroundings { get; set; } = "";

    public float LoopVolume { get; set; } = 1;

    public bool IsTense { get; set; }

    /// <summary>The events of late, the oldest first.</summary>
    public IReadOnlyCollection<string> Played => _played;

    public HashSet<string> Banks { get; } = [];

    public void LoadBank(string bank) => Banks.Add(bank);

    public void UnloadBank(string bank) => Banks.Remove(bank);

    public void Play(string sound, Vector2? place = null)
    {
        if (_played.Count == Most) _played.Dequeue();
        _played.Enqueue(sound);
    }

    public void ListenAt(Vector2 place)
    {
    }

    public void StopAll()
    {
    }
}
