using Brevane.Engine.Drawing;
using Raylib_cs;

namespace Brevane.Engine.Desktop;

internal static class WindowIcon
{
    /// <summary>Takes the icon out of the art, where it has a page of its own.</summary>
    public static void Set(ArtLibrary art)
    {
        var sprite = art.Sprite("ui/app-icon");
        var page = art.Pages[sprite.Page];
        var image = Raylib.LoadImageFromMemory(".qoi", File.ReadAllBytes(Path.Combine(art.Folder, page.File)));
        var cell = sprite.Texture;
        Raylib.ImageCrop(ref image, new(cell.X * page.Width, cell.Y * page.Height, cell.Width * page.Width, cell.Height * page.Height));
        Raylib.ImageFormat(ref image, PixelFormat.UncompressedR8G8B8A8);
        Raylib.SetWindowIcon(image);
        Raylib.UnloadImage(image);
    }
}
