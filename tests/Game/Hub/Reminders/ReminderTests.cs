/*
 * Checks which reminders are planned for the coming days, and that a game opened through one says
 * so in the log. Begin starts a hub over the preferences, clock and log that the whole test
 * shares, so a second game goes on from what the first one saved. Days turns the plan of one kind
 * into a short text of days of the month, which the tests compare as a whole.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Reminders;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Reminders;

public class ReminderTests
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    private readonly Clock _clock = new() { Now = new(2030, 5, 1, 18, 0, 0, TimeSpan.Zero) };
    private readonly MemoryEventLog _log = new();

    [Theory]
    [InlineData(18, 3, "1 2 3")]
    [InlineData(20, 3, "2 3")]   // today's time is over
    [InlineData(18, 0, "")]
    public void A_plan_fills_the_days_to_come_and_takes_the_place_of_the_last_one(int hour, int days, string planned)
    {
        using var game = Begin();
        _clock.Now = new(2030, 5, 1, hour, 0, 0, TimeSpan.Zero);
        var plan = new PushNotificationParameters
        {
            Id = "notification.return", NotificationType = PushNotificationType.Reactive, FireTime = TimeSpan.FromHours(19), TextCount = 3, DaysCount = days,
        };
        // Planned twice on purpose: if the second plan were added to the first, each day would
        // appear twice.
        for (var time = 0; time < 2; time++) game.Get<PushNotificationsPlanner>().PlaneNotifications(plan);
        Assert.Equal(planned, Days(game, PushNotificationType.Reactive));
    }

    [Fact]
    public void Whoever_has_taken_the_gift_or_done_the_tasks_is_not_reminded_of_them_today()
    {
        using var game = Begin();
        Assert.Equal("", Days(game, PushNotificationType.DailyQuestsNotCompleted));   // not begun
        var (daily, complete) = (game.Get<IDailyQuestsProvider>(), game.Get<IDailyQuestCompleteService>());
        // One task done still leaves tonight's reminder. Three more make four, and it is gone.
        foreach (var (done, evening) in new[] { (1, "1"), (3, "") })
        {
            foreach (var quest in daily.Quests.Where(quest => quest != daily.MainQuestInfo).Take(done).ToArray()) complete.CompleteDailyQuest(quest);
            Assert.Equal(evening, Days(game, PushNotificationType.DailyQuestsNotCompleted));
        }

        // A day later the reminders of the gift still start today, the 2nd. Claiming it moves all
        // three on by a day.
        _clock.Now = _clock.Now.AddDays(1);
        Assert.Equal("2 3 4", Days(game, PushNotificationType.DailyReward));
        game.Run(seconds: 31);
        game.Get<IDailyRewardProvider>().ClaimReward(2);
        Assert.Equal("3 4 5", Days(game, PushNotificationType.DailyReward));
    }

    [Fact]
    public void Who_wants_no_reminders_has_none_and_gets_them_again_at_once()
    {
        using var game = Begin();
        var planned = game.Get<IPushNotificationsProvider>();
        planned.SetEnabled(false);
        Assert.Empty(planned.PushNotificationInfos);
        planned.SetEnabled(true);
        Assert.NotEmpty(planned.PushNotificationInfos);
    }

    [Fact]
    public void A_reminder_that_leads_into_the_game_is_told_of_once()
    {
        PushNotificationInfo info;
        // The last reminder is kept beyond its game, because the next one is started with its id.
        using (var game = Begin()) info = game.Get<IPushNotificationsProvider>().PushNotificationInfos[^1];
        Begin(info.Id).Dispose();
        // An id that belongs to no reminder starts the game as usual and logs no tap.
        Begin("999").Dispose();
        Assert.Equal(info.DescriptionId, Assert.Single(_log.Events, one => one.Name == "Push.Tap").Fields["pushId"]);
    }

    private GameHost Begin(string? openedBy = null)
    {
        var game = new GameHost(
            scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Clock = _clock, Log = _log, OpenedBy = openedBy });
        game.Run(seconds: 1);
        return game;
    }

    private static string Days(GameHost game, PushNotificationType type) => string.Join(
        ' ', game.Get<IPushNotificationsProvider>().PushNotificationInfos.Where(info => info.NotificationType == type).Select(info => info.FireTime.Day));
}
