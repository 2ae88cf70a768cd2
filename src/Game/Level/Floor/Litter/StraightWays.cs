namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Ways that join each other with as few bends as can be.</summary>
/// <param name="column">Near which they go up or down if they can choose.</param>
/// <param name="ends">Where the first one leads.</param>
internal sealed class StraightWays(IReadOnlySet<Cell> free, int column, IEnumerable<Cell> ends)
{
    private const int Step = 20, Bend = 7 * Step, MostAside = 9;

    private static readonly Cell[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    private readonly HashSet<Cell> _ends = [.. ends];

    public HashSet<Cell> Cells { get; } = [];

    /// <summary>To where it costs least, and no farther than here if all is shut.</summary>
    public IReadOnlyList<Cell> Lead(Cell from, Cell ahead)
    {
        var way = Find(new(from, ahead));
        Cells.UnionWith(way);
        _ends.UnionWith(way);
        return way;
    }

    private List<Cell> Find(Walker start)
    {
        var cameFrom = new Dictionary<Walker, Walker>();
        var next = new PriorityQueue<(Walker At, Walker From), int>([((start, start), 0)]);
        while (next.TryDequeue(out var step, out var cost))
        {
            if (!cameFrom.TryAdd(step.At, step.From)) continue;
            if (_ends.Contains(step.At.Place)) return WayTo(step.At);
            foreach (var side in Sides)
            {
                var place = step.At.Place + side;
                if (free.Contains(place) || _ends.Contains(place)) next.Enqueue((new(place, side), step.At), cost + CostOf(step.At, side));
            }
        }
        return [start.Place];

        List<Cell> WayTo(Walker last)
        {
            var way = new List<Cell> { last.Place };
            for (; last != start; last = cameFrom[last]) way.Insert(0, cameFrom[last].Place);
            return way;
        }
    }

    private int CostOf(Walker at, Cell side) =>
        Step + (side == at.Ahead ? 0 : Bend) + (side.X == 0 ? Math.Min(Math.Abs(at.Place.X - column), MostAside) : 0);

    private readonly record struct Walker(Cell Place, Cell Ahead);
}
