/*
 * Checks the chests that a run earns: shown at victory, opened by a popup in the hub, and given
 * only once. A test begins in the hub with a prepared save and sets out on a mission from there.
 * New games get the same preferences object, so disposing one and beginning another shows what was
 * really saved. Which chest was opened is read from the last popup.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Runs;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using static Brevane.Tarnwick.Data.Models.Loot.TimeLootBoxType;

namespace Brevane.Tarnwick.Tests.Loot;

public class FloorChestTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_run_that_is_won_brings_home_a_chest_which_the_hub_opens_once(bool isClosedAtVictory)
    {
        var save = PreparedSaves.Read("9");   // the first of many missions with three floors
        var game = SetOut(save);
        game.WinRun();
        Assert.Single(game.Scene.Root.FindAllBelow<NameTag>(), tag => tag.Key == LootNames.ChestOfRun);
        if (isClosedAtVictory)
        {
            // The game ends while the victory is still showing, so the chest has to come from what
            // was saved by then.
            game.Dispose();
            game = Begin(save);
        }
        else game.LeaveVictory();
        Assert.Equal(Epic, Opened(game));
        game.Dispose();
        // One more game on the same save, in which the chest opened before must not come up again.
        using var next = Begin(save);
        Assert.Null(Opened(next));
    }

    [Fact]
    public void Whoever_falls_keeps_the_chests_of_his_floors_and_gets_no_others_there_when_he_tries_again()
    {
        using var game = SetOut(PreparedSaves.Read("36"));   // which has four floors
        LeaveFloors(3);
        Assert.Equal([Common], Earned());
        game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Death);
        game.Run(seconds: 2);
        Assert.Equal(Common, Opened(game));

        SetOut(game);
        // The same three floors that brought a Common chest on the first try bring nothing now.
        // Only the fourth, which he had not left before, adds its Epic one.
        LeaveFloors(3);
        Assert.Empty(Earned());
        LeaveFloors(1);
        Assert.Equal([Epic], Earned());

        void LeaveFloors(int count)
        {
            for (; count > 0; count--)
            {
                // Fired directly, so nobody has to beat the floor and walk to the gate. The two
                // seconds let the next floor come up before the signal is fired again.
                game.Scene.Signals.Fire(new ExitGateCollisionSignal());
                game.Run(seconds: 2);
            }
        }

        TimeLootBoxType[] Earned() => [.. game.Get<LevelParametersSave>().EarnedChests.Select(chest => chest.TimeLootBoxType)];
    }

    private static GameHost Begin(IPreferences save)
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = save });
        game.Run(seconds: 1);
        return game;
    }

    private static GameHost SetOut(IPreferences save)
    {
        var game = Begin(save);
        SetOut(game);
        return game;
    }

    private static void SetOut(GameHost game)
    {
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);
    }

    /// <summary>
    /// Null when there is no popup, and also when the last one is of another kind.
    /// </summary>
    private static TimeLootBoxType? Opened(GameHost game) => (game.Get<IPopupSystem>().GetLastPopup() as TimeChestOpenPopupConfig)?.Kind;
}
