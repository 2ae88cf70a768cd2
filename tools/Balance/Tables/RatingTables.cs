namespace Brevane.Balance;

/// <summary>What the game needs to rate heroes, items and chapters.</summary>
internal static class RatingTables
{
    /// <summary>The hero's level rating turns back into the table of heroes: health = 0.6 × √(HpDps × rating).</summary>
    private const double HealthOfRoot = 0.6;

    private static int HealthPerDamage => (int)Math.Round(Heroes.Health / Heroes.Damage / 1.5);

    public static JsonArray Chapters() => List(Campaign.Chapters.Select((count, chapter) =>
    {
        var first = Math.Min(Campaign.Chapters.Take(chapter).Sum() + 1, Campaign.Missions.Length);
        var rating = Math.Pow(Heroes.Health / HealthOfRoot, 2) / HealthPerDamage;
        return new JsonObject
        {
            ["ActIndex"] = chapter,
            ["SegmentQuantity"] = count,
            ["Rating"] = Neat(rating * Math.Pow(Heroes.Growth, Economy.ExpectedLevel(first) - 2)),
            ["EnhanceSoft"] = Neat(count * Economy.MissionGold(first) / 2.0),
        };
    }));

    public static JsonObject Settings() => new()
    {
        ["Coefficients"] = new JsonObject
        {
            ["GrowthMultiplier"] = Heroes.Growth, ["LvlUpQuantityPerAct"] = 9, ["HpDps"] = HealthPerDamage, ["PowerGrowth"] = Enemies.HealthGrowth,
            ["GlobalCalculationScale"] = 1, ["EnemyHpOverDmg"] = Short(Enemies.HealthOverDamage), ["EnemyBossHpOverDmg"] = 45,
            ["EnemyMiniBossHpOverDmg"] = 15,
        },
        ["RatingPercentage"] = new JsonObject { ["Equip"] = 0.4, ["LvlUp"] = 0.6 },
        ["GachaItemStartRating"] = new JsonObject { ["None"] = 0, ["Common"] = 100, ["Rare"] = 250, ["Epic"] = 380, ["Legendary"] = 560 },
        ["GachaItemEnhanceRating"] = new JsonObject { ["Common"] = 6, ["Rare"] = 15, ["Epic"] = 23, ["Legendary"] = 34 },
        // For feeding it to other equipment. One that is two qualities finer raises another by ten levels and more at once.
        ["GachaItemEnhancePrice"] = new JsonObject { ["Common"] = 60, ["Rare"] = 500, ["Epic"] = 1500, ["Legendary"] = 4000 },
        ["EnemyBuildsHpCoefficients"] = new JsonObject { ["Warrior"] = 1, ["Tank"] = 1.9, ["Archer"] = 0.8 },
        ["EnemyBuildsDamageCoefficients"] = new JsonObject { ["Warrior"] = 1, ["Tank"] = 1.2, ["Archer"] = 0.8 },
    };
}
