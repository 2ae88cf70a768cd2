using Raylib_cs;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>
/// Smaller and smaller copies of a picture, for where it is drawn small. Made here, on the thread that reads the picture: without
/// a graphics card, the drawing library takes half a second for a page.
/// </summary>
internal static unsafe class Mipmaps
{
    private const uint Pairs = 0x00FF00FF;

    public static void AddTo(ref Image image)
    {
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        var (count, pixels) = (0, 0);
        for (var (width, height) = (image.Width, image.Height); ; (width, height) = (Half(width), Half(height)))
        {
            count++;
            pixels += width * height;
            if (width == 1 && height == 1) break;
        }
        var all = (uint*)Raylib.MemAlloc((uint)pixels * sizeof(uint));
        new ReadOnlySpan<uint>(image.Data, image.Width * image.Height).CopyTo(new(all, pixels));
        Raylib.UnloadImage(image);
        image.Data = all;
        image.Mipmaps = count;
        for (var (width, height) = (image.Width, image.Height); width > 1 || height > 1; (width, height) = (Half(width), Half(height)))
        {
            Shrink(all, width, height, all + width * height);
            all += width * height;
        }
    }

    private static int Half(int side) => Math.Max(1, side / 2);

    private static void Shrink(uint* from, int width, int height, uint* to)
    {
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var y = 0; y < Half(height); y++)
        {
            var row = from + y * 2 * width;
            for (var x = 0; x < Half(width); x++, row += 2) *to++ = Mean(row[0], row[right], row[below], row[below + right]);
        }
    }

    // Two of the four bytes at a time, each with room for its sum.
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint Rounding = 0x00020002;
        var even = (a & Pairs) + (b & Pairs) + (c & Pairs) + (d & Pairs) + Rounding;
        var odd = (a >> 8 & Pairs) + (b >> 8 & Pairs) + (c >> 8 & Pairs) + (d >> 8 & Pairs) + Rounding;
        return even >> 2 & Pairs | (odd >> 2 & Pairs) << 8;
    }
}
