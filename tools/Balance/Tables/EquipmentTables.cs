/*
 * Turns the equipment into three tables: the stats of each item at each step, the price of
 * enhancing and what breaking down returns. All three walk Equipment.Levels, whose steps pair a
 * rank with a level. The last two depend on the step alone, not on the item, and share the row
 * shape of StepOf.
 */
namespace Brevane.Balance;

internal static class EquipmentTables
{
    public static JsonArray Levels() => List(
        from item in Equipment.All
        from step in Equipment.Levels
        select LevelOf(item, step.Rank, step.Level));

    /// <summary>
    /// Level 1 has no price row, though it has one in Remains.
    /// </summary>
    public static JsonArray Prices() => List(Equipment.Levels.Where(step => step.Level > 1).Select(step =>
    {
        var (rank, level) = step;
        var price = new JsonObject { ["Soft"] = Equipment.EnhanceGold(rank, level), ["ItemScroll"] = Equipment.EnhanceScrolls(rank, level) };
        price.AddNumber("Jeton", Equipment.EnhanceTokens(level));
        return StepOf("enhance", rank, level, price);
    }));

    public static JsonArray Remains() => List(Equipment.Levels.Select(step =>
        StepOf("breakdown", step.Rank, step.Level, new() { ["ItemScroll"] = Equipment.BreakdownScrolls(step.Rank, step.Level), ["Jeton"] = 1 })));

    private static JsonObject StepOf(string table, int rank, int level, JsonObject resources) =>
        new() { ["Id"] = $"{table}.{rank}.{level}", ["ItemRank"] = rank, ["ItemLvl"] = level, ["Resources"] = resources };

    private static JsonObject LevelOf(Wearable item, int rank, int level)
    {
        var row = new JsonObject
        {
            ["Id"] = item.Id,
            ["ItemType"] = item.Type,
            ["SlotType"] = item.Slot,
            ["Icon"] = $"{item.Icon}_{rank}",
            ["Rank"] = rank,
            ["Lvl"] = level,
        };
        if (item.Hero is not null) row["OnlyForHeroId"] = item.Hero;
        var power = Equipment.PowerOf(rank, level);
        // At a power of 4 a stat of 10 becomes 40, while a chance of 0.1 becomes 0.1 × √4 = 0.2.
        // Stats are told apart by name alone, so a new share must begin with Crit or end with
        // Resist.
        foreach (var (name, value) in item.Stats) row.AddNumber(name, IsShare(name) ? Math.Round(value * Math.Sqrt(power), 2) : value * power);
        return row;
    }

    /// <summary>Chances, multipliers and resistances grow with the square root of the rest, in whole per cent.</summary>
    private static bool IsShare(string stat) => stat.StartsWith("Crit") || stat.EndsWith("Resist");
}
