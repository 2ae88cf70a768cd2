/*
 * Checks how the rewards of an act are reached, taken, and owed when they were left behind. The
 * constructor opens the hub on a prepared save and takes one hero away, so that a test can see her
 * come back as a reward. Reach moves the story to a mission and lets the hub catch up; the tests
 * then press the rewards and read the save and the providers. Two tests need other saves and start
 * a second host of their own, which the helpers Get and Reach do not touch.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Hub;

public sealed class ActRewardsTests : IDisposable
{
    private readonly GameHost _game;

    public ActRewardsTests()
    {
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        _game.Run(seconds: 1);
        // Removed so that finding her later shows that a reward brought her.
        Heroes.AvailableHeroes.Remove(HeroIdProvider.Selma);
    }

    private HeroesSaveContainer Heroes => Get<HeroesSaveContainer>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_hero_on_the_way_through_the_act_joins_once_reached_and_can_be_chosen()
    {
        // Mission 2 reaches only the first reward, a chest. Its clicks open it and put the result
        // away, and the hero must still be missing.
        Reach(mission: 2);
        _game.Click("actReward", seconds: .5);
        _game.Click("_clickedImage", seconds: .5);   // the first chest
        _game.Click("_dim", seconds: .5);
        Assert.DoesNotContain(HeroIdProvider.Selma, Heroes.AvailableHeroes);

        Reach(mission: 8);
        // The rewards share one name, so the second is picked by its place. It is pressed
        // directly, hence the separate run after it.
        _game.Scene.Root.FindAllBelow<Button>().Where(button => button.SceneObject.Name == "actReward").ElementAt(1).Click();
        _game.Run(seconds: .5);
        _game.Click("_dim", seconds: .5);   // the list of what came
        Assert.Null(Get<IPopupSystem>().GetLastPopup());

        _game.Click("HeroButton", seconds: .5);
        _game.Click("nextButton", seconds: .5);
        _game.Click("_selectHeroButton", seconds: .5);
        Assert.Equal(HeroIdProvider.Selma, Heroes.Active.HeroId);
    }

    [Fact]
    public void The_next_act_begins_once_all_rewards_are_taken_and_its_enemies_are_stronger()
    {
        // Mission 11 lies beyond act 1, so the act is completed but the story stays in it. The
        // first press on the start button hands out the rewards that are left, with the act still
        // 1; only the second press begins act 2.
        Reach(mission: 11);
        _game.Click("_startSmMissionButton", seconds: .5);
        Assert.Contains(HeroIdProvider.Selma, Heroes.AvailableHeroes);
        Assert.Equal(1, Get<IStoryModeProgressProvider>().CurrentAct);
        _game.Click("_startSmMissionButton", seconds: .5);

        Assert.Equal(2, Get<IStoryModeProgressProvider>().CurrentAct);
        Assert.Equal(3, Get<IActParametersProvider>().GetStrengthIndexForClass(EnemyClass.Usual));
    }

    /// <summary>
    /// Mission 36 still shows the points and 37 does not. Each case needs a save that stands before
    /// its mission, so the test opens its own host.
    /// </summary>
    [Theory]
    [InlineData(36, true)]
    [InlineData(37, false)]   // nothing lies beyond it
    public void Points_are_promised_only_where_they_lead_on(int mission, bool arePromised)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Before(mission) });
        game.Run(seconds: 1);
        Assert.Equal(arePromised, game.Scene.Root.FindChild("_points")!.IsActive);
    }

    [Fact]
    public void Only_the_reward_that_is_pressed_is_taken()
    {
        // Mission 20 belongs to the second act, so the story has to be moved there before Reach.
        Get<IStoryModeProgressProvider>().MoveToNextAct();
        Reach(mission: 20);
        _game.Click("actReward", seconds: .5);
        var rewards = Get<IStoryModeProgressProvider>().ActProgressRewards;
        // Filters the act's rewards by what is claimed and compares the whole list, so one claimed
        // too many would fail as well.
        Assert.Equal(["progress.120"], rewards.Select(reward => reward.Id).Where(Get<IStoryModeProgressProvider>().IsClaimed));
    }

    [Fact]
    public void What_an_act_could_not_give_is_owed_and_paid_once_as_soon_as_it_can_be()
    {
        using var old = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });
        old.Run(seconds: 1);
        // Clearing the flag and calling OnSaveLoaded makes the provider look at the past acts
        // again and note their unpaid rewards. MoveToNextAct then adds what was left in the act
        // being closed.
        var owed = old.Get<OwedRewardsSave>();
        owed.HasOldActs = false;   // as in a save from before there were chests
        old.Get<StoryModeProgressProvider>().OnSaveLoaded(true);
        Assert.Equal(["progress.010", "progress.060", "progress.100"], owed.RewardIds);
        old.Get<IStoryModeProgressProvider>().MoveToNextAct();
        Assert.Contains("progress.220", owed.RewardIds);

        var (money, items) = (old.Get<ISoftMoneyProvider>(), old.Get<IUserInventory>());
        var before = (money.Quantity, items.AllGachaItems.Count);
        // Paid twice on purpose: the sums below are those of one payment, so the second call must
        // find nothing owed.
        for (var time = 0; time < 2; time++) old.Get<ActRewards>().PayDebts();
        Assert.Equal((before.Quantity + 2500, before.Count + 5), (money.Quantity, items.AllGachaItems.Count));   // a piece from each chest
        Assert.Empty(owed.RewardIds);
    }

    /// <summary>
    /// The short run gives the hub time to show the rewards that the new mission has reached.
    /// </summary>
    private void Reach(int mission)
    {
        Get<IStoryModeProgressProvider>().TrySetNextMission(mission);
        _game.Run(seconds: .1);
    }

    private T Get<T>() => _game.Get<T>();
}
