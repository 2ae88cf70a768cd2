/*
 * Checks what becomes of saved quests when the game's quest tables have changed since. Read fills
 * a fresh record from JSON through the game's own save format, so the conversion of ids into
 * quests and goals is the real one. The first test looks at the record itself, the second at the
 * mission provider, which repairs a loaded mission.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Quests;

public sealed class SavedQuestTests : IDisposable
{
    private readonly GameHost _game = new(scene: GameScenes.Hub);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Quests_come_back_with_what_was_done_and_what_was_to_be_found_but_without_those_that_are_gone()
    {
        // One goal and one quest here have ids that the tables lack, and the last quest names a
        // foreign .NET type and has no goals.
        var quests = Read<DailyQuestsSave>("""
            {
              "DailyQuests": [
                { "Id": "quest.search", "IdModel": "quest.search", "Goals": [
                  { "Id": "gone.1", "CurrentAmount": 9 },
                  { "Id": "quest.search.1", "CurrentAmount": 1, "TargetAmount": 3, "_targetSearchItemId": "quest.item.signet" } ] },
                { "Id": "quest.of.an.older.version", "IdModel": "quest.of.an.older.version", "Goals": [] },
                { "$type": "System.IO.FileInfo, System.Runtime", "Id": "milestone.12", "IdModel": "dailyquest.win" }
              ]
            }
            """).DailyQuests;

        Assert.Equal(["quest.search", "milestone.12"], quests.Select(quest => quest.Id));
        var goal = Assert.Single(quests[0].Goals);
        // The goal keeps its saved progress of 1 out of 3, and its target is found again by the
        // stored item id.
        Assert.Equal((1, 3, "quest.item.signet"), (goal.CurrentAmount, goal.TargetAmount, goal.Target!.Id));
        Assert.Equal("Find: abbot's signets", goal.FillDescription("Find: {0}", _game.Get<ILocalizationProvider>()));
        // The type named in the text has no say: the task comes from the model of the quest.
        Assert.IsType<PassSegmentGoalParameters>(quests[1].CurrentTask);
        // With no goals in the text, the goal is taken from the model and starts at 0 out of 2.
        Assert.Equal((0, 2), (quests[1].CurrentGoal!.CurrentAmount, quests[1].CurrentGoal!.TargetAmount));
    }

    [Fact]
    public void A_run_whose_quest_is_gone_has_the_one_that_its_mission_has_now()
    {
        var save = _game.Get<DungeonMissionsSave>();
        // Only the mission is put into the live record, whose other contents stay as the host made
        // them.
        save.StoryModeMission = Read<DungeonMissionsSave>("""
            {
              "StoryModeMission": {
                "Id": "story.01", "IsStarted": true, "EnvironmentId": "dungeon.castle", "LocationPatternId": "segment.01",
                "QuestInfo": { "Id": "quest.old", "IdModel": "quest.old" }
              }
            }
            """).StoryModeMission;

        // Called by hand, because the mission was put in after the host had started. This is the
        // step that replaces the unknown quest.
        _game.Get<DungeonMissionsProvider>().OnSaveLoaded(success: true);

        Assert.Equal("quest.story", save.StoryModeMission.QuestInfo?.IdModel);
        Assert.Contains(save.StoryModeMission.QuestInfo, _game.Get<IDungeonMissionQuestsProvider>().Quests);
    }

    private T Read<T>(string text) where T : ISave, new()
    {
        var record = new T();
        // Fill reports a failure in its result and does not throw, so without this check a bad
        // text would pass as an empty record.
        Assert.Null(_game.Get<SaveFormat>().Fill(record, text).Exception);
        return record;
    }
}
