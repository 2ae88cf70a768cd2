/*
 * Checks the end of the story: that beating the last boss counts and pays exactly once, and that
 * the last hall keeps its gate shut until sunrise. Both tests start from ToLastHall, which loads a
 * prepared save, starts the story mission and skips to the last floor. The first then interrupts
 * the victory in several ways and expects them all to meet at the same reward popup. The second
 * walks out through the gate and follows the morning into the hub. Room and walking helpers come
 * from Walkthrough.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Runs;

public class StoryEndTests
{
    /// <summary>Seconds after the last blow.</summary>
    private const double Falling = .8, SunRises = 4;

    [Theory]
    [InlineData("closes", Falling)]
    [InlineData("closes", SunRises)]
    [InlineData("gives up", Falling)]
    [InlineData("gives up", SunRises)]
    [InlineData("falls", SunRises)]
    [InlineData("changes the language", SunRises)]
    public void Whoever_has_beaten_the_last_boss_has_won_once_and_is_paid_once_whatever_he_does_then(string way, double seconds)
    {
        var save = PreparedSaves.Read("37");
        // Not a using variable, because closing the game replaces it by a second one; the last
        // line disposes whichever is current.
        var game = ToLastHall(save);
        // Taken before the fight, so that the end can be compared with one pass and one payment
        // more.
        var (passes, gold) = (game.Get<IStatisticProvider>().DungeonPasses, game.Get<ISoftMoneyProvider>().Quantity);
        var pay = (uint)game.Get<ILevelLootContainer>().AllLoot.Where(line => line.Id == "currency.soft").Sum(line => line.Quantity);
        game.Enter(game.Get<IFloorSpawnContainer>().Rooms.First(room => room.IsBattle));
        // The boss is struck only after his entrance is over.
        game.Run(BossEntrance.Seconds);
        foreach (var boss in Query.All<EnemyTag, Health>().In(game.Scene.World.Entities)) boss.Set(new Health(0));
        game.Run(seconds);
        if (way == "closes")
        {
            game.Dispose();
            // Same save, new game, started in the hub: the reward can only come from what had been
            // stored before closing.
            game = new(scene: GameScenes.Hub, machine: new() { Preferences = save });
        }
        else if (way == "gives up")
        {
            game.Tap(Key.Escape, seconds: .3);
            // No question is answered here, unlike when an unfinished run is given up; the reward
            // is awaited directly.
            game.Click("_giveUpButton");
        }
        else if (way == "changes the language")
        {
            game.Get<IConfirmLanguageChangePopupPresenter>().Present(LanguageCode.Russian);
            game.Scene.Root.FindAllBelow<ButtonPopupComponent>().Last().SceneObject.Get<Button>().Click();
        }
        else game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        // Whatever was done above, the reward has to appear without further input.
        game.Await(() => game.Scene.Root.FindChild("collectButton") is not null);
        game.Run(seconds: 1);
        game.Click("collectButton");
        game.Run(seconds: 2);
        Assert.Equal(GameScenes.Hub, game.Scene.Name);
        Assert.True(game.Get<IStoryModeProgressProvider>().IsStoryTold);
        // With 3 passes, 100 gold and 40 in loot, the end must be 4 and 140; 180 would mean paid
        // twice.
        Assert.Equal((passes + 1, gold + pay), (game.Get<IStatisticProvider>().DungeonPasses, game.Get<ISoftMoneyProvider>().Quantity));
        Assert.False(game.Get<LevelParametersSave>().IsWon);   // or the next run would be, too
        game.Dispose();
    }

    [Fact]
    public void Nobody_leaves_the_last_hall_before_the_sun_is_up_and_then_it_stays_morning()
    {
        using var game = ToLastHall(PreparedSaves.Read("37"));
        game.BeatAll();
        var (gate, titles) = (game.Scene.Get<ExitGate>(), game.Scene.Get<LevelTitlePopupPresenter>());
        game.GoTo(gate.SceneObject.Position - new Vector2(0, .5f));
        // The gate lights up only when dawn is complete, which the next check confirms.
        game.Await(() => gate.Light.IsActive);
        Assert.Equal(1, game.Scene.Get<LevelGround>().Dawn, .01f);
        Assert.True(titles.IsShown);

        game.Run(seconds: 1);   // who waited there may look on
        Assert.False(game.Get<IStageEndRewardPopupPresenter>().IsOver);
        // Held down until the run is over, since standing in front of the lit gate must not end
        // it.
        game.Press(Key.W);
        game.Await(() => game.Get<IStageEndRewardPopupPresenter>().IsOver);
        game.Run(seconds: .3);
        Assert.False(titles.IsShown);

        game.Release(Key.W);
        game.Click("collectButton");
        // Checked before any more time runs, so it covers the way out; the later check covers the
        // hub.
        AssertMorning();   // on the way
        game.Run(seconds: 2);
        Assert.True(game.Get<IStoryModeProgressProvider>().IsStoryTold);
        AssertMorning();

        void AssertMorning() => Assert.All(
            game.Scene.Root.FindAllBelow<LivingScene>(), scene => Assert.StartsWith("morning", scene.Backdrop, StringComparison.Ordinal));
    }

    private static GameHost ToLastHall(IPreferences save)
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = save });
        game.Run(seconds: 1);
        Assert.False(game.Get<IStoryModeProgressProvider>().IsStoryTold);
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);
        // One floor before the last, as the gate signal below moves on by one. With 5 floors the
        // index becomes 3, and the gate leads to 4, the last.
        game.Get<ILevelParametersSaveProvider>().CurrentLevelIndex = game.Get<ISegmentProvider>().CurrentSegment!.Floors.Count - 2;
        game.Scene.Signals.Fire(new ExitGateCollisionSignal());
        game.Run(seconds: 3);
        // The caller owns the game and has to dispose it.
        return game;
    }
}
