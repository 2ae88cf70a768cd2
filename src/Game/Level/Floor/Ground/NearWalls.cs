using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Walls that hide whoever is behind them. They stand among the figures, so whoever is beside or before one is seen whole.</summary>
internal sealed class NearWalls
{
    /// <summary>A wall is sorted so far above its end, since many stand beside that.</summary>
    public const float Gap = .15f;

    /// <summary>Whoever is nearer to the end from above, as after a dash, is sorted there, or he would stand on the wall.</summary>
    public const float Behind = Gap + .05f;

    private readonly Dictionary<Cell, Piece> _pieces = [];

    /// <summary>Takes the place of what was in the square.</summary>
    /// <param name="end">How far up the wall goes. Whoever stands above is behind it.</param>
    public void Set(Cell square, Sprite picture, Rect place, float end) => _pieces[square] = new(picture, place, DepthOrder.At(end + Gap));

    public void Clear(Cell square) => _pieces.Remove(square);

    public void Draw(QuadList figures, Rect view)
    {
        view = view.Grow(1);   // pieces reach over their squares
        var (from, to) = (Cell.Nearest(new(view.X, view.Y)), Cell.Nearest(new(view.Right, view.Bottom)));
        for (var y = from.Y; y <= to.Y; y++)
            for (var x = from.X; x <= to.X; x++)
            {
                if (!_pieces.TryGetValue(new(x, y), out var piece)) continue;
                figures.PlaceAt(Layers.Units, piece.Order);
                figures.Add(piece.Picture, piece.Place, Paint.Lit);
            }
    }

    private readonly record struct Piece(Sprite Picture, Rect Place, int Order);
}
