using System.Numerics;
using Brevane.Engine.Audio;

namespace Brevane.Tarnwick.Play;

/// <summary>
/// Hears a game as its player would. Beside the whole it hears each event alone, so that it can tell what stands out, and what is covered
/// by all the rest.
/// </summary>
internal sealed class Recorder : ISoundPlayer
{
    /// <summary>Samples of each side in one step of the game.</summary>
    public const int Step = Mixer.Rate / 60;

    /// <summary>Beyond it a sound is out of sight, and nobody has to make it out.</summary>
    private const float Sight = 9;

    private readonly string _folder = Path.Combine(GameHost.ContentFolder, "sound");
    private readonly Ear _whole;
    private readonly Dictionary<string, Ear> _alone = [];
    private readonly HashSet<string> _short, _banks = [];
    private Vector2 _listener;
    private int _turn;

    public Recorder()
    {
        _whole = new(_folder);
        _short = [.. SoundEntry.ReadAll(Path.Combine(_folder, "sounds.json")).Where(sound => sound.Value.Files is not null).Select(sound => sound.Key)];
    }

    /// <summary>What was heard since the last <see cref="Begin"/>.</summary>
    public Recording Recording { get; private set; } = new();

    public float Volume { get => _whole.Player.Volume; set => _whole.Player.Volume = value; }

    public string Surroundings { get => _whole.Player.Surroundings; set => _whole.Player.Surroundings = value; }

    public float LoopVolume { get => _whole.Player.LoopVolume; set => _whole.Player.LoopVolume = value; }

    public bool IsTense { get => _whole.Player.IsTense; set => _whole.Player.IsTense = value; }

    public void Begin() => Recording = new();

    /// <summary>To be called after each step of the game.</summary>
    public void Hear()
    {
        Recording.Add(_whole.Hear());
        foreach (var (sound, ear) in _alone)
            if (ear.Hear() is { IsEmpty: false } alone) Recording.Compare(sound, alone);
    }

    public void LoadBank(string bank)
    {
        _banks.Add(bank);
        foreach (var ear in Ears()) ear.Player.LoadBank(bank);
    }

    public void UnloadBank(string bank)
    {
        _banks.Remove(bank);
        foreach (var ear in Ears()) ear.Player.UnloadBank(bank);
    }

    public void Play(string sound, Vector2? place = null)
    {
        _turn++;
        _whole.Play(sound, place, _turn);
        if (!_short.Contains(sound)) return;
        if (!_alone.TryGetValue(sound, out var alone)) _alone[sound] = alone = MakeEar();
        if (alone.Play(sound, place, _turn) && (place is not { } there || Vector2.Distance(there, _listener) < Sight)) Recording.Expect(sound);
    }

    public void ListenAt(Vector2 place)
    {
        _listener = place;
        foreach (var ear in Ears()) ear.Player.ListenAt(place);
    }

    public void StopAll()
    {
        foreach (var ear in Ears()) ear.Player.StopAll();
    }

    private IEnumerable<Ear> Ears() => _alone.Values.Prepend(_whole);

    private Ear MakeEar()
    {
        var ear = new Ear(_folder, _whole.Time);
        ear.Player.ListenAt(_listener);
        foreach (var bank in _banks) ear.Player.LoadBank(bank);
        return ear;
    }

    private sealed class Ear
    {
        private readonly Mixer _mixer = new();
        private readonly Chance _chance = new();
        private readonly float[] _samples = new float[Step * 2];

        public Ear(string folder, double time = 0)
        {
            Player = new(folder, _mixer, _chance);
            while (_mixer.Time < time) _mixer.Mix(_samples);
        }

        public SoundPlayer Player { get; }

        public double Time => _mixer.Time;

        /// <summary>Whether it has begun to sound: too far away, or too soon after the last one, it does not.</summary>
        public bool Play(string sound, Vector2? place, int turn)
        {
            _chance.Begin(turn);
            Player.Play(sound, place);
            return _chance.WasAsked;
        }

        /// <summary>The samples of the next step, or none while nothing sounds.</summary>
        public ReadOnlySpan<float> Hear()
        {
            _mixer.Mix(_samples);
            return _samples.AsSpan().ContainsAnyExcept(0) ? _samples : default;
        }
    }

    /// <summary>Comes out the same for all who play the same sound.</summary>
    private sealed class Chance() : Random(0)
    {
        private Random _turn = new(0);

        public bool WasAsked { get; private set; }

        public void Begin(int turn) => (_turn, WasAsked) = (new(turn), false);

        public override int Next(int maxValue)
        {
            WasAsked = true;
            return _turn.Next(maxValue);
        }

        public override float NextSingle() => _turn.NextSingle();
    }
}
