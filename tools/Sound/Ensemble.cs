/*
 * Turns one note into finished samples. Play converts the key to a frequency and hands it to the
 * player's own method, which builds the raw sound from Bodies, from layers or from its own
 * oscillators, shapes it with the filters here and ends in Scale. The result is one channel, or
 * two for strings and choir. Sections come out without their common resonance; the caller adds it
 * with Body, one channel of the track at a time. The one rng goes through everything by ref, so
 * the order of draws is part of the sound.
 */
namespace Brevane.Sound;

/// <summary>The small ensemble: plays one note at a time, in stereo where the instrument is wide.</summary>
static class Ensemble
{
    /// <param name="key">note number, middle c is 60; for drums the letter of the stroke</param>
    /// <param name="loud">0 to 1</param>
    /// <param name="tied">the note before runs into this one</param>
    public static float[][] Play(string player, int key, double seconds, double loud, bool tied, ref Rng rng)
    {
        // Key 69 is 440 Hz and 12 keys double it, so 60 gives 261.6 Hz. For drums the key is a
        // character code and this value goes unused.
        var hz = 440 * Math.Pow(2, (key - 69) / 12.0);
        return player switch
        {
            "lute" => [Lute(hz, seconds, loud, ref rng)],
            "harp" => [Harp(hz, seconds, loud, ref rng)],
            "bass" => [Bass(hz, seconds, loud, ref rng)],
            "box" => [Box(hz, loud, ref rng)],
            "bell" => [Bell(hz, loud, ref rng)],
            "flute" => [Flute(hz, seconds, loud, tied, ref rng)],
            "cello" => [Cello(hz, seconds, loud, ref rng)],
            "strings" => Section(hz, seconds, loud, false, ref rng),
            "choir" => Section(hz, seconds, loud, true, ref rng),
            "drum" => [Drum((char)key, loud, ref rng)],
            _ => throw new FormatException($"No player is called \"{player}\"."),
        };
    }

    /// <summary>
    /// This and the two filters below overwrite the array and start with an empty memory, so each
    /// call must get a whole sound, not a piece of one.
    /// </summary>
    static void Low(float[] x, double hz, double q = .7)
    {
        var f = new Svf();
        f.Set(hz, q);
        for (var i = 0; i < x.Length; i++) x[i] = (float)f.Low(x[i]);
    }

    static void High(float[] x, double hz)
    {
        var f = new Svf();
        f.Set(hz, .7);
        for (var i = 0; i < x.Length; i++) x[i] = (float)f.High(x[i]);
    }

    /// <summary>
    /// The filter, which raises or lowers the region around hz by db; the instrument of the same
    /// name is the overload that takes loudness and rng.
    /// </summary>
    static void Bell(float[] x, double hz, double q, double db)
    {
        var f = new Svf();
        f.Set(hz, q);
        var gain = Dsp.Gain(db);
        for (var i = 0; i < x.Length; i++) x[i] = (float)f.Bell(x[i], gain);
    }

    /// <summary>The short scrape of a finger leaving the string.</summary>
    static void Nail(float[] x, double gain, ref Rng rng)
    {
        var f = new Svf();
        f.Set(4200, .6);
        // Over at most 700 samples, some 16 ms, noise rises for 90 samples and then falls by a
        // factor of e every 130.
        for (int i = 0, n = Math.Min(x.Length, 700); i < n; i++)
            x[i] += (float)(f.High(rng.Bipolar()) * gain * (i < 90 ? i / 90.0 : Math.Exp((90 - i) / 130.0)));
    }

    /// <summary>The finger or the next note stops the string.</summary>
    static float[] Stop(float[] x, double seconds, double releaseMs)
    {
        // For one second and a release of 160 ms the fade runs from sample 44100 to 51156, where
        // the sound is cut. A sound that ends by then is returned as it is, without a fade.
        int at = Dsp.Samples(seconds * 1000), n = Dsp.Samples(releaseMs);
        if (at + n >= x.Length) return x;
        for (var i = 0; i < n; i++) x[at + i] *= Dsp.Smooth(1 - (i + .5) / n);
        return x[..(at + n)];
    }

