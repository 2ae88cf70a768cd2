using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Figures and effects as strips of moments, from left to right.</summary>
internal static class Sheets
{
    private const int Moments = 6;

    private static readonly Colour Ground = Colour.Parse("#4A4470");

    private static readonly float[] EffectTimes = [.03f, .08f, .15f, .25f, .4f, .7f];

    /// <summary>A row for each clip.</summary>
    public static void DrawRig(Stage stage, ArtLibrary art, string name)
    {
        stage.Interface.Fill(new(0, 0, stage.Canvas.X, stage.Canvas.Y), Ground);
        var rig = art.Rig(name);
        string[] clips = rig.Clips.Count > 0 ? [.. rig.Clips.Keys] : [""];
        var cell = new Vector2(stage.Canvas.X / Moments, stage.Canvas.Y / clips.Length);
        var size = SizeOf(rig);
        var scale = MathF.Min(cell.X / size.Width, cell.Y / size.Height) * .72f;
        for (var row = 0; row < clips.Length; row++)
            for (var moment = 0; moment < Moments; moment++)
            {
                var player = new RigPlayer(rig);
                if (clips[row].Length > 0) player.Play(clips[row]);
                player.Update(clips[row].Length > 0 ? rig.Clips[clips[row]].Length * moment / Moments : 0);
                var middle = new Vector2(moment + .5f, row + .5f) * cell;
                rig.Draw(stage.Interface, player.Pose, Sprite.OnCanvas(middle - size.Centre * scale, scale), Paint.Plain);
                if (moment == 0) stage.Interface.Write(clips[row], new(8, row * cell.Y + 12), new(art.Typeface("ExtraBold"), 14, Colour.White));
            }
    }

    public static void DrawEffect(Stage stage, ArtLibrary art, string name)
    {
        stage.Ambient = Ground;
        stage.Camera = stage.Camera with { Centre = new(Moments * 1.5f - 1.5f, 0), PixelsPerCell = stage.Canvas.X / (Moments * 3) };
        stage.Figures.Fill(stage.Camera.View, Ground);
        for (var moment = 0; moment < Moments; moment++)
        {
            var field = new ParticleField();
            field.Play(art.Effect(name), new(moment * 3, 0));
            for (var time = 0f; time < EffectTimes[moment]; time += 1 / 60f) field.Update(1 / 60f);
            field.Draw(stage.Figures, 1, 2);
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
