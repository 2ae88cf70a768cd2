namespace Brevane.Sound;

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
