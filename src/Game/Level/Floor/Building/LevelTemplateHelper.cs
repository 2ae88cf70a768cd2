using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

internal static class LevelTemplateHelper
{
    private static readonly Cell[] Sides = [new(1, 0), new(-1, 0), new(0, 1), new(0, -1)];

    /// <summary>Puts those together that lie side by side.</summary>
    public static IEnumerable<List<TrapSpawnPoint>> GroupLevelCellsToObjects(IEnumerable<TrapSpawnPoint> points)
    {
        var left = points.ToDictionary(point => point.Position);
        while (left.Count > 0)
        {
            var group = new List<TrapSpawnPoint>();
            Take(left.Keys.First());
            for (var index = 0; index < group.Count; index++)
                foreach (var side in Sides) Take(group[index].Position + side);
            yield return group;

            void Take(Cell cell)
            {
                if (left.Remove(cell, out var point)) group.Add(point);
            }
        }
    }
}
