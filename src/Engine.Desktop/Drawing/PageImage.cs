using System.Runtime.InteropServices;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>
/// A picture on its way from the disk to the graphics card, with smaller and smaller copies for where it is drawn small. All lies in one
/// block, which goes back to the system with it.
/// </summary>
/// <remarks>
/// Read here, since the drawing library needs a second block and another copy for that, and makes the smaller pictures on the game's thread.
/// </remarks>
internal sealed unsafe partial class PageImage : IDisposable
{
    private const int LargePage = 1 << 21, LargePages = 14;   // MADV_HUGEPAGE
    private const uint Pairs = 0x00FF00FF;

    private byte* _pixels;

    private PageImage(int width, int height, int copies)
    {
        (Width, Height, Copies) = (width, height, copies);
        var length = 0;
        for (var copy = 0; copy < copies; copy++) length += WidthOf(copy) * HeightOf(copy) * sizeof(uint);
        _pixels = (byte*)NativeMemory.AlignedAlloc((nuint)length, LargePage);
        if (OperatingSystem.IsLinux()) _ = Advise(_pixels, (nuint)length, LargePages);
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>How many pictures there are, each half as large as the one before.</summary>
    public int Copies { get; }

    /// <summary>In bytes: one for the distance fields of letters, else four.</summary>
    public int PixelSize { get; private set; } = sizeof(uint);

    /// <param name="isLetters">Letters have no copies, which would blur their distances.</param>
    public static PageImage Read(string file, bool isLetters)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        var length = (int)stream.Length;
        var packed = NativeMemory.Alloc((nuint)length);   // an array of that size would make the game clean its memory in the middle of the title
        try
        {
            stream.ReadExactly(new(packed, length));
            return Make(new(packed, length), isLetters);
        }
        finally
        {
            NativeMemory.Free(packed);
        }
    }

    private static PageImage Make(ReadOnlySpan<byte> bytes, bool isLetters)
    {
        var (width, height) = QoiReader.SizeOf(bytes);
        var image = new PageImage(width, height, isLetters ? 1 : 1 + (int)Math.Log2(Math.Max(width, height)));
        QoiReader.Unpack(bytes, new(image._pixels, width * height));
        for (var copy = 1; copy < image.Copies; copy++)
            Shrink((uint*)image.RowOf(copy - 1, 0), image.WidthOf(copy - 1), image.HeightOf(copy - 1), (uint*)image.RowOf(copy, 0));
        if (isLetters) image.KeepOneChannel();
        return image;
    }

    /// <summary>A single pixel, through which one sees.</summary>
    public static PageImage Empty()
    {
        var image = new PageImage(1, 1, 1);
        *(uint*)image._pixels = 0;
        return image;
    }

    public int WidthOf(int copy) => Math.Max(1, Width >> copy);

    public int HeightOf(int copy) => Math.Max(1, Height >> copy);

    public void* RowOf(int copy, int row)
    {
        var pixels = row * WidthOf(copy);
        while (--copy >= 0) pixels += WidthOf(copy) * HeightOf(copy);
        return _pixels + pixels * PixelSize;
    }

    public void Dispose()
    {
        NativeMemory.AlignedFree(_pixels);
        _pixels = null;
    }

    private void KeepOneChannel()
    {
        for (var i = 0; i < Width * Height; i++) _pixels[i] = _pixels[i * PixelSize];
        PixelSize = 1;
    }

    private static void Shrink(uint* from, int width, int height, uint* to)
    {
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        for (var y = 0; y < Math.Max(1, height / 2); y++)
        {
            var row = from + y * 2 * width;
            for (var x = 0; x < Math.Max(1, width / 2); x++, row += 2) *to++ = Mean(row[0], row[right], row[below], row[below + right]);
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

    /// <summary>Memory in large pages is there in a tenth of the time.</summary>
    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(void* start, nuint length, int advice);
}
