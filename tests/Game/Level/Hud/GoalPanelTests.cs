/*
 * Checks when the goals panel sends the player to the exit gate. One test goes through a mission
 * floor by floor up to its boss, the other sets out on a mission about opening rooms. Both beat
 * all enemies with BeatAll and then read the panel through SendsToGate, since a lit gate alone is
 * not enough while the quest is open.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Runs;

namespace Brevane.Tarnwick.Tests.Hud;

public class GoalPanelTests
{
    [Fact]
    public void Who_has_done_everything_is_sent_to_the_gate_once_it_is_lit_and_no_sooner()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read("10") });
        game.Run(seconds: 1);
        game.Click("_startSmMissionButton");
        game.Run(seconds: 1);
        Assert.False(SendsToGate(game));
        game.BeatAll();
        Assert.True(SendsToGate(game));

        // Floors are skipped by signal, with a second each for the next one to be built, until the
        // boss floor is reached.
        while (!game.Get<IFloorSpawnContainer>().IsBossLevel)
        {
            game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
            game.Run(seconds: 1);
        }
        Assert.False(SendsToGate(game));
        game.BeatAll();
        Assert.False(SendsToGate(game));   // the boss is still falling
        // The gate lights up some time after the boss is beaten, so the test waits for the light
        // itself and not for a fixed time.
        game.Await(() => game.Scene.Get<ExitGate>().Light.IsActive);
        Assert.True(SendsToGate(game));

        game.Input.Pad.Press(PadButton.South);   // each device has a panel of its own
        game.Run(seconds: .1);
        Assert.True(SendsToGate(game));
    }

    [Fact]
    public void Who_is_to_open_rooms_is_not_sent_away_from_them()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });
        game.Run(seconds: 1);
        DungeonMissionInfo? mission;
        // Missions are drawn anew until one has a quest whose current task is about opening rooms,
        // because the draw may bring none.
        while ((mission = game.Get<IDungeonMissionsProvider>().DungeonMissions.FirstOrDefault(IsAboutRooms)) is null)
            game.Get<IDungeonMissionsService>().RegenerateMissions();
        // With twenty rooms to open the quest is still unfinished when the enemies are beaten, so
        // a lit gate and an open goal exist side by side.
        mission.QuestInfo!.CurrentGoal!.TargetAmount = 20;
        game.Get<SetOutService>().SetOut(mission);
        game.Run(seconds: 2);
        game.BeatAll();
        Assert.True(game.Scene.Get<ExitGate>().Light.IsActive);
        Assert.False(SendsToGate(game));

        while (game.Get<IDungeonMissionsProvider>().CurrentMission!.QuestInfo is { IsComplete: false }) game.Get<ILevelProgressProvider>().RoomOpened();
        Assert.True(SendsToGate(game));

        static bool IsAboutRooms(DungeonMissionInfo mission) => mission.QuestInfo?.CurrentTask is OpenSegmentRoomsGoalParameters;
    }

    /// <summary>
    /// The text key is compared and not the translated sentence. The panel is looked up at each
    /// call, so the answer holds for the one in use after a change of device.
    /// </summary>
    private static bool SendsToGate(GameHost game) => game.Scene.Get<Piece>("goalsPanel")["text"] is "ui.label.gate";
}
