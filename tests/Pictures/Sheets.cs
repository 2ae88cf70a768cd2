using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Figures and effects as strips of moments, from left to right, and all drawings of a kind side by side.</summary>
internal static class Sheets
{
    private const int Moments = 6;

    /// <summary>What burns or hovers for long needs longer until it is all there.</summary>
    private const float LoopTimes = 5;

    private static readonly Colour Ground = Colour.Parse("#4A4470");

    private static readonly float[] EffectTimes = [.03f, .08f, .15f, .25f, .4f, .7f];

    /// <summary>Each as large as its place lets it be, with the last part of its name.</summary>
    public static void DrawAll(Stage stage, ArtLibrary art, string[] names)
    {
        const float label = 12, letters = 9;
        var face = art.Typeface("ExtraBold");
        stage.Interface.Fill(new(0, 0, stage.Canvas.X, stage.Canvas.Y), Ground);
        var columns = (int)MathF.Ceiling(MathF.Sqrt(names.Length * stage.Canvas.X / stage.Canvas.Y));
        var cell = new Vector2(stage.Canvas.X / columns, stage.Canvas.Y / ((names.Length + columns - 1) / columns));
        for (var index = 0; index < names.Length; index++)
        {
            var (name, corner) = (names[index], new Vector2(index % columns, index / columns) * cell);
            var room = new Rect(corner.X + 4, corner.Y + label, cell.X - 8, cell.Y - label - 4);
            if (art.HasRig(name))
            {
                var (rig, size) = (art.Rig(name), SizeOf(art.Rig(name)));
                var scale = MathF.Min(room.Width / size.Width, room.Height / size.Height);
                rig.Draw(stage.Interface, new RigPlayer(rig).Pose, Sprite.OnCanvas(room.Centre - size.Centre * scale, scale), Paint.Plain);
            }
            else stage.Interface.Add(art.Sprite(name), art.Sprite(name).Within(room), Paint.Plain);
            var word = Path.GetFileName(name);
            stage.Interface.Write(word, corner + new Vector2(4, label / 2), new(face, letters * MathF.Min(1, room.Width / face.Measure(word, letters)), Colour.White));
        }
    }

    /// <summary>A row for each clip, in as many columns as let the figure be largest.</summary>
    public static void DrawRig(Stage stage, ArtLibrary art, string name)
    {
        stage.Interface.Fill(new(0, 0, stage.Canvas.X, stage.Canvas.Y), Ground);
        var rig = art.Rig(name);
        string[] clips = rig.Clips.Count > 0 ? [.. rig.Clips.Keys] : [""];
        var size = SizeOf(rig);
        var columns = Enumerable.Range(1, clips.Length).MaxBy(count => ScaleIn(CellIn(count)));
        var (rows, cell) = (RowsIn(columns), CellIn(columns));
        for (var clip = 0; clip < clips.Length; clip++)
        {
            var corner = new Vector2(clip / rows * Moments, clip % rows) * cell;
            for (var moment = 0; moment < Moments; moment++)
            {
                var player = new RigPlayer(rig);
                if (clips[clip].Length > 0) player.Play(clips[clip]);
                player.Update(clips[clip].Length > 0 ? rig.Clips[clips[clip]].Length * moment / Moments : 0);
                var middle = corner + new Vector2(moment + .5f, .5f) * cell;
                rig.Draw(stage.Interface, player.Pose, Sprite.OnCanvas(middle - size.Centre * ScaleIn(cell), ScaleIn(cell)), Paint.Plain);
            }
            stage.Interface.Write(clips[clip], corner + new Vector2(8, 12), new(art.Typeface("ExtraBold"), 14, Colour.White));
        }

        int RowsIn(int columns) => (clips.Length + columns - 1) / columns;
        Vector2 CellIn(int columns) => new(stage.Canvas.X / Moments / columns, stage.Canvas.Y / RowsIn(columns));
        float ScaleIn(Vector2 cell) => MathF.Min(cell.X / size.Width, cell.Y / size.Height) * .86f;
    }

    /// <summary>Before everything else, as in the game: the layer of the walls is lit, and what shines would be coal there.</summary>
    public static void DrawEffect(Stage stage, ArtLibrary art, string name)
    {
        stage.Camera = stage.Camera with { Centre = new(Moments * 1.5f - 1.5f, 0), PixelsPerCell = stage.Canvas.X / (Moments * 3) };
        stage.Figures.PlaceAt(Layers.Units, float.MinValue);
        stage.Figures.Fill(stage.Camera.View, Ground);
        var effect = art.Effect(name);
        for (var moment = 0; moment < Moments; moment++)
        {
            var field = new ParticleField();
            field.Play(effect, new(moment * 3, 0));
            var seconds = EffectTimes[moment] * (effect.Loop ? LoopTimes : 1);
            for (var time = 0f; time < seconds; time += 1 / 60f) field.Update(1 / 60f);
            field.Draw(stage.Figures, Layers.Units, Layers.AboveUnits);
        }
    }

    private static Rect SizeOf(Rig rig)
    {
        var quads = new QuadList();
        rig.Draw(quads, new RigPlayer(rig).Pose, Matrix3x2.Identity, Paint.Plain);
        quads.Sort();
        var corners = quads.Vertices.ToArray();
        return Rect.Between(corners.Min(corner => corner.X), corners.Min(corner => corner.Y), corners.Max(corner => corner.X), corners.Max(corner => corner.Y));
    }
}
