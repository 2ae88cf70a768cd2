/*
 * Turns a tune into lines of text for a reader. Review gets the written-out notes from Score.Read,
 * then takes one player at a time, leaves drums aside and yields a sentence for each rule it finds
 * broken. Lines groups the same notes by part and player instead. Both are iterators, so nothing
 * is read until the caller walks through the result.
 */
namespace Brevane.Sound;

/// <summary>Reads a score as a teacher would: range, leaps, notes outside the scale, rubs against the chord, parallels with the bass.</summary>
static class Critic
{
    static readonly Dictionary<string, (string Low, string High)> Ranges = new()
    {
        ["flute"] = ("f4", "d6"), ["cello"] = ("c2", "a4"), ["box"] = ("g4", "d7"), ["lute"] = ("e2", "e5"),
        ["harp"] = ("c2", "g6"), ["bass"] = ("d2", "d4"), ["bell"] = ("g4", "c6"), ["strings"] = ("g3", "f5"), ["choir"] = ("c3", "a5"),
    };

    static readonly string[] Names = ["c", "c#", "d", "eb", "e", "f", "f#", "g", "ab", "a", "bb", "b"];

    /// <summary>
    /// Key 60 gives index 0 and octave 60 / 12 - 1 = 4, so c4. A negative key can give a negative
    /// index, which throws.
    /// </summary>
    public static string Name(int key) => Names[key % 12] + (key / 12 - 1);

    public static IEnumerable<string> Review(Tune tune)
    {
        var notes = Score.Read(tune);
        // The 4 is there so that Knob.Key can read a full note name; % 12 drops the octave again.
        var scale = tune.Scale.Split(' ').Select(n => Knob.Key(n + "4")!.Value % 12).ToHashSet();
        foreach (var (id, player) in tune.Players.Where(p => p.Value.Plays != "drum"))
        {
            var part = notes.Where(n => n.Player == id).OrderBy(n => n.Beat).ToList();
            if (part.Count == 0) { yield return $"{id} never plays"; continue; }
            var (low, high) = Ranges[player.Plays];
            foreach (var n in part.Where(n => n.Key < Knob.Key(low) || n.Key > Knob.Key(high)).DistinctBy(n => n.Key))
                yield return $"{id}: {Name(n.Key)} is out of reach ({n.Part})";
            foreach (var n in part.Where(n => !scale.Contains(n.Key % 12)).DistinctBy(n => (n.Key, n.Part)))
                yield return $"{id}: {Name(n.Key)} over {n.Chord} is foreign to the scale ({n.Part})";
            // The remaining rules are about melodies: a player who ever strikes two notes on one
            // beat, or who stays on one key, is done here.
            var single = part.GroupBy(n => n.Beat).All(g => g.Count() == 1);
            if (!single || part.All(n => n.Key == part[0].Key)) continue;
            // Adding 120 keeps the remainder from going negative: key 65 against chord step 4
            // gives 181 % 12 = 1, a semitone above, while 11 is a semitone below.
            foreach (var n in part.Where(n => n.Beats > 1 && n.Beat % 1 == 0 && !Chord.StepsOf(n.Chord).Contains(n.Key % 12)))
                if (Chord.StepsOf(n.Chord).Any(c => (n.Key - c + 120) % 12 is 1 or 11)) yield return $"{id}: long {Name(n.Key)} rubs against {n.Chord} ({n.Part}, bar {Bar(n)})";
            foreach (var (a, b) in part.Zip(part.Skip(1)))
                if (player.Plays is "flute" or "cello" or "strings" && b.Beat - a.Beat - a.Beats < .1 && Math.Abs(a.Key - b.Key) > 12)
                    yield return $"{id}: leap {Name(a.Key)} {Name(b.Key)} ({b.Part}, bar {Bar(b)})";
            // Melody and bass that move together in octaves or fifths lose their independence.
            var bass = notes.Where(n => tune.Players[n.Player].Plays == "bass").GroupBy(n => n.Beat).ToDictionary(g => g.Key, g => g.First().Key);
            var meets = part.Where(n => !n.Figure && bass.ContainsKey(n.Beat)).Select(n => (Note: n, Bass: bass[n.Beat])).ToList();
            // Melody 67 then 69 over bass 48 then 50 leaves 7 both times while both rise, so these
            // are parallel fifths. Pairs that cross into another part or lie more than a bar apart
            // do not count.
            foreach (var (a, b) in meets.Zip(meets.Skip(1)))
                if (a.Note.Part == b.Note.Part && b.Note.Beat - a.Note.Beat <= tune.Beats && a.Note.Key != b.Note.Key && a.Bass != b.Bass && (a.Note.Key - a.Bass) % 12 == (b.Note.Key - b.Bass) % 12
                    && (b.Note.Key - b.Bass) % 12 is 0 or 7 && Math.Sign(b.Note.Key - a.Note.Key) == Math.Sign(b.Bass - a.Bass))
                    yield return $"{id}: parallel {((b.Note.Key - b.Bass) % 12 == 0 ? "octaves" : "fifths")} with the bass at {Name(b.Note.Key)} ({b.Note.Part}, bar {Bar(b.Note)})";
        }
        // Beats count from 0 and bars from 1: with four beats to the bar, beat 7.5 lies in bar 2.
        int Bar(Note n) => (int)(n.Beat / tune.Beats) + 1;
    }

    /// <summary>The written-out melody lines, one row a part and player.</summary>
    public static IEnumerable<string> Lines(Tune tune)
    {
        foreach (var group in Score.Read(tune).Where(n => tune.Players[n.Player].Plays != "drum").GroupBy(n => (n.Part, n.Player)))
            yield return $"{group.Key.Part,-8}{group.Key.Player,-8}" + string.Join(" ", group.OrderBy(n => n.Beat).GroupBy(n => n.Beat)
                .Select(g => (g.Key % tune.Beats < .01 ? "| " : "") + string.Join("+", g.Select(n => Name(n.Key))) + (g.First().Beats == 1 ? "" : $":{g.First().Beats:0.##}")));
    }
}
