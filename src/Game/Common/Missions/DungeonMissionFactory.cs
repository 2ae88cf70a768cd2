using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Quests;

namespace Brevane.Tarnwick.Missions;

internal interface IDungeonMissionFactory
{
    /// <returns>None if the content lacks something that the mission needs.</returns>
    DungeonMissionInfo? CreateDungeonMission(IDungeonMissionModel model, string environmentId, int lvl, int missionIndex, SegmentModeType modeType);
}

internal sealed class DungeonMissionFactory(IGeneralGameEntitiesProvider entities, IExceptionHandler exceptions, Random chance)
    : IDungeonMissionFactory
{
    public DungeonMissionInfo? CreateDungeonMission(
        IDungeonMissionModel model, string environmentId, int lvl, int missionIndex, SegmentModeType modeType)
    {
        var content = entities.GetGeneralsGameEntities();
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

    private DungeonMissionInfo? Miss(string what)
    {
        exceptions.Handle(new ArgumentNullException(null, what), suppress: true);
        return null;
    }
}
