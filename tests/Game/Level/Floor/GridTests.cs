/*
 * Checks the walking grid made from a room drawing and what is worked out on it: dashes, random
 * places, shooting places and paths. Most tests use the grid of Hall, which is shifted by Room so
 * that drawn cell (x, y) lies at Room + (x, y). Places in the world are vectors, while GetXy and
 * GetWorldPosition turn them into node indices and back; GetNode takes either. The grid is finer
 * than the drawing, with four nodes to a cell.
 */
using System.Numerics;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class GridTests
{
    // Floor from (1, 1) to (10, 7) with a pit, a pillar and a lamp; its walls stand around it.
    private const string Hall = """
        kind: Battle

        ############
        #..........#
        #..........#
        #...~~.....#
        #..........#
        #.....#....#
        #..........#
        #..........#
        ############
        """;

    private static readonly Vector2 Room = new(101, 101);

    private readonly LevelGrid _grid = GridGenerationService.GenerateLevelGrid(RoomReader.Read("Hall", Hall).Matrix, Room);
    private readonly IGridHelperService _places = new GridHelperService(new FixedChance());

    [Theory]
    [InlineData(1, 1, GridNodeType.Floor)]
    [InlineData(10, 7, GridNodeType.Floor)]
    [InlineData(4, 5, GridNodeType.Trap)]
    [InlineData(6, 3, GridNodeType.Wall)]
    [InlineData(5, 8, GridNodeType.Wall)]
    public void A_cell_has_four_nodes_around_its_middle(int x, int y, GridNodeType type)
    {
        // Nodes are half a unit apart. Cell (4, 5) has its middle at (105, 106), with nodes at
        // 104.75 and 105.25 across and at 105.75 and 106.25 upwards.
        var middle = Room + new Vector2(x, y);
        foreach (var corner in new Vector2[] { new(-.25f, -.25f), new(.25f, -.25f), new(-.25f, .25f), new(.25f, .25f) })
            Assert.Equal(type, _grid.GetNode(middle + corner)?.NodeType);
        // A node's middle must survive the way to indices and back unchanged.
        var node = _grid.GetXy(middle + new Vector2(.25f));
        Assert.Equal(middle + new Vector2(.25f), _grid.GetWorldPosition(node.X, node.Y));
    }

    [Fact]
    public void Beyond_the_room_there_is_nothing()
    {
        Assert.Null(_grid.GetNode(Room + new Vector2(40, 3)));
        Assert.False(_grid.Contains(Room - new Vector2(2)));
        Assert.True(_grid.Contains(Room + new Vector2(3)));
        // Nothing is asserted here: the test passes if a place far outside the grid does not make
        // SetType throw.
        _grid.SetType(new Vector2(-900), GridNodeType.Floor);
    }

    [Theory]
    [InlineData(2, 5, 8, 5, true)]     // over the pit
    [InlineData(2, 5, 4, 5, false)]    // into it
    [InlineData(5, 3, 6, 3, false)]    // the pillar stops it at once
    [InlineData(2, 7, 2, 12, false)]   // so does the wall
    public void A_dash_crosses_pits_but_no_walls(float x, float y, float toX, float toY, bool goes) =>
        Assert.Equal(goes, _places.CanUseShift(Room + new Vector2(x, y), Room + new Vector2(toX, toY), _grid, _grid));

    [Fact]
    public void An_enemy_that_dashes_stops_at_the_last_free_place()
    {
        // The dash aims at y 11, through the upper wall at y 8. The last free cell is y 7, with
        // nodes at 6.75 and 7.25, and the wall begins at 7.5.
        var stop = _places.GetDashAttackStopPoint(Room + new Vector2(2, 2), Room + new Vector2(2, 11), _grid);
        Assert.InRange(stop.Y - Room.Y, 6.4f, 7.5f);
        Assert.Equal(Vector2.Zero, _places.GetDashAttackStopPoint(Room, Room, null));
    }

    [Fact]
    public void An_enemy_that_dashes_never_ends_in_a_wall()
    {
        // The start lies off the middle of its node, and the loops try a full turn of directions
        // with lengths from 1 to 12, so that lines graze corners too.
        var start = Room + new Vector2(3.2f, 4.3f);
        for (var angle = 0f; angle < MathF.Tau; angle += .1f)
            for (var length = 1f; length < 12; length += .1f)
            {
                var stop = _places.GetDashAttackStopPoint(start, start + length * Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(angle)), _grid);
                if (stop != Vector2.Zero) Assert.True(_grid.GetNode(stop)?.IsWalkable, $"{stop - Room}");   // zero is for nowhere
            }
    }

    [Fact]
    public void Random_places_are_free_ones()
    {
        for (var tries = 0; tries < 300; tries++)
        {
            Assert.True(_grid.GetNode(_places.GetRandomPositions(_grid))?.IsWalkable);
            var wall = _places.GetNearestWalkableGridPositionNearWalls(_grid, Room + new Vector2(5, 4), 3, 2);
            // This result is a pair of node indices, not a place in the world, hence the other
            // GetNode.
            Assert.True(_grid.GetNode(wall.X, wall.Y)?.IsWalkable);
        }
    }

    [Fact]
    public void Nobody_is_put_into_the_ground_beside_a_room_that_is_no_rectangle()
    {
        const string corner = """
            kind: Battle

            ######################
            #....................#
            #....................#
            #....#################
            #....#
            #....#
            #....#
            #....#
            #....#
            #....#
            #....#
            ######
            """;
        // The upper rows are 22 wide and the lower ones 6, so much of the surrounding rectangle is
        // not part of the room. Many tries are needed to notice a place that falls there.
        var grid = GridGenerationService.GenerateLevelGrid(RoomReader.Read("Corner", corner).Matrix, Room);
        for (var tries = 0; tries < 1000; tries++) Assert.True(grid.GetNode(_places.GetRandomPositions(grid))?.IsWalkable);
    }

    [Fact]
    public void Whoever_walks_goes_round_the_pit()
    {
        var (start, end) = (_grid.GetXy(Room + new Vector2(3, 5)), _grid.GetXy(Room + new Vector2(6, 5)));
        var path = new Pathfinder().FindPath(start, end, _grid);
        // The path runs backwards, from the end at index 0 to the start at the last index. Code
        // that follows it has to read it from the back.
        Assert.Equal((end, start), (path[0], path[^1]));
        Assert.All(path, cell => Assert.True(_grid.GetNode(cell.X, cell.Y)?.IsWalkable));
        // A way from a node to itself is an empty path, not a path of one node.
        Assert.Empty(new Pathfinder().FindPath(start, start, _grid));
    }

    [Fact]
    public void A_shooter_goes_to_the_nearest_place_from_which_it_can_hit()
    {
        var (target, enemy) = (Room + new Vector2(4, 3), Room + new Vector2(9, 3));
        var cell = _places.GetNearestWalkableGridPositionForDistantAttack(_grid, target, enemy, Vector2.Zero, 4);
        var place = _grid.GetWorldPosition(cell.X, cell.Y);
        // The pillar at (6, 3) stands between the two, so the enemy cannot just stay on its line
        // at any distance. The place needs a free line to the target, may be half a unit beyond
        // the 4 asked for, and must lie on the enemy's side.
        Assert.True(_places.IsWalkableDirectPath(target, place, _grid));
        Assert.InRange(Vector2.Distance(place, target), 1, 4.5f);
        Assert.True(place.X > target.X);
    }
}
