using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// Where ways lie: between all doors of a room and its gate, or from its only door to what the room is for, or else straight on to the middle. They go around
/// furniture and rugs, but end at a rug in the middle.
/// </summary>
internal static class DoorPaths
{
    private static readonly Cell Down = new(0, -1), Right = new(1, 0);

    public static HashSet<Cell> Of(FloorPlan plan, IReadOnlyList<LaidCover> covers) => [.. plan.AllRooms.SelectMany(room => PathsIn(room, covers))];

    private static IReadOnlySet<Cell> PathsIn(RoomSpawnHelper room, IReadOnlyList<LaidCover> covers)
    {
        var (doors, middle) = (DoorsOf(room), Cell.Nearest(room.Middle));
        var gate = room.CurrentTemplate.ExitGate is { } place ? Cell.Nearest(room.SpawnPosition + place) : (Cell?)null;
        var rug = covers.FirstOrDefault(cover => cover.Cells.Contains(middle));
        var free = FreeCellsOf(room);
        foreach (var cover in covers.Where(cover => cover != rug)) free.ExceptWith(cover.Cells);
        free.UnionWith(doors.Select(door => door.Place + door.Inward));   // a wall below hides nothing where its door is
        // What goes up or down does so in line with the door above or below.
        var column = doors.Where(door => door.Inward.X == 0).Select(door => door.Place.X).FirstOrDefault(middle.X);
        IEnumerable<Cell> ends = rug is not null ? rug.Cells
            : doors.Length > 1 || gate is not null ? [doors[0].Place]
            : PurposeOf(room) is { } purpose ? [free.MinBy(cell => Vector2.Distance(cell, purpose))]
            : free.Where(cell => doors.All(door => Vector2.Dot(cell - middle, door.Inward) == 0));
        var ways = new StraightWays(free, column, ends);

        foreach (var (door, inward) in doors)
        {
            ways.Lead(door, inward);
            for (var step = 1; step <= FloorPlan.CorridorsLength / 2; step++) ways.Cells.Add(door - inward * step);
        }
        if (gate is { } sill)   // as wide as the gate, and up to its sill
            foreach (var cell in ways.Lead(sill, Down).TakeWhile(cell => cell.X == sill.X)) ways.Cells.Add(cell + Right);
        return ways.Cells;
    }

    /// <summary>Ways are drawn between cells, so the upper or right one of its two cells is the middle of a door. Those at the sides come first.</summary>
    private static (Cell Place, Cell Inward)[] DoorsOf(RoomSpawnHelper room) =>
    [
        .. from exit in room.OpenExits
           orderby exit.ExitType
           select (room.Position + exit.Position + exit.ExitType.Along, default(Cell) - exit.ExitType.Outward),
    ];

    /// <summary>In front of the chest, the artifact or the quest point.</summary>
    private static Vector2? PurposeOf(RoomSpawnHelper room)
    {
        var template = room.CurrentTemplate;
        return template.LootBoxSpawnPoints.Concat(template.ArtifactSpawnPoints).Concat(template.QuestObjectsSpawnPoints)
            .Select(place => (Vector2?)(room.SpawnPosition + place + Down)).FirstOrDefault();
    }

    private static HashSet<Cell> FreeCellsOf(RoomSpawnHelper room)
    {
        var (template, free) = (room.CurrentTemplate, new HashSet<Cell>());
        var matrix = template.Matrix;
        free.UnionWith(matrix.Cells.Where(cell => matrix[cell] == GridNodeType.Floor && !IsHalfHidden(cell)));
        free.ExceptWith(template.PropsSpawnPoints.SelectMany(piece => piece.Cells));
        return [.. free.Select(cell => room.Position + cell)];

        // A way is drawn half a cell lower.
        bool IsHalfHidden(Cell cell) => matrix[cell + Down] is GridNodeType.Trap or GridNodeType.Wall;
    }
}