    static float[] Lute(double hz, double seconds, double loud, ref Rng rng)
    {
        // Higher strings die sooner: 880 Hz gets half the decay of 220 Hz.
        var decay = 3000 * Math.Pow(220 / hz, .5);
        var pick = .17 + .07 * rng.Next();
        var x = Bodies.Pluck(hz * .9995, decay, .34 + .26 * loud, pick, seconds * 1000 + 220, ref rng);
        // The second string of the pair is .16 percent higher, which at 220 Hz beats about once in
        // three seconds. It is added 40 samples late, so the two attacks do not merge into one.
        var twin = Bodies.Pluck(hz * 1.0011, decay * .9, .3 + .26 * loud, pick + .03, seconds * 1000 + 220, ref rng);
        for (int i = 0, late = 40; i + late < x.Length && i < twin.Length; i++) x[i + late] += twin[i] * .7f;
        Bell(x, 112, 2.2, 4);
        Bell(x, 215, 2.5, 5);
        Bell(x, 430, 2, 2.5);
        Low(x, 3600 + 7000 * loud, .55);
        Nail(x, .05 * loud, ref rng);
        High(x, 75);
        return Scale(Stop(x, seconds, 220), loud * .8);
    }

    static float[] Harp(double hz, double seconds, double loud, ref Rng rng)
    {
        // A harp string rings for at least 1.6 seconds however short the note is; Stop below must
        // use the same minimum.
        var x = Bodies.Pluck(hz, 3800 * Math.Pow(260 / hz, .55), .16 + .2 * loud, .4, Math.Max(seconds, 1.6) * 1000 + 500, ref rng);
        Bell(x, 180, 1.5, 3);
        Low(x, 3000 + 5000 * loud + hz, .55);
        Nail(x, .03 * loud, ref rng);
        return Scale(Stop(x, Math.Max(seconds, 1.6), 500), loud * .95);
    }

    static float[] Bass(double hz, double seconds, double loud, ref Rng rng)
    {
        var x = Bodies.Pluck(hz, 2100, .12 + .16 * loud, .3, seconds * 1000 + 160, ref rng);
        Bell(x, 95, 1.2, 3);
        Low(x, 900 + 1300 * loud, .6);
        return Scale(Stop(x, seconds, 160), loud * 1.15);
    }

    static float[] Box(double hz, double loud, ref Rng rng)
    {
        // Takes no length: a struck tine rings out by itself, and so does the bell below.
        var x = Bodies.Hit("tine", hz, 2300 * Math.Pow(700 / hz, .5), .95 + .3 * loud, 0, ref rng);
        var click = Bodies.Hit("wood", 620, 45, .6, 0, ref rng);
        for (var i = 0; i < click.Length && i < x.Length; i++) x[i] += click[i] * .05f;
        Low(x, 11000);
        return Scale(x, loud * .32);
    }

    static float[] Bell(double hz, double loud, ref Rng rng)
    {
        var x = Bodies.Hit("bell", hz, 3600, .45 + .25 * loud, 0, ref rng);
        Low(x, 8000);
        return Scale(x, loud * .2);
    }

    static float[] Flute(double hz, double seconds, double loud, bool tied, ref Rng rng)
    {
        var tongue = tied ? .16 : .5;
        // Blowing stops 15 ms before the written end, and the array runs 140 ms past it to hold
        // the fading tone.
        int n = Dsp.Samples(seconds * 1000 + 140), end = Dsp.Samples(seconds * 1000 - 15);
        var x = new float[n];
        double phase = 0, sway = rng.Next(), level = 0, wander = 0;
        var breath = new Svf();
        breath.Set(hz * 2, 1.6);
        for (var i = 0; i < n; i++)
        {
            var t = i / (double)Dsp.Rate;
            var open = i < end ? 1 : 0;
            // The level moves a fixed share of the way each sample: it opens with a time constant
            // of about 21 ms and closes with one of about 28.
            level += (open - level) * (open == 1 ? .0011 : .0008);
            wander += (rng.Bipolar() - wander) * .0004;
            // Vibrato is absent for the first .22 seconds and full at .62, so short notes stay
            // straight.
            var depth = Math.Clamp((t - .22) / .4, 0, 1);
            sway += (4.7 + wander * 8) / Dsp.Rate;
            var vib = Math.Sin(2 * Math.PI * sway) * depth;
            // Pitch changes go into the step and not into the phase, so the wave has no jumps. A
            // tongued note starts 1.2 percent flat, about 21 cents, and recovers with a time
            // constant of 18 ms; a tied one starts only about 7 cents flat.
            phase += hz * (1 + .0042 * vib + .003 * wander - .024 * tongue * Math.Exp(-t / .018)) / Dsp.Rate;
            var p = 2 * Math.PI * phase;
            var edge = level * (.7 + .3 * loud);
            // The second and third partials grow with the level, so louder playing is also
            // brighter.
            var body = Math.Sin(p) + .3 * edge * Math.Sin(2 * p + .4) + .13 * edge * edge * Math.Sin(3 * p) + .03 * Math.Sin(4 * p);
            var white = rng.Bipolar();
            var air = breath.Band(white) * (.07 + tongue * Math.Exp(-t / .028)) + white * .005;
            x[i] = (float)((body * (1 + .09 * vib) + air) * level);
        }
        // The level only approaches 0, so the fade is needed to end without a click.
        Dsp.FadeEnds(x, 4, 40);
        return Scale(x, loud * .3);
    }

