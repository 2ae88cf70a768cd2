/*
 * Builds the DungeonMissionInfo of a run from content models that it looks up by id.
 * CreateStoryMission draws a dungeon mission from the pool of the story mission's level and passes
 * it to CreateDungeonMission, which draws a location pattern and finds quest, segment and
 * environment. A failed lookup gives null, so callers have to check the result before they store
 * or start it.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Quests;

namespace Brevane.Tarnwick.Missions;

internal interface IDungeonMissionFactory
{
    /// <returns>None if the content lacks something that the mission needs.</returns>
    DungeonMissionInfo? CreateDungeonMission(IDungeonMissionModel model, string environmentId, int lvl, int missionIndex, SegmentModeType modeType);

    /// <summary>Draws one of the runs that a mission of the story can be.</summary>
    DungeonMissionInfo? CreateStoryMission(IStoryModeMissionModel mission);
}

internal sealed class DungeonMissionFactory(IGeneralGameEntitiesProvider entities, IExceptionHandler exceptions, Random chance)
    : IDungeonMissionFactory
{
    public DungeonMissionInfo? CreateDungeonMission(
        IDungeonMissionModel model, string environmentId, int lvl, int missionIndex, SegmentModeType modeType)
    {
        var content = entities.GetGeneralsGameEntities();
        // Drawn once and used twice: to find the segment here, and as the saved LocationPatternId
        // by which DungeonMissionsProvider finds the same segment again after loading.
        var pattern = model.LocationPatternPool.RandomElement(chance);
        if (content.DungeonMissionQuestModels.FirstOrDefault(quest => quest.Id == model.MainQuestId) is not { } quest)
            return Miss($"Invalid quest id {model.MainQuestId}");
        if (content.SegmentsModels.FirstOrDefault(segment => segment.Id == pattern) is not { } segment)
            return Miss($"Invalid location pattern id {pattern}");
        if (content.EnvironmentsModels.FirstOrDefault(environment => environment.Id == environmentId) is not { } environment)
            return Miss($"Invalid environment id {environmentId}");
        return new()
        {
            Id = model.Id,
            Model = model,
            QuestInfo = new QuestInfo(quest, chance),
            SegmentSpawnModel = segment,
            LocationPatternId = pattern,
            EnvironmentModel = environment,
            EnvironmentId = environmentId,
            Lvl = lvl,
            MissionIndex = missionIndex,
            ModeType = modeType,
        };
    }

    public DungeonMissionInfo? CreateStoryMission(IStoryModeMissionModel mission)
    {
        var content = entities.GetGeneralsGameEntities();
        // A level or drawn mission that is not in the content ends in null without a report; only
        // the lookups of CreateDungeonMission go through Miss.
        if (content.StoryModeLevelModels.FirstOrDefault(level => level.Id == mission.LevelModelId) is not { } level) return null;
        var id = level.DungeonMissionPool.RandomElement(chance);
        return content.StoryModeQuestsModels.FirstOrDefault(model => model.Id == id) is { } model
            ? CreateDungeonMission(model, mission.EnvironmentId, mission.DifficultyLevel, mission.MissionIndex, SegmentModeType.StoryMode)
            : null;
    }

    private DungeonMissionInfo? Miss(string what)
    {
        // The first argument is the parameter name, so the text has to come second to become the
        // message.
        exceptions.Handle(new ArgumentNullException(null, what), suppress: true);
        return null;
    }
}
