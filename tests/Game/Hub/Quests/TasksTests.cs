/*
 * Checks the tasks of the day with their cups, and the milestones that last from day to day, in a
 * hub that starts from the prepared mid-game save. Some tests use the services or fire signals as
 * the game would, others click through the mission pages. The time comes from a clock that the
 * test holds, set to one minute before midnight. A test that moves the clock then lets the hub run
 * for 31 seconds or fires its start signal, because the hub renews and recounts only at such
 * moments. Each test has a host of its own.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Quests;

public sealed class TasksTests : IDisposable
{
    /// <summary>
    /// Two minutes later it is the next day, and the next tasks are due at midnight, one minute
    /// away.
    /// </summary>
    private static readonly DateTimeOffset Evening = new(2030, 5, 1, 23, 59, 0, TimeSpan.Zero);

    private readonly GameHost _game;
    /// <summary>
    /// The game is given this very object, so setting Now moves the time of the running game.
    /// </summary>
    private readonly Clock _clock = new() { Now = Evening };

    public TasksTests()
    {
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle), Clock = _clock });
        _game.Run(seconds: 1);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void At_midnight_all_tasks_of_the_day_are_new_even_while_the_game_runs()
    {
        var daily = Get<IDailyQuestsProvider>();
        // A copy, since the list loses the completed task and is later filled anew. The old tasks
        // are needed at the end to show that none of them came back.
        QuestInfo[] today = [.. daily.Quests];
        Assert.Equal(8, today.Length);
        daily.CompleteDailyQuest(today[1]);
        // Cups are put in before midnight, so that the 0 at the end shows they were taken away.
        Get<IDailyCupProvider>().Quantity = 8;
        // Long enough for the hub to look at the clock, but the day is still the same. Nothing is
        // renewed, and 8 - 1 = 7 tasks are left.
        _game.Run(seconds: 31);
        Assert.Equal(7, daily.Quests.Count);

        _game.Click("MissionButton");
        // One panel fewer than there are tasks, now 6 for 7 and after midnight 7 for 8, because
        // the main task is counted among the quests. The page stays open throughout and has to
        // renew its own list.
        Assert.Equal(6, _game.Scene.Get<Listing>("_questPanels").SceneObject.Children.Count);
        _clock.Now = Evening.AddMinutes(2);
        _game.Run(seconds: 31);
        Assert.Equal(7, _game.Scene.Get<Listing>("_questPanels").SceneObject.Children.Count);

        Assert.Equal(8, daily.Quests.Count);
        Assert.Empty(daily.Quests.Intersect(today));
        Assert.Equal(0u, Get<IDailyCupProvider>().Quantity);
        // The clock now reads one minute past midnight on 2 May, so the next tasks are due as 3
        // May begins.
        Assert.Equal(new(2030, 5, 3), daily.NextDailyQuestsAvailableTime);
    }

    [Theory]
    [InlineData(1, 2030)]   // set back a day, it brings nothing new
    [InlineData(3 * 365, 2027)]
    public void A_clock_that_was_far_ahead_holds_no_tasks_back(int days, int next)
    {
        _clock.Now = Evening.AddDays(-days);
        _game.Run(seconds: 31);
        Assert.Equal(next, Get<IDailyQuestsProvider>().NextDailyQuestsAvailableTime.Year);
    }

    [Fact]
    public void Whoever_has_flown_west_reads_that_more_than_a_day_is_left()
    {
        // From 23:59 on 30 April to the start of 2 May is one day and one minute. The timer has to
        // show the hours beyond a day and not drop them.
        _clock.Now = Evening.AddDays(-1);
        _game.Click("MissionButton");
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
        Assert.EndsWith("24h 1m", _game.Scene.Get<Label>("TimerText").Text);
    }

    [Fact]
    public void Cups_come_from_the_tasks_of_the_day_and_go_for_the_main_one()
    {
        var (daily, complete, cups) = (Get<IDailyQuestsProvider>(), Get<IDailyQuestCompleteService>(), Get<IDailyCupProvider>());
        var main = daily.MainQuestInfo!;
        // The main task is among the quests and has to be left out. The four are copied into an
        // array first, because completing one removes it from the list that is being walked
        // through.
        foreach (var quest in daily.Quests.Where(quest => quest != main).Take(4).ToArray()) complete.CompleteDailyQuest(quest);
        // Four tasks at 10 cups each make 40, which is what the main task asks for.
        Assert.Equal((40u, 40, true), (cups.Quantity, main.CurrentGoal!.CurrentAmount, main.IsComplete));

        var crystals = Get<IHardMoneyProvider>().Quantity;
        complete.CompleteMainDailyQuest(main);
        // Collecting the main task uses up its 40 cups and brings 150 crystals. 8 - 4 - 1 = 3
        // tasks remain.
        Assert.Equal((0u, crystals + 150), (cups.Quantity, Get<IHardMoneyProvider>().Quantity));
        Assert.Equal(3, daily.Quests.Count);
    }

    [Fact]
    public void Finished_tasks_are_collected_on_their_pages_and_the_others_lead_to_where_they_can_be_done()
    {
        var (daily, pin) = (Get<IDailyQuestsProvider>(), _game.Scene.Get<Piece>("MissionButton"));
        Assert.Equal("5", pin["number"]);
        // Completes one task of the day by hand. The 5 on the pin before this are milestones,
        // which the second half of the test collects.
        daily.Quests[2].CurrentGoal!.CurrentAmount = daily.Quests[2].CurrentGoal!.TargetAmount;
        _game.Click("MissionButton");
        Assert.Equal("1", _game.Scene.Get<Piece>("SelectMissionButton.DailyQuests")["number"]);
        _game.Click("claimButton");
        // One task brings 10 of the 40 cups, so the bar stands at a quarter.
        Assert.Equal((10u, .25f), (Get<IDailyCupProvider>().Quantity, _game.Scene.Get<Bar>("mainProgressImage").Value));

        _game.Click("SelectMissionButton.CampaignQuests");
        var shown = 0;
        // The first claim button is looked up afresh in each round, since a collected milestone
        // leaves the page. Only a reward with an item opens a window, and that has to be closed
        // before the next round.
        for (var left = 5; left > 0; left--)
        {
            _game.Click("claimButton");
            if (Get<IPopupSystem>().GetLastPopup() is not RewardPopupConfig) continue;
            shown++;
            _game.Click("_dim");
        }
        Assert.Equal(2, shown);   // those with an item
        Assert.DoesNotContain(Get<IProgressQuestsProvider>().Quests, quest => quest.IsComplete);
        // 480 in all: the 160 held before, then 60 and 110 from the two milestones with an item
        // and 50 from each of the other three.
        Assert.Equal(160u + 60 + 110 + 3 * 50, Get<IHardMoneyProvider>().Quantity);
        _game.Click("backButton");
        Assert.Null(pin["pin"]);

        _game.Click("MissionButton");
        _game.Click("goButton");
        Assert.Empty(_game.Scene.Root.FindAllBelow<Page>());   // runs begin in the hub

        // Without tasks of the day the button opens the milestones at once, and no second page
        // lies beneath.
        daily.Clear();
        _game.Click("MissionButton");
        Assert.IsType<ProgressQuestsPage>(Assert.Single(_game.Scene.Root.FindAllBelow<Page>()));
    }

    [Fact]
    public void A_task_that_runs_do_leads_a_pad_to_the_battle()
    {
        var canvas = _game.Scene.Get<Canvas>();
        // A first press tells the game that a pad is in use, before the focus is moved by hand.
        _game.Tap(PadButton.Down);
        foreach (var name in (string[])["MissionButton", "goButton"])
        {
            canvas.MoveFocus(_game.Scene.Get<Button>(name));
            _game.Tap(PadButton.South, seconds: .5);
        }
        // With a pad it is not enough that the pages close: the focus has to land on the button
        // that starts the run.
        Assert.Equal("_startSmMissionButton", canvas.Chosen?.SceneObject.Name);
    }

    [Fact]
    public void The_item_of_a_milestone_stays_the_same_once_it_was_seen()
    {
        var (rewards, quest) = (Get<IProgressQuestsRewardService>(), Get<IProgressQuestsProvider>().Quests.First(quest => quest.Id!.EndsWith("segment.16")));
        var seen = rewards.GetQuestLoot(quest);
        Assert.Equal(160u, seen[1].Quantity);
        Assert.Equal(3, Assert.IsAssignableFrom<IEquipmentBalanceModel>(seen[0].LootRewardModel).Rank);
        // The item is settled at the first look. Were it drawn at each one, the player could be
        // given something other than what was shown.
        for (var look = 0; look < 5; look++) Assert.Same(seen[0].LootRewardModel, rewards.GetQuestLoot(quest)[0].LootRewardModel);

        // An id that no longer has a model must not break the list: there are still two rewards,
        // an item and the crystals.
        Get<IProgressQuestsProvider>().AddRewardId(quest.Id!, "item.that.an.update.took.away");
        Assert.Equal(2, rewards.GetQuestLoot(quest).Count);
    }

    [Fact]
    public void Milestones_climb_and_each_that_is_taken_makes_room_for_the_next()
    {
        var milestones = Get<IProgressQuestsProvider>();
        // Ten milestones of each kind are open at a time, in rising order. Those for levels are
        // five apart, those for segments lie further and further apart.
        Assert.Equal([5, 10, 15, 20, 25, 30, 35, 40, 45, 50], TargetsOf<PlayerLvlUpGoalParameters>());
        Assert.Equal([6, 11, 16, 22, 28, 35, 44, 55, 69, 87], TargetsOf<PassSegmentGoalParameters>());
        Assert.Equal(["progress.quest.pass.segment.6", "progress.quest.progress.lvl.up.5", "progress.quest.pass.segment.11"],
            milestones.Quests.Where(quest => quest.IsComplete).Select(quest => quest.Id).Take(3));
        // The milestone at 11 is complete as well, so more than 6 segments have been passed. The
        // text stops at the target.
        Assert.Equal("6 / 6", milestones.Quests[0].CurrentGoal!.ProgressText());

        foreach (var quest in milestones.Quests.Take(2).ToArray()) milestones.CompleteProgressQuest(quest);
        Get<IProgressQuestsService>().UpdateProgressQuests();

        // The milestone at level 5 was taken and none came after 50. The segments did get a new
        // one: 6 is gone from the front and 109 follows 87.
        Assert.Equal(50, TargetsOf<PlayerLvlUpGoalParameters>().Last());   // heroes grow no further
        Assert.Equal([11, 109], [TargetsOf<PassSegmentGoalParameters>().First(), TargetsOf<PassSegmentGoalParameters>().Last()]);
    }

    [Fact]
    public void Milestones_that_were_all_taken_do_not_begin_again()
    {
        Get<HeroesSaveContainer>().AvailableHeroes["player.crossbowman"].Level = 50;
        var milestones = Get<IProgressQuestsProvider>();
        // Taken from the highest down. After the first step the highest one still listed is 45,
        // though 50 is already behind the player, so new ones must not be counted on from what is
        // listed.
        foreach (var quest in milestones.Quests.Where(quest => quest.CurrentTask is PlayerLvlUpGoalParameters).Reverse().ToArray())
        {
            milestones.CompleteProgressQuest(quest);
            Get<IProgressQuestsService>().UpdateProgressQuests();
        }
        Assert.Empty(TargetsOf<PlayerLvlUpGoalParameters>());
    }

    [Fact]
    public void What_is_done_in_the_hub_counts_for_the_tasks()
    {
        // The signals carry no item, as the tasks count only that something happened.
        _game.Scene.Signals.Fire(new EnhanceItemSignal(null!, null!));
        _game.Scene.Signals.Fire(new OpenShopChestSignal());
        Assert.Equal(["dailyquest.chest"], Get<IDailyQuestsProvider>().Quests.Where(quest => quest.IsComplete).Select(quest => quest.Id));
        // One enhancement was not enough to complete its task, and the second one does it.
        _game.Scene.Signals.Fire(new EnhanceItemSignal(null!, null!));
        Assert.Equal(2, Get<IDailyQuestsProvider>().Quests.Count(quest => quest.IsComplete));
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void The_gift_of_the_day_counts_also_for_whoever_took_it_before_its_task_came(bool isFirst, bool staysInHub)
    {
        var daily = Get<IDailyQuestsProvider>();
        // A date long past makes new tasks due, so the gift is claimed before its task exists.
        // They come with the hub's regular look at the clock or with its start signal, and both
        // ways are tried. In the third case the task is already there and open.
        if (isFirst) daily.NextDailyQuestsAvailableTime = default;   // others come as soon as the hub opens
        else Assert.False(Gift().IsComplete);
        Get<IDailyRewardProvider>().ClaimReward(7);
        if (staysInHub) _game.Run(seconds: 31);
        else _game.Scene.Signals.Fire(new HubStartSignal());
        Assert.True(Gift().IsComplete);

        // Looked up at each call, because the renewal puts other objects into the list.
        QuestInfo Gift() => daily.Quests.Single(quest => quest.CurrentTask is TakeDailyRewardGoalParameters);
    }

    [Fact]
    public void Milestones_count_the_highest_level_and_never_go_back_when_a_weaker_hero_grows()
    {
        var heroes = Get<HeroesSaveContainer>().AvailableHeroes;
        (heroes["player.crossbowman"].Level, heroes["player.sorceress"].Level) = (22, 4);
        _game.Scene.Signals.Fire(new HeroLvlUpSignal("player.crossbowman"));
        _game.Scene.Signals.Fire(new HeroLvlUpSignal("player.sorceress"));
        var levels = Get<IProgressQuestsProvider>().Quests.Where(quest => quest.CurrentTask is PlayerLvlUpGoalParameters).ToArray();
        // Level 22 completes the milestones at 5, 10, 15 and 20. The sorceress's level 4 is
        // reported last and must not replace the 22 in the one at 25.
        Assert.Equal(4, levels.Count(quest => quest.IsComplete));
        Assert.Equal("22 / 25", levels[4].CurrentGoal!.ProgressText());
    }

    /// <summary>
    /// Lists the targets of one kind of milestone in the order in which the provider holds them, so
    /// the tests check the order too.
    /// </summary>
    private int[] TargetsOf<T>() =>
        [.. Get<IProgressQuestsProvider>().Quests.Where(quest => quest.CurrentTask is T).Select(quest => quest.CurrentGoal!.TargetAmount)];

    private T Get<T>() => _game.Get<T>();
}
