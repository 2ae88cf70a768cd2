using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>One atlas page with the graphics card, or on its way there.</summary>
internal sealed unsafe class PageTexture(PageFiles files, string file, bool isShared)
{
    private const int Texture2D = 0x0DE1, Red = 0x1903, Colours = 0x1908, Byte = 0x1401;

    // Raylib can only send the first picture of a page, and only as a whole.
    private static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> SetPixels =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)NativeLibrary.GetExport(NativeLibrary.Load(
            OperatingSystem.IsWindows() ? "opengl32"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1"), "glTexSubImage2D");

    private PageImage? _image;   // until all of it has been sent
    private Texture2D _texture, _small;
    private int _copy, _row;

    public uint Id => IsThere ? _texture.Id : _small.Id;

    /// <summary>Whether most screens need it.</summary>
    public bool IsShared => isShared;

    public double LastNeeded { get; set; }

    /// <summary>Since the start, however often it came and went.</summary>
    public long BytesSent { get; private set; }

    /// <summary>Whether the page could not be read. Nothing is drawn from it then.</summary>
    public bool IsEmpty { get; private set; }

    public bool IsThere => _texture.Id != 0 && _image is null;

    /// <summary>Reads the page on another thread, and tells whether that is done.</summary>
    public bool IsRead() => _image is not null || files.Begin(file).IsCompleted;

    /// <summary>Sends only its smaller copies, a quarter of all bytes, to be drawn until the page itself is there.</summary>
    public void SendSmall()
    {
        _image ??= Take();
        if (_image.Copies == 1) SendAll();
        else _small = Make(_image, largest: 1, _image.RowOf(1, 0));
    }

    public void SendAll()
    {
        while (!IsThere) SendRows(int.MaxValue);
    }

    /// <summary>Sends the next rows of the page or of one of its copies.</summary>
    public void SendRows(int mostBytes)
    {
        var image = _image ??= Take();
        if (_texture.Id == 0) (_texture, _copy, _row) = (Make(image, largest: 0, null), 0, 0);
        var (width, height) = (image.WidthOf(_copy), image.HeightOf(_copy));
        var rows = Math.Clamp(mostBytes / (width * image.PixelSize), 1, height - _row);
        Rlgl.EnableTexture(_texture.Id);
        SetPixels(Texture2D, _copy, 0, _row, width, rows, image.PixelSize == 1 ? Red : Colours, Byte, image.RowOf(_copy, _row));
        _row += rows;
        BytesSent += rows * width * image.PixelSize;
        if (_row == height) EndCopy();
        Rlgl.DisableTexture();
    }

    public void Drop()
    {
        if (_texture.Id != 0) Raylib.UnloadTexture(_texture);
        DropSmall();
        _image?.Dispose();
        (_texture, _image, IsEmpty) = (default, null, false);
    }

    private void DropSmall()
    {
        if (_small.Id != 0) Raylib.UnloadTexture(_small);
        _small = default;
    }

    private PageImage Take()
    {
        var image = files.Take(file);
        IsEmpty = image is null;
        return image ?? PageImage.Empty();
    }

    private static Texture2D Make(PageImage image, int largest, void* pixels)
    {
        var format = image.PixelSize == 1 ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        var (width, height, copies) = (image.WidthOf(largest), image.HeightOf(largest), image.Copies - largest);
        var texture = new Texture2D
        {
            Id = Rlgl.LoadTexture(pixels, width, height, format, copies),
            Width = width, Height = height, Format = format, Mipmaps = copies,
        };
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        Raylib.SetTextureFilter(texture, copies > 1 ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        return texture;
    }

    private void EndCopy()
    {
        (_copy, _row) = (_copy + 1, 0);
        if (_copy < _image!.Copies) return;
        _image.Dispose();
        _image = null;
        DropSmall();
    }
}
