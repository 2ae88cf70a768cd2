/*
 * Checks the drawn quads of a room: what covers what, and whether anything in view is missing.
 * Draw fills a fresh stage and sorts its lists, so that the order of vertices is the order of
 * drawing. To find a figure among them, a test paints it with Mark, and IsMarkHidden then looks
 * for walls that come later and overlap it. DrawnIn gives the areas of all quads in the ground and
 * figure lists, for comparing two views.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.Tests.Rooms;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class LevelGroundTests
{
    /// <summary>How far a figure reaches beyond its trunk.</summary>
    private const float Shoulder = .25f;

    /// <summary>
    /// An odd colour, by whose tint the figure's vertices are found again.
    /// </summary>
    private static readonly Colour Mark = new(1, 2, 3);

    [Fact]
    public void Walls_hide_who_stands_behind_them_and_nobody_beside_or_before_them()
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Steps", RoomType.Battle));
        visit.Game.Scene.Get<WorldCamera>().Size = 1000;   // so that all of it is drawn
        // A block in the room, the end of a wall, the lower wall, and the lower posts of both side doors.
        Vector2[] behind = [new(12.5f, 9.3f), new(1.5f, 4.3f), new(12, .3f), new(-.25f, 8.3f), new(23.25f, 8.3f)];
        Vector2[] elsewhere = [new(10.7f, 8.6f), new(12.5f, 5.6f), new(2.3f, 3.6f), new(.3f, 7.8f), new(22.7f, 7.8f)];
        // The filter keeps the order, so equality demands that all places of the first list are
        // hidden and none of the second.
        Assert.Equal(behind, behind.Concat(elsewhere).Where(place => IsHidden(visit, place)));
    }

    [Fact]
    public void All_that_is_in_view_is_drawn()
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Pillars", RoomType.Battle));
        var camera = visit.Game.Scene.Get<WorldCamera>();
        camera.Size = 1000;
        // Taken with the huge view, this is the full list. The small view then moves diagonally
        // through the room, and each listed area that it overlaps by more than a hair must be
        // drawn there too.
        var all = DrawnIn(visit);
        camera.Size = 4;
        for (var way = 0f; way < 8; way += .2f)
        {
            camera.SceneObject.Position = visit.Room.SpawnPosition + new Vector2(4 + way, 3 + way);
            Assert.Empty(all.Where(area => area.Cut(camera.View) is { Width: > .01f, Height: > .01f }).Except(DrawnIn(visit)));
        }
    }

    [Fact]
    public void What_lies_right_at_a_wall_is_not_on_it()
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Steps", RoomType.Battle));
        visit.Game.Scene.Get<WorldCamera>().Size = 1000;
        // Just .02 above the edge, so the wall in front has to be drawn over the bomb.
        visit.Get<ILevelLootSpawnService>().SpawnInteractiveItem("level.item.cultist.bomb", visit.Room.SpawnPosition + new Vector2(12.5f, .02f));
        visit.Game.Step();
        var bomb = visit.Game.Scene.Root.FindBelow<LevelLootObject>()!.SceneObject.FindChild("Picture")!.Get<SpriteRenderer>();
        bomb.Paint = new(Mark);
        Assert.True(IsMarkHidden(visit, bomb.Sprite!.Value.AreaAt(bomb.SceneObject.Position)));
    }

    private static bool IsHidden(RoomVisit visit, Vector2 place)
    {
        visit.Hero.SceneObject.Position = visit.Room.SpawnPosition + place;
        visit.Game.Step();
        // Painted after the step, so that no update comes between the paint and the drawing.
        visit.Hero.Figure.Paint = new(Mark);
        return IsMarkHidden(visit, visit.Hero.Figure.Trunk.Grow(Shoulder));
    }

    private static bool IsMarkHidden(RoomVisit visit, Rect figure)
    {
        var corners = Draw(visit).Figures.Vertices.ToArray();
        // Keeps what is drawn after the last marked vertex. If that has index 43, the rest starts
        // at 44, the first corner of the next quad. With no mark at all, -1 + 1 gives 0 and all
        // quads count.
        var above = corners[(Array.FindLastIndex(corners, corner => corner.Tint == Mark.Value) + 1)..];
        // The four corners of a quad share one effect, so the filter keeps whole quads and
        // Chunk(4) stays in step. Areas that merely touch do not count.
        return above.Where(corner => corner.Effect == EffectOfWalls()).Chunk(4).Any(wall => AreaOf(wall).Cut(figure) is { Width: > 0, Height: > 0 });
    }

    private static Rect[] DrawnIn(RoomVisit visit)
    {
        var stage = Draw(visit);
        return [.. stage.Ground.Vertices.ToArray().Concat(stage.Figures.Vertices.ToArray()).Chunk(4).Select(AreaOf)];
    }

    private static Stage Draw(RoomVisit visit)
    {
        var stage = new Stage { Camera = new(default, new(1280, 720), 40) };
        visit.Game.Draw(stage);
        stage.Ground.Sort();
        stage.Figures.Sort();
        return stage;
    }

    /// <summary>
    /// Finds the number by drawing one lit quad into an empty list, so that none has to be written
    /// down here.
    /// </summary>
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
