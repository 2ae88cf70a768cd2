/*
 * Drives a run through its services and signals and checks what it leaves in the story, the
 * statistics and the save. The constructor starts a game host on preferences prepared as a game in
 * a run, then loads that save. A test changes progress by calling a provider or firing a signal on
 * the scene, and reads the outcome from the same host. The test framework builds a new instance
 * for each test, so nothing done in one reaches another. Only the test on the cleared floor lets
 * game time pass, since it waits for the save to be written.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Hub;

/// <summary>What a run leaves behind, told by its signals.</summary>
public sealed class RunTests : IDisposable
{
    /// <summary>
    /// Kept beside the host because one test reads the text that the game wrote back under "Game".
    /// </summary>
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.InRun);
    private readonly GameHost _game;

    public RunTests()
    {
        _game = new(machine: new() { Preferences = _preferences });
        // Most tests ask the providers without running the host first, so the save has to be
        // loaded here.
        Get<ISaveManager>().TryLoad();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_run_won_for_the_first_time_opens_the_next_and_its_mission_moves_the_story_on()
    {
        var (statistics, story, missions) = (Get<IStatisticProvider>(), Get<IStoryModeProgressProvider>(), Get<IDungeonMissionsProvider>());
        var run = Get<ILevelParametersSaveProvider>();
        var mission = missions.StoryModeMission;
        // Taken before anything is completed, as the provider's own index moves on.
        var index = story.CurrentMissionIndex;

        story.CompleteMission();
        Assert.Equal(index, story.CurrentMissionIndex);   // its goal is not reached yet

        // An amount of 1 reaches this goal, so the same call that changed nothing above now moves
        // the index by one.
        mission.QuestInfo!.CurrentGoal!.CurrentAmount = 1;
        story.CompleteMission();
        _game.Scene.Signals.Fire(new EndSegmentSignal());

        Assert.Equal(index + 1, story.CurrentMissionIndex);
        Assert.Equal(mission.Lvl + 1, statistics.MaxOpenedSegmentIndex);
        // The segment's id is read after the segment has ended, so the run must still know it by
        // then.
        Assert.Equal(1, statistics.SegmentPassesNumber(run.CurrentSegmentId!));
    }

    [Fact]
    public void The_last_mission_of_an_act_waits_for_the_player_to_begin_the_next()
    {
        var story = Get<IStoryModeProgressProvider>();
        // Mission 10 is the last of act 1. Asking for 11 only marks the act as completed and
        // leaves the index at 10; MoveToNextAct then goes to act 2 and mission 11 and clears the
        // mark.
        story.TrySetNextMission(10);
        Assert.Equal((0, 100), (story.StartActProgressPoint, story.MaxActProgressPoint));

        story.TrySetNextMission(11);
        Assert.True(story.IsActComplectedRx.CurrentValue);
        Assert.Equal(10, story.CurrentMissionIndex);

        story.MoveToNextAct();
        Assert.Equal((2, 11, false), (story.CurrentAct, story.CurrentMissionIndex, story.IsActComplectedRx.CurrentValue));
    }

    [Fact]
    public void Whoever_was_in_a_mission_that_is_gone_begins_the_story_again_and_skips_no_act()
    {
        // The save is altered under the provider and OnSaveLoaded called by hand, as if it had
        // been loaded so. The act is marked completed too, because a repair that replaced only the
        // mission would then let the player pass into the next act.
        var (save, story) = (Get<StoryModeProgressSave>(), Get<StoryModeProgressProvider>());
        (save.CurrentStoryModeMissionId, save.IsActCompleted) = ("mission.gone", true);
        save.ClaimedActRewards.Add("reward");
        story.OnSaveLoaded(success: true);
        Assert.Equal((1, false), (story.CurrentMissionIndex, story.IsActComplectedRx.CurrentValue));
        Assert.Empty(save.ClaimedActRewards);
    }

    [Fact]
    public void A_floor_that_ends_leaves_its_place_in_the_run_but_none_of_its_things()
    {
        // Both start values differ from what is expected later: the index goes from 1 to 2, while
        // the seed falls from 7 to 0 and the box is gone.
        var run = Get<ILevelParametersSaveProvider>();
        (run.CurrentLevelIndex, run.LevelGenerationSeed) = (1, 7);
        run.AddLootBox("chest.common", new(1, 2, 0));

        _game.Scene.Signals.Fire(EndLevelSignal.NextLevel);

        Assert.Equal((2, 0), (run.CurrentLevelIndex, run.LevelGenerationSeed));
        Assert.Empty(run.LootBoxes);
    }

    [Fact]
    public void A_new_run_has_nothing_of_one_that_was_to_go_on_but_never_did()
    {
        var (run, runs) = (Get<ILevelParametersSaveProvider>(), Get<ILevelSaveManager>());
        // Confirming and then discarding leaves a restore that was agreed to but not carried out.
        // SetSegment must not take the new run for a restored one.
        runs.ConfirmRestoreLevelSave(isRestore: true);
        runs.DiscardLevelSave();
        runs.SetSegment(3, "segment.02", "dungeon.garden");
        Assert.Equal((true, true, false), (run.IsOnLevel, run.IsOnLevelConfirmed, run.IsLevelRestored));
    }

    [Fact]
    public void A_cleared_floor_is_saved()
    {
        _game.Run(seconds: 2);
        var progress = Get<ILevelProgressProvider>();
        // One battle room among two rooms: clearing room 1 is enough to finish the floor. The two
        // seconds before that show that passing time alone does not write the new item.
        progress.LevelStart(lvlRooms: 2, battleRooms: 1);
        Get<ILevelParametersSaveProvider>().ShopItemsIds.Add("item.kept");
        _game.Run(seconds: 2);
        Assert.DoesNotContain("item.kept", _preferences.Read("Game"));
        progress.AddClearedRoomId(1);
        _game.Run(seconds: 1);
        Assert.Contains("item.kept", _preferences.Read("Game"));
    }

    private T Get<T>() => _game.Get<T>();
}
