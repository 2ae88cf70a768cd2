/*
 * Checks the cells that DoorPaths.Of lays through a floor and the route that StraightWays finds on
 * a drawn map. The first two tests build their floors from real room templates, one with
 * Surroundings.Of and the other by joining two rooms with a RoomJoiner, and look at the resulting
 * set of cells. The last needs no game: it reads obstacles and the expected way from the same
 * drawing.
 */
using System.Numerics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Tests.Rooms;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public sealed class DoorPathsTests
{
    [Theory]
    [InlineData("Castle_Keep", RoomType.Battle)]
    [InlineData("Start_Court", RoomType.Battle)]
    [InlineData("Exit_Gatehouse", RoomType.Simple)]
    [InlineData("Exit_Crypt", RoomType.Simple)]
    public void One_path_joins_all_rooms_and_the_gate(string name, RoomType type)
    {
        using var game = new GameHost();
        var (floor, room) = Surroundings.Of(new RoomModel("", name, type), game.Get<RoomTemplates>());

        var paths = DoorPaths.Of(floor, []);

        // A flood fill from the first path cell. Remove is true just once for a cell, so none is
        // queued twice, and whatever stays in left has no side-by-side link to the start.
        var reached = new Queue<Cell>([paths.First()]);
        var left = new HashSet<Cell>(paths.Skip(1));
        while (reached.TryDequeue(out var cell))
            foreach (var side in new Cell[] { new(1, 0), new(-1, 0), new(0, 1), new(0, -1) })
                if (left.Remove(cell + side)) reached.Enqueue(cell + side);
        Assert.Empty(left);
        if (room.CurrentTemplate.ExitGate is { } gate) Assert.Contains(Cell.Nearest(room.SpawnPosition + gate), paths);
    }

    [Theory]
    [InlineData("Start_Court")]
    [InlineData("Start_Tower")]
    [InlineData("Start_Arbour")]
    public void The_first_way_leads_straight_on(string name)
    {
        using var game = new GameHost();
        var floor = new FloorPlan();
        var joiner = new RoomJoiner(floor, game.Get<RoomTemplates>(), new Random(1));
        var start = joiner.PlaceFirst(new RoomModel("", name, RoomType.Start), party: null);
        floor.Rooms.AddRange([start, joiner.Join(start, new RoomModel("", "Castle_Court", RoomType.Battle))!]);

        // Cells 4 or more away from the middle of the start room are left out, so the way may bend
        // further on. Straight means that all remaining cells share one X or one Y.
        var way = DoorPaths.Of(floor, []).Where(cell => Vector2.Distance(cell, start.Middle) < 4).ToArray();

        Assert.NotEmpty(way);
        Assert.True(way.DistinctBy(cell => cell.X).Count() == 1 || way.DistinctBy(cell => cell.Y).Count() == 1, string.Join(" ", way));
    }

    [Fact]
    public void A_way_bends_no_more_than_it_must_and_goes_up_in_line_with_the_upper_door()
    {
        string[] drawing =
        [
            "......****",
            "......*..#",
            "...#..*..#",
            "...#..*..#",
            "*******..#",
        ];
        // Rows are counted downwards as negative y, so the top row is y 0 and the bottom one y -4.
        // The way thus starts at (0, -4), climbs in column 6 and ends at (9, 0).
        var cells = drawing.SelectMany((row, down) => row.Select((mark, x) => (Place: new Cell(x, -down), Mark: mark))).ToArray();
        var free = cells.Where(cell => cell.Mark != '#').Select(cell => cell.Place).ToHashSet();

        var ways = new StraightWays(free, column: 6, ends: [new(9, 0)]);
        ways.Lead(new(0, -4), ahead: new(1, 0));

        Assert.Equal(cells.Where(cell => cell.Mark == '*').Select(cell => cell.Place).ToHashSet(), ways.Cells);
    }
}
