using System.Buffers.Binary;
using System.Runtime.CompilerServices;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>Unpacks what the baker's Qoi writes: each code makes the next pixel of those before it.</summary>
internal static class QoiReader
{
    private const int HeaderLength = 14;
    private const uint Opaque = 0xFF000000;

    /// <summary>With which byte each kind of code begins. Below the first it names one of the pixels that were seen last.</summary>
    private const byte SmallStep = 0x40, Step = 0x80, Run = 0xC0, Colour = 0xFE, Whole = 0xFF;

    public static (int Width, int Height) SizeOf(ReadOnlySpan<byte> file) =>
        (BinaryPrimitives.ReadInt32BigEndian(file[4..]), BinaryPrimitives.ReadInt32BigEndian(file[8..]));

    public static void Unpack(ReadOnlySpan<byte> file, Span<uint> pixels)
    {
        Span<uint> seen = stackalloc uint[64];
        seen.Clear();
        var (pixel, at) = (Opaque, HeaderLength);
        for (var i = 0; i < pixels.Length; i++)
        {
            var code = file[at++];
            if (code is >= Run and < Colour)
            {
                var run = (code & 0x3F) + 1;
                pixels.Slice(i, run).Fill(pixel);
                i += run - 1;
                continue;
            }
            if (code < SmallStep)
            {
                pixels[i] = pixel = seen[code];
                continue;
            }
            pixel = Next(pixel, code, file[at..]);
            at += code switch { Whole => 4, Colour => 3, < Step => 0, _ => 1 };
            seen[PlaceOf(pixel)] = pixel;
            pixels[i] = pixel;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]   // for each pixel of each page
    private static uint Next(uint pixel, byte code, ReadOnlySpan<byte> more) => code switch
    {
        Whole => BinaryPrimitives.ReadUInt32LittleEndian(more),
        Colour => pixel & Opaque | (uint)(more[0] | more[1] << 8 | more[2] << 16),
        < Step => Add(pixel, (code >> 4 & 3) - 2, (code >> 2 & 3) - 2, (code & 3) - 2),
        _ => Add(pixel, (code & 0x3F) - 40 + (more[0] >> 4), (code & 0x3F) - 32, (code & 0x3F) - 40 + (more[0] & 0xF)),
    };

    private static uint Add(uint pixel, int red, int green, int blue) =>
        pixel & Opaque | pixel + (uint)red & 0xFF | (pixel >> 8) + (uint)green << 8 & 0xFF00 | (pixel >> 16) + (uint)blue << 16 & 0xFF0000;

    private static int PlaceOf(uint pixel) =>
        (int)((pixel & 0xFF) * 3 + (pixel >> 8 & 0xFF) * 5 + (pixel >> 16 & 0xFF) * 7 + (pixel >> 24) * 11) % 64;
}
