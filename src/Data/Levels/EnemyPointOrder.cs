using System.Numerics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Spreads a wave: the first enemy stands farthest from all doors, then each farthest from those before it.</summary>
internal static class EnemyPointOrder
{
    public static EnemySpawnPoint[] Sort(IEnumerable<EnemySpawnPoint> points, IReadOnlyList<ExitTemplateObject> exits)
    {
        var left = points.ToList();
        var sorted = new List<EnemySpawnPoint>(left.Count);
        Take(EnemyType.Boss);
        Take(EnemyType.MiniBoss);
        while (left.Count > 0)
        {
            // The first one of equals is the upper one, then the left one.
            var next = left.MaxBy(point => sorted.Count == 0 ? FromDoors(point) : sorted.Min(other => Between(point.Position, other.Position)))!;
            sorted.Add(next);
            left.Remove(next);
        }
        return [.. sorted];

        void Take(EnemyType type)
        {
            sorted.AddRange(left.Where(point => point.EnemyType == type));
            left.RemoveAll(point => point.EnemyType == type);
        }

        float FromDoors(EnemySpawnPoint point) =>
            exits.Select(exit => Between(point.Position, exit.Position + (Vector2)exit.ExitType.Along / 2)).DefaultIfEmpty().Min();
    }

    private static float Between(Vector2 one, Vector2 other) => Vector2.Distance(one, other);
}
