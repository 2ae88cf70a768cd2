using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brevane.Sound;

/// <summary>A piece of music as data: players, parts made of bars, and the order of the parts.</summary>
sealed class Tune
{
    public string About { get; set; } = "";
    public double Tempo { get; set; } = 90;
    public int Beats { get; set; } = 4;
    public string Scale { get; set; } = "c d e f g a b";
    public bool Loop { get; set; } = true;
    public double Loudness { get; set; } = -20;
    /// <summary>Whether it is listened to without anything else, so that its highest tones are worth their room, too.</summary>
    public bool Fine { get; set; }
    /// <summary>Loudness of those who play in danger only. They get a loop of their own, bar for bar with the others.</summary>
    public double Danger { get; set; } = -26;
    public double Room { get; set; } = 1.5;
    public Dictionary<string, Player> Players { get; set; } = [];
    public Dictionary<string, Dictionary<string, string>> Parts { get; set; } = [];
    public string Form { get; set; } = "";

    public sealed class Player
    {
        public string Plays { get; set; } = "";
        public double Gain { get; set; }
        public double Pan { get; set; }
        public double Room { get; set; } = -14;
        /// <summary>Lowest note of chord figures.</summary>
        public string Low { get; set; } = "c4";
        /// <summary>What it plays in every part that has nothing else for it.</summary>
        public string Usually { get; set; } = "";
        /// <summary>Joins the others in danger only.</summary>
        public bool InDanger { get; set; }
    }

    public sealed record Note(string Player, int Key, double Beat, double Beats, double Loud, string Chord, string Part, bool Figure);

