using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Tests.Rooms;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class LevelGroundTests
{
    /// <summary>How far a figure reaches beyond its trunk.</summary>
    private const float Shoulder = .25f;

    private static readonly Colour Mark = new(1, 2, 3);

    [Fact]
    public void Walls_hide_who_stands_behind_them_and_nobody_beside_or_before_them()
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Steps", RoomType.Battle));
        visit.Game.Scene.Get<WorldCamera>().Size = 1000;   // so that all of it is drawn
        // A block in the room, the end of a wall, the lower wall, and the lower posts of both side doors.
        Vector2[] behind = [new(12.5f, 9.3f), new(1.5f, 4.3f), new(12, .3f), new(-.25f, 8.3f), new(23.25f, 8.3f)];
        Vector2[] elsewhere = [new(10.7f, 8.6f), new(12.5f, 5.6f), new(2.3f, 3.6f), new(.3f, 7.8f), new(22.7f, 7.8f)];
        Assert.Equal(behind, behind.Concat(elsewhere).Where(place => IsHidden(visit, place)));
    }

    private static bool IsHidden(RoomVisit visit, Vector2 place)
    {
        visit.Hero.SceneObject.Position = visit.Room.SpawnPosition + place;
        visit.Game.Step();
        visit.Hero.Figure.Paint = new(Mark);
        var stage = new Stage { Camera = new(default, new(800, 600), 40) };
        visit.Game.Draw(stage);
        stage.Figures.Sort();
        var corners = stage.Figures.Vertices.ToArray();
        var above = corners[(Array.FindLastIndex(corners, corner => corner.Tint == Mark.Value) + 1)..];
        var figure = visit.Hero.Figure.Trunk.Grow(Shoulder);
        return above.Where(corner => corner.Effect == EffectOfWalls()).Chunk(4).Any(wall => AreaOf(wall).Cut(figure) is { Width: > 0, Height: > 0 });
    }

    private static uint EffectOfWalls()
    {
        var wall = new QuadList();
        wall.Add(default, default(Rect), Paint.Lit);
        wall.Sort();
        return wall.Vertices[0].Effect;
    }

    private static Rect AreaOf(QuadVertex[] quad) => Rect.Between(
        quad.Min(corner => corner.X), quad.Min(corner => corner.Y), quad.Max(corner => corner.X), quad.Max(corner => corner.Y));
}
