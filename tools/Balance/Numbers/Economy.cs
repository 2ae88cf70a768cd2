namespace Brevane.Balance;

/// <summary>What runs pay.</summary>
internal static class Economy
{
    /// <summary>Hero levels that the campaign pays for.</summary>
    public const double LevelsPerMission = 0.85;

    public static int MissionGold(int mission) => Neat(210 * Math.Pow(1.062, mission - 1));

    /// <summary>The level that a mission's reward aims at.</summary>
    public static int ExpectedLevel(int mission) => (int)(2 + LevelsPerMission * (mission - 1));

    /// <summary>A detour pays nearly as much as a fight: its artifacts and potions are worth more, and whoever walks past must not fall behind.</summary>
    public static int ChestGold(int mission) => Neat(0.8 * MissionGold(mission) / Campaign.At(mission).Fights);
}
