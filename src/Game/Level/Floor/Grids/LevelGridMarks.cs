using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

internal static class LevelGridMarks
{
    /// <summary>Puts a thing into a room that nobody can walk through.</summary>
    public static SceneObject Furnish(this ILevelGridsContainer grids, IRoomSpawnHelper room, string template, Vector2 place)
    {
        grids.LevelGrids[room.InstanceId].Mark(place, new(1, 1), GridNodeType.Props);
        return room.LevelObject.InteractiveObjects.CreateAt(place, template);
    }

    /// <summary>Marks all nodes of the units that a thing stands on.</summary>
    /// <param name="place">The middle of its lower left unit.</param>
    public static void Mark(this ILevelGrid grid, Vector2 place, Cell size, GridNodeType type, bool isWalkable = false) =>
        grid.Mark(new Rect(place.X - .5f, place.Y - .5f, size.X, size.Y), type, isWalkable);

    /// <summary>Marks all nodes in an area of whole and half units.</summary>
    public static void Mark(this ILevelGrid grid, Rect area, GridNodeType type, bool isWalkable = false)
    {
        var lowest = grid.GetXy(new Vector2(area.X, area.Y) + new Vector2(grid.CellSize / 2));
        for (var x = 0; x < area.Width / grid.CellSize; x++)
            for (var y = 0; y < area.Height / grid.CellSize; y++)
            {
                if (grid.GetNode(lowest.X + x, lowest.Y + y) is not { } node) continue;
                node.IsWalkable = isWalkable;
                grid.SetType(lowest.X + x, lowest.Y + y, type);
            }
    }
}
