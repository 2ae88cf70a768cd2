// Proves the rooms. Reads every room file the way the game does, checks what floor building and
// fighting rely on, joins the rooms to many floors and draws rooms.png.
//   dotnet run tools/rooms.cs            20,000 floors for every set and floor length
//   dotnet run tools/rooms.cs -- 2000    fewer floors, for a quick look while drawing
using System.IO.Compression;
using System.Text.Json;
using static Cell;

var home = Path.Combine((string?)AppContext.GetData("EntryPointFileDirectoryPath") ?? ".", "..", "content", "Rooms");
var seeds = args.Length > 0 ? int.Parse(args[0]) : 20_000;
var faults = new List<string>();

// ---- rooms -----------------------------------------------------------------------------------------------------
var rooms = new Dictionary<string, Room>();
foreach (var folder in Room.Folders.Values.Distinct())
    foreach (var file in Directory.GetFiles(Path.Combine(home, folder), "*.txt").Order(StringComparer.Ordinal))
    {
        var room = new Room(file);
        rooms.Add(room.Name, room);
        faults.AddRange(room.Check().Select(fault => $"{room.Name}: {fault}"));
    }

Console.WriteLine($"{"room",-20} {"kind",-9} {"size",-6} {"free",4} {"spawns",6} {"door",5} {"sight",6}  exits");
foreach (var r in rooms.Values)
    Console.WriteLine($"{r.Name,-20} {r.Kind,-9} {$"{r.W - 2}x{r.H - 2}",-6} {r.Free.Count,4} {r.Spawns.Count,6} {r.NearestSpawn,5:0.0} {r.Sight(),6:P0}  {string.Join(" ", r.Exits.Select(e => e.Side))}");

