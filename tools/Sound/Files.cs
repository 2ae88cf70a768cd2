/*
 * Reads and writes compressed sound, and draws pictures and saves them as .png. Qoa predicts each
 * sample with Guess and stores only a coarse correction; writer and reader run the same prediction
 * on the same decoded samples, so a change to the arithmetic on one side must be made on the
 * other. Slice does the choosing for the writer, and each frame repeats the state of the
 * prediction. Picture is independent of this: Text and Box draw through Dot, and Save packs the
 * dots into chunks.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Brevane.Sound;

/// <summary>Writes and reads .qoa, the compressed sound format of the game: five samples take the room of one.</summary>
static class Qoa
{
    /// <summary>
    /// A slice is 64 bits: 4 for the scale and 3 for each of 20 samples. As 16-bit samples these
    /// would take 320. A full frame has 20 * 256 = 5120 samples a channel.
    /// </summary>
    const int SliceLength = 20, SlicesPerFrame = 256;
    /// <summary>
    /// Even codes are positive, odd ones negative, and sizes grow in pairs; the search in Slice
    /// relies on this order.
    /// </summary>
    static readonly double[] Steps = [.75, -.75, 2.5, -2.5, 4.5, -4.5, 7, -7];
    /// <summary>
    /// Scale 1 gives 1, -1, 3, -3, 5, -5, 7, -7. Reader and writer share this table, so changing it
    /// makes existing files decode wrongly.
    /// </summary>
    static readonly int[][] Values = [.. Enumerable.Range(1, 16).Select(scale =>
        Steps.Select(step => (int)Math.Round(step * Math.Round(Math.Pow(scale, 2.75)), MidpointRounding.AwayFromZero)).ToArray())];

    /// <summary>Predicts the next sample from the last four and learns from its mistakes.</summary>
    unsafe struct Guess
    {
        /// <summary>
        /// Past runs from the oldest sample to the newest. Weights are fixed-point numbers in which
        /// 1 &lt;&lt; 13 stands for 1.
        /// </summary>
        public fixed int Past[4];
        public fixed int Weight[4];

        public int Next() => (Past[0] * Weight[0] + Past[1] * Weight[1] + Past[2] * Weight[2] + Past[3] * Weight[3]) >> 13;

        public void Learn(int sample, int off)
        {
            var change = off >> 4;
            // Each weight moves by a sixteenth of the correction, in the direction that would have
            // brought the guess closer, so the weights must change before the past is shifted.
            for (var i = 0; i < 4; i++) Weight[i] += Past[i] < 0 ? -change : change;
            Past[0] = Past[1];
            Past[1] = Past[2];
            Past[2] = Past[3];
            Past[3] = sample;
        }

        /// <summary>Large weights would soon run away; slices that lead there are avoided.</summary>
        public long Strain()
        {
            long sum = 0;
            for (var i = 0; i < 4; i++) sum += (long)Weight[i] * Weight[i];
            // This is 0 as long as the squares sum to less than 2304 << 18, which is 24576
            // squared. No weight can then reach 24576, so each fits the 16 bits a frame gives it.
            // The starting weights give 1280, well below.
            return Math.Max(0, (sum >> 18) - 2303);
        }
    }

    /// <summary>
    /// Writes a loop as the game reads it: what lies in the middle, and then at half the rate how far left and right are apart. Nobody hears
    /// from where the highest tones come, and it spares a quarter of the room.
    /// </summary>
    public static void WriteLoop(string path, float[][] sides, int rate)
    {
        using var file = new BinaryWriter(File.Create(path));
        // Two complete streams follow each other in one file. Read stops when it has all samples
        // of the first, so from such a file it returns the middle alone.
        Write(file, [Measure.Mono(sides)], true, rate);
        if (sides.Length == 1) return;
        var apart = Dsp.Half([.. sides[0].Zip(sides[1], (left, right) => (left - right) / 2)]);
        const int late = 3;   // so many samples the game needs to double them
        // The loop is turned by three samples, the first three going to the end, so nothing is
        // lost.
        Write(file, [[.. apart[late..], .. apart[..late]]], true, rate / 2);
    }

    public static void Write(string path, float[][] channels, bool loop = false, int rate = Dsp.Rate)
    {
        using var file = new BinaryWriter(File.Create(path));
        Write(file, channels, loop, rate);
    }

    /// <param name="loop">the first frame then expects the last one's end, so that the seam is as clean as the rest</param>
    static unsafe void Write(BinaryWriter file, float[][] channels, bool loop, int rate)
    {
        int count = channels.Length, n = channels[0].Length;
        // Full scale 1 becomes 32767 and louder samples are clamped rather than wrapped.
        var pcm = channels.Select(c => c.Select(v => Math.Clamp((int)MathF.Round(v * 32767), -32768, 32767)).ToArray()).ToArray();
        // Writes the highest byte first: Put(0x123, 2) gives 01 23.
        void Put(ulong value, int bytes) { while (bytes-- > 0) file.Write((byte)(value >> (bytes * 8))); }
        Put(0x716F6166, 4);
        Put((uint)n, 4);
        var guesses = new Guess[count];
        // Weights of -1 and 2 on the two newest samples make the first guesses follow a straight
        // line: after 10 and 20 comes 30.
        for (var c = 0; c < count; c++) (guesses[c].Weight[2], guesses[c].Weight[3]) = (-(1 << 13), 1 << 14);
        var last = new int[count];
        // Codes up to the last 5120 samples and throws the bits away. What remains is the state in
        // guesses and last, with which the first real frame then begins.
        for (var from = Math.Max(0, n - SliceLength * SlicesPerFrame); loop && from < n; from += SliceLength)
            for (var c = 0; c < count; c++) Slice(pcm[c], from, Math.Min(from + SliceLength, n), ref guesses[c], ref last[c]);
        for (var at = 0; at < n; at += SliceLength * SlicesPerFrame)
        {
            var length = Math.Min(n - at, SliceLength * SlicesPerFrame);
            var slices = (length + SliceLength - 1) / SliceLength;
            Put((uint)count, 1);
            Put((uint)rate, 3);
            Put((uint)length, 2);
            // The size of the frame in bytes: 8 of header, 16 of state for each channel and 8 for
            // each slice. A full mono frame has 8 + 16 + 2048 = 2072.
            Put((uint)(8 + count * (16 + slices * 8)), 2);
            for (var c = 0; c < count; c++)
            {
                for (var i = 0; i < 4; i++) Put((ushort)guesses[c].Past[i], 2);
                for (var i = 0; i < 4; i++) Put((ushort)guesses[c].Weight[i], 2);
            }
            // Slices of the channels alternate, in the order in which Read takes them.
            for (var from = at; from < at + length; from += SliceLength)
                for (var c = 0; c < count; c++) Put(Slice(pcm[c], from, Math.Min(from + SliceLength, at + length), ref guesses[c], ref last[c]), 8);
        }
    }

    static ulong Slice(int[] pcm, int from, int to, ref Guess guess, ref int last)
    {
        // Tries all 16 scales on a copy of the state and keeps the one with the least squared
        // error. A try is dropped as soon as it is no better than the best, so a good first scale
        // saves most of the work.
        var best = long.MaxValue;
        var (bestBits, bestGuess, bestScale) = (0UL, guess, 0);
        for (var turn = 0; turn < 16; turn++)
        {
            var scale = (turn + last) & 15; // the scale of the last slice is most often right again
            var values = Values[scale];
            var (now, bits, error) = (guess, (ulong)scale, 0L);
            for (var i = from; i < to && error < best; i++)
            {
                int expected = now.Next(), off = pcm[i] - expected, sign = off < 0 ? 1 : 0, size = Math.Abs(off), code = sign;
                // Steps through the codes of one sign while they come nearer. With scale 1 and a
                // distance of 4, code 0 misses by 3 and code 2 by 1; code 4 also misses by 1, so
                // the search stops at 2.
                for (var k = 2 + sign; k < 8 && Math.Abs(Math.Abs(values[k]) - size) < Math.Abs(Math.Abs(values[code]) - size); k += 2) code = k;
                var sample = Math.Clamp(expected + values[code], -32768, 32767);
                long miss = pcm[i] - sample, strain = now.Strain();
                error += miss * miss + strain * strain;
                // Learns from the decoded sample, not the true one, because that is all the reader
                // will have.
                now.Learn(sample, values[code]);
                bits = bits << 3 | (uint)code;
            }
            // A slice with fewer than 20 samples is shifted up by 3 bits for each missing one, so
            // that the scale still lands in the top 4 bits.
            if (error >= best) continue;
            (best, bestBits, bestGuess, bestScale) = (error, bits << (3 * (SliceLength - (to - from))), now, scale);
        }
        // Hands the winning state back, so that the next slice goes on from what the reader will
        // have decoded.
        guess = bestGuess;
        last = bestScale;
        return bestBits;
    }

    public static unsafe float[][] Read(string path)
    {
        var bytes = File.ReadAllBytes(path).AsSpan();
        if (BinaryPrimitives.ReadUInt32BigEndian(bytes) != 0x716F6166) throw new InvalidDataException($"{path} is no .qoa file.");
        var n = BinaryPrimitives.ReadInt32BigEndian(bytes[4..]);
        // The channel count comes from the first frame's header and is taken to hold for all
        // frames.
        var channels = Enumerable.Range(0, bytes[8]).Select(_ => new float[n]).ToArray();
        var guesses = new Guess[channels.Length];
        // p counts bytes in the file, at counts samples in each channel.
        for (int p = 8, at = 0; at < n;)
        {
            var length = BinaryPrimitives.ReadUInt16BigEndian(bytes[(p + 4)..]);
            p += 8;
            for (var c = 0; c < channels.Length; c++, p += 16)
                for (var i = 0; i < 4; i++)
                {
                    guesses[c].Past[i] = BinaryPrimitives.ReadInt16BigEndian(bytes[(p + i * 2)..]);
                    guesses[c].Weight[i] = BinaryPrimitives.ReadInt16BigEndian(bytes[(p + 8 + i * 2)..]);
                }
            for (var from = at; from < at + length; from += SliceLength)
                for (var c = 0; c < channels.Length; c++, p += 8)
                {
                    var slice = BinaryPrimitives.ReadUInt64BigEndian(bytes[p..]);
                    var values = Values[slice >> 60];
                    // The first code lies just below the scale, at bit 57; the twentieth ends at
                    // 57 - 19 * 3 = 0.
                    for (int i = from, shift = 57; i < Math.Min(from + SliceLength, at + length); i++, shift -= 3)
                    {
                        var off = values[slice >> shift & 7];
                        var sample = Math.Clamp(guesses[c].Next() + off, -32768, 32767);
                        guesses[c].Learn(sample, off);
                        channels[c][i] = sample / 32768f;
                    }
                }
            at += length;
        }
        return channels;
    }
}

/// <summary>A picture in memory and its way into a .png file.</summary>
sealed class Picture(int width, int height)
{
    public int Width => width;
    public int Height => height;
    readonly byte[] _rgb = new byte[width * height * 3];

    public void Dot(int x, int y, int colour)
    {
        // Dots outside the picture are dropped, so Box and Text may reach over the edge.
        if (x < 0 || y < 0 || x >= width || y >= height) return;
        var at = (y * width + x) * 3;
        (_rgb[at], _rgb[at + 1], _rgb[at + 2]) = ((byte)(colour >> 16), (byte)(colour >> 8), (byte)colour);
    }

    public void Box(int x, int y, int w, int h, int colour)
    {
        for (var j = 0; j < h; j++) for (var i = 0; i < w; i++) Dot(x + i, y + j, colour);
    }

    // Five columns of seven dots for each sign from '+' to 'Z', the lowest bit on top.
    const string Signs = "+-./0123456789:ABCDEFGHIJKLMNOPQRSTUVWXYZ_";
    /// <summary>
    /// Ten hex digits for each sign, in the order of Signs, because Text finds them by position. A
    /// new sign must go into both at the same place.
    /// </summary>
    const string Dots =
        "08083E0808" + "0808080808" + "0060600000" + "2010080402" + "3E5149453E" + "00427F4000" + "4261514946" + "2141454B31" + "1814127F10" +
        "2745454539" + "3C4A494930" + "0171090503" + "3649494936" + "064949291E" + "0036360000" + "7E1111117E" + "7F49494936" + "3E41414122" +
        "7F4141221C" + "7F49494941" + "7F09090901" + "3E4149497A" + "7F0808087F" + "00417F4100" + "2040413F01" + "7F08142241" + "7F40404040" +
        "7F020C027F" + "7F0408107F" + "3E4141413E" + "7F09090906" + "3E4151215E" + "7F09192946" + "4649494931" + "01017F0101" + "3F4040403F" +
        "1F2040201F" + "3F4038403F" + "6314081463" + "0708700807" + "6151494543" + "4040404040";

    public void Text(string text, int x, int y, int colour, int size = 1)
    {
        foreach (var sign in text.ToUpperInvariant())
        {
            // A sign that is not in the list, such as a space, gives -1: nothing is drawn, but the
            // position still moves on.
            var at = Signs.IndexOf(sign);
            for (var column = 0; at >= 0 && column < 5; column++)
            {
                var bits = Convert.ToInt32(Dots.Substring(at * 10 + column * 2, 2), 16);
                for (var row = 0; row < 7; row++)
                    if ((bits >> row & 1) == 1) Box(x + column * size, y + row * size, size, size, colour);
            }
            x += 6 * size;
        }
    }

    public void Save(string path)
    {
        using var file = File.Create(path);
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        // Width, height, then 8 bits a colour and type 2 for plain RGB. The last three bytes stay
        // 0: the standard compression and filtering, and no interlacing.
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), height);
        (head[8], head[9]) = (8, 2);
        Chunk(file, "IHDR", head);
        using var packed = new MemoryStream();
        // The inner block closes the compressor before ToArray, as its last bytes are written only
        // then; true leaves the memory stream open.
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, true))
            for (var y = 0; y < height; y++)
            {
                // Each row starts with its filter type; 0 means that the bytes follow unchanged.
                zip.WriteByte(0);
                zip.Write(_rgb, y * width * 3, width * 3);
            }
        Chunk(file, "IDAT", packed.ToArray());
        Chunk(file, "IEND", []);
    }

    static void Chunk(Stream file, string kind, byte[] data)
    {
        // The 12 extra bytes are length, kind and checksum. The length counts the data alone,
        // while the checksum covers kind and data.
        var all = new byte[data.Length + 12];
        BinaryPrimitives.WriteInt32BigEndian(all, data.Length);
        for (var i = 0; i < 4; i++) all[4 + i] = (byte)kind[i];
        data.CopyTo(all, 8);
        // The usual CRC-32, bit by bit with the lowest first: it starts with all ones and is
        // inverted at the end.
        var crc = uint.MaxValue;
        foreach (var b in all.AsSpan(4, data.Length + 4))
        {
            crc ^= b;
            for (var i = 0; i < 8; i++) crc = (crc & 1) == 1 ? crc >> 1 ^ 0xEDB88320 : crc >> 1;
        }
        BinaryPrimitives.WriteUInt32BigEndian(all.AsSpan(data.Length + 8), ~crc);
        file.Write(all);
    }
}
