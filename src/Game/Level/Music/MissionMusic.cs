namespace Brevane.Tarnwick.Sounds;

/// <summary>The pieces that fit a place take turns, so that no two runs in a row share one.</summary>
internal static class MissionMusic
{
    // The first is the place's own.
    private static readonly Dictionary<string, string[]> Pieces = new()
    {
        ["Castle"] = ["Castle", "Watch", "Chapel"],
        ["Garden"] = ["Garden", "Moths", "Moon"],
        ["Deep"] = ["Deep", "Chapel", "Royal"],
        ["Moon"] = ["Moon", "Autumn", "Moths"],
        ["Royal"] = ["Royal", "Chapel", "Deep"],
        ["Autumn"] = ["Autumn", "Moths", "Moon"],
    };

    /// <param name="visits">How often the player was there before.</param>
    public static string Of(string place, int visits) => Pieces.TryGetValue(place, out var pieces) ? pieces[visits % pieces.Length] : place;
}
