namespace Brevane.Balance;

/// <summary>Enemies of one class that come together.</summary>
/// <param name="Strength">From 1 to 3.</param>
internal sealed record Group(int Count, string Class, int Strength)
{
    public string StrengthName => Strength switch { 1 => "Weak", 2 => "Average", _ => "Strong" };
}

/// <param name="Parties">The waves of each fight.</param>
internal sealed record Floor(int Rooms, bool HasSideRooms, bool IsBoss, Group[][][] Parties)
{
    private static readonly Dictionary<char, string> Classes = new()
    {
        ['X'] = "Tutorial", ['U'] = "Usual", ['T'] = "Tank", ['H'] = "Charger", ['C'] = "Caster", ['R'] = "Ranger", ['M'] = "MiniBoss", ['B'] = "Boss",
        ['L'] = "SlimeRedBoss", ['S'] = "SlimeBig", ['Z'] = "SlimeBigRed", ['I'] = "BlackImpBoss", ['A'] = "AvatarBoss",
    };

    /// <summary>
    /// The fights of a floor, in tenths of its size, for its first, second and third kind: a vanguard, a crowd, those in front of others, a trickle,
    /// all together.
    /// </summary>
    private static readonly string[] Shapes = ["a4/a4+b2/a3", "a5/a4+b4", "b3/a3+c3/b2+a2", "a3/b3/a2+c3/a3", "a3+c2/b3+a3/a2+c2"];

    public int Fights => IsBoss ? 1 : Rooms - 2;

    public IEnumerable<Group> Groups => Parties.SelectMany(party => party).SelectMany(wave => wave);

    /// <summary>Reads the floors of a mission, as <see cref="Campaign"/> writes them.</summary>
    public static Floor[] Parse(string text) => [.. text.Split('|').Select(ParseOne)];

    private static Floor ParseOne(string text)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var isBoss = parts[0] == "boss";
        var rooms = isBoss ? 3 : int.Parse(parts[0].TrimEnd('-'));
        return new(rooms, !isBoss && !parts[0].EndsWith('-'), isBoss, [.. ParseFights(parts[1], rooms - 2)]);
    }

    private static IEnumerable<Group[][]> ParseFights(string text, int fights) => text.Split('*') is [var kinds, var size]
        ? Shapes.Take(fights).Select(shape => Compose(shape, kinds.Split('+'), int.Parse(size)))
        : text.Split(',').Select(fight => WavesOf(fight, Read));

    private static Group[][] WavesOf(string fight, Func<string, Group> read) =>
        [.. fight.Split('/').Select(wave => wave.Split('+').Select(read).ToArray())];

    private static Group Read(string text) => new(text[0] - '0', Classes[text[1]], text[2] - '0');

    private static Group[][] Compose(string shape, string[] kinds, int size) => WavesOf(shape, part =>
    {
        var kind = kinds[Math.Min(part[0] - 'a', kinds.Length - 1)];
        var share = (part[1] - '0') / 10.0;
        var worth = kind[0] == 'T' ? 1.6 : 1;   // of a tank in others
        return new(Math.Max(1, (int)Math.Round(size * share / worth)), Classes[kind[0]], kind[1] - '0');
    });
}

/// <param name="Difficulty">From 0 to 2.</param>
/// <param name="Text">Its floors, as <see cref="Campaign"/> writes them.</param>
internal sealed record Mission(int Index, int Act, string Place, int Difficulty, string Text)
{
    private static readonly string[] Difficulties = ["Easy", "Middle", "Hard"];

    public Floor[] Floors { get; } = Floor.Parse(Text);

    public bool HasBoss => Floors.Any(floor => floor.IsBoss);

    public int Fights => Floors.Sum(floor => floor.Fights);

    public string DifficultyName => Difficulties[Difficulty];

    /// <summary>How strong the weakest groups are.</summary>
    public int Step => 3 * (Act - 1) + Difficulty;

    public static Mission Parse(int index, string line)
    {
        var parts = line.Split(' ', 4, StringSplitOptions.RemoveEmptyEntries);
        return new(index, int.Parse(parts[0]), parts[1], Array.IndexOf(Difficulties, parts[2]), parts[3]);
    }
}
