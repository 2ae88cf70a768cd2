/*
 * Gathers the content checks into one list, in which a rule pairs a readable name with a function
 * that yields a string for a fault it finds. A caller hands a loaded GameContent to FindFaults,
 * and an empty result means that the rule holds. The finders declared here look across whole
 * tables and run lazily, so their work is done while the result is enumerated. The rule classes
 * spread into the list bring the checks of single subjects.
 */
using static Brevane.ContentCheck.Rows;

namespace Brevane.ContentCheck;

/// <param name="FindFaults">Names each row that breaks the rule.</param>
public sealed record ContentRule(string Name, Func<GameContent, IEnumerable<string>> FindFaults);

/// <summary>What must hold for all tables, so that nobody finds out in play.</summary>
public static class ContentRules
{
    /// <summary>
    /// The lists of the other classes are spread in when this one is built, so a rule added there
    /// shows up here by itself.
    /// </summary>
    public static IReadOnlyList<ContentRule> All { get; } =
    [
        new("Every table can be read and has rows", EmptyTables), new("No row is there twice", Doubles), .. UnitRules.All, .. MissionRules.All,
        .. LootRules.All, .. LookRules.All,
    ];

    private static IEnumerable<string> EmptyTables(GameContent content)
    {
        // Load faults come first, because they can explain why a table named further down is
        // empty.
        foreach (var fault in content.Faults) yield return fault;
        if (content.Settings is null) yield return "Json/Settings";
        var tables = new (string Name, int Count)[]
        {
            ("SegmentModels", content.Level.SegmentsModels.Count), ("Characters", content.Level.CharactersModels.Count),
            ("MissionsModels", content.Level.StoryModeMissionModels.Count), ("DailyQuests", content.Level.DailyQuests.Count),
            ("DungeonProgress", content.Level.DungeonProgressModels.Count), ("ActBalance", content.Acts.Count),
            ("PushNotifications", content.Hub.PushNotificationParameters.Count), ("GoldShop", content.Hub.GoldShopModels.Count),
        };
        foreach (var (name, count) in tables)
            if (count == 0) yield return $"{name} is empty";
    }

    private static IEnumerable<string> Doubles(GameContent content)
    {
        var (hub, level) = (content.Hub, content.Level);
        // Tables with levels or ranks join these columns to the id: "a 1" and "a 2" may stand
        // together, but a second "a 2" is a double.
        IEnumerable<string>[] tables =
        [
            Ids(level.SegmentsModels), Ids(level.DailyQuests), Ids(level.DungeonMissionModels), Ids(level.DungeonMissionQuestModels),
            Ids(level.EnvironmentsModels), Ids(level.EnemyVisualModels), Ids(level.ConsumableItemModels), Ids(level.EnhanceItemModels),
            Ids(level.BreakdownItemModels), Ids(level.StoryModeMissionModels), Ids(level.StoryModeLevelModels), Ids(level.LootModels),
            Ids(level.StoryModeProgressRewardModels), Ids(level.StoryModeQuestsModels), Ids(level.StoryModeMissionRewardModels),
            Ids(level.DroppedLootPrefabMapperModels), Ids(level.EnemyBehaviorModels), Ids(level.LootEntities), Ids(level.SkillModels),
            Ids(hub.HubShops), Ids(hub.LevelUpCostModels), Ids(hub.GoldShopModels), Ids(hub.PushNotificationParameters),
            level.CharactersModels.Select(row => $"{row.Id} {row.Lvl}"), level.EnemiesModels.Select(row => $"{row.Id} {row.Lvl}"),
            level.EquipmentBalanceModels.Select(row => $"{row.Id} {row.Rank} {row.Lvl}"),
            level.LevelProgressionModels.Select(row => $"{row.Id} {row.Lvl}"),
        ];
        // Grouping stays inside one table, so two tables may share an id. A key that occurs three
        // times is still named once.
        return tables.SelectMany(table => table.GroupBy(id => id).Where(rows => rows.Count() > 1).Select(rows => rows.Key));
    }
}
