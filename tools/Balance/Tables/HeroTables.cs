/*
 * Makes the table of heroes, with a row for each hero at each level, and the price of each level,
 * which is the same for all heroes. Health and damage follow one shared growth curve, and the
 * factors of the hero then shape them. Chances and resistances rise with the rank instead, so they
 * stand still between ranks.
 */
namespace Brevane.Balance;

internal static class HeroTables
{
    public static JsonArray Levels() => List(
        from hero in Heroes.All
        from level in Enumerable.Range(1, Heroes.Levels)
        select LevelOf(hero, level));

    /// <summary>
    /// The second argument of Range is a count: with 10 levels it gives 2 to 10. Level 1 has no
    /// price.
    /// </summary>
    public static JsonArray Prices() => List(Enumerable.Range(2, Heroes.Levels - 1).Select(level =>
    {
        var price = new JsonObject { ["Soft"] = Heroes.LevelGold(level), ["Experience"] = Heroes.LevelExperience(level) };
        price.AddNumber("HeroScroll", Heroes.LevelScrolls(level));
        return new JsonObject { ["Id"] = $"level.{level}", ["Rank"] = Heroes.RankOf(level), ["Level"] = level, ["Resources"] = price };
    }));

    private static JsonObject LevelOf(Hero hero, int level)
    {
        var (health, damage) = (Heroes.Health * Heroes.GrowthAt(level), Heroes.Damage * Heroes.GrowthAt(level));
        var rank = Heroes.RankOf(level);
        var row = new JsonObject { ["Id"] = hero.Id, ["Prefab"] = hero.Template, ["Rank"] = rank, ["Lvl"] = level };
        // Uses the shared values, before the hero's factors, so all heroes have the same power at
        // the same level.
        row.AddNumber("Power", Math.Round(Math.Sqrt(health * damage)));
        row.AddNumber("BaseDamage", damage * hero.Base);
        row.AddNumber("FireDamage", damage * hero.Fire);
        row.AddNumber("SpecialDamage", damage * hero.Special);
        // Rank 1 is the base: rank 3 gives 0.05 + 0.02 × 2 = 0.09.
        row.AddNumber("CritChance", 0.05 + 0.02 * (rank - 1));
        row.AddNumber("CritMultiplier", 1.5 + 0.1 * (rank - 1));
        row.AddNumber("Health", Math.Round(health * hero.Health));
        row.AddNumber("HealthRecovery", health * hero.Health * Heroes.Recovery);
        // A hero with fire damage resists fire better from the start: 0.2 at rank 3, against 0.08
        // for the others.
        row.AddNumber("FireResist", hero.Fire > 0 ? 0.1 + 0.05 * (rank - 1) : 0.04 * (rank - 1));
        row.AddNumber("AcidResist", 0.04 * (rank - 1));
        row.AddNumber("JumpReCharge", 3);
        row.AddNumber("JumpDuration", 0.25);
        row.AddNumber("JumpSpeedMultiplier", 3);
        row.AddNumber("MoveSpeed", hero.Speed);
        row.AddNumber("AttackRange", hero.Range);
        return row;
    }
}
