using Brevane.Toolkit;
using Brevane.Toolkit.PathFinding;

namespace Brevane.Tarnwick.Tests.PathFinding;

public class PathFinderTests
{
    /// <summary>Rows from above; '#' is closed, 's' the start, 'e' the end. The way is told from its start.</summary>
    [Theory]
    [InlineData("....e/...../...../...../s....", false, "00 11 22 33 44")]
    [InlineData(".e/s#", false, "00 01 11")]            // no corner is cut
    [InlineData("#e/s#", false, "")]
    [InlineData(".../s.e", true, "00 11 20")]            // diagonals first, where they are preferred
    [InlineData("s.#e", false, "")]
    [InlineData("e##/.../##s", false, "20 21 11 01 02")]
    public void The_cheapest_way_is_found(string map, bool prefersDiagonals, string expected)
    {
        var rows = map.Split('/').Reverse().ToArray();
        var width = rows[0].Length;
        var cells = string.Concat(rows);
        var path = new List<Cell>();
        var isWalkable = cells.Select(cell => cell != '#').ToArray();
        new PathFinder().Find(At('s'), At('e'), width, isWalkable, path, prefersDiagonals);
        Assert.Equal(expected, string.Join(" ", Enumerable.Reverse(path).Select(cell => $"{cell.X}{cell.Y}")));

        Cell At(char mark) => new(cells.IndexOf(mark) % width, cells.IndexOf(mark) / width);
    }

    [Fact]
    public void Without_a_way_the_old_one_stays()
    {
        var path = new List<Cell> { new(7, 7) };
        Assert.False(new PathFinder().Find(new(0, 0), new(2, 0), 3, [true, false, true], path));
        Assert.False(new PathFinder().Find(new(0, 0), new(3, 0), 3, [true, true, true], path));
        Assert.Equal([new(7, 7)], path);
    }
}
