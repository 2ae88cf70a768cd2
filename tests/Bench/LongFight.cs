/*
 * Steps a room of 60 enemies and 300 shots 20,000 times and prints one line: a typical step time
 * and a checksum of where everybody ended. Equal checksums in two builds suggest that the fight
 * went the same way.
 */
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Saves;

namespace Brevane.Tarnwick.Bench;

/// <summary>The same large fight each time, to compare two builds: how long a step takes, and whether everybody ends where they did.</summary>
internal static class LongFight
{
    private const int Steps = 20_000;

    public static void Tell()
    {
        using var room = new BusyRoom(enemies: 60, shots: 300);
        room.Game.Get<ISaveManager>().IsSaveLock = true;
        var times = new double[Steps];
        for (var step = 0; step < Steps; step++)
        {
            var start = ThreadClock.Milliseconds;
            room.Step();
            times[step] = (ThreadClock.Milliseconds - start) * 1000;
        }
        // Sorts only the second half, which leaves the first 10,000 steps out as warming up. Index
        // 15,000 is then the median of the rest, in microseconds.
        Array.Sort(times, Steps / 2, Steps / 2);
        Console.WriteLine($"fight {times[Steps * 3 / 4]:0} {Places(room):x8}");
    }

    private static int Places(BusyRoom room)
    {
        var sum = 0;
        foreach (var entity in Query.All<Position>().In(room.Game.Scene.World.Entities))
        {
            var place = entity.Read<Position>().Value;
            // Takes the exact bits, so the slightest drift shows; the factor 31 makes the order of
            // entities count as well.
            sum = unchecked((sum * 31 + BitConverter.SingleToInt32Bits(place.X)) * 31 + BitConverter.SingleToInt32Bits(place.Y));
        }
        return sum;
    }
}