    static float[] Cello(double hz, double seconds, double loud, ref Rng rng)
    {
        int n = Dsp.Samples(seconds * 1000 + 260), end = Dsp.Samples(seconds * 1000 - 30);
        var x = new float[n];
        // The random starting phase keeps notes that begin together from lining up.
        double phase = rng.Next(), sway = rng.Next(), level = 0, wander = 0;
        for (var i = 0; i < n; i++)
        {
            var t = i / (double)Dsp.Rate;
            level += ((i < end ? 1 : 0) - level) * (i < end ? .0004 + .0006 * loud : .00035);
            wander += (rng.Bipolar() - wander) * .0006;
            sway += 5.3 / Dsp.Rate;
            var step = hz * (1 + .0045 * Math.Sin(2 * Math.PI * sway) * Math.Clamp((t - .15) / .35, 0, 1) + .004 * wander) / Dsp.Rate;
            phase += step;
            phase -= Math.Floor(phase);
            // A saw from -1 to 1, less what Sources.Step gives for this phase and step. The phase
            // must have been wrapped into 0 to 1 just before.
            var bow = 2 * phase - 1 - Sources.Step(phase, step);
            x[i] = (float)((bow * (1 + .8 * wander) + rng.Bipolar() * .16) * level);
        }
        Wood(x, 1);
        Low(x, 1900 + 1800 * loud, .6);
        High(x, 55);
        return Scale(x, loud * .42);
    }

    /// <summary>The resonances of a violin's family; size 1 is the cello, larger numbers are smaller instruments.</summary>
    static void Wood(float[] x, double size)
    {
        // The order does not alter the tone, as each is a linear filter; the dip at 1050 keeps the
        // peaks on either side apart. With size 1.5 the first peak moves from 180 to 270 Hz.
        Bell(x, 180 * size, 2.5, 3);
        Bell(x, 400 * size, 2.5, 5);
        Bell(x, 620 * size, 3, 4);
        Bell(x, 1050 * size, 2, -5);
        Bell(x, 1700 * size, 1.5, 5);
    }

