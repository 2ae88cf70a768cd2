using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Puts all rooms of a plan into one matrix and digs the corridors between them. So their walls join by themselves.</summary>
internal static class FloorMatrix
{
    private const int Rim = 2;

    public static LevelMatrixContainer Of(FloorPlan plan)
    {
        var rooms = plan.AllRooms.ToArray();
        var (left, bottom) = (rooms.Min(room => room.Position.X) - Rim, rooms.Min(room => room.Position.Y) - Rim);
        var (right, top) = (rooms.Max(room => room.Position.X + room.CurrentTemplate.Matrix.Width), rooms.Max(room => room.Position.Y + room.CurrentTemplate.Matrix.Height));
        var floor = new LevelMatrixContainer(new(left, bottom), right - left + Rim, top - bottom + Rim);
        foreach (var room in rooms) Copy(room, floor);
        foreach (var room in rooms)
            foreach (var exit in room.SelectedTemplateExits) Dig(room.Position + exit.Position, exit.ExitType, floor);
        floor.CloseBorders();
        return floor;
    }

    private static void Copy(RoomSpawnHelper room, LevelMatrixContainer floor)
    {
        var matrix = room.CurrentTemplate.Matrix;
        foreach (var cell in matrix.Cells)
            if (matrix[cell] is not GridNodeType.None and var type) floor[room.Position + cell] = type;
    }

    /// <summary>From the door to that of the next room. A way up or down is drawn one cell narrower, since its walls stand beside it.</summary>
    private static void Dig(Cell door, ExitType exit, LevelMatrixContainer floor)
    {
        for (var step = 0; step <= FloorPlan.CorridorsLength; step++)
        {
            var cell = door + exit.Outward * step;
            floor[cell + exit.Along] = GridNodeType.Floor;
            if (exit.Outward.Y == 0) floor[cell] = GridNodeType.Floor;
        }
    }
}
