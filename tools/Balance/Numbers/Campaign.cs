namespace Brevane.Balance;

/// <param name="Segments">How long the run may be.</param>
internal sealed record Assignment(string Kind, string Icon, string Quest, string[] Segments);

/// <summary>All missions, and the assignments beside them.</summary>
internal static class Campaign
{
    // A floor: its rooms (start and exit included, "-" without side rooms), then who fights there, strength 1-3 behind each letter.
    // U1+R1*8: fights of about eight enemies, all of them different; who stands last is met last, and by twos and threes.
    // 3U1/4U1,5U1: these waves in the first room, those in the second, and so on again.
    // The boss floor: start, a room to rest, the boss.
    // Letters: X tutorial, U usual, T tank, H charger, C caster, R ranger, M mini-boss, S Z big slimes, B L I A bosses.
    public static readonly Mission[] Missions = [.. """
        1 castle Easy    5- 2X1/3X1,4X1/3X1,2X1/3X1/3X1 | 5 3X1/2X1+1X2+1X3/3X1,5X1/4X1,2X1/2X1/2X2/3X1
        1 castle Easy    6 3U1/3U1,5U1/3U1,2U1/2U1/3U1,4U1/5U1 | 6 3U1/3H1+1U1/2U1,4U1/2H1+4U1,3U1/3H1/2U1,4U1+2H1/5U1
        1 castle Easy    6 U1+T1*6                   | 7 U1+R1+T1*7
        1 castle Middle  6 U1+H1*7                   | 7 H1+U1+T1*7
        1 castle Middle  6 U1+H1+T1*7                | 6 H1+T1+U1*7         | 3- 3U1/1S1
        1 castle Middle  6 U1+R1*7                   | 7 U2+R1+H1*8
        1 castle Middle  7 U2+T1+R1*8                | 7 H1+U2+R1*9
        1 castle Hard    6 U1+C1*8                   | 7 U2+T1+C1*8
        1 castle Hard    6 U2+T1+R1*8                | 6 U2+H1+C1*8         | 3- 5U1/1M1
        1 castle Hard    6 U2+H1+C1*7                | 6 U2+T1+R1*8         | boss 1L2+4H1
        2 garden Easy    6 U2+T1*8                   | 6 U1+R1+T1*9         | 5 U1+T1+U2*9
        2 garden Easy    6 U1+R1*8                   | 7 U2+T1+R1*9         | 5 U2+H1+C1*8
        2 garden Easy    6 U2+H1*9                   | 6 U2+T1+R1*9         | 6 H1+U2+C1*9
        2 garden Middle  6 U2+T1*8                   | 7 U1+H1+T1*8         | 3- 5U1/1Z1+2R1
        2 garden Middle  6 U1+C1*8                   | 6 H1+U2+C1*8         | 6 U2+T1+R1*9
        2 garden Middle  6 U2+H1+R1*8                | 6 U1+T1+C1*9         | boss 1I2
        2 garden Middle  6 U1+R1*9                   | 6 U2+T1+R1*9         | 6 U2+H2+C1*9
        2 garden Middle  7 H1+U2+R1*8                | 7 U2+T1+C1*8         | 3- 5U2/1M1+2U1
        2 garden Hard    6 U1+H2*9                   | 7 U1+H2+T1*8         | 6 U2+H2+C1*9
        2 garden Hard    7 U1+T2*8                   | 7 U2+H1+T2*8         | 6 U2+T2+C2*8
        2 garden Hard    7 U2+H2+C1*8                | 7 U2+T2+C2*8         | 3- 6U2/1M1+3H1
        2 garden Hard    7 U2+H2+C1*9                | 7 H1+T2+U2*7         | boss 1B3
        3 castle Easy    7 U1+H1*7                   | 7 U1+H1+C1*7         | 6 U1+T1+R1*8
        3 castle Easy    7 U1+T1*8                   | 7 U1+H1+T1*8         | 3- 4U2/1M1+2U1
        3 garden Easy    7 U2+H1+R1*8                | 7 U2+H1+T1*8         | 6 U2+T1+C1*8
        3 castle Middle  7 U1+H1+C1*6                | 7 U1+T1+H1*6         | 3- 4U1/1M1
        3 castle Middle  6 U1+T1+H1*7                | 6 U2+H1+C1*6         | 6 H1+T1+R1*7
        3 garden Middle  7 U2+R1+C1*7                | 7 H1+T1+C1*8         | 6 U2+H1+T1*8
        3 castle Middle  6 U1+H1+T1*8                | 5 U2+R1+C1*7         | boss 4U1/1A1+4U1
        3 castle Middle  6 U1+T2+C2*7                | 6 U2+H2+R1*7         | 6 H1+T1+C1*7
        3 castle Hard    6 U1+H1+T1*7                | 6 H1+U1+R1*7         | 3- 5U1/1M2+1R1
        3 garden Hard    7 U1+H1+C1*7                | 7 U2+H1+T1*7         | 6 U2+T1+C1*6
        3 castle Hard    6 U1+T1+H1*7                | 6 U2+T2+H1*7         | 6 U1+H2+C1*7
        3 castle Hard    6 U2+T1+C1*6                | 7 U2+H1+T1*7         | 6 U2+H1+C1*7
        3 castle Hard    6 U2+H1+C1*7                | 6 U2+H2+T1*8         | boss 1B3
        4 castle Easy    7 U1+T1+H1*6                | 7 U2+H1+T1*6         | 6 U2+T2+C1*6  | 3- 4U1/1M2
        4 garden Middle  5 U1+H1+C1*5                | 5 U1+T1+R1*6         | 4 2U2/1U3+1H2,1H2/2U2+1C2 | boss 1B1
        """.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select((line, index) => Mission.Parse(index + 1, line))];

