/*
 * Checks that RoomReader turns a room drawn as text into a matrix of cells, walls, doors and spawn
 * points. The one drawing is read once into a static field that the tests only look at, so they
 * can run in any order. Columns count from the left and rows from the bottom, both from 0, so an
 * expected position can be read off the drawing.
 */
using System.Numerics;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class RoomReaderTests
{
    /// <summary>
    /// The two v stand in the lowest row, at (4, 0) and (5, 0), the $ at (4, 1) and the ! at (6,
    /// 6). A row added below or a column added on the left shifts the positions that the tests
    /// expect.
    /// </summary>
    private const string Cellar = """
        kind: Lootbox
        npc: Smith
        1: 1x2 Statue

        ######!####
        #1.......b#
        #+.~~.....#
        #..~~..e..#
        #........*#
        #...$..r..#
        ####vv#####
        """;

    private static readonly LevelTemplateObject Room = RoomReader.Read("Cellar", Cellar);

    [Fact]
    public void A_ring_of_nothing_lies_around_the_walls()
    {
        // The drawing has 11 by 7 cells and the ring adds one on each side, hence 13 by 9. The
        // corner of the walls stays at (0, 0), so the ring lies at -1, and -2 is already outside.
        Assert.Equal((13, 9), (Room.Matrix.Width, Room.Matrix.Height));
        Assert.Equal(GridNodeType.None, Room.Matrix[-1, -1]);
        Assert.Equal(GridNodeType.Wall, Room.Matrix[0, 0]);
        Assert.Equal(GridNodeType.Floor, Room.Matrix[1, 1]);
        Assert.Equal(LevelMatrixContainer.Outside, Room.Matrix[-2, 0]);
    }

    [Theory]
    [InlineData(0, 0, WallType.CornerLeftBottomOuter)]
    [InlineData(10, 6, WallType.CornerRightTopOuter)]
    [InlineData(5, 0, WallType.WallBottom)]
    [InlineData(6, 6, WallType.WallTop)]
    [InlineData(0, 3, WallType.WallLeft)]
    public void Walls_look_as_their_neighbours_want(int x, int y, WallType look) =>
        Assert.Equal(look, Room.Walls.Single(wall => wall.Position == new Cell(x, y)).WallType);

    [Fact]
    public void A_door_has_two_cells_and_a_wall_at_either_end()
    {
        var exit = Assert.Single(Room.Exits);
        Assert.Equal((ExitType.HorizontalBottom, 4, 0), (exit.ExitType, exit.Position.X, exit.Position.Y));
        Assert.Equal([4, 5], exit.Walls.Select(wall => wall.Position.X));
        Assert.Equal([3, 6], exit.ExitBorderWalls.Select(wall => wall.Position.X));
    }

    [Fact]
    public void Each_mark_becomes_what_it_stands_for()
    {
        Assert.Equal(new Vector2(4, 1), Assert.Single(Room.LootBoxSpawnPoints));
        Assert.Equal(EnemyType.Simple, Assert.Single(Room.EnemiesSpawnPoints).EnemyType);
        // The order counts here: the upper row of pits comes first, each row from left to right.
        Assert.Equal(
            [DeepTrapType.CornerLeftTop, DeepTrapType.CornerRightTop, DeepTrapType.CornerLeftBottom, DeepTrapType.CornerRightBottom],
            Room.TrapsSpawnPoints.Select(pit => pit.TrapViewType));
        Assert.Equal("Statue", Room.PropsSpawnPoints.Single(piece => piece.PropsSize == PropsSize.Props1X2).TargetPropsName);
        Assert.Equal(new Vector2(9, 2), Room.PropsSpawnPoints.Single(piece => piece.IsLight).Position);
        Assert.Equal(new Vector2(7, 1), Assert.Single(Room.FloorCovers).Position);
        Assert.True(Room.Walls.Single(wall => wall.WithTorch).Position == new Cell(6, 6));
    }
}
