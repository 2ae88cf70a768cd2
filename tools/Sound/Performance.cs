namespace Brevane.Sound;

/// <summary>Plays a tune: each player by himself, then all of them in one room.</summary>
/// <param name="name">Two pieces of another name are played a little differently.</param>
/// <param name="inDanger">Only those who join in danger, or only the others.</param>
sealed class Performance(Tune tune, string name, bool inDanger)
{
    const double Tail = 4200;   // ms in which the last notes die away

    readonly KeyValuePair<string, Tune.Player>[] _players = [.. tune.Players.Where(player => player.Value.InDanger == inDanger)];
    readonly double _beat = 60 / tune.Tempo;
    readonly int _length = (int)Math.Round(tune.TotalBeats * (60 / tune.Tempo) * Dsp.Rate / 4) * 4;   // it is kept at half and quarter rate, too

    int Total => _length + Dsp.Samples(Tail);

    /// <summary>A loop carries what still sounds at its end over to its beginning.</summary>
    public float[][] Play()
    {
        var tracks = PlayAll();
        float[][] mix = [new float[Total], new float[Total]], far = [new float[Total], new float[Total]];
        for (var index = 0; index < tracks.Length; index++) Mix(tracks[index], _players[index].Value, mix, far);
        AddRoom(mix, far);
        if (!tune.Loop) return mix;
        foreach (var side in mix)
            for (var i = _length; i < side.Length; i++) side[i - _length] += side[i];
        return [mix[0][.._length], mix[1][.._length]];
    }

    float[][][] PlayAll()
    {
        var notes = Score.Read(tune);
        var tracks = new float[_players.Length][][];
        Parallel.For(0, tracks.Length, new() { MaxDegreeOfParallelism = 4 }, index =>
        {
            var (id, player) = _players[index];
            tracks[index] = PlayTrack(player, [.. notes.Where(note => note.Player == id).OrderBy(note => note.Beat)], new(Rng.Seed(name + id)));
        });
        return tracks;
    }

    float[][] PlayTrack(Tune.Player player, Note[] notes, Rng rng)
    {
        var isSection = player.Plays is "strings" or "choir";
        float[][] track = isSection ? [new float[Total], new float[Total]] : [new float[Total]];   // only a section is wide
        var played = new Dictionary<(int Key, double Beats, double Force, bool Tied, int Take), float[][]>();
        var middle = notes.Length == 0 ? 0 : notes.Average(note => note.Key);
        var (last, turn) = (0.0, 0);
        foreach (var note in notes)
        {
            // Nobody plays like a clock: phrases of four bars swell and sink, high notes lean forward, every hand is a little late or early.
            var slip = isSection ? 0 : rng.Gauss() * .0045;
            var phrase = .94 + .12 * Math.Sin(Math.PI * (note.Beat / tune.Beats % 4) / 4);
            var lean = player.Plays == "drum" ? 1 : 1 + .009 * Math.Clamp(note.Key - middle, -12, 12);
            var loud = Math.Clamp(note.Loud * phrase * lean * rng.Spread(.07) * .78, .05, 1.1);
            var tied = Math.Abs(note.Beat - last) < .01;
            last = note.Beat + note.Beats;
            // What comes again and again is played three times and then in turn: nobody hears it, and it spares a third of the work.
            var force = Math.Max(1, Math.Round(loud * 8)) / 8;
            var strike = (note.Key, note.Beats, force, tied, turn++ % 3);
            if (!played.TryGetValue(strike, out var sound))
                played[strike] = sound = Ensemble.Play(player.Plays, note.Key, note.Beats * _beat, force, tied, ref rng);
            Add(track, sound, Math.Max(0, (int)((note.Beat * _beat + slip) * Dsp.Rate)), (float)(loud / force));
        }
        foreach (var side in track) Ensemble.Body(player.Plays, side);
        return track;
    }

    static void Add(float[][] track, float[][] sound, int at, float share)
    {
        for (var side = 0; side < track.Length; side++)
            for (var i = 0; i < sound[side].Length && at + i < track[side].Length; i++) track[side][at + i] += sound[side][i] * share;
    }

    /// <param name="far">What reaches the walls of the room.</param>
    static void Mix(float[][] track, Tune.Player player, float[][] mix, float[][] far)
    {
        var sent = Dsp.Gain(player.Room);
        double level = Dsp.Gain(player.Gain) * 1.414, angle = (player.Pan + 1) * Math.PI / 4;
        float[] sides = [(float)(Math.Cos(angle) * level), (float)(Math.Sin(angle) * level)];
        for (var side = 0; side < 2; side++)
        {
            var from = track[Math.Min(side, track.Length - 1)];
            for (var i = 0; i < from.Length; i++)
            {
                var x = from[i] * sides[side];
                mix[side][i] += x;
                far[side][i] += x * sent;
            }
        }
    }

    void AddRoom(float[][] mix, float[][] far)
    {
        var room = new Room(tune.Room, 1.9, .7);
        Svf airL = new(), airR = new();
        airL.Set(4500, .6);
        airR.Set(4500, .6);
        for (var i = 0; i < mix[0].Length; i++)
        {
            room.Run(far[0][i], far[1][i], out var left, out var right);
            mix[0][i] = Open(ref airL, mix[0][i] + left);
            mix[1][i] = Open(ref airR, mix[1][i] + right);
        }

        static float Open(ref Svf air, float x) => (float)(x + air.High(x) * .9);   // the last polish: more light on top
    }
}
