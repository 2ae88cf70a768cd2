/*
 * Follows the references from missions to runs, floors, rooms, waves and quests, and reports where
 * a link leads nowhere or a count cannot work in play. The finders are independent of each other
 * and read only the loaded content. WavesOf flattens the parties of a floor and serves both the
 * rule for waves and EnemiesOf, which tells whom a run can bring up. Room plans are matched by
 * prefab name, enemies in waves by class, and most other rows by id.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using static Brevane.ContentCheck.Rows;

namespace Brevane.ContentCheck;

/// <summary>Missions, their runs, floors and quests.</summary>
internal static class MissionRules
{
    public static IEnumerable<ContentRule> All { get; } =
    [
        new("Missions lead to runs, and runs to floors", Missions),
        new("Floors can be built", Floors),
        new("Waves find their enemies", Waves),
        new("Quests can be completed", Quests),
        new("Four assignments with different pictures can be offered at every place", Assignments),
    ];

    private static IEnumerable<string> Missions(GameContent content)
    {
        var level = content.Level;
        var backgrounds = content.Hub.ProgressModeBackgroundModels.Select(row => row.ActIndex).ToHashSet();
        var dungeons = level.LevelProgressionModels.Select(row => row.EnvironmentLevel).ToHashSet();
        var rewards = level.StoryModeMissionRewardModels.Select(row => row.MissionIndex).ToHashSet();
        // Missions are numbered from 1 in the order of the table, so the first row must have
        // MissionIndex 1. Moving a row breaks the numbers of those after it.
        foreach (var (mission, index) in level.StoryModeMissionModels.Select((mission, index) => (mission, index + 1)))
        {
            if (mission.MissionIndex != index) yield return $"{mission.Id}: number {mission.MissionIndex} at place {index}";
            if (!backgrounds.Contains(mission.Act)) yield return $"{mission.Id}: no background of act {mission.Act}";
            // Asks by place in the table, not by the number written in the mission, so a wrong
            // number does not hide a missing reward.
            if (!rewards.Contains(index)) yield return $"{mission.Id}: no reward";
            // A mission is played at two difficulties, and both need a row of level progression.
            foreach (var dungeon in new[] { mission.DifficultyLevel, mission.QuestModeDifficulty }.Where(dungeon => !dungeons.Contains(dungeon)))
                yield return $"{mission.Id}: no dungeon of level {dungeon}";
        }
        // Each call takes the referring rows, the ids they point to, and the table in which those
        // ids must be found.
        var faults = Unknown(level.StoryModeMissionModels, mission => [mission.LevelModelId], level.StoryModeLevelModels)
            .Concat(Unknown(level.StoryModeMissionModels, mission => [mission.EnvironmentId], level.EnvironmentsModels))
            .Concat(Unknown(level.StoryModeLevelModels, one => one.DungeonMissionPool, level.StoryModeQuestsModels));
        foreach (var fault in faults.Concat(Runs(content).SelectMany(FaultsOf))) yield return fault;

        // Wraps the single run in a list, because Unknown works on whole tables.
        IEnumerable<string> FaultsOf(IDungeonMissionModel run) =>
            Unknown([run], _ => [run.MainQuestId], level.DungeonMissionQuestModels)
                .Concat(Unknown([run], _ => run.EnvironmentIds, level.EnvironmentsModels))
                .Concat(Unknown([run], _ => run.LocationPatternPool, level.SegmentsModels));
    }

    private static IEnumerable<string> Floors(GameContent content)
    {
        if (content.Level.SegmentsModels.All(segment => segment.Id != "segment.hub")) yield return "segment.hub is missing";
        foreach (var floor in content.Level.SegmentsModels.SelectMany(segment => segment.Floors))
        {
            // The pools for additional and quest rooms may be absent, which the null checks below
            // allow for. The end rooms must be there, as they are read again without such a check.
            var pools = floor.MiddleRooms.Append(floor.StartRooms).Append(floor.EndRooms).Append(floor.AdditionalRooms).Append(floor.QuestRooms);
            foreach (var room in pools.SelectMany(pool => pool?.RoomModels ?? []).Where(room => !content.Rooms.ContainsKey(room.PrefabName)))
                yield return $"{floor.Id}: no room {room.PrefabName}";
            var middle = floor.MiddleRooms.SelectMany(pool => pool.RoomModels).ToArray();
            // A fight in a start, additional or quest room does not count; it must lie in the
            // middle or at the end.
            if (!middle.Concat(floor.EndRooms.RoomModels).Any(room => room.RoomType.IsBattleRoomType())) yield return $"{floor.Id}: no fight";
            // Start and exit already make two rooms. From a quantity of 3 on, something has to
            // stand between them.
            if (floor.GeneralRoomsQuantity > 2 && floor.MiddleRooms.Count == 0) yield return $"{floor.Id}: no rooms between start and exit";
            // Looks for "^", the mark of the third door, in the plans of the middle rooms and
            // names only the first room without it. A room without a plan is read as an empty
            // text, so it can turn up here too.
            if (middle.FirstOrDefault(room => !content.Rooms.GetValueOrDefault(room.PrefabName, "").Contains('^')) is { } closed)
                yield return $"{floor.Id}: no third door in {closed.PrefabName}, so no room beside it";
            foreach (var npc in (floor.NpcPool?.Npc ?? []).Except(Ids(content.Level.Npc))) yield return $"{floor.Id}: {npc}";
        }
    }

    private static IEnumerable<string> Waves(GameContent content)
    {
        // Waves name their enemies by class and the pools of a floor by id, hence one set for each
        // kind of lookup.
        var classes = content.Level.EnemyVisualModels.Select(row => row.Class).ToHashSet();
        var bosses = content.Level.EnemyVisualModels.Where(row => row.EnemyType == EnemyType.Boss).Select(row => row.Class).ToHashSet();
        var enemies = Ids(content.Level.EnemyEntities).ToHashSet();
        foreach (var floor in content.Level.SegmentsModels.SelectMany(segment => segment.Floors))
        {
            // The count is tested before the first pool is indexed, or a floor without parties
            // would throw here.
            if (floor.MiddleParties.Count == 0 || floor.MiddleParties[0].PartyModels.Count == 0) yield return $"{floor.Id}: nobody fights";
            foreach (var wave in WavesOf(floor))
            {
                // The groups of a wave come in together, so their sum counts: 3 and 4 make 7 and
                // pass, 5 and 4 make 9 and are reported. A wave without groups sums to 0 and is
                // reported too.
                if (wave.Configs.Sum(group => group.Quantity) is < 1 or > 8) yield return $"{wave.Id}: a room has place for 1 to 8";
                foreach (var group in wave.Configs.Where(group => !classes.Contains(group.Class))) yield return $"{wave.Id}: {group.Class}";
            }
            // Or the bar of the boss does not know whom to show.
            if (floor.EndRooms.RoomModels.Any(room => room.RoomType == RoomType.Battle) && WavesOf(floor).Sum(wave => BossesIn(wave, bosses)) != 1)
                yield return $"{floor.Id}: not one boss";
            // The pools keep separate lists for castle and garden, and both must name known
            // enemies.
            foreach (var id in floor.EnemiesPool.SelectMany(pool => pool.EnemiesCastle.Concat(pool.EnemiesGarden)).Where(id => !enemies.Contains(id)))
                yield return $"{floor.Id}: {id}";
        }
    }

    /// <summary>
    /// Counts heads and not groups, so a single group of two bosses gives 2 and breaks the demand
    /// for exactly one.
    /// </summary>
    private static int BossesIn(IWaveModel wave, HashSet<EnemyClass> bosses) =>
        wave.Configs.Where(group => bosses.Contains(group.Class)).Sum(group => group.Quantity);

    private static IEnumerable<string> Quests(GameContent content)
    {
        var level = content.Level;
        // Daily quests and those of runs have different types; as IQuestModel they pass through
        // the same checks.
        foreach (var quest in level.DailyQuests.Concat<IQuestModel>(level.DungeonMissionQuestModels))
        {
            if (quest.Goals.Count != 1) yield return $"{quest.Id}: {quest.Goals.Count} goals, and only one can be reached";
            foreach (var goal in quest.Goals)
            {
                if (goal.GoalParameters is null) yield return $"{quest.Id}: nothing to do";
                // Progress starts below a target of 1, so a target of 0 would be met at once.
                if (goal.TargetAmount < 1) yield return $"{quest.Id}: reached before it begins";
                if (goal.ParentQuest != quest.Id) yield return $"{quest.Id}: its goal belongs to {goal.ParentQuest}";
            }
            if (quest.LootId != "" && level.LootEntities.All(table => table.Id != quest.LootId)) yield return $"{quest.Id}: {quest.LootId}";
        }
        // These quests are looked up by their exact ids, so renaming one in the table is reported
        // here.
        foreach (var id in new[] { "dailyquest.main.daily.cups", "progress.quest.pass.segment", "progress.quest.progress.lvl.up" })
            if (level.DailyQuests.All(quest => quest.Id != id)) yield return $"{id} is missing";
        foreach (var run in Runs(content))
        {
            // Only the main quest of the run is judged. If its id is unknown, there are no goals
            // and nothing is reported here, since the rule for missions names that fault.
            var goals = level.DungeonMissionQuestModels.Where(quest => quest.Id == run.MainQuestId).SelectMany(quest => quest.Goals);
            // Either a matching id or a matching type is enough, because a hunt can be for one
            // enemy or for a whole kind.
            foreach (var target in goals.Select(goal => goal.GoalParameters).OfType<KillTargetEnemyGoalParameters>())
                if (!EnemiesOf(content, run).Any(enemy => enemy.Id == target.TargetEnemyId || enemy.EnemyType == target.TargetEnemyType))
                    yield return $"{run.Id}: nobody to hunt";
        }
    }

    /// <summary>
    /// Counts pictures and not missions: five missions that share three icons are too few, and the
    /// place is reported.
    /// </summary>
    private static IEnumerable<string> Assignments(GameContent content) =>
        from place in Ids(content.Level.EnvironmentsModels)
        let offered = content.Level.DungeonMissionModels.Where(mission => mission.EnvironmentIds.Contains(place))
        where offered.Select(mission => mission.IconName).Distinct().Count() < 4
        select place;

    /// <summary>
    /// Goes from the run to its segments, their floors and the waves on them, and returns the
    /// enemies whose class occurs there. The enemy pools of the floors are not consulted.
    /// </summary>
    private static IEnumerable<IEnemyVisualModel> EnemiesOf(GameContent content, IDungeonMissionModel run)
    {
        var floors = content.Level.SegmentsModels.Where(segment => run.LocationPatternPool.Contains(segment.Id)).SelectMany(segment => segment.Floors);
        var classes = floors.SelectMany(WavesOf).SelectMany(wave => wave.Configs).Select(group => group.Class).ToHashSet();
        return content.Level.EnemyVisualModels.Where(enemy => classes.Contains(enemy.Class));
    }

    private static IEnumerable<IWaveModel> WavesOf(IFloorModel floor) =>
        floor.MiddleParties.SelectMany(pool => pool.PartyModels).SelectMany(party => party.WavesParameters);
}
