/*
 * Decides once, in the constructor, what lies on the floor, and afterwards only draws it. Paths
 * and furniture are marked first, then rugs are laid and mark their own cells, and only then are
 * the free cells listed on which Scatter puts everything else. All throws come from one seeded
 * sequence, so the order of the Scatter calls, of the cells and of the throws is part of the
 * result. Draw leaves the ground on Layers.OnWalls and the figures on Layers.BelowUnits.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>What lies about and stops nobody: rugs where a room's drawing wants them, all else by chance, and nothing on the way from door to door.</summary>
internal sealed class FloorLitter
{
    private const int BesideWalls = 7, InTheOpen = 20, Candles = 30, Cobwebs = 2;   // cells for one thing
    private const float Shift = .25f, LargestThing = 5, CandleReach = 1.1f, FromSeal = 3.6f;

    private static readonly Paint CandleLight = Paint.Light.Fade(.6f);

    private static readonly Cell Left = new(-1, 0), Right = new(1, 0), Below = new(0, -1);

    /// <summary>How far a rug may lie from its place, the nearest first.</summary>
    private static readonly Cell[] Aside = [.. from x in Enumerable.Range(-3, 7) from y in Enumerable.Range(-3, 7) orderby x * x + y * y select new Cell(x, y)];

    private readonly List<Piece> _onFloor = [], _candles = [], _cobwebs = [];
    private readonly Random _dice = new(1);   // the same floor looks the same when a run goes on
    private readonly LevelMatrixContainer _matrix;
    private readonly HashSet<Cell> _taken;   // by rugs, and by paths, which are drawn half a cell lower
    private readonly HashSet<Cell> _furnished;
    private readonly Cell[] _freeCells;
    private readonly ArtLibrary _art;
    private readonly string[] _folders;
    private readonly Sprite _glow;

    public FloorLitter(FloorPlan plan, LevelMatrixContainer matrix, ArtLibrary art, EnvironmentLook look, IReadOnlySet<Cell> paths)
    {
        (_matrix, _art, _glow) = (matrix, art, art.Sprite("fx/glow-fire"));
        _folders = [.. new[] { look.Tiles, look.Environment }.Distinct().Select(name => $"Sprites/Environment/{name}/Tilemap/Litter/")];
        _taken = [.. paths, .. paths.Select(cell => cell + Below)];
        _furnished = [.. plan.AllRooms.SelectMany(CellsBelowFurniture)];
        // The look's own folder is asked first, then the environment's. A cover with a picture in
        // neither is left out.
        foreach (var room in plan.AllRooms)
            foreach (var cover in room.CurrentTemplate.FloorCovers)
                if (_folders.Select(folder => folder + cover.Name).FirstOrDefault(art.HasSprite) is { } name)
                    Spread(art.Sprite(name), room.SpawnPosition + cover.Position);
        // Listed after the rugs, so that nothing is scattered on them. IsFree asks the neighbours
        // left and right too, which keeps things one cell away from paths and rugs on both sides.
        _freeCells = [.. matrix.Cells.Where(cell => IsFloor(cell) && !_furnished.Contains(cell) && IsFree(cell) && !IsOnSeal(cell))];
        Scatter("Open", _onFloor, InTheOpen, cell => !IsBesideWall(cell));
        Scatter("Walls", _onFloor, BesideWalls, IsBesideWall);
        Scatter("Candles", _candles, Candles, IsBesideWall);
        // Fits where there is wall both at the left and above. Without a shift the web stays in
        // its corner.
        Scatter("Corners", _cobwebs, Cobwebs, cell => IsWall(cell, -1, 0) && IsWall(cell, 0, 1), shift: 0);

        bool IsFree(Cell cell) => !_taken.Contains(cell) && !_taken.Contains(cell + Left) && !_taken.Contains(cell + Right);

        bool IsOnSeal(Cell cell) => plan.BossRoom is { } room && Vector2.Distance(room.Middle, cell) < FromSeal;
    }

    public void Draw(Stage stage, Rect view)
    {
        // Pieces are judged by their place alone, so without this a large rug would vanish while
        // its edge is still in view.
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

    private static IEnumerable<Cell> CellsBelowFurniture(RoomSpawnHelper room) =>
        room.CurrentTemplate.PropsSpawnPoints.SelectMany(point => point.Cells).Select(cell => room.Position + cell);

    /// <summary>Lays a rug where it is wanted, or beside it if a path or furniture is there.</summary>
    private void Spread(Sprite rug, Vector2 place)
    {
        // Pictures count y downwards and the world upwards, so the picture's bottom gives the
        // lowest cell and its top the highest. Both ends count: from 2 to 4 are three columns.
        var (lowest, highest) = (Cell.Nearest(InWorld(rug.Bounds.X, rug.Bounds.Bottom)), Cell.Nearest(InWorld(rug.Bounds.Right, rug.Bounds.Y)));
        var cells = Enumerable.Range(lowest.X, highest.X - lowest.X + 1)
            .SelectMany(x => Enumerable.Range(lowest.Y, highest.Y - lowest.Y + 1).Select(y => new Cell(x, y))).ToArray();
        // Tries 49 places, at most three cells away on each axis, and takes the first where all
        // cells are bare. If there is none, the rug is left out.
        foreach (var aside in Aside)
        {
            if (!cells.All(cell => IsBare(cell + aside))) continue;
            _onFloor.Add(new(rug, place + aside));
            _taken.UnionWith(cells.Select(cell => cell + aside));
            return;
        }

        bool IsBare(Cell cell) => IsFloor(cell) && !_taken.Contains(cell) && !_furnished.Contains(cell);

        Vector2 InWorld(float x, float y) => place + new Vector2(x, -y) / Sprite.UnitsPerCell;
    }

    /// <summary>Takes the pictures of a folder, which the environment and its look of today share. There may be none.</summary>
    private void Scatter(string folder, List<Piece> pieces, int cellsForOne, Func<Cell, bool> fits, float shift = Shift)
    {
        var folders = _folders.Select(mine => $"{mine}{folder}/");
        // Sorted, since the dice pick by index and the same throw has to find the same picture.
        var names = folders.SelectMany(mine => _art.Names.Where(name => name.StartsWith(mine, StringComparison.OrdinalIgnoreCase))).Order().ToArray();
        if (names.Length == 0) return;
        foreach (var cell in _freeCells)
        {
            // Dice are thrown only for cells that fit, and only a 0 wins: with 20 that is one cell
            // in twenty on average.
            if (!fits(cell) || _dice.Next(cellsForOne) > 0) continue;
            // Each axis runs from -1 to 1, so a shift of .25 moves a thing by a quarter of a cell
            // at most. These throws are made even if shift is 0.
            var way = new Vector2(_dice.NextSingle() * 2 - 1, _dice.NextSingle() * 2 - 1);
            pieces.Add(new(_art.Sprite(_dice.GetItems(names, 1)[0]), cell + way * shift));
        }
    }

    private bool IsFloor(Cell cell) => _matrix[cell] == GridNodeType.Floor;

    private bool IsBesideWall(Cell cell) => IsWall(cell, -1, 0) || IsWall(cell, 1, 0) || IsWall(cell, 0, -1) || IsWall(cell, 0, 1);

    private bool IsWall(Cell cell, int x, int y) => _matrix[cell + new Cell(x, y)] == GridNodeType.Wall;

    private readonly record struct Piece(Sprite Picture, Vector2 Place);
}
