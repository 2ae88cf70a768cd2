using System.Numerics;
using Brevane.Engine.Drawing;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>A picture of the screen's shape that is drawn before the screen is, to be laid over it.</summary>
internal sealed class ScreenMap : IDisposable
{
    // What it shows has soft edges: at half size only one pixel in 250 differs visibly.
    private const int Shrink = 2;

    private RenderTexture2D _map;

    public Texture2D Texture => _map.Texture;

    public void Draw(QuadRenderer renderer, QuadList quads, Camera camera, Colour ground)
    {
        Fit(camera.Screen);
        Raylib.BeginTextureMode(_map);
        Raylib.ClearBackground(new(ground.Red, ground.Green, ground.Blue, ground.Alpha));
        renderer.Draw(quads, camera.Projection);
        Raylib.EndTextureMode();
    }

    public void Dispose()
    {
        if (_map.Id != 0) Raylib.UnloadRenderTexture(_map);
    }

    private void Fit(Vector2 screen)
    {
        var (width, height) = ((int)screen.X / Shrink, (int)screen.Y / Shrink);
        if (_map.Texture.Width == width && _map.Texture.Height == height) return;
        Dispose();
        _map = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(_map.Texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(_map.Texture, TextureWrap.Clamp);
    }
}
