using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// Blocks of walls with nothing inside, which stand free in a room. They have a top, without which they would look like pits, and ends of their
/// own beside the face. Both are cut from one drawing: its corners, and what lies between them as often as it fits.
/// </summary>
internal sealed class WallBlocks
{
    /// <summary>How high a wall is, and how far the drawings reach over its cells.</summary>
    private const float Face = 1.5f, Rim = .25f;

    private const int TopCells = 3, EndCells = 2;

    private static readonly Cell[] Steps = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    private readonly Rect[] _tops;
    private readonly List<(Sprite Picture, Rect Place)> _ends = [];

    public WallBlocks(LevelMatrixContainer matrix, ArtLibrary art, string tiles, NearWalls walls)
    {
        _tops = [.. TopsIn(matrix)];
        var (top, ends) = (TopOf(art, tiles), art.Sprite($"tiles/{tiles}/Block_ends"));
        foreach (var block in _tops)
        {
            Clear(walls, block);
            var (columns, rows) = ((int)block.Width, (int)block.Height);
            for (var row = 0; row < rows; row++)
                for (var column = 0; column < columns; column++)
                {
                    var (across, down) = (Cut.Of(column, columns, TopCells), Cut.Of(row, rows, TopCells));
                    var picture = top.Piece(new(across.Share, down.Share, across.ShareLength, down.ShareLength));
                    walls.Set(Cell.Nearest(new(block.X + column, block.Bottom - row - .5f)), picture,
                        new(block.X + across.Start, block.Bottom - down.Start, across.Length, -down.Length), end: block.Bottom - .5f);
                }
            foreach (var column in (int[])[0, columns - 1])
            {
                var across = Cut.Of(column, columns, EndCells);
                _ends.Add((ends.Piece(new(across.Share, 0, across.ShareLength, 1)), new(block.X + across.Start, block.Y + Rim, across.Length, -Face - 2 * Rim)));
            }
        }
    }

    /// <summary>A piece of a wall's top that joins itself on all sides.</summary>
    public static Sprite MiddleOf(ArtLibrary art, string tiles)
    {
        var own = $"tiles/{tiles}/Block_fill";
        if (art.HasSprite(own)) return art.Sprite(own);
        var middle = Cut.Of(1, TopCells, TopCells);
        return TopOf(art, tiles).Piece(new(middle.Share, middle.Share, middle.ShareLength, middle.ShareLength));
    }

    /// <summary>No lamp shines on what lies above it, and nobody's shadow falls there.</summary>
    public void Draw(Stage stage, Rect view)
    {
        foreach (var (picture, place) in _ends)
            if (view.Grow(2).Contains(place.Centre)) stage.Ground.Add(picture, place, Paint.Plain);
        stage.Lights.PlaceAt(1);
        foreach (var top in _tops) stage.Lights.Fill(top.Grow(Rim / 4), stage.Ambient.Fade(.8f));   // not beyond its outline
        stage.Lights.PlaceAt(0);
    }

    /// <summary>Takes away the walls below a top.</summary>
    private static void Clear(NearWalls walls, Rect top)
    {
        for (var x = (int)top.X; x < top.Right; x++)
            for (var y = (int)MathF.Floor(top.Y); y < top.Bottom; y++) walls.Clear(new(x, y));
    }

    private static Sprite TopOf(ArtLibrary art, string tiles) => art.Sprite($"tiles/{tiles}/Block_top");

    private static IEnumerable<Rect> TopsIn(LevelMatrixContainer matrix)
    {
        var seen = new HashSet<Cell>();
        foreach (var cell in matrix.Cells)
        {
            if (matrix[cell] != GridNodeType.None || seen.Contains(cell)) continue;
            var hole = HoleAt(cell, matrix, seen);
            if (!hole.Any(inside => IsAtRim(inside, matrix))) yield return TopOver(hole);
        }
    }

    private static List<Cell> HoleAt(Cell start, LevelMatrixContainer matrix, HashSet<Cell> seen)
    {
        var hole = new List<Cell> { start };
        seen.Add(start);
        for (var index = 0; index < hole.Count; index++)
            foreach (var step in Steps)
                if (matrix[hole[index] + step] == GridNodeType.None && seen.Add(hole[index] + step)) hole.Add(hole[index] + step);
        return hole;
    }

    private static bool IsAtRim(Cell cell, LevelMatrixContainer matrix) =>
        cell.X == matrix.Minimum.X || cell.Y == matrix.Minimum.Y
        || cell.X == matrix.Minimum.X + matrix.Width - 1 || cell.Y == matrix.Minimum.Y + matrix.Height - 1;

    /// <summary>From the upper edge of the face to that of the wall behind it.</summary>
    private static Rect TopOver(List<Cell> hole)
    {
        var (left, bottom) = (hole.Min(cell => cell.X) - 1, hole.Min(cell => cell.Y) - 1 + Face);
        return new(left, bottom, hole.Max(cell => cell.X) + 1 - left, hole.Max(cell => cell.Y) + 1 + .5f - bottom);
    }

    /// <summary>One of a row of pieces: where it lies, and which share of the drawing it shows. The outer two have the rim.</summary>
    private readonly record struct Cut(float Start, float Length, float Share, float ShareLength)
    {
        public static Cut Of(int index, int count, int cells)
        {
            var shown = index == 0 ? 0 : index == count - 1 ? cells - 1 : 1;
            var (before, after) = (index == 0 ? Rim : 0, index == count - 1 ? Rim : 0);
            var whole = cells + 2 * Rim;
            return new(index - before, 1 + before + after, (shown + Rim - before) / whole, (1 + before + after) / whole);
        }
    }
}
