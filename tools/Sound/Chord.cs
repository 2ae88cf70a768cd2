namespace Brevane.Sound;

/// <summary>Reads chords such as "Dm7", "C/E" and "Asus4". A pitch class counts from c, 0 to 11.</summary>
static class Chord
{
    /// <summary>The pitch classes that belong to it.</summary>
    public static int[] StepsOf(string chord)
    {
        var root = RootOf(chord);
        var kind = chord.Split('/')[0][(chord.Length > 1 && chord[1] is '#' or 'b' ? 2 : 1)..];
        int[] steps = kind switch
        {
            "" => [0, 4, 7],
            "m" => [0, 3, 7],
            "5" => [0, 7],
            "7" => [0, 4, 7, 10],
            "m7" => [0, 3, 7, 10],
            "maj7" => [0, 4, 7, 11],
            "sus4" => [0, 5, 7],
            "sus2" => [0, 2, 7],
            "add9" => [0, 2, 4, 7],
            "madd9" => [0, 2, 3, 7],
            "6" => [0, 4, 7, 9],
            "m6" => [0, 3, 7, 9],
            "7sus4" => [0, 5, 7, 10],
            "dim" => [0, 3, 6],
            _ => throw new FormatException($"Unknown chord \"{chord}\"."),
        };
        return [.. steps.Select(s => (root + s) % 12)];
    }

    /// <summary>The pitch class of the lowest note: the one behind the stroke, or else the root.</summary>
    public static int BassOf(string chord) => RootOf(chord[(chord.IndexOf('/') + 1)..]);

    static int RootOf(string chord)
    {
        var sign = chord.Length > 1 && chord[1] is '#' or 'b' ? chord[1].ToString() : "";
        return Knob.Key(char.ToLower(chord[0]) + sign + "4")!.Value % 12;
    }
}
