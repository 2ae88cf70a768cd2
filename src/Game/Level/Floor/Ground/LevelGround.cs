/*
 * Builds all that a floor shows when Lay is called, and draws it in each frame. Lay turns the plan
 * into one matrix and the solid cells made from it, and these feed physics, the tilemaps, the
 * walls and the decoration. Draw then goes from the ground up, from the outskirts and the floor to
 * the far walls, and puts the near walls among the figures. Before the first Lay the parts are
 * null and Draw skips them. Dawn is read anew in each frame, so the light can change without
 * another Lay.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Floor and walls of all rooms and corridors, and what they stop.</summary>
internal sealed class LevelGround : SceneComponent
{
    private const int SlabSize = 3, Slabs = 9, Margin = 3;

    /// <summary>In the middle of a room, so that its corners lie in the dark; and in the morning.</summary>
    private const float SkyLight = .16f, MorningSkyLight = .45f;

    /// <summary>How dark the edges of the screen are, and what is left of it in the morning.</summary>
    private const float Vignette = .7f, MorningVignette = .2f;

    [Inject] private readonly ArtLibrary _art = null!;

    private Rect[] _floorRows = [], _rooms = [];
    private string _tiles = "";
    private Outskirts? _outskirts;
    private Tilemap? _floor, _farWalls;
    private NearWalls? _nearWalls;
    private BossSeal? _seal;
    private GroundPatches? _patches;
    private Fireflies? _fireflies;
    private MoonBeams? _beams;
    private FloorLitter? _litter;
    private WallShadows? _shadows;
    private WallBlocks? _blocks;
    private Sprite _vignette, _softLight;

    internal EnvironmentLook Look { get; private set; } = EnvironmentLook.Of(LevelEnvironment.Castle, act: 1);

    /// <summary>How far the sun has risen over it, from 0 to 1.</summary>
    internal float Dawn { get; set; }

    /// <summary>What a lamp there burns with.</summary>
    internal string FireAt(Vector2 lamp)
    {
        // Growing a room by one cell takes in lamps just outside its edge. The first match wins,
        // and with none, which is -1, the lamp counts as between rooms.
        var room = Array.FindIndex(_rooms, room => room.Grow(1).Contains(lamp));
        return Look.FireIn(room < 0 ? null : Cell.Nearest(_rooms[room].Centre));
    }

    /// <summary>Takes the place of whatever was there before.</summary>
    internal void Lay(FloorPlan plan, EnvironmentLook look)
    {
        var matrix = FloorMatrix.Of(plan);
        var solid = new SolidCells(matrix);
        Scene.Physics.IsSolid = solid.IsSolid;
        (_tiles, Look) = ($"Sprites/Environment/{look.Tiles}/Tilemap", look);
        (_vignette, _softLight, _shadows) = (_art.Sprite("ui/vignette"), _art.Sprite("fx/p-soft"), new(matrix, solid, _art, look.Tiles));
        _rooms = [.. plan.AllRooms.Select(room => new Rect(room.Middle.X - room.RoomSize.X / 2, room.Middle.Y - room.RoomSize.Y / 2, room.RoomSize.X, room.RoomSize.Y))];
        _seal = plan.BossRoom is { } room
            ? new(room.Middle, _art.Sprite($"tiles/{look.Tiles}/Seal"), _art.Sprite("fx/glow-" + look.Fire))
            : null;
        var outside = SlabsOf($"tiles/{look.Tiles}/Outside_");
        _outskirts = new(matrix, solid, (x, y) => PieceOfSlab(outside, x, y), WallBlocks.MiddleOf(_art, look.Tiles), hasRim: look.Environment != LevelEnvironment.Garden);
        (_floor, _farWalls, _nearWalls) = (MapFor(matrix), MapFor(matrix), new());
        // Both maps and _nearWalls must exist by now, since LayFloor and RaiseWalls write into
        // them without asking.
        LayFloor(matrix, solid);
        var covers = LaidCover.Of(plan, _art, look);
        _patches = new(plan, matrix, _art, _tiles, covers);
        (_fireflies, _beams) = look.Environment == LevelEnvironment.Garden ? (new Fireflies(matrix, _art), new MoonBeams(matrix, _art)) : (null, null);
        // Litter keeps off the paths that _patches holds, so the patches have to come first.
        _litter = new(plan, matrix, _art, look, covers, _patches.Paths);
        RaiseWalls(matrix);
        _blocks = new(matrix, _art, look.Tiles, _nearWalls);
        _floorRows = [.. FloorMask.RowsOf(matrix, solid)];
    }

    protected override void Draw(Stage stage)
    {
        (stage.Ambient, var sky) = Look.LightAt(Dawn);
        var view = stage.Camera.View;
        foreach (var row in _floorRows)
            if (row.Bottom > view.Y && row.Y < view.Bottom) stage.Floor.Fill(row, Colour.White);
        foreach (var room in _rooms) stage.Lights.Add(_softLight, room, Paint.Light with { Tint = sky.Fade(float.Lerp(SkyLight, MorningSkyLight, Dawn)) });
        stage.Ground.PlaceAt(Layers.Floor);
        _outskirts?.Draw(stage.Ground, view);
        _floor?.Draw(stage.Ground, view, Paint.Plain);
        _patches?.Draw(stage.Ground, view);
        _fireflies?.Draw(stage, view, (float)Time.Elapsed);
        _beams?.Draw(stage, view, (float)Time.Elapsed, sky);
        // The seal sets no layer and lies on the one in force, so it has to come before the
        // litter, which leaves the ground on Layers.OnWalls.
        _seal?.Draw(stage);
        _litter?.Draw(stage, view);
        stage.Ground.PlaceAt(Layers.Shadows);
        _shadows?.Draw(stage.Ground, view);
        stage.Ground.PlaceAt(Layers.Walls);
        _farWalls?.Draw(stage.Ground, view, Paint.Plain);
        _blocks?.Draw(stage, view);
        _nearWalls?.Draw(stage.Figures, view);
        stage.Interface.PlaceAt(Layers.Vignette);
        stage.Interface.Add(_vignette, new Rect(0, 0, stage.Canvas.X, stage.Canvas.Y), Paint.Plain.Fade(float.Lerp(Vignette, MorningVignette, Dawn)));
    }

    private static Tilemap MapFor(LevelMatrixContainer matrix) =>
        new(matrix.Minimum.X - Margin, matrix.Minimum.Y - Margin, matrix.Width + 2 * Margin, matrix.Height + 2 * Margin);

    private void LayFloor(LevelMatrixContainer matrix, SolidCells solid)
    {
        var slabs = SlabsOf($"{_tiles}/Floor/Floor_");
        foreach (var (x, y) in matrix.Cells)
            if (!solid.IsSolid(x, y)) _floor![x, y] = PieceOfSlab(slabs, x, y);
    }

    private Sprite[] SlabsOf(string name) => [.. Enumerable.Range(0, Slabs).Select(number => _art.Sprite(name + number))];

    /// <summary>A slab covers three by three squares, wherever rooms begin. It never looks like the one beside, above or below it.</summary>
    private static Sprite PieceOfSlab(Sprite[] slabs, int x, int y)
    {
        // Rounds down and not towards zero: x = -1 belongs to column -1, while -1 / 3 would give 0
        // and make column 0 five squares wide, from -2 to 2.
        var (column, row) = ((int)MathF.Floor((float)x / SlabSize), (int)MathF.Floor((float)y / SlabSize));
        var chance = (int)((uint)(column * 73856093 ^ row * 19349663) % 3);
        // As chance counts in threes, for sums from zero up a step aside moves the remainder by 3
        // by one and a step up by two, so neighbours differ. Column 4 in row 1 gives 6, 0 or 3,
        // and column 5 gives 7, 1 or 4.
        var slab = slabs[Math.Abs(column + 2 * row + 3 * chance) % Slabs];
        const float Piece = 1f / SlabSize;
        // Pictures count from the top, so a slab's highest square, y = row * 3 + 2, takes the
        // piece at 0.
        return slab.Piece(new((x - column * SlabSize) * Piece, (row * SlabSize + SlabSize - 1 - y) * Piece, Piece, Piece));
    }

    private void RaiseWalls(LevelMatrixContainer matrix)
    {
        var walls = matrix.Cells.Select(cell => (Cell: cell, Type: WallConditionsService.CalculateWallType(matrix, cell)))
            .Where(wall => wall.Type is not (WallType.None or WallType.Column))
            .OrderBy(wall => WallTiles.IsCorner(wall.Type));   // their tiles lie over those of straight walls
        foreach (var (cell, type) in walls)
        {
            var isNear = type is not (WallType.WallLeft or WallType.WallRight) && WallConditionsService.IsAbovePlayer(matrix, cell, type);
            foreach (var tile in WallTiles.Of(type, cell))
            {
                var square = new Cell(cell.X + tile.X, cell.Y + tile.Y);
                var picture = TileOf(type, tile, cell);
                // In a room's lower corners it hides feet. The rest of those squares is the wall at one's side, and hides nobody.
                var isLedge = tile.Y == 0 && type is WallType.CornerLeftBottomOuter or WallType.CornerRightBottomOuter;
                var height = isLedge ? NearWalls.Ledge : 1;
                // Keeps the lower part of the picture, for a ledge from .47 down, and lays it from
                // the top edge downwards. All tiles of a wall are sorted by the wall's own cell,
                // whatever square they fill.
                if (isNear) _nearWalls!.Set(square, picture.Piece(new(0, 1 - height, 1, height)), new(square.X, square.Y + height, 1, -height), end: cell.Y);
                else if (WallTiles.IsCorner(type)) _nearWalls!.Clear(square);
                // A near tile is left out here, since it is drawn among the figures. A near ledge
                // is in both: whole here, and its lower part there.
                _farWalls![square.X, square.Y] = isNear && !isLedge ? null : picture;
            }
        }
    }

    private Sprite TileOf(WallType type, WallTile tile, Cell cell)
    {
        var name = $"{_tiles}/Walls/{type}_{tile.Column}_{tile.Row}";
        var others = _art.Alternatives(name);
        // The plain tile half of the time, and a pair of columns alike.
        var choice = Math.Abs(cell.X - tile.Column) * 7 / 2 % (others.Count * 2 + 1);
        // With two others, choice runs from 0 to 4: 0 and 1 take one of them, 2 to 4 the plain
        // tile. With none it is 0, which also gives the plain tile.
        return _art.Sprite(choice < others.Count ? others[choice] : name);
    }
}
