/*
 * Keeps today's quests, the ids of those completed and the time of the next ones, all in
 * DailyQuestsSave, so that each change is in the record at once. It neither checks the time nor
 * asks for a save; DailyQuestsService clears, refills and dates it.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Quests;

/// <summary>Today's quests.</summary>
internal interface IDailyQuestsProvider : IQuestsProvider
{
    /// <summary>The one that is done by doing the others.</summary>
    QuestInfo? MainQuestInfo { get; }

    TimeSpan DurationForNextQuests { get; }

    /// <summary>In the player's own time.</summary>
    DateTime NextDailyQuestsAvailableTime { get; set; }

    void AddDailyQuests(IEnumerable<QuestInfo> quests);

    void CompleteDailyQuest(QuestInfo quest);

    void Clear();
}

internal sealed class DailyQuestsProvider(DailyQuestsSave save) : IDailyQuestsProvider, ISaveProvider
{
    private const string MainDailyQuestId = "dailyquest.main.daily.cups";

    public IReadOnlyList<QuestInfo> Quests => save.DailyQuests;

    /// <summary>
    /// Null before the first quests are handed out, and again once the main quest is completed,
    /// since that takes it off the list.
    /// </summary>
    public QuestInfo? MainQuestInfo => save.DailyQuests.Find(quest => quest.Id == MainDailyQuestId);

    public TimeSpan DurationForNextQuests { get; } = TimeSpan.FromDays(1);

    public DateTime NextDailyQuestsAvailableTime
    {
        get => save.NextDailyQuestsAvailableTime;
        set => save.NextDailyQuestsAvailableTime = value;
    }

    public void AddDailyQuests(IEnumerable<QuestInfo> quests) => save.DailyQuests.AddRange(quests);

    public void CompleteDailyQuest(QuestInfo quest)
    {
        // Compares ids, not objects, so another instance of the same quest will do.
        save.DailyQuests.RemoveAll(other => other.Id == quest.Id);
        save.CompletedDailyQuestIds.Add(quest.Id!);
    }

    public void Clear()
    {
        save.DailyQuests.Clear();
        save.CompletedDailyQuestIds.Clear();
    }
}
