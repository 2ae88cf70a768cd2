// Builds thousands of floors for every segment and draws rooms.png. Whether the rooms keep the rules of FORMAT.md, the tests prove.
//   dotnet run tools/rooms.cs            20,000 floors of every kind
//   dotnet run tools/rooms.cs -- 2000    fewer floors, for a quick look while drawing
#:project ../src/Game/Brevane.Tarnwick.csproj
using System.IO.Compression;
using System.Numerics;
using Brevane.Tarnwick;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;
using Brevane.Toolkit.Resources;

// Plans each distinct kind of floor with many seeds, counts the failures, then paints the room
// templates onto one contact sheet. Templates are loaded up front because the planning threads
// share them. For each seed the planner must return a plan, and MapSlips then walks it to look for
// overlapping rooms. The sheet is drawn even when faults were found, and the exit code becomes 1
// if there were any.
var seeds = args.Length > 0 ? int.Parse(args[0]) : 20_000;
var resources = new ResourceLoadService(GameHost.ContentFolder);
var templates = new RoomTemplates(resources);
var planner = new FloorPlanner(templates);
var segments = new ResourceJsonHelper(resources, new JsonSerializerWrapper(), DataClasses.MakeBinder())
    .TryLoadAndDeserialize<List<SegmentModel>>("Json/SegmentModels").GetValueOrThrow();
// Floors with an equal recipe form one group, and only the first of a group is planned.
var floors = segments.SelectMany(segment => segment.Floors).GroupBy(RecipeOf).ToArray();

// Read before the threads begin, which then share them.
var rooms = segments.SelectMany(segment => segment.Floors).SelectMany(RoomsOf).DistinctBy(room => room.PrefabName)
    .OrderBy(room => room.RoomType).ThenBy(room => room.PrefabName).Select(templates.Load).ToArray();

var bad = 0;
Console.WriteLine($"{"floors",-34} {"built",7} {"new seed",9} {"map slips",9}");
foreach (var alike in floors)
{
    var (failed, slips) = (0, 0);
    // The seeds run in parallel, so both counters need Interlocked. The total in bad is touched
    // only between these loops and needs no lock.
    Parallel.For(0, seeds, seed =>
    {
        // The remainders by 4 and by 3 pair up in all 12 ways within any 12 seeds in a row: seed 3
        // asks for 3 quest points and a kills target, seed 5 for 1 point and none.
        var need = new QuestRoomsNeed(MiddleRooms: 6, QuestPoints: seed % 4, KillsTarget: seed % 3 == 0);
        if (planner.TryPlan(alike.First(), seed, ref need) is not { } plan) Interlocked.Increment(ref failed);
        else if (MapSlips(plan)) Interlocked.Increment(ref slips);
    });
    Console.WriteLine($"{alike.First().Id + (alike.Count() > 1 ? $" and {alike.Count() - 1} more" : ""),-34} {seeds,7} {failed,9} {slips,9}");
    bad += failed + slips;
}

var home = (string?)AppContext.GetData("EntryPointFileDirectoryPath") ?? ".";
Sheet.Draw(Path.Combine(home, "..", "content", "Rooms", "rooms.png"), rooms, 6, 9);
Console.WriteLine($"\n{rooms.Length} rooms, {floors.Length} kinds of floors, {bad} faults");
return bad > 0 ? 1 : 0;

// The key keeps the order of the rooms and their repeats, so the same rooms listed in another
// order count as another kind of floor.
static string RecipeOf(IFloorModel floor) =>
    $"{floor.GeneralRoomsQuantity} {floor.IsRandomMiddleRoomOrder} {string.Join(' ', RoomsOf(floor).Select(room => room.PrefabName))}";

// OfType drops the pools that are null, so a floor may lack any of these four.
static IEnumerable<IRoomModel> RoomsOf(IFloorModel floor) =>
    new[] { floor.StartRooms, floor.EndRooms, floor.AdditionalRooms, floor.QuestRooms }.OfType<IRoomPool>()
        .Concat(floor.MiddleRooms).SelectMany(pool => pool.RoomModels);

