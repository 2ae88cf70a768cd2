/*
 * Chooses the shadow pieces once, in the constructor, by comparing each open square with its solid
 * neighbours. Draw then only picks those near the view, so walls changed later do not alter the
 * shadows.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The shadows that walls throw on the floor: deep below those that face us, narrow beside the others, and soft where they end.</summary>
internal sealed class WallShadows
{
    private readonly List<(Sprite Picture, Vector2 Corner, bool IsMirrored)> _pieces = [];

    public WallShadows(LevelMatrixContainer matrix, SolidCells solid, ArtLibrary art, string tiles)
    {
        var (foot, side, end, corner) = (Shadow("foot"), Shadow("side"), Shadow("end"), Shadow("corner"));
        foreach (var (x, y) in matrix.Cells)
        {
            if (solid.IsSolid(x, y)) continue;
            var isBelowWall = solid.IsSolid(x, y + 1);
            if (isBelowWall) _pieces.Add((foot, new(x, y + 1), false));
            Add(-1, x);
            Add(1, x + 1);

            void Add(int way, int edge)
            {
                var (isBeside, isDiagonal) = (solid.IsSolid(x + way, y), solid.IsSolid(x + way, y + 1));
                // With (2, 5) solid but (2, 6) and (3, 6) open, square (3, 5) gets the end piece
                // at (3, 6), as the wall stops there. Were either of them solid, it would get the
                // side piece.
                if (isBeside) _pieces.Add((isDiagonal || isBelowWall ? side : end, new(edge, y + 1), way > 0));
                else if (isDiagonal && !isBelowWall) _pieces.Add((corner, new(edge, y + 1), way > 0));
            }
        }

        Sprite Shadow(string part) => art.Sprite($"tiles/{tiles}/Shadow_{part}");
    }

    public void Draw(QuadList quads, Rect view)
    {
        // Only a piece's corner is tested, so one cell more keeps those that reach in from
        // outside.
        view = view.Grow(1);
        foreach (var (picture, corner, isMirrored) in _pieces)
            if (view.Contains(corner)) quads.Add(picture, Sprite.InWorld(corner, mirrored: isMirrored), Paint.Plain);
    }
}
