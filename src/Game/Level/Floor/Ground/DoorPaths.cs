using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Where paths lie: from every door to the middle of its room or to a path that is nearer, around all that stands there, and to the gate.</summary>
internal static class DoorPaths
{
    private static readonly Cell[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    public static HashSet<Cell> Of(FloorPlan plan)
    {
        var paths = new HashSet<Cell>();
        foreach (var room in plan.AllRooms) paths.UnionWith(PathsIn(room).Select(cell => room.Position + cell));
        return paths;
    }

    private static HashSet<Cell> PathsIn(RoomSpawnHelper room)
    {
        var (free, crossing) = (FreeCellsOf(room), CrossingOf(room));
        var paths = new HashSet<Cell> { free.MinBy(cell => Vector2.Distance(cell, crossing)) };
        foreach (var exit in room.OpenExits)
        {
            var (door, outward) = (exit.Position + exit.ExitType.Along, exit.ExitType.Outward);
            paths.UnionWith([.. Walk(door - outward, default(Cell) - outward, paths, free)]);
            for (var step = 0; step <= FloorPlan.CorridorsLength / 2; step++) paths.Add(door + outward * step);
        }
        if (room.CurrentTemplate.ExitGate is { } gate)   // as wide as the gate, and up to its sill
        {
            var sill = Cell.Nearest(gate);
            paths.UnionWith([.. Walk(sill, new(0, -1), paths, free), .. Walk(sill + new Cell(1, 0), new(0, -1), paths, free)]);
        }
        return paths;
    }

    private static HashSet<Cell> FreeCellsOf(RoomSpawnHelper room)
    {
        var (matrix, free) = (room.CurrentTemplate.Matrix, new HashSet<Cell>());
        free.UnionWith(matrix.Cells.Where(cell => matrix[cell] == GridNodeType.Floor && !IsAbovePit(cell)));
        free.ExceptWith(room.CurrentTemplate.PropsSpawnPoints.SelectMany(piece => piece.Cells));
        return free;

        bool IsAbovePit(Cell cell) => matrix[cell - new Cell(0, 1)] == GridNodeType.Trap;   // a path is drawn half a cell lower
    }

    /// <summary>Straight ahead from a door above or below and from one at a side. Without such a door, the middle counts.</summary>
    private static Cell CrossingOf(RoomSpawnHelper room)
    {
        var crossing = Cell.Nearest(room.RoomSize / 2) - new Cell(1, 1);
        foreach (var exit in room.OpenExits.Reverse())
        {
            var door = exit.Position + exit.ExitType.Along;
            crossing = exit.ExitType.Outward.X == 0 ? crossing with { X = door.X } : crossing with { Y = door.Y };
        }
        return crossing;
    }

    /// <summary>How far it is to the nearest path, from this cell and from all that are nearer.</summary>
    private static Dictionary<Cell, int> StepsTo(HashSet<Cell> paths, HashSet<Cell> free, Cell from)
    {
        var steps = paths.ToDictionary(cell => cell, _ => 0);
        var next = new Queue<Cell>(paths);
        while (!steps.ContainsKey(from) && next.TryDequeue(out var cell))
            foreach (var way in Sides)
                if (free.Contains(cell + way) && steps.TryAdd(cell + way, steps[cell] + 1)) next.Enqueue(cell + way);
        return steps;
    }

    /// <summary>The shortest way, with as few bends as can be, or none where all is shut.</summary>
    private static IEnumerable<Cell> Walk(Cell cell, Cell ahead, HashSet<Cell> paths, HashSet<Cell> free)
    {
        var steps = StepsTo(paths, free, cell);
        yield return cell;
        while (steps.GetValueOrDefault(cell) > 0)
        {
            if (!IsNearer(ahead)) ahead = Array.Find(Sides, IsNearer);
            yield return cell += ahead;
        }

        bool IsNearer(Cell way) => steps.GetValueOrDefault(cell + way, int.MaxValue) < steps[cell];
    }
}
