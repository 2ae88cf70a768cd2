using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The far corners of walls that end in a room. They hide whoever stands behind them, but no shoulders of those who pass them.</summary>
internal sealed class WallEnds
{
    private const float Shoulder = .25f;

    private readonly List<(Sprite Picture, Rect Place)> _whole = [], _hiding = [];

    /// <summary>Takes them out of the near walls.</summary>
    public WallEnds(LevelMatrixContainer matrix, SolidCells solid, Tilemap walls)
    {
        foreach (var (x, y) in matrix.Cells)
        {
            if (walls[x, y] is not { } tile || solid.IsSolid(x, y) || !solid.IsSolid(x, y - 1)) continue;
            var (left, right) = (solid.IsSolid(x - 1, y - 1) ? 0 : Shoulder, solid.IsSolid(x + 1, y - 1) ? 1 : 1 - Shoulder);
            if (left == 0 && right == 1) continue;
            walls[x, y] = null;
            _whole.Add((tile, new(x, y + 1, 1, -1)));
            _hiding.Add((tile.Piece(new(left, 0, right - left, 1)), new(x + left, y + 1, right - left, -1)));
        }
    }

    public void Draw(QuadList ground, Rect view) => Draw(ground, view, _whole);

    public void DrawEdges(QuadList figures, Rect view) => Draw(figures, view, _hiding);

    private static void Draw(QuadList quads, Rect view, List<(Sprite Picture, Rect Place)> pieces)
    {
        foreach (var (picture, place) in pieces)
            if (view.Grow(1).Contains(place.Centre)) quads.Add(picture, place, Paint.Plain);
    }
}
