namespace Brevane.Sound;

/// <param name="Beat">When it begins, in beats from the start of the piece.</param>
/// <param name="Figure">Whether it was written as a place in the chord, not by its name.</param>
sealed record Note(string Player, int Key, double Beat, double Beats, double Loud, string Chord, string Part, bool Figure);

/// <summary>
/// Reads what the players of a tune do. A bar is shared out evenly among its words. "d5" is a note, "3" the third chord note from the player's
/// lowest, "0" the bass, "=" the whole chord, "1+3" two at once, "-" holds on, "." rests; "!" after a word is louder, "?" softer.
/// A pattern shorter than its part is repeated; "(-4)" before it makes it 4 dB softer.
/// </summary>
static class Score
{
    public static List<Note> Read(Tune tune)
    {
        var notes = new List<Note>();
        var start = 0.0;
        foreach (var name in tune.Order)
        {
            var part = tune.Parts[name];
            var chords = Tune.Bars(part[Tune.Chords]);
            foreach (var (player, line) in part.Where(line => line.Key != Tune.Chords).Concat(UsualLines(tune, part)))
                notes.AddRange(ReadLine(tune, name, player, line, chords, start));
            start += chords.Length * tune.Beats;
        }
        return notes;
    }

    static IEnumerable<KeyValuePair<string, string>> UsualLines(Tune tune, Dictionary<string, string> part) =>
        tune.Players.Where(player => player.Value.Usually != "" && !part.ContainsKey(player.Key))
            .Select(player => KeyValuePair.Create(player.Key, player.Value.Usually));

    static IEnumerable<Note> ReadLine(Tune tune, string part, string player, string line, string[][] chords, double start)
    {
        var level = 1.0;
        if (line.StartsWith('(')) (level, line) = (Dsp.Gain(Knob.Number(line[1..line.IndexOf(')')])), line[(line.IndexOf(')') + 1)..]);
        var bars = Tune.Bars(line);
        for (var bar = 0; bar < chords.Length; bar++)
        {
            var words = bars[bar % bars.Length];
            for (var place = 0; place < words.Length; place++)
            {
                if (words[place] is "." or "-") continue;
                var at = place * tune.Beats / (double)words.Length;
                var length = LengthOf(bars, bar, place, chords.Length, tune.Beats);
                var chord = chords[bar][Math.Min(chords[bar].Length - 1, (int)(at / tune.Beats * chords[bar].Length + 1e-6))];
                var accent = at == 0 ? 1 : at % 1 == 0 ? .9 : .8;
                var word = words[place];
                if (word.EndsWith('!')) (accent, word) = (accent * 1.3, word[..^1]);
                if (word.EndsWith('?')) (accent, word) = (accent * .65, word[..^1]);
                foreach (var key in KeysOf(word, chord, tune.Players[player]))
                    yield return new(player, key, start + bar * tune.Beats + at, length, accent * level, chord, part, Knob.Key(word) == null);
            }
        }
    }

    /// <summary>In beats. A note held over the bar line goes on where the next bars begin with "-".</summary>
    static double LengthOf(string[][] bars, int bar, int place, int count, int beats)
    {
        var length = 0.0;
        var begin = place;
        for (var next = bar; next < count; next++, begin = 0)
        {
            var words = bars[next % bars.Length];
            var end = next == bar ? place + 1 : 0;
            while (end < words.Length && words[end] == "-") end++;
            length += (end - begin) * beats / (double)words.Length;
            if (end < words.Length) break;
        }
        return length;
    }

    static IEnumerable<int> KeysOf(string word, string chord, Tune.Player player)
    {
        if (player.Plays == "drum") return word.Select(stroke => (int)stroke);
        var low = Knob.Key(player.Low)!.Value;
        var steps = Chord.StepsOf(chord);
        var tones = Enumerable.Range(low, 40).Where(key => steps.Contains(key % 12)).ToArray();
        return word == "=" ? tones.Take(steps.Length > 3 ? 4 : 3) : word.Split('+').Select(one =>
            Knob.Key(one) ?? (one == "0" ? Enumerable.Range(low, 12).First(key => key % 12 == Chord.BassOf(chord)) : tones[int.Parse(one) - 1]));
    }
}
