/*
 * Checks which chest the provider offers on a floor. The test writes segment, level index and
 * attempts into a running level and asks again after each change: nothing on the middle floor,
 * Epic on the last one, and a fixed turn once attempts have been added.
 */
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using static Brevane.Tarnwick.Data.Models.Loot.TimeLootBoxType;

namespace Brevane.Tarnwick.Tests.Loot;

public class TimeLootBoxTests
{
    [Fact]
    public void Chests_come_in_turn_and_a_run_that_is_soon_done_earns_a_royal_one()
    {
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        game.Run(seconds: .5);
        var services = game.Scene.Services;
        var (chests, run) = (services.Resolve<ITimeLootBoxProvider>(), services.Resolve<LevelParametersSave>());
        run.CurrentSegmentId = "segment.05";   // which has three floors
        // The index counts from 0, so of three floors 1 is the middle one and 2 the last.
        run.CurrentLevelIndex = 1;
        Assert.Null(chests.GetAvailableTimeLootBox());

        run.CurrentLevelIndex = 2;
        Assert.Equal(Epic, chests.GetAvailableTimeLootBox()!.TimeLootBoxType);
        for (var attempt = 0; attempt < 4; attempt++) services.Resolve<IPlayerGameStatisticsContainer>().AddAttempt(run.CurrentSegmentIndex);
        TimeLootBoxType[] turn = [Common, Common, Rare, Common, Common, Rare, Common, Common, Epic, Common];
        // Each call hands out the next chest, so this makes ten calls in order. Every third is
        // Rare except the ninth, which is Epic.
        Assert.Equal(turn, turn.Select(_ => chests.GetAvailableTimeLootBox()!.TimeLootBoxType).ToArray());
    }
}
