/*
 * Encodes a text, as UTF-8 unless told otherwise, and hashes the bytes with one of four routines
 * chosen by their number. The routines for more than 4 bytes read little-endian words, so the
 * result is the same on every processor. The arithmetic relies on uint overflow wrapping round.
 * Changing a constant, a rotation or the order of steps changes the hashes, and any that were kept
 * no longer match.
 */
using System.Buffers.Binary;
using System.Numerics;
using System.Text;

namespace Brevane.Toolkit;

/// <summary>
/// A hash of texts that is the same in every process: FarmHash for 32 bits, except that it reads the bytes of texts below five of them
/// without a sign.
/// </summary>
public static class HashService
{
    private const uint C1 = 0xcc9e2d51, C2 = 0x1b873593, Added = 0xe6546b64;
    private const int Block = 20;

    public static readonly Encoding DefaultEncoding = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);

    public static uint GetHash32(string text, Encoding? encoding = null) => Hash((encoding ?? DefaultEncoding).GetBytes(text));

    /// <summary>
    /// Has the same 32 bits as the uint version, so it may be negative.
    /// </summary>
    public static int GetHash32(byte[] bytes) => unchecked((int)Hash(bytes));

    /// <summary>
    /// Bytes count here, not characters: three letters of two bytes each go to HashShort.
    /// </summary>
    private static uint Hash(ReadOnlySpan<byte> bytes) => bytes.Length switch
    {
        <= 4 => HashTiny(bytes),
        <= 12 => HashShort(bytes),
        <= 24 => HashMiddle(bytes),
        _ => HashLong(bytes),
    };

    /// <summary>
    /// Empty input skips the loop and mixes b = 0 and c = 9 with a length of 0.
    /// </summary>
    private static uint HashTiny(ReadOnlySpan<byte> bytes)
    {
        var (b, c) = (0u, 9u);
        foreach (var value in bytes)
        {
            b = b * C1 + value;
            c ^= b;
        }
        return Finish(Mix(b, Mix((uint)bytes.Length, c)));
    }

    private static uint HashShort(ReadOnlySpan<byte> bytes)
    {
        var length = bytes.Length;
        var (a, b) = ((uint)length, (uint)length * 5);
        // Three words that may overlap cover all 5 to 12 bytes without reading past the end. The
        // first offset is 0 below 8 bytes and 4 from there on.
        return Finish(Mix(9 + Word(bytes, length >> 1 & 4), Mix(b + Word(bytes, length - 4), Mix(a + Word(bytes, 0), b))));
    }

    private static uint HashMiddle(ReadOnlySpan<byte> bytes)
    {
        // Six words cover 13 to 24 bytes. At 24 they start at 8, 4, 16, 12, 0 and 20 and just
        // meet; with fewer bytes they overlap.
        var (length, half) = (bytes.Length, bytes.Length >> 1);
        var (a, b, c) = (Word(bytes, half - 4), Word(bytes, 4), Word(bytes, length - 8));
        var (d, e, f) = (Word(bytes, half), Word(bytes, 0), Word(bytes, length - 4));
        var hash = d * C1 + (uint)length;
        a = Turn(a, 12) + f;
        hash = Mix(c, hash) + a;
        a = Turn(a, 3) + c;
        hash = Mix(e, hash) + a;
        a = Turn(a + f, 12) + d;
        return Finish(Mix(b, hash) + a);
    }

    private static uint HashLong(ReadOnlySpan<byte> bytes)
    {
        var length = (uint)bytes.Length;
        var (h, g, f) = (length, C1 * length, C1 * length);
        // The last 20 bytes go in before the loop, which therefore needn't handle a block that is
        // cut short.
        h = Mix(Word(bytes, bytes.Length - 16), Mix(Word(bytes, bytes.Length - 4), h));
        g = Mix(Word(bytes, bytes.Length - 12), Mix(Word(bytes, bytes.Length - 8), g));
        f = Turn(f + Scatter(Word(bytes, bytes.Length - 20)), 19) + 113;
        // Stops with 1 to 20 bytes left, which the words above have covered. Of 45 bytes it takes
        // two blocks and leaves 5.
        for (var rest = bytes; rest.Length > Block; rest = rest[Block..])
        {
            var (a, b, c, d, e) = (Word(rest, 0), Word(rest, 4), Word(rest, 8), Word(rest, 12), Word(rest, 16));
            h = Mix(d, h + a) + e;
            g = Mix(c, g + b) + a;
            // Uses the g of the line above, and g then takes in this new f, so these lines can't
            // change places.
            f = Mix(b + e * C1, f + c) + d + g;
            g += f;
        }
        g = Turn(Turn(g, 11) * C1, 17) * C1;
        f = Turn(Turn(f, 11) * C1, 17) * C1;
        h = Turn(Turn(h + g, 19) * 5 + Added, 17) * C1;
        return Turn(Turn(h + f, 19) * 5 + Added, 17) * C1;
    }

    private static uint Word(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadUInt32LittleEndian(bytes[at..]);

    private static uint Turn(uint value, int bits) => BitOperations.RotateRight(value, bits);

    private static uint Scatter(uint value) => Turn(value * C1, 17) * C2;

    /// <summary>
    /// The arguments aren't interchangeable: value is scattered first, hash goes in as it is.
    /// </summary>
    private static uint Mix(uint value, uint hash) => Turn(hash ^ Scatter(value), 19) * 5 + Added;

    /// <summary>
    /// The shifts bring high bits down, so that they affect the low bits of the result too.
    /// </summary>
    private static uint Finish(uint hash)
    {
        hash = (hash ^ hash >> 16) * 0x85ebca6b;
        hash = (hash ^ hash >> 13) * 0xc2b2ae35;
        return hash ^ hash >> 16;
    }
}