// The small map follows the doors, one square a room. Two rooms on one square would be wrong.
static bool MapSlips(FloorPlan plan)
{
    var squares = new HashSet<Cell>();
    var at = default(Cell);
    foreach (var room in plan.Rooms)
    {
        // A side room lies on the side opposite to its own entrance, seen from the room it hangs
        // on. Add returns false for a square already taken: steps of (0,1), (1,0), (0,-1) and
        // (-1,0) lead back to (0,0), so a fifth room there is a slip.
        if (!squares.Add(at) || (room.AdditionalRoom is { } beside && !squares.Add(at + beside.Entrance.Opposite.Outward))) return true;
        at += room.Entrance.Outward;
    }
    return false;
}

/// The contact sheet: plain coloured cells, names in a three by five dot script.
static class Sheet
{
    /// <summary>
    /// The position of a character here is its index in Dots, so both must grow together. A room
    /// name with any other character would give index -1 and throw.
    /// </summary>
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ_0123456789";
    /// <summary>
    /// Fifteen bits a character, three for each row from the top, the highest bit at the left. The
    /// first reads 010, 101, 111, 101, 101, which is an A.
    /// </summary>
    static readonly int[] Dots =
    [
        0b010101111101101, 0b110101110101110, 0b011100100100011, 0b110101101101110, 0b111100110100111, 0b111100110100100, 0b011100101101011, 0b101101111101101, 0b111010010010111,
        0b001001001101010, 0b101101110101101, 0b100100100100111, 0b101111111101101, 0b110101101101101, 0b010101101101010, 0b110101110100100, 0b010101101110011, 0b110101110101101,
        0b011100010001110, 0b111010010010010, 0b101101101101111, 0b101101101101010, 0b101101111111101, 0b101101010101101, 0b101101010010010, 0b111001010100111, 0b000000000000111,
        0b111101101101111, 0b010110010010111, 0b110001010100111, 0b110001010001110, 0b101101111001001, 0b111100110001110, 0b011100111101111, 0b111001010010010, 0b111101111101111, 0b111101111001110
    ];

