/*
 * Calls the table makers and files each result under its name. Program adds Campaign, turns all
 * entries into text, writes them unless told to check, and hands them to Rules for comparison with
 * the disk.
 */
namespace Brevane.Balance;

/// <summary>All tables that follow from the numbers, by the names of their files.</summary>
internal static class GameTables
{
    /// <summary>
    /// A key plus ".json" is the file's name, so renaming a key leaves the old file lying. A key
    /// given twice would keep the later table without an error.
    /// </summary>
    public static Dictionary<string, JsonNode> Make() => new()
    {
        ["Characters"] = HeroTables.Levels(),
        ["LevelUp"] = HeroTables.Prices(),
        ["Enemies(val)"] = EnemyTables.Levels(),
        ["EnemiesVisual"] = EnemyTables.Looks(),
        ["EnemyBehaviorModels"] = EnemyMinds.Behaviours(),
        ["Equipment"] = EquipmentTables.Levels(),
        ["Enhance"] = EquipmentTables.Prices(),
        ["Breakdown"] = EquipmentTables.Remains(),
        ["Level"] = MissionTables.Levels(),
        ["MissionsModels"] = MissionTables.Missions(),
        ["LevelsModels"] = MissionTables.Runs(),
        ["StoryModeQuestsModels"] = MissionTables.Quests(),
        ["DungeonMissions"] = MissionTables.Assignments(),
        ["SegmentModels"] = Segments.All(),
        ["MissionRewards"] = RewardTables.OfMissions(),
        ["DungeonRewards"] = RewardTables.OfAssignments(),
        ["Lootboxes"] = RewardTables.OfChests(),
        ["ActBalance"] = RatingTables.Chapters(),
        ["Settings"] = RatingTables.Settings(),
    };
}
