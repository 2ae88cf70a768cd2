/*
 * Scatters things over the floor in the constructor, and afterwards only draws those near the
 * view. Rugs, paths, occupied cells and the surroundings of the boss room's middle are ruled out
 * first, and four passes of Scatter then share the cells that remain. The order matters: the
 * matrix and the taken cells must be set before the free cells are worked out, and those before
 * the first pass. Draw puts the three resulting lists on layers of their own and adds a glow to
 * the candles.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>What lies about and stops nobody: rugs where they were laid, all else by chance, and nothing on the way from door to door.</summary>
internal sealed class FloorLitter
{
    /// <summary>
    /// Each is a chance of one in that many for a fitting cell: 140 free cells beside walls get
    /// about 20 things at 7.
    /// </summary>
    private const int BesideWalls = 7, InTheOpen = 20, Candles = 30, Cobwebs = 2;   // cells for one thing
    private const float Shift = .25f, LargestThing = 5, CandleReach = 1.1f, FromSeal = 3.6f;

    private static readonly Paint CandleLight = Paint.Light.Fade(.6f);

    private static readonly Cell Left = new(-1, 0), Right = new(1, 0), Above = new(0, 1), Below = new(0, -1);

    private readonly List<Piece> _onFloor = [], _candles = [], _cobwebs = [];
    /// <summary>
    /// The passes draw from it in turn, so reordering them, or changing a chance or the pictures of
    /// one, also changes what later passes lay down.
    /// </summary>
    private readonly Random _dice = new(1);   // the same floor looks the same when a run goes on
    private readonly LevelMatrixContainer _matrix;
    private readonly HashSet<Cell> _taken;   // by rugs, and by paths, which are drawn half a cell lower
    private readonly Cell[] _freeCells;
    private readonly ArtLibrary _art;
    private readonly string[] _folders;
    private readonly Sprite _glow;

    public FloorLitter(FloorPlan plan, LevelMatrixContainer matrix, ArtLibrary art, EnvironmentLook look, IReadOnlyList<LaidCover> covers, IReadOnlySet<Cell> paths)
    {
        (_matrix, _art, _glow) = (matrix, art, art.Sprite("fx/glow-fire"));
        _folders = [.. look.LitterFolders];
        _taken = [.. paths, .. paths.Select(cell => cell + Below), .. covers.SelectMany(cover => cover.Cells)];
        HashSet<Cell> occupied = [.. plan.AllRooms.SelectMany(OccupiedCells)];
        var seal = plan.BossRoom?.Middle;
        _onFloor.AddRange(covers.Select(cover => new Piece(cover.Picture, cover.Place)));
        _freeCells = [.. matrix.Cells.Where(cell => IsFloor(cell) && !occupied.Contains(cell) && IsFree(cell) && !IsOnSeal(cell))];
        // A pass does not use up its cells, so one cell beside a wall can get litter, a candle and
        // a cobweb.
        Scatter("Open", _onFloor, InTheOpen, cell => !IsBesideWall(cell));
        Scatter("Walls", _onFloor, BesideWalls, IsBesideWall);
        Scatter("Candles", _candles, Candles, IsBesideWall);
        // Only corners with walls to the left and above fit, and without a shift the web stays
        // exactly at its cell.
        Scatter("Corners", _cobwebs, Cobwebs, cell => IsWall(cell, -1, 0) && IsWall(cell, 0, 1), shift: 0);

        // A rug or path cell at x = 4 keeps x = 3 to 5 clear in its row, so that shifted or wide
        // things stay off it.
        bool IsFree(Cell cell) => !_taken.Contains(cell) && !_taken.Contains(cell + Left) && !_taken.Contains(cell + Right);

        // Without a boss room there is no middle to avoid, and no cell is ruled out here.
        bool IsOnSeal(Cell cell) => seal is { } middle && Vector2.Distance(middle, cell) < FromSeal;
    }

    public void Draw(Stage stage, Rect view)
    {
        // Pieces are tested by their place alone, so the margin keeps large ones from vanishing
        // while part of them is still in view.
        view = view.Grow(LargestThing);
        Draw(_onFloor, stage.Ground, Layers.Floor, view);
        Draw(_cobwebs, stage.Ground, Layers.OnWalls, view);
        Draw(_candles, stage.Figures, Layers.BelowUnits, view);
        foreach (var candle in _candles)
            if (view.Contains(candle.Place)) stage.Lights.Add(_glow, Sprite.InWorld(candle.Place, CandleReach), CandleLight);
    }

    private static void Draw(List<Piece> pieces, QuadList quads, int layer, Rect view)
    {
        quads.PlaceAt(layer);
        foreach (var (picture, place) in pieces)
            if (view.Contains(place)) quads.Add(picture, Sprite.InWorld(place), Paint.Plain);
    }

    /// <summary>By furniture, columns, people and what is looked for. What lies up to two cells behind them would seem to lie on them.</summary>
    private static IEnumerable<Cell> OccupiedCells(RoomSpawnHelper room)
    {
        // Positions in a template count from the room's own origin, so the room's position is
        // added last. A column at y = 4 occupies 4, 5 and 6.
        var template = room.CurrentTemplate;
        return template.PropsSpawnPoints.SelectMany(point => point.Cells)
            .Concat(template.Walls.Where(wall => wall.WallType == WallType.Column).Select(wall => wall.Position))
            .Concat(template.NpcSpawnPoints.Select(npc => npc.Position)
                .Concat(template.LootBoxSpawnPoints).Concat(template.ArtifactSpawnPoints).Concat(template.QuestObjectsSpawnPoints).Select(Cell.Nearest))
            .SelectMany(cell => new[] { cell, cell + Above, cell + Above + Above })
            .Select(cell => room.Position + cell);
    }

    /// <summary>Takes the pictures of a folder, which the environment and its look of today share. There may be none.</summary>
    private void Scatter(string folder, List<Piece> pieces, int cellsForOne, Func<Cell, bool> fits, float shift = Shift)
    {
        var folders = _folders.Select(mine => $"{mine}{folder}/");
        // Sorted, so that the same roll picks the same picture whatever order the library lists
        // its names in.
        var names = folders.SelectMany(mine => _art.Names.Where(name => name.StartsWith(mine, StringComparison.OrdinalIgnoreCase))).Order().ToArray();
        if (names.Length == 0) return;
        foreach (var cell in _freeCells)
        {
            // The dice are rolled only for cells that fit; swapping the two tests would change the
            // whole floor.
            if (!fits(cell) || _dice.Next(cellsForOne) > 0) continue;
            // Each axis runs from -1 to 1 before scaling: a roll of .75 gives .5, which the usual
            // shift turns into .125 of a cell.
            var way = new Vector2(_dice.NextSingle() * 2 - 1, _dice.NextSingle() * 2 - 1);
            pieces.Add(new(_art.Sprite(_dice.GetItems(names, 1)[0]), cell + way * shift));
        }
    }

    private bool IsFloor(Cell cell) => _matrix[cell] == GridNodeType.Floor;

    private bool IsBesideWall(Cell cell) => IsWall(cell, -1, 0) || IsWall(cell, 1, 0) || IsWall(cell, 0, -1) || IsWall(cell, 0, 1);

    private bool IsWall(Cell cell, int x, int y) => _matrix[cell + new Cell(x, y)] == GridNodeType.Wall;

    private readonly record struct Piece(Sprite Picture, Vector2 Place);
}
