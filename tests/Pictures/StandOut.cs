using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Desktop;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.LevelGeneration;
using Raylib_cs;

namespace Brevane.Tarnwick.Pictures;

/// <summary>
/// How well enemies stand out: each on every floor and its paths, in the light of the room and right below a lamp, with the smallest distance
/// between its colour and that of the ground. Below 15 one overlooks it: whoever is met there in the game, and is overlooked, is named.
/// </summary>
internal static class StandOut
{
    private const int Columns = 12, Rows = 5, Slabs = 9;
    private const float Least = 15, LampLight = .75f, Lines = .25f;   // what is darker is line, which all figures have

    private static readonly Colour Backdrop = Colour.Parse("#FF00FF"), Bad = Colour.Parse("#FF5A4A"), Elsewhere = Colour.Parse("#FFFFFF60");

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order)
    {
        foreach (var look in EnvironmentLook.All.SelectMany(look => new[] { look, look.WithBoss() }))
            yield return ($"standout-{look.Tiles}-{look.Fire}", file => Save(order, look, file));
    }

    private static void Save(Order order, EnvironmentLook look, string file)
    {
        using var gallery = new Gallery(order.Language);
        using var window = new GameWindow("Colours", gallery, 1280, 720, hidden: true);
        var art = gallery.Art;
        var enemies = art.Rigs.Where(name => name.StartsWith("Prefabs/Enemies/")).Order().ToArray();
        var ground = ColourOf(slab => art.Sprite($"tiles/{look.Tiles}/Floor_{slab}"));
        var path = art.HasSprite($"tiles/{look.Tiles}/paths/15") ? ColourOf(_ => art.Sprite($"tiles/{look.Tiles}/paths/15")) : ground;
        var glow = ColourOf(_ => art.Sprite("fx/glow-" + look.Fire).Piece(new(.45f, .45f, .1f, .1f)));
        gallery.Sheet = stage => Draw(stage, art, enemies, Backdrop, null);
        var figures = Colours(window, file);

        var ambient = new Vector3(look.Ambient.Red, look.Ambient.Green, look.Ambient.Blue) / 255;
        var lamp = Vector3.Min(ambient + glow * LampLight, Vector3.One);
        Vector3[] floors = [ground * ambient, ground * lamp, path * ambient, path * lamp];
        var distances = figures.Select(figure => floors.Min(floor => Vector3.Distance(Lab(figure), Lab(floor)))).ToArray();
        for (var enemy = 0; enemy < enemies.Length; enemy++)
            if (distances[enemy] < Least && EnemyPlaces.AreMet(look, enemies[enemy])) Console.WriteLine($"{look.Tiles,-8} {look.Fire,-6} {enemies[enemy].Split('/')[^1],-24} {distances[enemy]:0.0}");
        gallery.Sheet = stage => Draw(stage, art, enemies, new((byte)(floors[0].X * 255), (byte)(floors[0].Y * 255), (byte)(floors[0].Z * 255)), distances, look);
        window.Save(file);

        Vector3 ColourOf(Func<int, Sprite> slab)
        {
            gallery.Sheet = stage => Fill(stage, slab);
            return Colours(window, file)[0];
        }
    }

    private static void Fill(Stage stage, Func<int, Sprite> slab)
    {
        var size = new Vector2(stage.Canvas.X / Columns, stage.Canvas.Y / Rows);
        stage.Interface.Fill(new(0, 0, stage.Canvas.X, stage.Canvas.Y), Colour.Parse("#000000"));
        for (var index = 0; index < Slabs; index++)
            stage.Interface.Add(slab(index), new Rect(index % 3 * size.X / 3, index / 3 * size.Y / 3, size.X / 3, size.Y / 3), Paint.Plain);
    }

    private static void Draw(Stage stage, ArtLibrary art, string[] enemies, Colour ground, float[]? distances, EnvironmentLook? look = null)
    {
        stage.Interface.Fill(new(0, 0, stage.Canvas.X, stage.Canvas.Y), ground);
        var cell = new Vector2(stage.Canvas.X / Columns, stage.Canvas.Y / Rows);
        for (var index = 0; index < enemies.Length; index++)
        {
            var corner = new Vector2(index % Columns, index / Columns) * cell;
            var rig = art.Rig(enemies[index]);
            rig.Draw(stage.Interface, new RigPlayer(rig).Pose, Sprite.OnCanvas(corner + new Vector2(.5f, .84f) * cell, .5f), Paint.Plain);
            if (distances is not null)
                stage.Interface.Write($"{distances[index]:0}", corner + new Vector2(6, 14), new(art.Typeface("ExtraBold"), 14, !EnemyPlaces.AreMet(look!, enemies[index]) ? Elsewhere : distances[index] < Least ? Bad : Colour.White));
        }
    }

    /// <summary>The mean of each cell, without lines and backdrop.</summary>
    private static Vector3[] Colours(GameWindow window, string file)
    {
        window.Save(file);
        var image = Raylib.LoadImage(file);
        var colours = new Vector3[Columns * Rows];
        for (var index = 0; index < colours.Length; index++)
        {
            var (sum, count) = (Vector3.Zero, 0);
            for (var y = index / Columns * image.Height / Rows; y < (index / Columns + 1) * image.Height / Rows; y++)
                for (var x = index % Columns * image.Width / Columns; x < (index % Columns + 1) * image.Width / Columns; x++)
                {
                    var pixel = Raylib.GetImageColor(image, x, y);
                    var colour = new Vector3(pixel.R, pixel.G, pixel.B) / 255;
                    if (pixel is { R: > 245, G: < 10, B: > 245 } || MathF.Max(colour.X, MathF.Max(colour.Y, colour.Z)) < Lines) continue;
                    sum += colour;
                    count++;
                }
            colours[index] = sum / Math.Max(1, count);
        }
        Raylib.UnloadImage(image);
        return colours;
    }

    /// <summary>A colour as eyes compare it.</summary>
    private static Vector3 Lab(Vector3 colour)
    {
        var (r, g, b) = (Linear(colour.X), Linear(colour.Y), Linear(colour.Z));
        var (x, y, z) = (Curve((.4124f * r + .3576f * g + .1805f * b) / .9505f), Curve(.2126f * r + .7152f * g + .0722f * b), Curve((.0193f * r + .1192f * g + .9505f * b) / 1.089f));
        return new(116 * y - 16, 500 * (x - y), 200 * (y - z));

        static float Linear(float value) => value <= .04045f ? value / 12.92f : MathF.Pow((value + .055f) / 1.055f, 2.4f);
        static float Curve(float value) => value > .008856f ? MathF.Cbrt(value) : 7.787f * value + 16 / 116f;
    }
}
