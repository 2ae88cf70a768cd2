/*
 * Checks the daily gifts, the paid adverts and the advert marathon over days, restarts and wrong
 * clocks. Begin starts a hub on a store and a clock that all hosts of one test share, so a test
 * can move time between or during games. PlayNextDay moves the clock and lets the hub notice,
 * Claim and Watch go through the screens as a player would, and Own reads the purse and bag for
 * comparison before and after.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Gifts;

public class GiftTests
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    /// <summary>
    /// Set by hand in the tests, and shared by the hosts, so a shift made between two games is what
    /// the next one sees at its start.
    /// </summary>
    private readonly Clock _clock = new() { Now = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero) };

    [Fact]
    public void The_gifts_of_all_days_so_far_come_at_once_and_only_once_whatever_the_clock_says()
    {
        using (var game = Begin())
        {
            PlayNextDay(game);
            // Two days later the gifts of days 1 to 3 wait together, and one claim pays them all:
            // 250 gold and 50 crystals.
            PlayNextDay(game);
            var before = Own(game);
            Claim(game);
            Assert.Equal((before.Gold + 250, before.Crystals + 50), (Own(game).Gold, Own(game).Crystals));
        }
        // The next game starts two days in the past, then the clock returns to the day of the
        // claim. Neither step may make a paid gift ready again.
        _clock.Now = _clock.Now.AddDays(-2);
        using var next = Begin();
        _clock.Now = _clock.Now.AddDays(2);
        next.Run(seconds: 31);
        Assert.False(next.Get<IDailyRewardProvider>().HaveReadyToClaimRewards);
    }

    [Fact]
    public void On_the_seventh_day_three_chests_come_too_and_then_all_begins_anew()
    {
        using var game = Begin();
        // Six days pass here, which with the first makes seven gifts.
        for (var day = 2; day <= 7; day++) PlayNextDay(game);
        var gifts = game.Get<IDailyRewardProvider>();
        var before = Own(game).Pieces;
        Claim(game);
        Assert.InRange(Own(game).Pieces - before, 12, 18);   // 9 to 15, and one from each chest
        Assert.False(gifts.HaveReadyToClaimRewards);
        PlayNextDay(game);
        // The round starts over with day 1 alone, not with all seven days open.
        Assert.Equal([1], gifts.Days.Where(gifts.IsReady).Select(day => day.DayIndex));
    }

    [Fact]
    public void At_midnight_the_hub_marks_the_way_to_the_next_gift()
    {
        using var game = Begin();
        Claim(game);
        game.Tap(Key.Escape, 1);
        // The hub's button is read only after Escape has been pressed twice to get back from the
        // gifts.
        game.Tap(Key.Escape, 1);
        var way = game.Scene.Get<Piece>("DailyBonusButton");
        Assert.Null(way["pin"]);
        PlayNextDay(game);
        Assert.NotNull(way["pin"]);
    }

    [Fact]
    public void An_advert_pays_at_its_end_and_the_next_takes_half_an_hour_of_play()
    {
        using var game = Begin();
        var (bonus, before) = (game.Get<IDailyAdBonusService>(), Own(game).Crystals);
        bonus.Watch();
        game.Run(seconds: 1);
        // Closed after one second, before the end at which Watch collects, so nothing is paid.
        game.Click("_closeButton");
        Assert.Equal(before, Own(game).Crystals);   // left too early

        Watch(game, bonus.Watch);
        Assert.Equal(before + 25, Own(game).Crystals);
        var left = bonus.TimeAdBonusLeft;
        _clock.Now = _clock.Now.AddSeconds(5);
        Assert.Equal(left - TimeSpan.FromSeconds(5), bonus.TimeAdBonusLeft);   // the hub's button counts down by the second
        _clock.Now = _clock.Now.AddMinutes(10);
        bonus.ShowRewardAd();
        // Some ten minutes later the wait is not over, so asking again brings an error instead of
        // an advert.
        Assert.IsType<ErrorPopupConfig>(game.Get<IPopupSystem>().GetLastPopup());
        // Play time counts as well as the clock: thirty minutes more of it cover the whole wait.
        game.Get<IUserSessionsProvider>().UserSessionsInfo.TimeInGame += TimeSpan.FromMinutes(30);
        Assert.Equal(TimeSpan.Zero, bonus.TimeAdBonusLeft);
    }

    [Fact]
    public void A_new_start_brings_no_advert_sooner()
    {
        using (var game = Begin())
        {
            _clock.Now = _clock.Now.AddSeconds(20);   // the record of the time played is as old
            Watch(game, game.Get<IDailyAdBonusService>().Watch);
        }
        using var next = Begin();
        // Play time not yet recorded when the advert ended must not shorten the wait after a
        // restart, beyond a minute's tolerance.
        Assert.InRange(next.Get<IDailyAdBonusService>().TimeAdBonusLeft, TimeSpan.FromMinutes(29), TimeSpan.FromMinutes(30));
    }

    [Fact]
    public void Four_tips_in_a_row_pay_what_was_shown_and_the_fifth_a_chest()
    {
        string[] promised;
        using (var before = Begin())
        {
            before.Run(seconds: 1);   // until nothing else asks for a save
            // Noted in one game and compared in the next, so the loot shown must survive a
            // restart.
            promised = [.. before.Get<IAdMarathonService>().GetLootList().Select(line => line.Id)];
            Assert.Equal(4, promised.Length);
        }
        using var game = Begin();
        var (marathon, bonus) = (game.Get<IAdMarathonService>(), game.Get<IDailyAdBonusService>());
        Watch(game, bonus.Watch);
        _clock.Now = _clock.Now.AddMinutes(10);
        // Read before the marathon, so that the comparison after it shows that five more adverts
        // leave this wait alone.
        var rest = bonus.TimeAdBonusLeft;
        for (var step = 1; step <= 5; step++)
        {
            Assert.Equal(promised, marathon.GetLootList().Select(line => line.Id));
            var before = Own(game).Pieces;
            Watch(game, () => marathon.ShowRewardAd(() => { }));
            // The index runs 1, 2, 3, 4 and returns to 0 at the fifth, the only step that adds a
            // piece.
            Assert.Equal((step % 5, step == 5 ? 1 : 0), (marathon.RewardIndex, Own(game).Pieces - before));
        }
        Assert.Equal(rest, bonus.TimeAdBonusLeft);   // neither holds the other up
        Assert.Equal(TimeSpan.FromHours(8), marathon.TimeLeft);
        _clock.Now = _clock.Now.AddHours(-1);
        // An hour back on the clock would make it nine hours, but the wait never exceeds its full
        // eight.
        Assert.Equal(TimeSpan.FromHours(8), marathon.TimeLeft);
    }

    [Fact]
    public void The_ways_to_tips_are_marked_while_one_pays()
    {
        using var game = Begin();
        Assert.Equal((true, true), Marks());
        // Writing the time of the last advert straight into the save starts the wait without
        // playing one.
        game.Get<DailyAdBonusSave>().LastWatchTime = _clock.Now.UtcDateTime;
        Assert.Equal((false, true), Marks());
        game.Get<AdMarathonSave>().LastMarathonCompletedTime = _clock.Now.UtcDateTime;
        Assert.Equal((false, false), Marks());
        // Eight hours end the marathon's wait and with it the shorter one of the single advert.
        _clock.Now = _clock.Now.AddHours(8);
        Assert.Equal((true, true), Marks());

        (bool, bool) Marks()
        {
            // The marks follow the save only once the hub has run a step.
            game.Step();
            return (game.Scene.Get<Piece>("DailyAdBonusButton")["pin"] is not null, game.Scene.Get<Piece>("AdMarathonButton")["pin"] is not null);
        }
    }

    [Fact]
    public void A_clock_that_was_wrong_for_a_while_holds_nothing_back()
    {
        var today = _clock.Now;
        _clock.Now = today.AddYears(3);
        using (var game = Begin())
        {
            // A large play time is put in as well, so that the advert is recorded with both a far
            // date and many hours.
            game.Get<IUserSessionsProvider>().UserSessionsInfo.TimeInGame = TimeSpan.FromHours(40);
            Claim(game);
            Watch(game, game.Get<IDailyAdBonusService>().Watch);
        }
        _clock.Now = today.AddYears(-30);
        // Starting and ending a game is enough for it to meet a clock decades in the past.
        Begin().Dispose();
        _clock.Now = today;
        using var next = Begin();
        PlayNextDay(next);
        // A claim made three years ahead must not block the gift of the day after the true today.
        Assert.True(next.Get<IDailyRewardProvider>().HaveReadyToClaimRewards);
        Assert.InRange(next.Get<IDailyAdBonusService>().TimeAdBonusLeft, TimeSpan.Zero, TimeSpan.FromMinutes(30));
    }

    private static void Watch(GameHost game, Action begin)
    {
        begin();
        // Long enough for the advert to reach its end, when the collect button can be clicked.
        game.Run(seconds: 3.2);
        game.Click("_collectButton");
    }

    private static void Claim(GameHost game)
    {
        game.Get<Pages>().Open<DailyRewardsPage>();
        game.Run(seconds: .2);
        game.Click("_claimRewardButton");
    }

    private void PlayNextDay(GameHost game)
    {
        _clock.Now = _clock.Now.AddDays(1);
        // Gives the running hub half a minute and a little more to notice the new date.
        game.Run(seconds: 31);
    }

    private static (uint Gold, uint Crystals, int Pieces) Own(GameHost game) => (
        game.Get<ISoftMoneyProvider>().Quantity, game.Get<IHardMoneyProvider>().Quantity,
        game.Get<IUserInventory>().AllGachaItems.Count);

    /// <summary>
    /// Can be called again after the last host is disposed, and the caller disposes the new one.
    /// </summary>
    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Clock = _clock });
        game.Run(seconds: 1);
        return game;
    }
}
