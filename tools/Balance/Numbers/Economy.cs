namespace Brevane.Balance;

/// <summary>What runs pay.</summary>
internal static class Economy
{
    /// <summary>Hero levels that the campaign pays for.</summary>
    public const double LevelsPerMission = 0.85;

    public static int MissionGold(int mission) => Neat(270 * Math.Pow(1.062, mission - 1));

    /// <summary>The level that a mission's reward aims at.</summary>
    public static int ExpectedLevel(int mission) => (int)(2 + LevelsPerMission * (mission - 1));

    /// <summary>More with each mission, and about a third of a fight: whoever walks past must not fall behind.</summary>
    public static int ChestGold(int mission) => Neat(5 + 0.02 * MissionGold(mission));
}
