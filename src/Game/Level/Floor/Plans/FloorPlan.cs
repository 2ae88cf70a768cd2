using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The rooms of a floor, each in its place and with its doors, before anything of it is built.</summary>
internal sealed class FloorPlan
{
    /// <summary>Steps from a door to the door of the next room.</summary>
    public const int CorridorsLength = 8;

    public static readonly Cell FirstPosition = new(101, 101);

    /// <summary>Those on the way, in the order of placing.</summary>
    public List<RoomSpawnHelper> Rooms { get; } = [];

    /// <summary>With the rooms beside the way.</summary>
    public IEnumerable<RoomSpawnHelper> AllRooms =>
        Rooms.SelectMany(room => room.AdditionalRoom is { } beside ? [room, beside] : new[] { room });

    public RoomSpawnHelper? BossRoom =>
        Rooms.Find(room => room.CurrentTemplate.EnemiesSpawnPoints.Any(point => point.EnemyType == EnemyType.Boss));

    /// <summary>Whether any two rooms or corridors lie over each other.</summary>
    public bool Overlaps()
    {
        var areas = AllRooms.Select(AreaOf).Concat(AllRooms.SelectMany(CorridorsOf)).ToArray();
        for (var one = 0; one < areas.Length; one++)
            for (var other = one + 1; other < areas.Length; other++)
                if (areas[one].Touches(areas[other])) return true;
        return false;
    }

    private static Area AreaOf(RoomSpawnHelper room)
    {
        var matrix = room.CurrentTemplate.Matrix;
        var lowest = room.Position + matrix.Minimum;
        return new(lowest, lowest + new Cell(matrix.Width - 1, matrix.Height - 1));
    }

    private static IEnumerable<Area> CorridorsOf(RoomSpawnHelper room) => room.SelectedTemplateExits.Select(exit =>
    {
        // From two steps behind the door, so that it does not touch the ring around its own rooms, and with its walls.
        var (outward, along) = (exit.ExitType.Outward, exit.ExitType.Along);
        var (near, far) = (room.Position + exit.Position + outward * 2, room.Position + exit.Position + outward * (CorridorsLength - 2));
        return Area.Between(near - along * 2, far + along * 3);
    });

    private readonly record struct Area(Cell Lowest, Cell Highest)
    {
        public static Area Between(Cell one, Cell other) =>
            new(new(Math.Min(one.X, other.X), Math.Min(one.Y, other.Y)), new(Math.Max(one.X, other.X), Math.Max(one.Y, other.Y)));

        public bool Touches(Area other) =>
            Lowest.X <= other.Highest.X && other.Lowest.X <= Highest.X && Lowest.Y <= other.Highest.Y && other.Lowest.Y <= Highest.Y;
    }
}
