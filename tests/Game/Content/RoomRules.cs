/*
 * Examines one drawn room of a given type and yields a sentence for each fault, so an empty result
 * means that the room keeps the rules. Faults joins the separate checks on walls, doors, ground,
 * pits, content, furniture and enemies, which run lazily while the caller enumerates. Most
 * questions of space go to one set of free cells, worked out from the room at construction, so the
 * room must not change afterwards. Cells are whole numbers, with y growing away from the viewer.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Props;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Content;

/// <summary>What floor building and fighting rely on in a drawn room.</summary>
internal sealed class RoomRules(LevelTemplateObject room, RoomType type)
{
    /// <summary>
    /// Steps go along these four only, so two cells that touch at a corner are not connected.
    /// </summary>
    private static readonly Cell[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    private static readonly string[] Indoors = ["Castle", "Deep", "Royal"], Looks = [.. Indoors, "Garden", "Moon", "Autumn"];

    private static readonly string[] People = [.. new GameEntitiesProvider(new Random(1)).Npc.Select(npc => npc.PrefabName)];

    private static readonly ArtLibrary Art = new(Path.Combine(GameHost.ContentFolder, "art"));

    /// <summary>How much of a piece, in cells each way, another one may hide.</summary>
    private const float MostHidden = .3f;

    /// <summary>Between the door to the room beside and the one by which the hero leaves: nobody likes to walk.</summary>
    private const int MostSteps = 14;

    private readonly HashSet<Cell> _free = FreeCellsOf(room);

    private bool IsFight => type is RoomType.Battle or RoomType.MiniBoss;

    public IEnumerable<string> Faults() =>
        WallFaults().Concat(DoorFaults()).Concat(GroundFaults()).Concat(PitFaults()).Concat(ContentFaults()).Concat(FurnitureFaults()).Concat(HeightFaults()).Concat(HiddenFaults()).Concat(EnemyFaults());

    /// <summary>
    /// Free is a floor cell on which no furniture, chest, artifact, quest object, npc or gate
    /// stands. Enemy points and the hero's own do not take their cells away.
    /// </summary>
    private static HashSet<Cell> FreeCellsOf(LevelTemplateObject room)
    {
        HashSet<Cell> free = [.. room.Matrix.Cells.Where(cell => room.Matrix[cell] == GridNodeType.Floor)];
        foreach (var piece in room.PropsSpawnPoints) Take(piece.Position, piece.PropsSize.Cells);
        foreach (var place in room.LootBoxSpawnPoints.Concat(room.ArtifactSpawnPoints).Concat(room.QuestObjectsSpawnPoints)) Take(place, new(1, 1));
        foreach (var npc in room.NpcSpawnPoints) Take(npc.Position, new(1, 1));
        if (room.ExitGate is { } gate) Take(gate, new(2, 1));
        return free;

        void Take(Vector2 corner, Cell size)
        {
            // The position is the lower left cell: a size of (1, 2) at (3, 4) takes (3, 4) and (3,
            // 5).
            for (var x = 0; x < size.X; x++)
                for (var y = 0; y < size.Y; y++) free.Remove(Cell.Nearest(corner) + new Cell(x, y));
        }
    }

    private IEnumerable<string> WallFaults()
    {
        // Shared by all walls of the room, since a tile may belong to one corner only. Add returns
        // false when it is already claimed.
        var cornerTiles = new HashSet<Cell>();
        foreach (var wall in room.Walls)
        {
            var place = wall.Position;
            if (wall.WallType == WallType.None) yield return $"wall without a look at {place}";
            if ((wall.WithTorch || wall.WithBanner) && wall.WallType != WallType.WallTop) yield return $"torch or banner on a {wall.WallType} at {place}";
            if (wall.WallType == WallType.Column && Around(place).Any(cell => room.Matrix[cell] != GridNodeType.Floor))
                yield return $"column not free on all sides at {place}";
            if (WallTiles.IsCorner(wall.WallType) && WallTiles.Of(wall.WallType, place).Any(tile => !cornerTiles.Add(place + new Cell(tile.X, tile.Y))))
                yield return $"wall corners too close at {place}";
        }
        // A pit may not touch cells outside the room, not even diagonally.
        foreach (var cell in room.Matrix.Cells)
            if (room.Matrix[cell] == GridNodeType.Trap && Around(cell).Any(near => room.Matrix[near] == GridNodeType.None))
                yield return $"open border at {cell}";
    }

    private IEnumerable<string> DoorFaults()
    {
        foreach (var exit in room.Exits)
        {
            var (outward, along) = (exit.ExitType.Outward, exit.ExitType.Along);
            var look = room.Walls.First(wall => wall.Position == exit.Position).WallType;
            // A door is two cells wide, at steps 0 and 1. Steps -2 and -1 and steps 2 and 3 are
            // the walls beside it, and all six must look alike.
            for (var step = -2; step < 4; step++)
                if (room.Walls.FirstOrDefault(wall => wall.Position == exit.Position + along * step)?.WallType != look)
                    yield return $"{exit.ExitType} needs two straight walls on either hand";
            // A positive product means that a wall lies farther out than the door. With outward
            // (1, 0) and a door at x = 14, a wall at x = 15 gives 1.
            if (room.Walls.Any(wall => Dot(wall.Position - exit.Position, outward) > 0)) yield return $"{exit.ExitType} is not on the outermost wall";
            var place = Dot(exit.Position, along);
            if (place < 3 || (place > 11 && exit.ExitType != ExitType.HorizontalTop))
                yield return $"{exit.ExitType} must begin 3 to 11 cells from the lower left corner";
            // Covers the two cells of the door's width to a depth of three: step % 2 goes along
            // the wall, step / 2 + 1 goes inward.
            for (var step = 0; step < 6; step++)
                if (!_free.Contains(exit.Position + along * (step % 2) - outward * (step / 2 + 1))) yield return $"{exit.ExitType} is blocked";
        }
        if (StepsBetween(ExitType.HorizontalTop, ExitType.VerticalRight) is > MostSteps and var steps)
            yield return $"{steps} steps lead from the door to the room beside to the one by which the hero leaves";
    }

    /// <summary>0 if there are no such doors.</summary>
    private int StepsBetween(ExitType one, ExitType other)
    {
        // Starts from the cell just inside each door. The way is equally long in both directions,
        // so the order of the exits does not matter.
        Cell[] places = [.. room.Exits.Where(exit => exit.ExitType == one || exit.ExitType == other).Select(exit => exit.Position - exit.ExitType.Outward)];
        if (places is not [var start, var end]) return 0;
        var steps = new Dictionary<Cell, int> { [start] = 0 };
        // Searches in widening rings, so the first number a cell gets is its shortest way; the
        // dictionary also marks what was visited. An end that is not reached gives 0 and passes
        // here, but is then reported as blocked or as unreachable ground.
        for (var queue = new Queue<Cell>(steps.Keys); queue.TryDequeue(out var cell) && cell != end;)
            foreach (var side in Sides)
                if (_free.Contains(cell + side) && steps.TryAdd(cell + side, steps[cell] + 1)) queue.Enqueue(cell + side);
        return steps.GetValueOrDefault(end);
    }

    private IEnumerable<string> GroundFaults()
    {
        // A count and not a shape: 36 free cells in any arrangement are enough.
        if (_free.Count < 36) yield return "smaller than 6 x 6 free cells";
        // Floods the room from an arbitrary free cell. Whatever is not reached is cut off from the
        // rest.
        var reached = new HashSet<Cell> { _free.First() };
        for (var queue = new Queue<Cell>(reached); queue.TryDequeue(out var cell);)
            foreach (var side in Sides)
                if (_free.Contains(cell + side) && reached.Add(cell + side)) queue.Enqueue(cell + side);
        if (reached.Count < _free.Count) yield return $"{_free.Count - reached.Count} cells cannot be reached";
        // Asks the game's own grid, so that the free cells here and the walkable nodes there
        // cannot drift apart.
        var grid = GridGenerationService.GenerateLevelGrid(room.Matrix, Vector2.Zero);
        if (_free.Any(cell => grid.GetNode((Vector2)cell) is not { IsWalkable: true })) yield return "a free cell that nobody can walk on";
        // Three closed sides make a dead end, which matters only where there is fighting.
        if (IsFight)
            foreach (var cell in _free.Where(cell => Sides.Count(side => !_free.Contains(cell + side)) > 2)) yield return $"dead end at {cell}";
        // IsWide tries the four 2 x 2 squares that contain the cell and needs one that is wholly
        // free or door.
        if (type == RoomType.Battle && room.ExitGate is null)
            foreach (var cell in _free.Where(cell => !IsWide(cell))) yield return $"a way of one cell at {cell}";
    }

    /// <summary>Whoever runs from a pack needs two cells beside each other, or one enemy shuts the way.</summary>
    private bool IsWide(Cell cell) => Enumerable.Range(0, 4).Any(corner => Enumerable.Range(0, 4).All(
        other => _free.Contains(cell + new Cell(other % 2 - corner % 2, other / 2 - corner / 2)) || IsDoor(cell + new Cell(other % 2 - corner % 2, other / 2 - corner / 2))));

    /// <summary>
    /// Both cells of a door count, so that the ground right before it is not taken for a narrow
    /// way.
    /// </summary>
    private bool IsDoor(Cell cell) => room.Exits.Any(exit => cell == exit.Position || cell == exit.Position + exit.ExitType.Along);

    /// <summary>A dash must clear them.</summary>
    private IEnumerable<string> PitFaults()
    {
        foreach (var pit in LevelTemplateHelper.GroupLevelCellsToObjects(room.TrapsSpawnPoints))
        {
            // A group fills its bounding box only if the areas agree: three cells in an L span 2 x
            // 2 = 4 and fail. A pit of 2 x 5 passes, one of 3 x 3 is too wide.
            var (width, height) = (Extent(pit.Select(cell => cell.Position.X)), Extent(pit.Select(cell => cell.Position.Y)));
            if (width * height != pit.Count || Math.Min(width, height) > 2) yield return $"pit at {pit[0].Position} is no rectangle one or two cells wide";
            if (pit[0].TrapType == TrapType.DeepTrap) foreach (var fault in HoleFaults([.. pit.Select(cell => cell.Position)])) yield return fault;
        }

        static int Extent(IEnumerable<int> places) => places.Max() - places.Min() + 1;
    }

    /// <summary>Nobody must be led into it, or pressed by what stands beside it.</summary>
    private IEnumerable<string> HoleFaults(HashSet<Cell> hole)
    {
        // The whole ring around the hole must be free, corners included.
        if (hole.SelectMany(Around).Except(hole).Any(cell => !_free.Contains(cell))) yield return $"the hole at {hole.First()} leaves no way around it";
        // The middle between the two door cells, moved one cell inward: a door at (14, 5) with
        // along (0, 1) and outward (1, 0) gives (13, 5.5).
        var doors = room.Exits.Select(exit => exit.Position + (Vector2)exit.ExitType.Along / 2 - (Vector2)exit.ExitType.Outward).ToArray();
        // Walks the straight line between each two doors in steps of a fiftieth and stops at the
        // first hit, so a hole is reported once.
        foreach (var from in doors)
            foreach (var to in doors)
                for (var share = 0f; share < 1; share += .02f)
                    if (hole.Contains(Cell.Nearest(Vector2.Lerp(from, to, share))))
                    {
                        yield return $"the hole at {hole.First()} lies between two doors";
                        yield break;
                    }
    }

    private IEnumerable<string> ContentFaults()
    {
        var hasGate = room.ExitGate is not null;
        // The doors are compared in this order, so a room must list its exits the same way. A gate
        // takes the place of the right and the top door.
        ExitType[] doors = type switch
        {
            RoomType.Start => [ExitType.VerticalRight, ExitType.HorizontalBottom],
            RoomType.Battle or RoomType.Simple when hasGate => [ExitType.VerticalLeft],
            RoomType.Battle or RoomType.Simple => [ExitType.VerticalLeft, ExitType.VerticalRight, ExitType.HorizontalTop],
            _ => [ExitType.HorizontalBottom],
        };
        if (!doors.SequenceEqual(room.Exits.Select(exit => exit.ExitType))) yield return $"wants the doors {string.Join(", ", doors)}";
        if (hasGate && type is not (RoomType.Battle or RoomType.Simple)) yield return "a gate beside the way";
        // Both sides are truth values: it is a fault if the start room has no hero, or if another
        // room has one.
        if (room.PlayerSpawnPoint is null == (type == RoomType.Start)) yield return "the hero begins in the start room and nowhere else";
        if (room.LootBoxSpawnPoints.Count != (type is RoomType.Lootbox or RoomType.Simple ? 1 : 0)) yield return "chests";
        if (room.ArtifactSpawnPoints.Count != (type == RoomType.Artifact ? 1 : 0)) yield return "artifacts";
        if (room.QuestObjectsSpawnPoints.Count != (type == RoomType.Quest ? 1 : 0)) yield return "quest points";
        if (type == RoomType.ItemShop && room.NpcSpawnPoints.Count != 1) yield return "no merchant";
        if (IsFight && room.NpcSpawnPoints.Count > 0) yield return "somebody who would be hurt";
        foreach (var npc in room.NpcSpawnPoints)
            if (!People.Contains(npc.NpcName)) yield return $"nobody is called {npc.NpcName}";
    }

    /// <summary>
    /// A point may name several pieces, separated by spaces, and each may carry a look before a
    /// colon. Without a look it is enough that the piece exists in that size; with one, the piece
    /// must also suit it.
    /// </summary>
    private IEnumerable<string> FurnitureFaults() =>
        from point in room.PropsSpawnPoints
        from name in point.TargetPropsName.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        let parts = name.Split(':')
        let piece = PropsLook.All.GetValueOrDefault($"Prefabs/Environment/Props/{point.PropsSize}/{parts[^1]}")
        where piece is null || parts.Length > 1 && !IsSeen(piece, parts[0])
        select $"there is no {point.PropsSize} {name}";

    /// <summary>Whoever looks from the front would see a knight on a cauldron, or armour with a lamp on its head.</summary>
    private IEnumerable<string> HeightFaults()
    {
        var furnished = room.PropsSpawnPoints.SelectMany(point => point.Cells).ToHashSet();
        // Only the cell directly below the position is examined, as y - 1 is nearer to the viewer.
        return room.PropsSpawnPoints.Where(point => (point.IsLight || point.PropsSize == PropsSize.Props1X2) && furnished.Contains(Cell.Nearest(point.Position) - new Cell(0, 1)))
            .Select(point => $"something stands right before the lamp or statue at {point.Position}");
    }

    /// <summary>In each look for itself: a sofa is higher than the bedrolls that lie in its place elsewhere.</summary>
    private IEnumerable<string> HiddenFaults() => (
        from look in Looks
        let pieces = room.PropsSpawnPoints.SelectMany(point => PicturesOf(point, look), (point, place) => (point.Position, Place: place)).ToArray()
        from piece in pieces
        from before in pieces
        where before.Position.Y < piece.Position.Y && before.Place.Cut(piece.Place) is { Width: > MostHidden, Height: > MostHidden }
        select $"what stands at {piece.Position} is hidden by what stands at {before.Position} on {look} floors").Distinct();

    /// <summary>Where in the room the pictures lie of all that is named for a point.</summary>
    private static IEnumerable<Rect> PicturesOf(PropsSpawnPoint point, string look) =>
        from name in LookNames.Of(point.TargetPropsName, look, EnvironmentOf(look))
        let piece = PropsLook.All.GetValueOrDefault($"Prefabs/Environment/Props/{point.PropsSize}/{name}")
        where piece is not null && IsSeen(piece, look)
        let own = $"{piece.Path}#{look}"
        select Art.Sprite(Art.HasSprite(own) ? own : piece.Path).AreaAt(point.Position);

    /// <summary>
    /// The look is checked first, because EnvironmentOf takes any unknown name for a garden.
    /// </summary>
    private static bool IsSeen(PropsLook piece, string look) =>
        Looks.Contains(look) && piece.Suits(EnvironmentOf(look));

    private static string EnvironmentOf(string look) => Indoors.Contains(look) ? LevelEnvironment.Castle : LevelEnvironment.Garden;

    private IEnumerable<string> EnemyFaults()
    {
        var points = room.EnemiesSpawnPoints;
        // An ordinary battle needs 8 points, one with a gate or a mini-boss needs 4, and other
        // rooms may have none at all.
        var least = !IsFight ? 0 : type == RoomType.Battle && room.ExitGate is null ? 8 : 4;
        if (points.Count < least || !IsFight && points.Count > 0) yield return $"{points.Count} enemy points";
        if (points.Count(point => point.EnemyType == EnemyType.MiniBoss) != (type == RoomType.MiniBoss ? 1 : 0)) yield return "mini-bosses";
        foreach (var point in points)
        {
            // Measured from the middle of the two door cells; a distance of exactly 5 is far
            // enough.
            if (room.Exits.Any(exit => Vector2.Distance(point.Position, exit.Position + (Vector2)exit.ExitType.Along / 2) < 5))
                yield return $"enemy point {point.Position} is too near to a door";
            // One closed side is allowed, so an enemy may stand along a wall but not in a corner.
            if (Sides.Count(side => !_free.Contains(Cell.Nearest(point.Position) + side)) > 1) yield return $"enemy point {point.Position} is cramped";
            if (points.Any(other => other != point && Vector2.Distance(other.Position, point.Position) < 2))
                yield return $"enemy point {point.Position} has another one beside it";
        }
    }

    /// <summary>
    /// With a unit direction this is the coordinate along it, negative if the direction is.
    /// </summary>
    private static int Dot(Cell one, Cell other) => one.X * other.X + one.Y * other.Y;

    /// <summary>
    /// The eight neighbours, diagonal ones included, without the cell itself.
    /// </summary>
    private static IEnumerable<Cell> Around(Cell cell) =>
        from x in Enumerable.Range(-1, 3) from y in Enumerable.Range(-1, 3) where (x, y) != (0, 0) select cell + new Cell(x, y);
}
