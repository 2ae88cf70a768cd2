using Brevane.Engine.Desktop.Drawing;
using Brevane.Engine.Drawing;
using Raylib_cs;

namespace Brevane.Baker.Tests;

public class ScreenTests
{
    /// <summary>Squares of one colour: as they are, tinted, flashing, as light, lit like the ground, and as ground in half light.</summary>
    [ScreenFact]
    public void Every_way_to_paint_reaches_the_screen()
    {
        using var files = new TestArt().Draw("tiles/square", """<path d="M0 0H100V100H0Z" fill="#804020"/>""", "data-units=\"1 1\"");
        files.Bake();
        var art = new ArtLibrary(files.Output);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetConfigFlags(ConfigFlags.HiddenWindow);
        Raylib.InitWindow(100, 40, "test");
        using (var pages = new PageTextures(art))
        using (var renderer = new StageRenderer(pages))
            Assert.Equal(["804020", "800000", "FFFFFF", "C06030", "402010", "402010"], Show(art.Sprite("tiles/square"), renderer));
        Raylib.CloseWindow();
    }

    private static string[] Show(Sprite square, StageRenderer renderer)
    {
        var stage = new Stage { Camera = new(new(5, 2), new(100, 40), 10), Canvas = new(100, 40), Ambient = new(128, 128, 128) };
        stage.Ground.Add(square, new Rect(0, 4, 10, -4), Paint.Plain);
        Paint[] paints = [Paint.Plain, new(new(255, 0, 0)), new(Colour.White, Flash: 1), Paint.Light, Paint.Lit];
        for (var i = 0; i < paints.Length; i++) stage.Figures.Add(square, new Rect(i * 2, 4, 2, -2), paints[i]);
        renderer.DrawLight(stage);
        Raylib.BeginDrawing();
        renderer.Draw(stage);
        var image = Raylib.LoadImageFromScreen();
        Raylib.EndDrawing();
        string[] colours = [.. new[] { (10, 10), (30, 10), (50, 10), (70, 10), (90, 10), (10, 30) }.Select(at => Read(image, at.Item1, at.Item2))];
        Raylib.UnloadImage(image);
        return colours;
    }

    private static string Read(Image image, int x, int y)
    {
        var colour = Raylib.GetImageColor(image, x, y);
        return $"{colour.R:X2}{colour.G:X2}{colour.B:X2}";
    }
}

/// <summary>A test that needs a display, which may be a virtual one.</summary>
public sealed class ScreenFactAttribute : FactAttribute
{
    public ScreenFactAttribute()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null) Skip = "There is no display. Try xvfb-run.";
    }
}
