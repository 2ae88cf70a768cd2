/*
 * Makes the tables that lead from a mission to its floors. The rows find one another by id:
 * mission.03 names level.03, whose pool names story.03, whose pattern names segment.03 from
 * Segments. Assignments skip the first two steps and name their segments by place. An id that is
 * changed here must be changed at both ends, and the two digits of the index belong to it.
 */
namespace Brevane.Balance;

internal static class MissionTables
{
    /// <summary>
    /// Rows go on this far past the last mission, so Campaign.At must also answer for levels that
    /// have no mission of their own.
    /// </summary>
    private const int LevelsBeyondCampaign = 4;

    public static JsonArray Levels() => List(Enumerable.Range(1, Campaign.Missions.Length + LevelsBeyondCampaign).Select(level =>
    {
        var mission = Campaign.At(level);
        return new JsonObject
        {
            ["Id"] = $"dungeon.level.{level}",
            ["Lvl"] = level,
            ["EnvironmentLevel"] = level,
            ["Power"] = Neat(5 * Math.Sqrt(Enemies.HealthAt(mission.Step + 1) * Enemies.Bite(mission.Step + 1))),
            ["Exp"] = mission.Fights,
            ["PowAdd"] = 1,
        };
    }));

    /// <summary>
    /// QuestModeDifficulty lags one behind the index but stays at 1 or more: missions 1, 2 and 3
    /// give 1, 1 and 2.
    /// </summary>
    public static JsonArray Missions() => List(Campaign.Missions.Select(mission => new JsonObject
    {
        ["Id"] = $"mission.{mission.Index:00}",
        ["MissionIndex"] = mission.Index,
        ["Act"] = mission.Act,
        ["LevelModelId"] = $"level.{mission.Index:00}",
        ["DifficultyLevel"] = mission.Index,
        ["QuestModeDifficulty"] = Math.Max(1, mission.Index - 1),
        ["Progress"] = Campaign.ProgressAt(mission.Index),
        ["RequiredHero"] = "Any",
        ["EnvironmentId"] = "dungeon." + mission.Place,
        ["Difficulty"] = mission.DifficultyName,
    }));

    public static JsonArray Runs() => List(Campaign.Missions.Select(mission => new JsonObject
    {
        ["Id"] = $"level.{mission.Index:00}", ["DungeonMissionPool"] = List($"story.{mission.Index:00}"), ["ProgressPoints"] = 10,
    }));

    /// <summary>
    /// A boss changes the icon, the quest text and the type together. Each quest has a single
    /// segment, that of its mission.
    /// </summary>
    public static JsonArray Quests() => List(Campaign.Missions.Select(mission => QuestOf(
        $"story.{mission.Index:00}",
        icon: mission.HasBoss ? "daily-cup" : "sword",
        quest: mission.HasBoss ? "quest.story.boss" : "quest.story",
        mission.Place,
        type: mission.HasBoss ? "Boss" : "Usual",
        [$"segment.{mission.Index:00}"])));

    /// <summary>
    /// Pairs each assignment with each place, so a new place adds a row for all of them. Their
    /// segment ids must match those that Segments makes from Campaign.AssignmentSegments.
    /// </summary>
    public static JsonArray Assignments() => List(
        from assignment in Campaign.Assignments
        from place in Campaign.Places
        select QuestOf(
            $"assignment.{assignment.Kind}.{place}", assignment.Icon, assignment.Quest, place,
            type: assignment.Kind == "hunt" ? "MiniBoss" : "Usual",
            assignment.Segments.Select(segment => $"segment.{place}.{segment}")));

    private static JsonObject QuestOf(string id, string icon, string quest, string place, string type, IEnumerable<string> segments) => new()
    {
        ["Id"] = id,
        ["IconName"] = icon,
        ["IsNeedComplete"] = true,
        ["MainQuestId"] = quest,
        ["EnvironmentIds"] = List("dungeon." + place),
        ["DungeonMissionType"] = type,
        ["LocationPatternPool"] = List(segments),
        ["AdditionalDifficultyId"] = "",
    };
}