// ---- pools: the table of INDEX.md --------------------------------------------------------------------------------
var pools = new Dictionary<string, Room[]>();
foreach (var line in File.ReadLines(Path.Combine(home, "INDEX.md")).SkipWhile(l => !l.StartsWith("| Pool")).Skip(2).TakeWhile(l => l.StartsWith('|')))
{
    var cells = line.Split('|', StringSplitOptions.TrimEntries);
    var pool = new List<Room>();
    foreach (var group in cells[3].Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
    {
        var parts = group.Trim(',', ' ').Split('(', StringSplitOptions.TrimEntries);
        foreach (var name in parts[0].Split([",", " or "], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            if (!rooms.TryGetValue(name, out var room)) faults.Add($"INDEX.md: no room {name}");
            else if (room.Kind != parts[1].Trim('`')) faults.Add($"INDEX.md: {name} is a {room.Kind}");
            else pool.Add(room);
    }
    pools[cells[1]] = [.. pool];
}
faults.AddRange(rooms.Values.Except(pools.Values.SelectMany(p => p)).Select(r => $"INDEX.md lacks {r.Name}"));

// ---- floors ----------------------------------------------------------------------------------------------------
Room[] Pool(params string[] names) => [.. names.SelectMany(n => pools.GetValueOrDefault(n, []))];
var sets = new List<FloorPlan>();
foreach (var (name, middle, side, quest) in new[]
{
    ("castle", Pool("castle"), Pool("side"), Pool("quest")),
    ("garden and castle", Pool("garden", "castle"), Pool("side"), Pool("quest")),
    ("the same, few side rooms", Pool("garden", "castle"), [.. Pool("side").Where(r => r.Kind == "Artifact")], [])
})
    for (var n = 4; n <= 9; n++)
        sets.Add(new($"{name}, {n} rooms", n, true, Pool("start"), middle, Pool("exit"), side, quest));
sets.Add(new("boss, 2 rooms", 2, true, Pool("start"), [], Pool("boss"), Pool("side"), Pool("quest")));
sets.Add(new("boss, 3 rooms", 3, true, Pool("start"), Pool("rest"), Pool("boss"), Pool("side"), Pool("quest")));
sets.AddRange(Segments(Path.Combine(home, "..", "Json", "SegmentModels.json")));

Console.WriteLine($"\n{"floors",-34} {"built",7} {"deadlocks",9} {"overlaps",8} {"map slips",9}");
foreach (var alike in sets.GroupBy(p => p.Recipe))
{
    var plan = alike.First();
    var name = plan.Name + (alike.Count() > 1 ? $" and {alike.Count() - 1} more" : "");
    faults.AddRange(plan.Check().Select(fault => $"{name}: {fault}"));
    if (plan.Incomplete) continue;
    int deadlocks = 0, overlaps = 0, slips = 0;
    for (var seed = 0; seed < seeds; seed++)
    {
        var floor = new Floor(plan, new Random(seed));
        if (floor.Deadlock) deadlocks++;
        else if (floor.Overlaps()) overlaps++;
        else if (floor.MapSlips()) slips++;
    }
    Console.WriteLine($"{name,-34} {seeds,7} {deadlocks,9} {overlaps,8} {slips,9}");
    if (deadlocks + overlaps + slips > 0) faults.Add($"{name}: floors fail");
}

Sheet.Draw(Path.Combine(home, "rooms.png"), [.. rooms.Values], 6, 9);
Console.WriteLine($"\n{rooms.Count} rooms, {faults.Count} faults");
faults.ForEach(Console.WriteLine);
return faults.Count > 0 ? 1 : 0;

// The floors that the game really plays, when the table of segments is there.
IEnumerable<FloorPlan> Segments(string path)
{
    if (!File.Exists(path)) yield break;
    using var json = JsonDocument.Parse(File.ReadAllText(path));
    foreach (var segment in json.RootElement.EnumerateArray())
        foreach (var floor in segment.GetProperty("Floors").EnumerateArray())
        {
            var name = floor.GetProperty("Id").GetString()!;
            var random = floor.GetProperty("IsRandomMiddleRoomOrder").GetBoolean();
            Room[] Models(string key) => !floor.TryGetProperty(key, out var value) || value.ValueKind == JsonValueKind.Null ? []
                : [.. (value.ValueKind == JsonValueKind.Array ? value.EnumerateArray().Take(random ? int.MaxValue : 1) : [value]) // a fixed order uses the first pool
                    .SelectMany(pool => pool.GetProperty("RoomModels").EnumerateArray()).Select(m => Named(m, name)).OfType<Room>()];
            yield return new(name, floor.GetProperty("GeneralRoomsQuantity").GetInt32(), random,
                Models("StartRooms"), Models("MiddleRooms"), Models("EndRooms"), Models("AdditionalRooms"), Models("QuestRooms"));
        }
}

Room? Named(JsonElement model, string where)
{
    var name = model.GetProperty("PrefabName").GetString()!;
    var type = model.GetProperty("RoomType").ToString();
    if (rooms.TryGetValue(name, out var room) && (type == room.Kind || type == Array.IndexOf(Room.Kinds, room.Kind).ToString())) return room;
    faults.Add($"SegmentModels.json, {where}: no room {name} of type {type}");
    return null;
}

enum Cell { None, Floor, Wall, Props, Trap }

enum WallType
{
    None, Column, WallTop, WallBottom, WallLeft, WallRight, CornerLeftTopOuter, CornerRightTopOuter, CornerLeftBottomOuter,
    CornerRightBottomOuter, CornerLeftTopInner, CornerRightTopInner, CornerLeftBottomInner, CornerRightBottomInner
}

record Exit(string Side, int X, int Y, int Dx, int Dy, WallType Wall);

/// One room file. All positions are cells of the matrix: (0, 0) is the lower left cell of the empty ring and lies at (-1, -1) in the room.
sealed class Room
{
    public static readonly string[] Kinds = ["None", "Hub", "Simple", "Lootbox", "Artifact", "Battle", "ItemShop", "Quest", "MiniBoss", "Start"];
    public static readonly Dictionary<string, string> Folders = new()
    {
        ["Battle"] = "BattleLevels", ["Start"] = "BattleLevels", ["Simple"] = "SimpleRooms", ["Lootbox"] = "LootboxLevels",
        ["Artifact"] = "ArtifactRooms", ["ItemShop"] = "ItemsShopLevels", ["Quest"] = "QuestLevels", ["MiniBoss"] = "QuestLevels"
    };
    // what stands on more than one cell, or blocks the way: width, height
    static readonly Dictionary<char, (int W, int H)> Solid = new()
    {
        ['b'] = (1, 1), ['i'] = (1, 2), ['l'] = (1, 3), ['w'] = (3, 1), ['T'] = (2, 2), ['X'] = (2, 2), ['*'] = (1, 1),
        ['G'] = (2, 1), ['$'] = (1, 1), ['A'] = (1, 1), ['N'] = (1, 1), ['Q'] = (1, 1)
    };
    static readonly (string Side, char Mark, int Dx, int Dy, WallType Wall)[] Sides =
    [
        ("left", '<', -1, 0, WallType.WallLeft), ("right", '>', 1, 0, WallType.WallRight), ("top", '^', 0, 1, WallType.WallTop), ("bottom", 'v', 0, -1, WallType.WallBottom)
    ];

    public readonly string Name, Kind, Folder;
    public readonly int W, H;
    public readonly List<Exit> Exits = [];
    public readonly List<(int X, int Y)> Spawns = [];
    public readonly HashSet<(int X, int Y)> Free = [];
    readonly Dictionary<string, string> head = [];
    readonly char[,] map;
    readonly Cell[,] matrix;
    readonly bool[,] taken;
    readonly List<string> errors = [];

    public Room(string file)
    {
        Name = Path.GetFileNameWithoutExtension(file);
        Folder = Path.GetFileName(Path.GetDirectoryName(file))!;
        var lines = File.ReadAllLines(file);
        var gap = Array.FindIndex(lines, string.IsNullOrWhiteSpace);
        foreach (var line in lines[..gap]) head.Add(line[..line.IndexOf(':')], line[(line.IndexOf(':') + 1)..].Trim());
        Kind = head["kind"];
        var drawn = lines[(gap + 1)..].Where(l => l.Trim() != "").ToArray();
        (W, H) = (drawn.Max(l => l.TrimEnd().Length) + 2, drawn.Length + 2);
        map = new char[W, H]; matrix = new Cell[W, H]; taken = new bool[W, H];
        for (var x = 0; x < W; x++)
            for (var y = 0; y < H; y++)
            {
                var line = y == 0 || y == H - 1 ? "" : drawn[H - 2 - y];
                var c = map[x, y] = x == 0 || x > line.Length ? ' ' : line[x - 1];
                matrix[x, y] = c switch { ' ' => None, '#' or '!' or '<' or '>' or '^' or 'v' => Wall, '~' => Trap, _ => Cell.Floor };
            }
        foreach (var (x, y) in All(None)) // an empty cell beside the floor is a wall
            if (Around(x, y).Any(n => At(n.X, n.Y) == Cell.Floor)) matrix[x, y] = Wall;
        foreach (var side in Sides)
            foreach (var (x, y) in Marks(side.Mark))
                if (Char(x - Math.Abs(side.Dy), y - Math.Abs(side.Dx)) != side.Mark) Exits.Add(new(side.Side, x, y, side.Dx, side.Dy, side.Wall));
        foreach (var (x, y) in All(Cell.Floor)) Place(map[x, y], x, y);
        foreach (var (x, y) in Marks('+')) if (!taken[x, y]) errors.Add($"'+' at {x - 1},{y - 1} belongs to nothing");
        foreach (var (x, y) in All(Cell.Floor)) if (!taken[x, y]) Free.Add((x, y));
        Order();
    }

    void Place(char c, int x, int y)
    {
        if (".+@ncdMB".Contains(c)) return;
        if (!Solid.TryGetValue(c, out var size))
        {
            if (!char.IsDigit(c) || !head.TryGetValue(c.ToString(), out var prop)) { errors.Add($"unknown {c} at {x - 1},{y - 1}"); return; }
            size = (prop[0] - '0', prop[2] - '0');
        }
        for (var i = 0; i < size.W; i++)
            for (var j = 0; j < size.H; j++)
                if ((i, j) == (0, 0) || Char(x + i, y + j) == '+') taken[x + i, y + j] = true;
                else errors.Add($"{c} at {x - 1},{y - 1} lacks a '+'");
    }

    /// Waves fill the points in this order: bosses first, then always the point farthest from those before it, the first one farthest from the doors.
    void Order()
    {
        Spawns.AddRange(Marks('B').Concat(Marks('M')));
        var left = Cells().Where(p => "ncd".Contains(map[p.X, p.Y])).ToList();
        while (left.Count > 0)
        {
            var next = left.MaxBy(p => Spawns.Count == 0 ? DoorDistance(p) : Spawns.Min(s => Distance(s, p)));
            Spawns.Add(next);
            left.Remove(next);
        }
    }

    public bool Boss => Marks('B').Any();
    public double NearestSpawn => Spawns.Count == 0 ? 0 : Spawns.Min(DoorDistance);
    double DoorDistance((int X, int Y) p) => Exits.Count == 0 ? 99 : Exits.Min(e => Math.Sqrt(Sq(p.X - e.X - Math.Abs(e.Dy) * .5) + Sq(p.Y - e.Y - Math.Abs(e.Dx) * .5)));
    static double Distance((int X, int Y) a, (int X, int Y) b) => Math.Sqrt(Sq(a.X - b.X) + Sq(a.Y - b.Y));
    static double Sq(double v) => v * v;
    char Char(int x, int y) => x < 0 || y < 0 || x >= W || y >= H ? ' ' : map[x, y];
    Cell? At(int x, int y) => x < 0 || y < 0 || x >= W || y >= H ? null : matrix[x, y];
    IEnumerable<(int X, int Y)> Cells() => from y in Enumerable.Range(0, H).Reverse() from x in Enumerable.Range(0, W) select (x, y);
    IEnumerable<(int X, int Y)> Marks(char c) => Cells().Where(p => map[p.X, p.Y] == c).ToList();
    IEnumerable<(int X, int Y)> All(Cell type) => Cells().Where(p => matrix[p.X, p.Y] == type).ToList();
    static IEnumerable<(int X, int Y)> Around(int x, int y) => from dx in new[] { -1, 0, 1 } from dy in new[] { -1, 0, 1 } where (dx, dy) != (0, 0) select (x + dx, y + dy);
    static (int X, int Y)[] Beside((int X, int Y) p) => [(p.X - 1, p.Y), (p.X + 1, p.Y), (p.X, p.Y + 1), (p.X, p.Y - 1)];

    /// The look of a wall cell, from its four neighbours.
    public WallType Look(int x, int y, bool pits = true)
    {
        if (At(x, y) != Wall) return WallType.None;
        // W wall, N empty, O anything else, T pit (which is also O)
        var s = string.Concat(Beside((x, y)).Select(p => At(p.X, p.Y) switch { Wall => 'W', None => 'N', Trap when pits => 'T', _ => 'O' }));
        (string Pattern, WallType Type)[] rules =
        [
            ("WWNO", WallType.WallTop), ("WWON", WallType.WallBottom), ("NOWW", WallType.WallLeft), ("??WT", WallType.WallLeft), ("??TW", WallType.WallLeft), ("ONWW", WallType.WallRight),
            ("NWNW", WallType.CornerLeftTopOuter), ("WNNW", WallType.CornerRightTopOuter), ("NWWN", WallType.CornerLeftBottomOuter), ("WNWN", WallType.CornerRightBottomOuter),
            ("OWOW", WallType.CornerLeftTopInner), ("WOOW", WallType.CornerRightTopInner), ("OWWO", WallType.CornerLeftBottomInner), ("WOWO", WallType.CornerRightBottomInner), ("OOOO", WallType.Column)
        ];
        return rules.FirstOrDefault(r => r.Pattern.Zip(s).All(p => p.First == '?' || p.First == p.Second || p is ('O', 'T'))).Type;
    }

    /// The walk grid: half a unit a node, walls shifted as the game shifts them, then props, pits and opened doors.
    Cell[,] Nodes()
    {
        var nodes = new Cell[2 * W, 2 * H];
        void Set(int x, int y, Cell type) { if (x >= 0 && y >= 0 && x < 2 * W && y < 2 * H) nodes[x, y] = type; }
        for (var x = 0; x < 2 * W; x++)
            for (var y = 0; y < 2 * H; y++)
            {
                var type = matrix[x / 2, y / 2];
                var look = Look(x / 2, y / 2);
                var thin = look is WallType.WallRight or WallType.WallLeft or WallType.WallBottom;
                Set(x - 1, y - 1, thin ? Cell.Floor : type);
                if (look == WallType.WallRight) Set(x, y - 1, Wall);
                if (look == WallType.WallLeft) Set(x - 2, y - 1, Wall);
                if (look == WallType.WallBottom) Set(x - 1, y - 2, Wall);
            }
        foreach (var (x, y) in Cells().Where(p => taken[p.X, p.Y] || "<>^v".Contains(map[p.X, p.Y])))
            for (var i = 0; i < 4; i++) Set(2 * x - i % 2, 2 * y - i / 2, Props);
        return nodes;
    }

    /// Leaping casters and wandering bosses draw a spot of the inner grid and try ten directions at three, two and one unit from it for floor.
    double Stray(Cell[,] nodes)
    {
        var spots = (from x in Enumerable.Range(5, 2 * W - 10) from y in Enumerable.Range(5, 2 * H - 10) select (x, y)).ToArray();
        return spots.Average(p => new[] { 6, 4, 2 }.Aggregate(1.0, (miss, r) => miss * Math.Pow(Enumerable.Range(0, 72).Count(a =>
        {
            int x = (int)Math.Round(p.x + r * Math.Cos(a * Math.PI / 36)), y = (int)Math.Round(p.y + r * Math.Sin(a * Math.PI / 36));
            return x < 0 || y < 0 || x >= 2 * W || y >= 2 * H || nodes[x, y] != Cell.Floor;
        }) / 72.0, 10)));
    }

    public IEnumerable<string> Check()
    {
        foreach (var error in errors) yield return error;
        if (!Folders.TryGetValue(Kind, out var folder) || folder != Folder) yield return $"kind {Kind} does not belong into {Folder}";

        // walls
        foreach (var (x, y) in Cells())
        {
            var at = $"at {x - 1},{y - 1}";
            if (At(x, y) is Cell.Floor or Trap && Around(x, y).Any(n => At(n.X, n.Y) is null or None)) yield return $"open border {at}";
            if (At(x, y) != Wall) continue;
            var look = Look(x, y);
            if (look == WallType.None) yield return $"wall without a look {at}";
            if (look != Look(x, y, pits: false)) yield return $"pit above or below a wall corner {at}";
            if (map[x, y] == '!' && look != WallType.WallTop) yield return $"torch on a {look} {at}";
            if (look == WallType.Column && Around(x, y).Any(n => At(n.X, n.Y) != Cell.Floor)) yield return $"column not free on all sides {at}";
        }
        foreach (var clash in Tiles()) yield return clash;

        // doors
        foreach (var e in Exits)
        {
            var (ax, ay) = (Math.Abs(e.Dy), Math.Abs(e.Dx)); // along the wall
            if (Marks(map[e.X, e.Y]).Count() != 2) yield return $"{e.Side} door is not two cells";
            if (Enumerable.Range(-2, 6).Any(k => Look(e.X + k * ax, e.Y + k * ay) != e.Wall))
                yield return $"{e.Side} door needs two straight wall cells on either hand";
            if (All(Wall).Any(p => (p.X - e.X) * e.Dx + (p.Y - e.Y) * e.Dy > 0)) yield return $"{e.Side} door is not on the outermost wall";
            if ((e.Dx != 0 ? e.Y : e.X) - 1 is < 3 or > 11) yield return $"{e.Side} door must begin 3 to 11 cells from the room's lower left corner";
            for (var k = 0; k < 6; k++)
                if (!Free.Contains((e.X + k % 2 * ax - (k / 2 + 1) * e.Dx, e.Y + k % 2 * ay - (k / 2 + 1) * e.Dy))) yield return $"{e.Side} door is blocked";
        }

        // ground
        if (W < 10 || H < 10 || Free.Count < 36) yield return "smaller than 6 x 6 free cells";
        var seen = new HashSet<(int, int)> { Free.First() };
        for (var queue = new Queue<(int X, int Y)>(seen); queue.TryDequeue(out var p);)
            foreach (var n in Beside(p)) if (Free.Contains(n) && seen.Add(n)) queue.Enqueue(n);
        if (seen.Count < Free.Count) yield return $"{Free.Count - seen.Count} cells cannot be reached, such as {Free.First(p => !seen.Contains(p))}";
        var nodes = Nodes();
        if (Cells().Any(p => Free.Contains(p) && nodes[2 * p.X, 2 * p.Y] != Cell.Floor)) yield return "free cell that is no floor in the walk grid";
        if (Stray(nodes) is > .0006 and var stray) yield return $"{stray:P2} of all random spots (leaps, walks, drops) miss the floor";
        foreach (var pit in Pits())
        {
            var (w, h) = (pit.Max(p => p.X) - pit.Min(p => p.X) + 1, pit.Max(p => p.Y) - pit.Min(p => p.Y) + 1);
            if (w * h != pit.Count || Math.Min(w, h) > 2) yield return $"pit at {pit[0].X - 1},{pit[0].Y - 1} is no rectangle one or two cells wide";
        }

        // contents
        var gate = Marks('G').Any();
        var doors = Kind switch { "Start" => "right bottom", "Battle" or "Simple" => gate ? "left" : "left right top", _ => "bottom" };
        if (doors != string.Join(" ", Exits.Select(e => e.Side))) yield return $"wants doors {doors}";
        foreach (var (mark, kinds) in new[] { ('@', "Start"), ('A', "Artifact"), ('N', "ItemShop"), ('Q', "Quest"), ('M', "MiniBoss"), ('$', "Lootbox Simple"), ('B', gate ? "Battle" : "") })
            if (Marks(mark).Count() != (kinds.Split(' ').Contains(Kind) ? 1 : 0)) yield return $"{Marks(mark).Count()} times {mark}";
        if (gate && Kind is not ("Battle" or "Simple")) yield return "a gate in a side room";
        if (Kind == "ItemShop" && !head.ContainsKey("npc")) yield return "npc is not named in the header";
        var fight = Kind is "Battle" or "MiniBoss";
        if (fight ? Spawns.Count < (Kind == "Battle" && !gate ? 8 : 4) : Spawns.Count > 0) yield return $"{Spawns.Count} enemy points";
        foreach (var p in Spawns)
        {
            if (DoorDistance(p) < 5) yield return $"enemy point {p.X - 1},{p.Y - 1} only {DoorDistance(p):0.0} from a door";
            if (Beside(p).Count(n => !Free.Contains(n)) > 1 || Around(p.X, p.Y).Any(n => Look(n.X, n.Y) == WallType.Column))
                yield return $"enemy point {p.X - 1},{p.Y - 1} is cramped";
            if (Spawns.Any(o => o != p && Distance(o, p) < 2)) yield return $"enemy point {p.X - 1},{p.Y - 1} has another one beside it";
        }
        if (fight)
            foreach (var p in Free.Where(p => Beside(p).Count(n => !Free.Contains(n)) > 2)) yield return $"dead end at {p.X - 1},{p.Y - 1}";
    }

    /// Corners are drawn over straight walls; two corners must not want the same tile.
    IEnumerable<string> Tiles()
    {
        var tiles = new Dictionary<(int, int), string>();
        foreach (var (x, y) in All(Wall))
        {
            (int, int)[] cells = Look(x, y) switch
            {
                WallType.CornerLeftTopOuter or WallType.CornerRightTopOuter => [(0, 1), (-1, 1), (-1, 0), (0, 0)],
                WallType.CornerLeftBottomOuter or WallType.CornerRightBottomOuter => [(-1, 0), (0, 0), (-1, -1), (0, -1)],
                WallType.CornerLeftTopInner => [(0, 0), (0, -1)],
                WallType.CornerRightTopInner => [(-1, 0), (-1, -1)],
                WallType.CornerLeftBottomInner => [(0, 1), (0, 0)],
                WallType.CornerRightBottomInner => [(-1, 1), (-1, 0)],
                _ => []
            };
            foreach (var (dx, dy) in cells)
                if (!tiles.TryAdd((x + dx, y + dy), "")) yield return $"wall corners too close at {x - 1},{y - 1}";
        }
    }

    List<List<(int X, int Y)>> Pits()
    {
        var left = All(Trap).ToHashSet();
        var pits = new List<List<(int X, int Y)>>();
        while (left.Count > 0)
        {
            var pit = new List<(int X, int Y)> { left.First() };
            left.Remove(pit[0]);
            for (var k = 0; k < pit.Count; k++) foreach (var n in Beside(pit[k])) if (left.Remove(n)) pit.Add(n);
            pits.Add(pit);
        }
        return pits;
    }

    /// Share of free cells within eight units that a shot reaches from a free cell: shots end over empty ground only.
    public double Sight()
    {
        int near = 0, clear = 0;
        var free = Free.ToArray();
        for (var a = 0; a < free.Length; a++)
            for (var b = a + 1; b < free.Length; b++)
            {
                var d = Distance(free[a], free[b]);
                if (d > 8) continue;
                near++;
                int Between(int from, int to, int quarter) => (int)Math.Round(from + (to - from) * quarter / (d * 4));
                if (Enumerable.Range(1, (int)(d * 4)).All(k => matrix[Between(free[a].X, free[b].X, k), Between(free[a].Y, free[b].Y, k)] != None)) clear++;
            }
        return clear / (double)near;
    }

    public uint Colour(int x, int y) => map[x, y] switch
    {
        '!' => 0xFFB040, '<' or '>' or '^' or 'v' => 0x70D070, '~' => 0x101820, '@' => 0x40A0FF,
        'n' => 0xE05050, 'c' => 0xC060E0, 'd' => 0xF08040, 'M' or 'B' => 0xFF2020,
        'G' => 0x40F0E0, '$' => 0xFFD820, 'A' => 0xF0A0FF, 'N' => 0x60FF90, 'Q' => 0xFFFFFF, '*' => 0xFFE9A0,
        '+' when Char(x - 1, y) == 'G' => 0x40F0E0,
        _ when taken[x, y] => 0x806048,
        _ => matrix[x, y] switch { None => 0x181420, Wall => 0x7078A8, _ => (x + y) % 2 == 0 ? 0x585068u : 0x544C64u }
    };
}

record FloorPlan(string Name, int Rooms, bool Random, Room[] Start, Room[] Middle, Room[] End, Room[] Side, Room[] Quest)
{
    public string Recipe => $"{Rooms} {Random} " + string.Join("/", new[] { Start, Middle, End, Side, Quest }.Select(pool => string.Join(" ", pool.Select(r => r.Name))));
    public bool Incomplete => Start.Length == 0 || End.Length == 0 || Rooms < 2 || Middle.Length < (Random ? Math.Min(1, Rooms - 2) : Rooms - 2);

    public IEnumerable<string> Check()
    {
        if (Incomplete) yield return "too few rooms in its pools";
        var met = Random || Rooms < 2 ? Middle : Middle.TakeLast(Rooms - 2).ToArray();
        if (Rooms > 2 && End.Any(r => r.Boss) && met.Any(r => r.Kind == "Battle")) yield return "battle rooms on a boss floor would hold the boss, too";
        if (End.Any(r => r.Kind != "Battle") && (Random ? met.Any(r => r.Kind != "Battle") : met.All(r => r.Kind != "Battle"))) yield return "may have no fight at all";
    }
}

/// One floor, joined room by room from the exit back to the start.
sealed class Floor
{
    sealed class Placed(Room room, int x, int y, Exit? entrance)
    {
        public readonly Room Room = room;
        public readonly int X = x, Y = y; // spawn position; the matrix begins one cell lower left
        public readonly Exit? Entrance = entrance;
        public readonly List<Exit> Opened = [];
        public Placed? Beside;
    }

    public readonly bool Deadlock;
    readonly List<Placed> main = [];
    readonly List<(int X0, int Y0, int X1, int Y1)> corridors = [];
    readonly Random random;

    public Floor(FloorPlan plan, Random random)
    {
        this.random = random;
        main.Add(new(Pick(plan.End), 101, 101, null));
        var middle = Enumerable.Range(0, plan.Rooms - 2).Select(i => plan.Random ? Pick(plan.Middle) : plan.Middle[plan.Middle.Length - 1 - i]).ToArray();
        var shop = true;
        foreach (var room in middle)
        {
            if (Join(main[^1], room) is not { } placed) { Deadlock = true; return; }
            main.Add(placed);
            var kind = random.NextDouble() < .4 ? random.Next(2) == 0 ? "MiniBoss" : "Quest"
                : shop && random.Next(3) == 0 ? "ItemShop" : random.Next(2) == 0 ? "Lootbox" : "Artifact";
            var beside = plan.Quest.Concat(plan.Side).Where(r => r.Kind == kind).ToArray();
            shop &= kind != "ItemShop";
            if (beside.Length > 0 && (placed.Beside = Join(placed, Pick(beside))) is null) { Deadlock = true; return; }
        }
        if (Join(main[^1], Pick(plan.Start)) is { } start) main.Add(start); else Deadlock = true;
    }

    Room Pick(Room[] pool) => pool[random.Next(pool.Length)];

    Placed? Join(Placed from, Room room)
    {
        var candidates = from.Room.Exits
            .Where(e => e != from.Entrance && !from.Opened.Contains(e) && room.Exits.Any(o => (o.Dx, o.Dy) == (-e.Dx, -e.Dy))).ToArray();
        random.Shuffle(candidates);
        var exit = candidates.FirstOrDefault(e => main.SkipLast(1).All(c => Passes(e, from, c) && (c.Beside is null || Passes(e, from, c.Beside))));
        if (exit is null) return null;
        from.Opened.Add(exit);
        var entrance = room.Exits.First(o => (o.Dx, o.Dy) == (-exit.Dx, -exit.Dy));
        var (ex, ey) = (from.X + exit.X, from.Y + exit.Y);
        var (nx, ny) = (ex + 8 * exit.Dx, ey + 8 * exit.Dy); // a corridor is eight cells long
        corridors.Add(exit.Dx != 0 ? (Math.Min(ex, nx) + 2, ey - 2, Math.Max(ex, nx) - 2, ey + 3) : (ex - 1, Math.Min(ey, ny) + 2, ex + 2, Math.Max(ey, ny) - 2));
        return new(room, nx - entrance.X, ny - entrance.Y, entrance);
    }

    /// The game's own test of a door against a room placed earlier.
    static bool Passes(Exit e, Placed from, Placed c)
    {
        int ex = from.X + e.X - 1, ey = from.Y + e.Y - 1;
        var level = c.Y - 3 <= ey && ey <= c.Y + c.Room.H;
        var above = from.X <= c.X + c.Room.W * .5 && c.X + c.Room.W * .5 <= from.X + from.Room.W;
        return !(e.Side switch { "left" => c.X <= ex && level, "right" => ex <= c.X && level, "top" => ey <= c.Y && above, _ => c.Y <= ey && above });
    }

    IEnumerable<Placed> Every() => main.Concat(main.Select(m => m.Beside).OfType<Placed>());

    public bool Overlaps()
    {
        var boxes = Every().Select(p => (X0: p.X, Y0: p.Y, X1: p.X + p.Room.W - 1, Y1: p.Y + p.Room.H - 1)).Concat(corridors).ToArray();
        for (var a = 0; a < boxes.Length; a++)
            for (var b = a + 1; b < boxes.Length; b++)
                if (boxes[a].X0 <= boxes[b].X1 && boxes[b].X0 <= boxes[a].X1 && boxes[a].Y0 <= boxes[b].Y1 && boxes[b].Y0 <= boxes[a].Y1) return true;
        return false;
    }

    /// The small map puts a room beside, above or below the one before it by their positions; two rooms on one square, or a diagonal step, would be wrong.
    public bool MapSlips()
    {
        var squares = new HashSet<(int, int)> { (0, 0) };
        var (x, y) = (0, 0);
        for (var i = main.Count - 1; i >= 0; i--)
        {
            if (i < main.Count - 1 && !Step(main[i + 1], main[i], ref x, ref y)) return true;
            var (sx, sy) = (x, y);
            if (main[i].Beside is { } side && !Step(main[i], side, ref sx, ref sy)) return true;
        }
        return false;

        bool Step(Placed from, Placed to, ref int x, ref int y)
        {
            int dx = Math.Abs(to.X - from.X) > 8 ? Math.Sign(to.X - from.X) : 0, dy = Math.Abs(to.Y - from.Y) > 8 ? Math.Sign(to.Y - from.Y) : 0;
            return Math.Abs(dx) + Math.Abs(dy) == 1 && squares.Add((x += dx, y += dy));
        }
    }
}

/// The contact sheet: plain coloured cells, names in a three by five dot script.
static class Sheet
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ_0123456789";
    static readonly int[] Dots =
    [
        0b010101111101101, 0b110101110101110, 0b011100100100011, 0b110101101101110, 0b111100110100111, 0b111100110100100, 0b011100101101011, 0b101101111101101, 0b111010010010111,
        0b001001001101010, 0b101101110101101, 0b100100100100111, 0b101111111101101, 0b110101101101101, 0b010101101101010, 0b110101110100100, 0b010101101110011, 0b110101110101101,
        0b011100010001110, 0b111010010010010, 0b101101101101111, 0b101101101101010, 0b101101111111101, 0b101101010101101, 0b101101010010010, 0b111001010100111, 0b000000000000111,
        0b111101101101111, 0b010110010010111, 0b110001010100111, 0b110001010001110, 0b101101111001001, 0b111100110001110, 0b011100111101111, 0b111001010010010, 0b111101111101111, 0b111101111001110
    ];

    public static void Draw(string path, Room[] rooms, int columns, int size)
    {
        int cw = rooms.Max(r => r.W) * size + size, gap = 16;
        var rows = rooms.Chunk(columns).Select(row => (Rooms: row, Height: row.Max(r => r.H) * size + gap)).ToArray();
        int width = cw * columns, height = rows.Sum(r => r.Height);
        var pixels = new byte[height * (width * 3 + 1)];
        void Dot(int x, int y, uint colour) { for (var c = 0; c < 3; c++) pixels[y * (width * 3 + 1) + 1 + x * 3 + c] = (byte)(colour >> (16 - 8 * c)); }
        for (var y = 0; y < height; y++) for (var x = 0; x < width; x++) Dot(x, y, 0x181420);
        var top = 0;
        foreach (var row in rows)
        {
            for (var k = 0; k < row.Rooms.Length; k++)
            {
                var room = row.Rooms[k];
                for (var x = 0; x < room.W * size; x++)
                    for (var y = 0; y < room.H * size; y++)
                        Dot(k * cw + x, top + gap + y, room.Colour(x / size, room.H - 1 - y / size));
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
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize, true)) zip.Write(pixels);
        Chunk("IHDR", [.. Big(width), .. Big(height), 8, 2, 0, 0, 0]);
        Chunk("IDAT", packed.ToArray());
        Chunk("IEND", []);

        static byte[] Big(int v) => [(byte)(v >> 24), (byte)(v >> 16), (byte)(v >> 8), (byte)v];
        void Chunk(string type, byte[] data)
        {
            byte[] body = [.. type.Select(c => (byte)c), .. data];
            var crc = ~0u;
            foreach (var b in body) { crc ^= b; for (var k = 0; k < 8; k++) crc = (crc & 1) == 1 ? crc >> 1 ^ 0xEDB88320 : crc >> 1; }
            file.Write([.. Big(data.Length), .. body, .. Big((int)~crc)]);
        }
    }
}
