using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>
/// The rock or the trees around the rooms. They get lost in the dark a few cells from the walls. Where two walls stand close together there is more
/// wall between them: a strip of darkness would look like a pit.
/// </summary>
internal sealed class Outskirts
{
    private const int Wall = 2, Reach = 5, Margin = Reach + 1, Thin = 3;
    private const float Diagonal = 1.41f, Rim = 5f / 128;   // as wide as the walls' own

    private readonly SolidCells _solid;
    private readonly Func<int, int, Sprite> _tileAt;
    private readonly Sprite _wall;
    private readonly bool _hasRim;
    private readonly int _left, _bottom, _width, _height;
    private readonly float[] _distances;   // of each corner of a square from the nearest floor
    private readonly bool[] _areThin;

    /// <param name="wall">The top of a wall that is as wide as one likes.</param>
    /// <param name="hasRim">Whether a line ends that wall towards us. Hedges have none.</param>
    public Outskirts(LevelMatrixContainer matrix, SolidCells solid, Func<int, int, Sprite> tileAt, Sprite wall, bool hasRim)
    {
        (_solid, _tileAt, _wall, _hasRim) = (solid, tileAt, wall, hasRim);
        (_left, _bottom) = (matrix.Minimum.X - Margin, matrix.Minimum.Y - Margin);
        (_width, _height) = (matrix.Width + 2 * Margin, matrix.Height + 2 * Margin);
        _distances = new float[_width * _height];
        _areThin = new bool[_distances.Length];
        Measure();
    }

    public void Draw(QuadList quads, Rect view)
    {
        var (lowest, highest) = (Math.Max(_bottom, (int)MathF.Floor(view.Y)), Math.Min(_bottom + _height - 2, (int)MathF.Floor(view.Bottom)));
        var (first, last) = (Math.Max(_left, (int)MathF.Floor(view.X)), Math.Min(_left + _width - 2, (int)MathF.Floor(view.Right)));
        for (var y = lowest; y <= highest; y++)
            for (var x = first; x <= last; x++)
            {
                if (_distances[IndexOf(x, y)] >= Wall + Reach + 1 || !_solid.IsSolid(x, y)) continue;
                var isThin = _areThin[IndexOf(x, y)];
                quads.Add(isThin ? _wall : _tileAt(x, y), new Rect(x, y + 1, 1, -1), SeenAt(x, y + 1), SeenAt(x, y), SeenAt(x + 1, y), SeenAt(x + 1, y + 1));
                if (isThin && _hasRim && _solid.IsSolid(x, y - 1) && !_areThin[IndexOf(x, y - 1)]) quads.Fill(new Rect(x, y - Rim / 2, 1, Rim), TextStyle.Ink);
            }
    }

    private float SeenAt(int x, int y)
    {
        var share = Math.Clamp(1 - (_distances[IndexOf(x, y)] - Wall) / Reach, 0, 1);
        return share * share;
    }

    /// <summary>Each corner asks those before it, then those behind it.</summary>
    private void Measure()
    {
        for (var y = _bottom; y < _bottom + _height; y++)
            for (var x = _left; x < _left + _width; x++)
                _distances[IndexOf(x, y)] = _solid.IsOpen(x, y) ? 0 : Nearest(x, y, -1);
        for (var y = _bottom + _height - 1; y >= _bottom; y--)
            for (var x = _left + _width - 1; x >= _left; x--)
            {
                var index = IndexOf(x, y);
                _distances[index] = MathF.Min(_distances[index], Nearest(x, y, 1));
                _areThin[index] = _distances[index] <= Thin && _solid.IsSolid(x, y) && (IsThin(x, y, new(1, 0)) || IsThin(x, y, new(0, 1)));
            }
    }

    private bool IsThin(int x, int y, Cell step)
    {
        var thickness = 1;
        for (var way = -1; way <= 1; way += 2)
            for (var far = way; thickness <= Thin && _solid.IsSolid(x + far * step.X, y + far * step.Y); far += way) thickness++;
        return thickness <= Thin;
    }

    private float Nearest(int x, int y, int step) => MathF.Min(
        MathF.Min(DistanceAt(x + step, y) + 1, DistanceAt(x, y + step) + 1),
        MathF.Min(DistanceAt(x + step, y + step) + Diagonal, DistanceAt(x - step, y + step) + Diagonal));

    private float DistanceAt(int x, int y) =>
        (uint)(x - _left) < _width && (uint)(y - _bottom) < _height ? _distances[IndexOf(x, y)] : Reach * 2;

    private int IndexOf(int x, int y) => x - _left + (y - _bottom) * _width;
}