    /// <summary>Many players on one note: slightly apart in pitch, time and place. As a choir they sing "oo".</summary>
    static float[][] Section(double hz, double seconds, double loud, bool sing, ref Rng rng)
    {
        int n = Dsp.Samples(seconds * 1000 + 900), end = Dsp.Samples(seconds * 1000 - 60);
        float[][] x = [new float[n], new float[n]];
        const int desks = 5;
        for (var desk = 0; desk < desks; desk++)
        {
            // The five desks lie at -9, -4.5, 0, 4.5 and 9 cents, each moved by up to 2 more. Each
            // has its own phase and vibrato, so they never move as one.
            double phase = rng.Next(), sway = rng.Next(), cents = (desk - 2) * 4.5 + rng.Bipolar() * 2, rate = 4.6 + rng.Next() * 1.2;
            var tuned = hz * Math.Pow(2, cents / 1200);
            // Places run from .12 to .88. Cosine and sine keep the squares of both sides at a sum
            // of 1, so each desk is equally strong wherever it sits.
            double place = .5 + (desk - 2) * .19, left = Math.Cos(place * Math.PI / 2), right = Math.Sin(place * Math.PI / 2);
            var step = tuned / Dsp.Rate;
            for (var i = 0; i < n; i++)
            {
                // Vibrato is slow enough to be renewed every 32 samples, which spares a sine for
                // each sample; sway therefore advances by 32 samples at once.
                if ((i & 31) == 0)
                {
                    sway += rate * 32 / Dsp.Rate;
                    step = tuned * (1 + .0028 * Math.Sin(2 * Math.PI * sway)) / Dsp.Rate;
                }
                phase += step;
                if (phase >= 1) phase -= 1;
                var v = 2 * phase - 1 - Sources.Step(phase, step);
                x[0][i] += (float)(v * left);
                x[1][i] += (float)(v * right);
            }
        }
        double rise = .0001 + .00012 * loud;
        foreach (var side in x)
        {
            double level = 0;
            for (var i = 0; i < n; i++)
            {
                // The fall has a time constant of about 206 ms, which is why the array runs on for
                // 900 ms after the note.
                level += ((i < end ? 1 : 0) - level) * (i < end ? rise : .00011);
                side[i] *= (float)level;
            }
            var air = sing ? .3f : .12f;
            // The noise follows the size of the wave itself, so it is silent where the tone is
            // silent.
            for (var i = 0; i < n; i++) side[i] += rng.Bipolar() * air * Math.Abs(side[i]);
            // Strings are darkened here according to loudness; the choir gets its low-pass in
            // Body.
            if (!sing) Low(side, 2200 + 2600 * loud, .55);
            Dsp.FadeEnds(side, 5, 60);
        }
        return [Scale(x[0], loud * .1), Scale(x[1], loud * .1)];
    }

    /// <summary>What all notes of a section share: the wood of the instruments, the mouths of the singers.</summary>
    public static void Body(string player, float[] track)
    {
        // Works in place, and leaves the track of any other player untouched.
        if (player == "strings") Wood(track, 1.5);
        else if (player == "choir")
        {
            // The copy must be made before the vowel filters: it keeps the plain low part, which
            // is mixed back at 40 percent.
            var dull = (float[])track.Clone();
            Low(dull, 420, .8);
            Bell(track, 400, 3, 9);
            Bell(track, 800, 4, 7);
            Low(track, 1900, .7);
            for (var i = 0; i < track.Length; i++) track[i] = track[i] * .6f + dull[i] * .4f;
        }
        else return;
        High(track, 110);
    }

    /// <summary>The deep strokes ring on d and a, which fit all our keys. D deep, t rim, k light finger, B great drum, s shaker, j jingles, c clap of wood.</summary>
    static float[] Drum(char stroke, double loud, ref Rng rng)
    {
        // Upper and lower case are different strokes: 'B' is known, 'b' throws. Semicolons
        // separate the layers, which are all played into the same mix from sample 0.
        var line = stroke switch
        {
            'D' => "hit skin d2~.4 520 .16 3 | low 700 | gain 0;noise pink | env 1 70 | band 320 .7 | gain -13",
            't' => "hit skin 290~3 130 .6 1 | gain -3;noise | env .5 45 | band 1900 .8 | gain -9",
            'k' => "hit skin 350~4 90 .5 .5 | low 2600 | gain -9;noise | env .5 26 | band 2400 1 | gain -16",
            'B' => "hit skin a1~.4 1000 .1 4 | low 420 | gain 0;hit skin a2~.6 420 .3 2 | low 900 | gain -8;noise pink | env 1 120 | low 700 | gain -12",
            's' => "noise | arch 26 55 | band 5600~5 .7 | gain -13",
            'j' => "0 x5/26: hit coin 3900~9 170 .75 | low 8500 | gain -15",
            'c' => "hit wood 780~4 70 .7 | gain -7",
            _ => throw new FormatException($"No drum stroke is called \"{stroke}\"."),
        };
        var mix = new List<float>();
        foreach (var layer in line.Split(';')) Layer.Play(layer, mix, 0, ref rng);
        return Scale([.. mix], loud * .75);
    }

    /// <summary>
    /// Changes the array it is given and returns that same array, so that it can close a method.
    /// </summary>
    static float[] Scale(float[] x, double gain)
    {
        for (var i = 0; i < x.Length; i++) x[i] *= (float)gain;
        return x;
    }
}
