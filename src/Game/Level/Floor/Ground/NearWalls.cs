using Brevane.Engine.Drawing;
using Brevane.Engine.Physics;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Walls that hide whoever is behind them. They stand among the figures, so whoever is beside or before one is seen whole.</summary>
internal sealed class NearWalls
{
    /// <summary>A wall is sorted so far above its end, since many stand beside that.</summary>
    public const float Gap = .15f;

    /// <summary>How far the wall before one's feet reaches up into the square that one stands on.</summary>
    public const float Ledge = .53f;

    /// <summary>What is nearer to the end from above is sorted there, or it would lie on the wall.</summary>
    private const float Behind = Gap + .05f;

    private readonly Dictionary<Cell, Piece> _pieces = [];

    /// <summary>The height by which something there is sorted. A dash or a blow may end right at a wall, and still it ends behind it.</summary>
    /// <param name="gap">How far above the end of a wall it is at least.</param>
    public static float DepthAt(Vector2 place, PhysicsWorld world, float gap = Behind)
    {
        var isBehindWall = world.IsWallAt(place - Vector2.UnitY) && !world.IsWallAt(place);
        return isBehindWall ? MathF.Max(place.Y, MathF.Floor(place.Y) + gap) : place.Y;
    }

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
