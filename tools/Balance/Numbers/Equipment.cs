namespace Brevane.Balance;

/// <param name="Hero">The only one who can wear it, if not all can.</param>
/// <param name="Stats">At rank 1 and level 1.</param>
internal sealed record Wearable(string Kind, string? Hero, string Type, string Slot, string Icon, (string Name, double Value)[] Stats)
{
    public string Id => "id.equipment." + Kind;
}

/// <summary>What heroes wear, and what it costs to enhance it.</summary>
internal static class Equipment
{
    /// <summary>Added by each level, as a share of the value at level 1: the first weapon gains half a point each time, which its player sees.</summary>
    public const double LevelPower = 0.5 / 7;

    /// <summary>Of ranks 1 to 5 at level 1.</summary>
    public static readonly double[] RankPower = [1, 1.65, 2.6, 4, 5.9];

    public static readonly Wearable[] All = TextTable.Read("""
        id                 hero               type   slot             icon           stats
        crossbowman.weapon player.crossbowman Weapon WeaponFirstSlot  crossbow       BaseDamage=7,SpecialDamage=10
        crossbowman.heavy  player.crossbowman Weapon WeaponFirstSlot  crossbow_heavy BaseDamage=5,SpecialDamage=20
        crossbowman.blade  player.crossbowman Weapon WeaponSecondSlot blade          BaseDamage=3.5,CritChance=0.02
        sorceress.weapon   player.sorceress   Weapon WeaponFirstSlot  staff          BaseDamage=5,FireDamage=2.8,SpecialDamage=20
        sorceress.storm    player.sorceress   Weapon WeaponFirstSlot  staff_storm    BaseDamage=2.6,ElectricityDamage=6,SpecialDamage=15
        sorceress.rune     player.sorceress   Weapon WeaponSecondSlot rune           FireDamage=3.8,CritChance=0.02
        helmet.guard       -                  Helmet Helmet           helmet_guard   Health=14,BaseResist=0.02
        helmet.hood        -                  Helmet Helmet           helmet_hood    Health=8,CritChance=0.02,HealthRecovery=3
        armor.mail         -                  Armor  Armor            armour_mail    Health=24,HeavyResist=0.04
        armor.leather      -                  Armor  Armor            armour_leather Health=17,AcidResist=0.05,HealthRecovery=2
        amulet.heart       -                  Amulet Amulet           amulet_heart   Health=10,HealthRecovery=4
        amulet.ember       -                  Amulet Amulet           amulet_ember   Health=6,FireResist=0.06,FireDamage=1.8
        amulet.fang        -                  Amulet Amulet           amulet_fang    Health=4,CritChance=0.02,CritMultiplier=0.05
        """,
        row => new Wearable(
            row["id"], TextTable.Word(row["hero"]), row["type"], row["slot"], row["icon"],
            [.. row["stats"].Split(',').Select(stat => stat.Split('=')).Select(stat => (stat[0], double.Parse(stat[1])))]));

    /// <summary>All ranks, each with the levels that it can reach.</summary>
    public static IEnumerable<(int Rank, int Level)> Levels =>
        from rank in Enumerable.Range(1, RankPower.Length)
        from level in Enumerable.Range(1, MostLevels(rank))
        select (rank, level);

    public static int MostLevels(int rank) => rank * Heroes.LevelsPerRank;

    public static double PowerOf(int rank, int level) => RankPower[rank - 1] * (1 + LevelPower * (level - 1));

    /// <summary>The price of reaching a level.</summary>
    public static int EnhanceGold(int rank, int level) => Neat(35 * Math.Pow(1.1, level - 2) * Math.Pow(1.5, rank - 1));

    public static int EnhanceScrolls(int rank, int level) => 1 + (level - 1) / 10 + (rank - 1) / 2;

    public static int EnhanceTokens(int level) => level % 10 == 1 ? 1 + level / 10 : level == 8 ? 1 : 0;

    /// <summary>What taking an item apart gives back: a third of what was spent on it, and some for the item itself.</summary>
    public static int BreakdownScrolls(int rank, int level) => rank + Enumerable.Range(2, level - 1).Sum(spent => EnhanceScrolls(rank, spent)) / 3;
}