    public static readonly JsonSerializerOptions Json = new()
    {
        PropertyNameCaseInsensitive = true, ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public double TotalBeats => Form.Split(' ', StringSplitOptions.RemoveEmptyEntries).Sum(part => Bars(Parts[part]["chords"]).Length) * (double)Beats;

    static string[] Bars(string text) => text.Split('|', StringSplitOptions.TrimEntries);

    /// <summary>
    /// Every note of the piece. A bar is shared out evenly among its words. "d5" is a note, "3" the third chord note from the player's
    /// lowest, "0" the bass, "=" the whole chord, "1+3" two at once, "-" holds on, "." rests; "!" after a word is louder, "?" softer.
    /// A pattern shorter than its part is repeated; "(-4)" before it makes it 4 dB softer.
    /// </summary>
    public List<Note> Notes()
    {
        var notes = new List<Note>();
        var start = 0.0;
        foreach (var name in Form.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var part = Parts[name];
            var chords = Bars(part["chords"]).Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
            foreach (var (player, written) in part.Where(p => p.Key != "chords").Concat(Usual(part)))
            {
                var text = written;
                var level = 1.0;
                if (text.StartsWith('(')) (level, text) = (Dsp.Gain(Knob.Number(text[1..text.IndexOf(')')])), text[(text.IndexOf(')') + 1)..]);
                var bars = Bars(text);
                for (var bar = 0; bar < chords.Length; bar++)
                {
                    var words = bars[bar % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
                    for (var i = 0; i < words.Length; i++)
                    {
                        if (words[i] is "." or "-") continue;
                        var hold = 1;
                        while (i + hold < words.Length && words[i + hold] == "-") hold++;
                        double at = i * Beats / (double)words.Length, length = hold * Beats / (double)words.Length;
                        // A note held over the bar line goes on where the next bars begin with "-".
                        for (var next = bar + 1; i + hold == words.Length && next < chords.Length; next++)
                        {
                            var more = bars[next % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
                            var tied = more.TakeWhile(w => w == "-").Count();
                            length += tied * Beats / (double)more.Length;
                            if (tied < more.Length) break;
                        }
                        var chord = chords[bar][Math.Min(chords[bar].Length - 1, (int)(at / Beats * chords[bar].Length + 1e-6))];
                        var accent = at == 0 ? 1 : at % 1 == 0 ? .9 : .8;
                        var word = words[i];
                        if (word.EndsWith('!')) (accent, word) = (accent * 1.3, word[..^1]);
                        if (word.EndsWith('?')) (accent, word) = (accent * .65, word[..^1]);
                        foreach (var key in Keys(word, chord, Players[player]))
                            notes.Add(new(player, key, start + bar * Beats + at, length, accent * level, chord, name, Knob.Key(word) == null));
                    }
                }
            }
            start += chords.Length * Beats;
        }
        return notes;
    }

    IEnumerable<KeyValuePair<string, string>> Usual(Dictionary<string, string> part) =>
        Players.Where(p => p.Value.Usually != "" && !part.ContainsKey(p.Key)).Select(p => KeyValuePair.Create(p.Key, p.Value.Usually));

    static IEnumerable<int> Keys(string word, string chord, Player player)
    {
        if (player.Plays == "drum") return word.Select(stroke => (int)stroke);
        var low = Knob.Key(player.Low)!.Value;
        var tones = Enumerable.Range(low, 40).Where(key => Chord(chord).Contains(key % 12)).ToArray();
        return word == "=" ? tones.Take(Chord(chord).Length > 3 ? 4 : 3) : word.Split('+').Select(one =>
            Knob.Key(one) ?? (one == "0" ? Enumerable.Range(low, 12).First(key => key % 12 == Root(chord, true)) : tones[int.Parse(one) - 1]));
    }

    static int Root(string chord, bool bass)
    {
        if (bass && chord.Contains('/')) chord = chord[(chord.IndexOf('/') + 1)..];
        var sign = chord.Length > 1 && chord[1] is '#' or 'b' ? chord[1].ToString() : "";
        return Knob.Key(char.ToLower(chord[0]) + sign + "4")!.Value % 12;
    }

    /// <summary>Pitch classes of "Dm7", "C/E", "Asus4" and the like.</summary>
    public static int[] Chord(string chord)
    {
        var root = Root(chord, false);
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

    /// <summary>Plays the piece. A loop carries what still sounds at its end over to its beginning.</summary>
    /// <param name="inDanger">only those who join in danger, or only the others</param>
    public float[][] Render(string name, bool inDanger = false)
    {
        var players = Players.Where(player => player.Value.InDanger == inDanger).ToArray();
        var beat = 60 / Tempo;
        var length = (int)Math.Round(TotalBeats * beat * Dsp.Rate);
        var total = length + Dsp.Samples(4200);
        var notes = Notes();
        var tracks = new float[players.Length][][];
        Parallel.For(0, tracks.Length, new() { MaxDegreeOfParallelism = 4 }, i =>
        {
            var (id, player) = players[i];
            tracks[i] = Track(player, [.. notes.Where(n => n.Player == id).OrderBy(n => n.Beat)], beat, total, new(Rng.Seed(name + id)));
        });

        float[][] mix = [new float[total], new float[total]], far = [new float[total], new float[total]];
        for (var t = 0; t < tracks.Length; t++)
        {
            var player = players[t].Value;
            var sent = Dsp.Gain(player.Room);
            double level = Dsp.Gain(player.Gain) * 1.414, angle = (player.Pan + 1) * Math.PI / 4;
            float[] sides = [(float)(Math.Cos(angle) * level), (float)(Math.Sin(angle) * level)];
            for (var side = 0; side < 2; side++)
            {
                var track = tracks[t][Math.Min(side, tracks[t].Length - 1)];
                for (var i = 0; i < total; i++)
                {
                    var x = track[i] * sides[side];
                    mix[side][i] += x;
                    far[side][i] += x * sent;
                }
            }
        }
        var room = new Room(Room, 1.9, .7);
        Svf airL = new(), airR = new();
        airL.Set(4500, .6);
        airR.Set(4500, .6);
        static float Open(ref Svf air, float x) => (float)(x + air.High(x) * .9); // the last polish: more light on top
        for (var i = 0; i < total; i++)
        {
            room.Run(far[0][i], far[1][i], out var l, out var r);
            mix[0][i] = Open(ref airL, mix[0][i] + l);
            mix[1][i] = Open(ref airR, mix[1][i] + r);
        }
        if (!Loop) return mix;
        foreach (var side in mix) for (var i = length; i < total; i++) side[i - length] += side[i];
        return [mix[0][..length], mix[1][..length]];
    }

    float[][] Track(Player player, Note[] notes, double beat, int total, Rng rng)
    {
        float[][] track = player.Plays is "strings" or "choir" ? [new float[total], new float[total]] : [new float[total]];   // only a section is wide
        var played = new Dictionary<(int Key, double Beats, double Force, bool Tied, int Take), float[][]>();
        var middle = notes.Length == 0 ? 0 : notes.Average(n => n.Key);
        var (last, turn) = (0.0, 0);
        foreach (var note in notes)
        {
            // Nobody plays like a clock: phrases of four bars swell and sink, high notes lean forward, every hand is a little late or early.
            var slip = player.Plays is "strings" or "choir" ? 0 : rng.Gauss() * .0045;
            var phrase = .94 + .12 * Math.Sin(Math.PI * (note.Beat / Beats % 4) / 4);
            var lean = player.Plays == "drum" ? 1 : 1 + .009 * Math.Clamp(note.Key - middle, -12, 12);
            var loud = Math.Clamp(note.Loud * phrase * lean * rng.Spread(.07) * .78, .05, 1.1);
            var tied = Math.Abs(note.Beat - last) < .01;
            last = note.Beat + note.Beats;
            // What comes again and again is played three times and then in turn: nobody hears it, and it spares a third of the work.
            var force = Math.Max(1, Math.Round(loud * 8)) / 8;
            var strike = (note.Key, note.Beats, force, tied, turn++ % 3);
            if (!played.TryGetValue(strike, out var sound))
                played[strike] = sound = Brevane.Sound.Players.Play(player.Plays, note.Key, note.Beats * beat, force, tied, ref rng);
            var share = (float)(loud / force);
            var at = Math.Max(0, (int)((note.Beat * beat + slip) * Dsp.Rate));
            for (var side = 0; side < track.Length; side++)
                for (var i = 0; i < sound[side].Length && at + i < total; i++) track[side][at + i] += sound[side][i] * share;
        }
        foreach (var side in track) Brevane.Sound.Players.Body(player.Plays, side);
        return track;
    }
}