    public static readonly string[] Places = ["castle", "garden"];

    /// <summary>Runs beside the campaign, each in both environments. An offer never shows one icon twice.</summary>
    public static readonly Assignment[] Assignments =
    [
        new("purge", "sword", "quest.purge", ["short", "middle", "long"]),
        new("scout", "map", "quest.scout", ["short", "middle", "long"]),
        new("search", "scroll", "quest.search", ["short", "middle"]),
        new("destroy", "rune", "quest.destroy", ["short", "middle"]),
        new("light", "light", "quest.light", ["short", "middle"]),
        new("hunt", "daily-cup", "quest.hunt", ["hunt"]),
    ];

    public static readonly (string Name, string Duration, string Floors)[] AssignmentSegments =
    [
        ("short", "Short", "5 U1+T1*7 | 5 U2+H1+R1*7"),
        ("middle", "Middle", "5 U1+T1*7 | 6 U2+H1+C1*7 | 5 U2+H2+R1*7"),
        ("long", "Long", "6 U1+T1*7 | 6 U2+H1+C1*7 | 6 U2+H2+R1*7 | 5 U2+T2+C2*7"),
        ("hunt", "Middle", "4 3U1/1M1 | 4 3H1/1M2"),
    ];

    /// <summary>
    /// Won runs. The ends are the long-term goals, and pay ten crystals for each run since the first: chapters must grow with that, and never end.
    /// </summary>
    public static readonly int[] Chapters =
        [3, 4, 5, 5, 6, 6, 7, 9, 11, 14, 18, 22, 28, 35, 43, 54, 68, 85, 105, 130, 165, 205, 255, 320, 400, 500, 625, 780, 975, 1220];

    /// <summary>A mission by its number. Whoever has won the last one meets it again.</summary>
    public static Mission At(int index) => Missions[Math.Min(index, Missions.Length) - 1];

    /// <summary>How far the campaign has come when a mission begins.</summary>
    public static int ProgressAt(int index) => 10 * (index - 1);
}
