namespace Brevane.Tarnwick.Sounds;

/// <summary>The pieces that fit a place take turns, so that no two missions in a row share one.</summary>
internal static class MissionMusic
{
    // In the order of the missions' numbers: the first that leads to a place hears the piece that belongs to it.
    private static readonly Dictionary<string, string[]> Pieces = new()
    {
        ["Castle"] = ["Chapel", "Castle", "Watch"],
        ["Garden"] = ["Moths", "Moon", "Garden"],
        ["Deep"] = ["Chapel", "Royal", "Deep"],
        ["Moon"] = ["Moths", "Moon", "Autumn"],
        ["Royal"] = ["Royal", "Chapel", "Deep"],
        ["Autumn"] = ["Moths", "Autumn", "Moon"],
    };

    public static string Of(string place, int mission) => Pieces.TryGetValue(place, out var pieces) ? pieces[mission % pieces.Length] : place;
}