    /// <summary>
    /// Needs at least one room, since Max throws on an empty list.
    /// </summary>
    public static void Draw(string path, LevelTemplateObject[] rooms, int columns, int size)
    {
        // Columns are as wide as the widest room plus one cell of space. The gap above each room
        // holds its name, which starts 4 pixels down and is 10 high, so it ends before 16.
        int cw = rooms.Max(r => r.Matrix.Width) * size + size, gap = 16;
        var rows = rooms.Chunk(columns).Select(row => (Rooms: row, Height: row.Max(r => r.Matrix.Height) * size + gap)).ToArray();
        int width = cw * columns, height = rows.Sum(r => r.Height);
        // PNG puts a filter byte before each line of pixels. It stays 0, meaning no filter, and
        // Dot skips it with its + 1.
        var pixels = new byte[height * (width * 3 + 1)];
        void Dot(int x, int y, uint colour) { for (var c = 0; c < 3; c++) pixels[y * (width * 3 + 1) + 1 + x * 3 + c] = (byte)(colour >> (16 - 8 * c)); }
        for (var y = 0; y < height; y++) for (var x = 0; x < width; x++) Dot(x, y, 0x181420);
        var top = 0;
        foreach (var row in rows)
        {
            for (var k = 0; k < row.Rooms.Length; k++)
            {
                var room = row.Rooms[k];
                var colours = ColoursOf(room);
                // Room rows count upwards but image rows downwards, hence the flip: in a room 12
                // cells high, the top 9 pixels show row 11 at size 9.
                for (var x = 0; x < room.Matrix.Width * size; x++)
                    for (var y = 0; y < room.Matrix.Height * size; y++)
                        Dot(k * cw + x, top + gap + y, colours[x / size, room.Matrix.Height - 1 - y / size]);
                // Letters stand 8 pixels apart and each dot is a 2 by 2 block. Bit d = 4 falls in
                // column 1 of row 1, so it starts 2 pixels right and 2 down.
                for (var i = 0; i < room.Name.Length; i++)
                    for (var d = 0; d < 15; d++)
                        if ((Dots[Letters.IndexOf(char.ToUpperInvariant(room.Name[i]))] >> (14 - d) & 1) == 1)
                            for (var q = 0; q < 4; q++) Dot(k * cw + size + i * 8 + d % 3 * 2 + q % 2, top + 4 + d / 3 * 2 + q / 2, 0xE8E0F0);
            }
            top += row.Height;
        }
        using var file = File.Create(path);
        file.Write([0x89, 0x50, 0x4E, 0x47, 13, 10, 26, 10]);
        using var packed = new MemoryStream();
        // Closing the zip stream writes out its last bytes, so this must happen before ToArray.
        // The final true keeps packed open past that.
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, true)) zip.Write(pixels);
        // After the size come 8 bits a channel and colour type 2, plain RGB without alpha, which
        // matches the three bytes Dot writes.
        Chunk("IHDR", [.. Big(width), .. Big(height), 8, 2, 0, 0, 0]);
        Chunk("IDAT", packed.ToArray());
        Chunk("IEND", []);

        static byte[] Big(int v) => [(byte)(v >> 24), (byte)(v >> 16), (byte)(v >> 8), (byte)v];
        // The length counts only the data, while the checksum covers the type and the data.
        void Chunk(string type, byte[] data)
        {
            byte[] body = [.. type.Select(c => (byte)c), .. data];
            var crc = ~0u;
            // This is the CRC-32 that PNG asks for, taken bit by bit. It starts with all bits set
            // and is inverted when written.
            foreach (var b in body) { crc ^= b; for (var k = 0; k < 8; k++) crc = (crc & 1) == 1 ? crc >> 1 ^ 0xEDB88320 : crc >> 1; }
            file.Write([.. Big(data.Length), .. body, .. Big((int)~crc)]);
        }
    }

    /// <summary>
    /// Later paint covers earlier, so the order below decides what shows where things share a cell:
    /// an exit hides a torch, and the player's start hides everything else.
    /// </summary>
    private static uint[,] ColoursOf(LevelTemplateObject room)
    {
        var matrix = room.Matrix;
        var colours = new uint[matrix.Width, matrix.Height];
        foreach (var cell in matrix.Cells)
            Paint(cell, matrix[cell] switch
            {
                GridNodeType.None => 0x181420,
                GridNodeType.Wall => 0x7078A8,
                GridNodeType.Trap => 0x101820,
                _ => (cell.X + cell.Y) % 2 == 0 ? 0x585068u : 0x544C64u,
            });
        foreach (var wall in room.Walls) if (wall.WithTorch) Paint(wall.Position, 0xFFB040);
        foreach (var wall in room.Walls) if (wall.WithBanner) Paint(wall.Position, 0xC03048);
        foreach (var exit in room.Exits) foreach (var wall in exit.Walls) Paint(wall.Position, 0x70D070);
        foreach (var hole in room.TrapsSpawnPoints) if (hole.TrapType == TrapType.DeepTrap) Paint(hole.Position, 0x602048);
        // A prop fills its whole size, growing right and up from its position.
        foreach (var piece in room.PropsSpawnPoints) Paint(piece.Position, piece.IsLight ? 0xFFE9A0u : 0x806048u, piece.PropsSize.Cells);
        foreach (var enemy in room.EnemiesSpawnPoints) Paint(enemy.Position, (int)enemy.EnemyType > 1 ? 0xFF2020 : 0xE05050u);
        foreach (var chest in room.LootBoxSpawnPoints) Paint(chest, 0xFFD820);
        foreach (var artifact in room.ArtifactSpawnPoints) Paint(artifact, 0xF0A0FF);
        foreach (var point in room.QuestObjectsSpawnPoints) Paint(point, 0xFFFFFF);
        foreach (var npc in room.NpcSpawnPoints) Paint(npc.Position, 0x60FF90);
        if (room.ExitGate is { } gate) Paint(gate, 0x40F0E0, new(2, 1));
        if (room.PlayerSpawnPoint is { } start) Paint(start, 0x40A0FF);
        return colours;

        // Room positions begin at -1 while the array begins at 0, hence the + 1: position (-1, -1)
        // lands in colours[0, 0]. Fractions are cut off by the cast, and without a size one cell
        // is painted.
        void Paint(Vector2 corner, uint colour, Cell? size = null)
        {
            for (var x = 0; x < (size?.X ?? 1); x++)
                for (var y = 0; y < (size?.Y ?? 1); y++) colours[(int)corner.X + x + 1, (int)corner.Y + y + 1] = colour;
        }
    }
}
