/*
 * Keeps the listed missions and the one story mission in the save, and finds the run under way by
 * its IsStarted flag. The save holds ids but not the content models, so OnSaveLoaded passes the
 * missions through FindContent, which fills the models in again, and then hands the quests of
 * started ones back to the quest provider. IsPlayable uses the same lookup and therefore also
 * writes to the mission it is asked about.
 */
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Missions;

/// <summary>The runs that the player can set out on, and the one that is under way.</summary>
internal interface IDungeonMissionsProvider
{
    /// <summary>
    /// This is the saved list itself, so a caller that loops over it must not add or remove
    /// missions meanwhile.
    /// </summary>
    IReadOnlyList<DungeonMissionInfo> DungeonMissions { get; }

    DungeonMissionInfo StoryModeMission { get; }

    bool HasStartedMissions { get; }

    /// <summary>The first that has been started.</summary>
    DungeonMissionInfo? CurrentMission { get; }

    /// <summary>Whether the content has all that the mission needs. An update may have taken it away since the mission was drawn.</summary>
    bool IsPlayable(DungeonMissionInfo mission);

    void AddMission(DungeonMissionInfo mission);

    void SetStoryModeMission(DungeonMissionInfo mission);

    /// <summary>Lets the quest of a run that begins count along.</summary>
    void SetCurrentMission(DungeonMissionInfo mission);

    void Clear();

    void RemoveCompleted();
}

internal sealed class DungeonMissionsProvider(
    DungeonMissionsSave save, IDungeonMissionQuestsProvider quests, IGeneralGameEntitiesProvider entities, IExceptionHandler exceptions, Random chance)
    : IDungeonMissionsProvider, ISaveProvider, ISavePostLoadHandler
{
    public IReadOnlyList<DungeonMissionInfo> DungeonMissions => save.DungeonMissionInfos;

    public DungeonMissionInfo StoryModeMission => save.StoryModeMission;

    public bool HasStartedMissions => CurrentMission is not null;

    /// <summary>
    /// Listed missions come before the story mission in All, so a started one from the list wins if
    /// both are started.
    /// </summary>
    public DungeonMissionInfo? CurrentMission => All.FirstOrDefault(mission => mission.IsStarted);

    private IEnumerable<DungeonMissionInfo> All => save.DungeonMissionInfos.Append(save.StoryModeMission);

    /// <summary>
    /// A mission without an Id is not playable and is not looked up. For others the check refreshes
    /// the models and may replace QuestInfo, so it is more than a question.
    /// </summary>
    public bool IsPlayable(DungeonMissionInfo mission) => mission.Id is not null && FindContent(mission) is null;

    public void AddMission(DungeonMissionInfo mission) => save.DungeonMissionInfos.Add(mission);

    public void SetStoryModeMission(DungeonMissionInfo mission)
    {
        // The flag is saved with the mission and marks it as the story's own; the mission set
        // before is replaced.
        mission.IsStoryModeMission = true;
        save.StoryModeMission = mission;
    }

    /// <summary>
    /// QuestInfo must be there, as the exclamation mark checks nothing at run time. A mission that
    /// has passed FindContent without a missing piece has one.
    /// </summary>
    public void SetCurrentMission(DungeonMissionInfo mission) => quests.AddQuest(mission.QuestInfo!);

    /// <summary>
    /// Empties the list and the quest provider together. The story mission stays in the save.
    /// </summary>
    public void Clear()
    {
        save.DungeonMissionInfos.Clear();
        quests.Clear();
    }

    /// <summary>
    /// A mission without QuestInfo compares as null, not true, and so stays. The story mission is
    /// not looked at.
    /// </summary>
    public void RemoveCompleted() => save.DungeonMissionInfos.RemoveAll(mission => mission.QuestInfo?.IsComplete == true);

    public void OnSaveLoaded(bool success)
    {
        if (!success) return;
        // A mission with missing content is reported and stays in the save, but its quest is not
        // set counting, even if it was started.
        foreach (var mission in All)
            if (mission.Id is null) continue;
            else if (FindContent(mission) is { } missing) exceptions.Handle(new ArgumentNullException(null, missing), suppress: true);
            else if (mission.IsStarted) SetCurrentMission(mission);
    }

    /// <returns>What there is no content for, if anything.</returns>
    private string? FindContent(DungeonMissionInfo mission)
    {
        var content = entities.GetGeneralsGameEntities();
        // Dungeon missions are searched before those of the story, so they win if an id occurs in
        // both. The model has to be found first, because the quest is looked up by its
        // MainQuestId.
        mission.Model = content.DungeonMissionModels.Concat(content.StoryModeQuestsModels).FirstOrDefault(model => model.Id == mission.Id);
        if (mission.Model is null) return $"Not found model for dungeon Mission {mission.Id}";
        mission.SegmentSpawnModel = content.SegmentsModels.FirstOrDefault(model => model.Id == mission.LocationPatternId);
        if (mission.SegmentSpawnModel is null) return $"Not found segment model for Location Pattern {mission.LocationPatternId}";
        mission.EnvironmentModel = content.EnvironmentsModels.FirstOrDefault(model => model.Id == mission.EnvironmentId);
        if (mission.EnvironmentModel is null) return $"Not found environment model for Environment {mission.EnvironmentId}";
        var quest = content.DungeonMissionQuestModels.FirstOrDefault(model => model.Id == mission.Model.MainQuestId);
        if (quest is null) return $"Not found quest model for Main Quest {mission.Model.MainQuestId}";
        // Only a differing id replaces the quest; otherwise the loaded one is kept together with
        // its progress.
        if (mission.QuestInfo?.IdModel != quest.Id) mission.QuestInfo = new(quest, chance);   // an update has given it another one
        return null;
    }
}
