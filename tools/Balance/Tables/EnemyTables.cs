/*
 * Turns the enemies into two tables: Levels gives the fighting numbers for each enemy at each
 * level, Looks gives one row per enemy with its type, reach, ammunition and sounds. Both take
 * Prefab from TemplateOf, so an enemy has the same one in both. Type, reach and sounds are read
 * from parts of Kind, Brain and Ammo by tests that run from the top, where the first match wins;
 * moving one can change the result. "miniboss", for instance, is tested before "boss", which it
 * contains.
 */
namespace Brevane.Balance;

internal static class EnemyTables
{
    public static JsonArray Levels() => List(
        from enemy in Enemies.All
        from level in Enumerable.Range(1, Enemies.Levels)
        select LevelOf(enemy, level));

    public static JsonArray Looks() => List(Enemies.All.Select(enemy => new JsonObject
    {
        ["Id"] = enemy.Id,
        ["Prefab"] = TemplateOf(enemy),
        ["EnemyType"] = enemy.Kind.EndsWith("miniboss") ? "MiniBoss" : enemy.Kind.Contains("boss") ? "Boss" : "Simple",
        ["Class"] = enemy.Class,
        ["AttackDistanceType"] = ReachOf(enemy),
        ["AttackMode"] = enemy.Mode,
        ["AmmoPrefab"] = enemy.Ammo,
        ["Strength"] = List(enemy.Steps.Select(step => (JsonNode)step)),
        ["Environments"] = enemy.Where == "any" ? [] : List("dungeon." + enemy.Where),
        ["AmmoSounds"] = SoundsOf(enemy),
    }));

    /// <summary>
    /// Health and damage come from the curves for the level, times the enemy's own factors. Damage
    /// has one factor more, by class and level.
    /// </summary>
    private static JsonObject LevelOf(Enemy enemy, int level)
    {
        var health = Enemies.HealthAt(level) * enemy.Health;
        var damage = Enemies.Bite(level) * enemy.Damage * Enemies.FirstBite(enemy.Class, level);
        var row = new JsonObject { ["Id"] = enemy.Id, ["Prefab"] = TemplateOf(enemy), ["Lvl"] = level, ["Rank"] = Heroes.RankOf(level) };
        // The geometric mean of health and damage, taken before either is rounded or split: 400
        // and 4 give 40.
        row.AddNumber("Power", Math.Round(Math.Sqrt(health * damage)));
        // An element divides the damage and does not add to it: 10 becomes 5 plain and 5 of the
        // element. Without one, the row has neither the second damage nor a resistance.
        row.AddNumber("BaseDamage", enemy.Element is null ? damage : damage / 2);
        if (enemy.Element is not null) row.AddNumber(enemy.Element + "Damage", damage / 2);
        row.AddNumber("CritChance", 0.05);
        row.AddNumber("CritMultiplier", 1.5);
        row.AddNumber("Health", Math.Round(health));
        if (enemy.Element is not null) row.AddNumber(enemy.Element + "Resist", 0.4);
        row.AddNumber("MoveSpeed", enemy.Speed);
        return row;
    }

    /// <summary>The words of its id in one, as "ShaggyRat".</summary>
    private static string TemplateOf(Enemy enemy) => string.Concat(enemy.Kind.Split('.').Select(word => char.ToUpperInvariant(word[0]) + word[1..]));

    /// <summary>
    /// Cultists are asked about first, so one that shoots is still a Caster. The assassin is left
    /// out of that and is judged by Brain, as the rest are.
    /// </summary>
    private static string ReachOf(Enemy enemy) =>
        enemy.Kind.StartsWith("cultist") && enemy.Kind != "cultist.assassin" ? "Caster" : enemy.Brain == "shoot" ? "Distant" : "Neighbor";

    /// <summary>A shot sounds when it leaves; a blow when it lands.</summary>
    private static JsonObject SoundsOf(Enemy enemy) => (enemy.Kind.Split('.')[0], enemy.Ammo) switch
    {
        (_, "GolemRedSphereAmmo") => new() { ["OnSpawn"] = "SphereHum", ["OnHit"] = "StoneHit" },
        (_, "GolemStoneAmmo" or "GolemBossRockAmmo") => new() { ["OnSpawn"] = "RockFall", ["OnHit"] = "StoneHit" },
        ("knight" or "skeleton", _) => new() { ["OnSpawn"] = "SwordSwing", ["OnHit"] = "SwordHit" },
        _ when enemy.Ammo.Contains("Fire") && enemy.Brain != "dash" => new() { ["OnSpawn"] = "FireBall", ["OnHit"] = "FireHit" },
        ("cultist", _) => new() { ["OnHit"] = "DaggerHit" },
        ("slime" or "slimesmall", _) => new() { ["OnHit"] = "SlimeHit" },
        ("golem", _) => new() { ["OnHit"] = "StoneHit" },
        _ => new() { ["OnHit"] = "BiteHit" },
    };
}
