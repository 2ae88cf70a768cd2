using System.Numerics;

namespace Brevane.Sound;

/// <summary>Draws sounds: the wave above, the spectrogram from 50 Hz to 16 kHz below.</summary>
static class Sheet
{
    public static void Draw(Picture picture, int x, int y, int w, int h, string name, float[] sound)
    {
        picture.Box(x, y, w, h, 0x0B0812);
        var wave = h / 5;
        var peak = sound.Max(Math.Abs) + 1e-6f;
        sound = [.. sound.Select(v => v / peak)];
        for (var i = 0; i < w; i++)
        {
            int from = (int)((long)i * sound.Length / w), to = Math.Max(from + 1, (int)((long)(i + 1) * sound.Length / w));
            var top = 0f;
            var bottom = 0f;
            for (var k = from; k < Math.Min(to, sound.Length); k++) (top, bottom) = (Math.Max(top, sound[k]), Math.Min(bottom, sound[k]));
            for (var k = (int)(-top * wave / 2); k <= (int)(-bottom * wave / 2); k++) picture.Dot(x + i, y + 12 + wave / 2 + k, 0xF0B740);
        }
        int spectrum = y + 14 + wave, rows = h - 16 - wave;
        var small = sound.Length < Dsp.Rate / 2 ? 1024 : 2048;
        var columns = new Complex[w][];
        Parallel.For(0, w, i => columns[i] = Measure.Fft(sound, (int)((long)i * sound.Length / w) - small / 2, small));
        for (var i = 0; i < w; i++)
            for (var row = 0; row < rows; row++)
            {
                double At(double r) => 50 * Math.Pow(320, 1 - r / rows) * small / Dsp.Rate;
                double from = At(row + 1), to = At(row), level = 0;
                if (to - from < 1)
                {
                    var bin = (int)from;
                    level = columns[i][bin].Magnitude + (columns[i][bin + 1].Magnitude - columns[i][bin].Magnitude) * (from - bin);
                }
                else for (var bin = (int)from; bin < to; bin++) level = Math.Max(level, columns[i][bin].Magnitude);
                picture.Dot(x + i, spectrum + row, Heat((Dsp.Db(level / small * 4) + 84) / 72));
            }
        foreach (var (hz, label) in new[] { (100, "100"), (1000, "1K"), (10000, "10K") })
        {
            var line = spectrum + (int)(rows * (1 - Math.Log(hz / 50.0) / Math.Log(320)));
            for (var i = 0; i < w; i += 6) picture.Dot(x + i, line, 0x7A6CC0);
            picture.Text(label, x + w - label.Length * 6 - 1, line - 8, 0x9A90D0);
        }
        picture.Text(name, x + 3, y + 2, 0xFFFFFF);
        var time = $"{sound.Length / (double)Dsp.Rate:0.0}S";
        picture.Text(time, x + w - time.Length * 6 - 1, y + 2, 0xC9C0EE);
    }

    static int Heat(double u)
    {
        int[] steps = [0x0B0812, 0x2A1A5E, 0x7A2C8E, 0xD0465F, 0xF58A25, 0xFFE9A0];
        u = Math.Clamp(u, 0, .9999) * (steps.Length - 1);
        int a = steps[(int)u], b = steps[(int)u + 1], colour = 0;
        for (var shift = 16; shift >= 0; shift -= 8) colour = colour << 8 | (int)((a >> shift & 255) + ((b >> shift & 255) - (a >> shift & 255)) * (u - (int)u));
        return colour;
    }
}
