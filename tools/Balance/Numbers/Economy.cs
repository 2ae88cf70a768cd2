namespace Brevane.Balance;

/// <summary>What runs pay.</summary>
internal static class Economy
{
    /// <summary>Hero levels that the campaign pays for.</summary>
    public const double LevelsPerMission = 0.85;

    /// <summary>In the chest for a cleared floor, on the average.</summary>
    public const int FloorGold = 35;

    /// <summary>Of a whole run, apart from the chests that stand on its floors.</summary>
    public static int MissionGold(int mission) => Neat(270 * Math.Pow(1.062, mission - 1));

    /// <summary>What is left to be paid when the chests for its cleared floors have been opened.</summary>
    public static int WithoutFloors(int gold, int floors) => gold - FloorGold * floors;

    /// <summary>The level that a mission's reward aims at.</summary>
    public static int ExpectedLevel(int mission) => (int)(2 + LevelsPerMission * (mission - 1));

    /// <summary>More with each mission, and about a third of a fight: whoever walks past must not fall behind.</summary>
    public static int ChestGold(int mission) => Neat(5 + 0.02 * MissionGold(mission));
}
