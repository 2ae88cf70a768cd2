// Draws the icons that the systems show for the game's file. Run it after a change of the drawing.
//   dotnet run tools/icons.cs
#:package SkiaSharp
#:package SkiaSharp.NativeAssets.Linux.NoDependencies
#:package Svg.Skia
using System.Buffers.Binary;
using SkiaSharp;
using Svg.Skia;

// Renders one SVG drawing at several sizes and packs the PNGs into an icon file for Windows and
// one for the Mac. Draw reads the shared drawing, so it must be loaded before either writer runs.
// Each writer renders its whole set before it creates its file, so a failed rendering leaves the
// old icon in place.
var home = Path.GetFullPath(Path.Combine((string)AppContext.GetData("EntryPointFileDirectoryPath")!, ".."));
using var svg = new SKSvg();
var drawing = svg.Load(Path.Combine(home, "content/art/sources/ui/app-icon.svg"))!;
WriteForWindows(Path.Combine(home, "src/Desktop/Tarnwick.ico"), [16, 24, 32, 48, 64, 256]);
WriteForMac(Path.Combine(home, "src/Desktop/Tarnwick.icns"), [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512)]);

// Width and height scale separately to fill the square: a drawing 1024 units wide shrinks by 32 /
// 1024 at size 32.
byte[] Draw(int size)
{
    using var surface = SKSurface.Create(new SKImageInfo(size, size));
    surface.Canvas.Scale(size / drawing.CullRect.Width, size / drawing.CullRect.Height);
    surface.Canvas.DrawPicture(drawing);
    using var image = surface.Snapshot();
    return image.Encode(SKEncodedImageFormat.Png, 100).ToArray();
}

void WriteForWindows(string file, int[] sizes)
{
    const int Header = 6, Entry = 16;
    var pictures = sizes.Select(Draw).ToArray();
    using var writer = new BinaryWriter(File.Create(file));
    writer.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
    // Offsets count from the start of the file, past the header and the whole table: with six
    // sizes the first picture begins at 6 + 16 * 6 = 102.
    var place = Header + Entry * sizes.Length;
    for (var i = 0; i < sizes.Length; i++)
    {
        writer.Write([(byte)sizes[i], (byte)sizes[i], 0, 0, 1, 0, 32, 0]);   // 256 is written as 0
        writer.Write(pictures[i].Length);
        writer.Write(place);
        place += pictures[i].Length;
    }
    foreach (var picture in pictures) writer.Write(picture);
}

void WriteForMac(string file, (string Kind, int Size)[] kinds)
{
    const int Header = 8;
    var pictures = kinds.Select(kind => (kind.Kind, Data: Draw(kind.Size))).ToArray();
    using var stream = File.Create(file);
    // Lengths here include the eight bytes of their own header, both for the file and for each
    // picture.
    Begin(stream, "icns", Header + pictures.Sum(picture => Header + picture.Data.Length));
    foreach (var (kind, data) in pictures)
    {
        Begin(stream, kind, Header + data.Length);
        stream.Write(data);
    }
}

// Numbers are big-endian in this format, unlike the little-endian ones that BinaryWriter puts into
// the Windows file.
void Begin(Stream stream, string kind, int length)
{
    Span<byte> number = stackalloc byte[4];
    BinaryPrimitives.WriteInt32BigEndian(number, length);
    stream.Write([.. kind.Select(letter => (byte)letter)]);
    stream.Write(number);
}
