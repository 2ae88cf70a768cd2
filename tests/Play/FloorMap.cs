using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;
using Brevane.Toolkit.PathFinding;

namespace Brevane.Tarnwick.Play;

/// <summary>Where one can walk on the whole floor, corridors included: a cell is free where a square of one unit around its middle is.</summary>
internal sealed class FloorMap
{
    private const int Border = 12;

    private readonly PathFinder _finder = new();
    private readonly List<Cell> _way = [];
    private readonly bool[] _free;
    private readonly Cell _corner;
    private readonly int _width;
    private readonly float _spacing;

    /// <param name="spacing">From one cell's middle to the next. Half a unit also finds the ways that are one unit wide.</param>
    public FloorMap(Scene scene, float spacing = 1)
    {
        _spacing = spacing;
        var (rooms, grids) = (scene.Services.Resolve<IFloorSpawnContainer>().AllRooms, scene.Services.Resolve<ILevelGridsContainer>().LevelGrids.Values);
        _corner = CellOf(new Vector2(rooms.Min(room => room.SpawnPosition.X), rooms.Min(room => room.SpawnPosition.Y)) - new Vector2(Border));
        var end = CellOf(new Vector2(
            rooms.Max(room => room.SpawnPosition.X + room.RoomSize.X), rooms.Max(room => room.SpawnPosition.Y + room.RoomSize.Y)) + new Vector2(Border));
        _width = end.X - _corner.X;
        _free = new bool[_width * (end.Y - _corner.Y)];
        for (var index = 0; index < _free.Length; index++)
        {
            var cell = new Cell(index % _width, index / _width);
            _free[index] = Quarters(Middle(cell)).All(place => !scene.Physics.IsWallAt(place) && grids.All(grid => IsFree(grid, place)));
        }
    }

    public bool IsFree(Vector2 place) => IsFree(CellOf(place) - _corner);

    /// <summary>The middle of the next cell on the way, or null if there is no way.</summary>
    public Vector2? NextStep(Vector2 from, Vector2 to)
    {
        var (start, end) = (CellOf(from) - _corner, Nearest(CellOf(to) - _corner));
        if (start == end) return to;
        if (!IsFree(from)) return Middle(Nearest(start));   // he fits where a whole cell does not
        if (!_finder.Find(start, end, _width, _free, _way)) return null;
        return Middle(_way[^2]);
    }

    private Vector2 Middle(Cell cell) => new Vector2(cell.X + _corner.X, cell.Y + _corner.Y) * _spacing + new Vector2(.5f);

    private Cell CellOf(Vector2 place)
    {
        var steps = (place - new Vector2(.5f)) / _spacing;
        return new((int)MathF.Floor(steps.X + .5f), (int)MathF.Floor(steps.Y + .5f));
    }

    /// <summary>The middles of the four nodes of a square: a grid has two in each unit.</summary>
    private static Vector2[] Quarters(Vector2 middle) =>
        [middle + new Vector2(-.25f, -.25f), middle + new Vector2(.25f, -.25f), middle + new Vector2(-.25f, .25f), middle + new Vector2(.25f, .25f)];

    private static bool IsFree(ILevelGrid grid, Vector2 place) =>
        grid.GetNode(place) is not { IsWalkable: false, NodeType: not (GridNodeType.Wall or GridNodeType.None or GridNodeType.Corridor) };

    private Cell Nearest(Cell cell)
    {
        for (var reach = 0; reach < 8; reach++)
        {
            var near =
                from x in Enumerable.Range(-reach, 2 * reach + 1)
                from y in Enumerable.Range(-reach, 2 * reach + 1)
                where IsFree(cell + new Cell(x, y))
                orderby x * x + y * y
                select cell + new Cell(x, y);
            foreach (var found in near) return found;
        }
        return cell;
    }

    private bool IsFree(Cell cell) => cell.X >= 0 && cell.X < _width && cell.Y >= 0 && cell.X + cell.Y * _width < _free.Length && _free[cell.X + cell.Y * _width];
}
