using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Gifts;

/// <summary>The gifts of seven days. Only days on which the player plays count, and none is lost before the seven are over.</summary>
internal interface IDailyRewardProvider
{
    IReadOnlyList<IDailyRewardModel> Days { get; }

    /// <summary>Today's place among the seven, from 1 on.</summary>
    int RewardDayIndex { get; }

    bool HaveReadyToClaimRewards { get; }

    bool IsComplete(IDailyRewardModel day);

    bool IsReady(IDailyRewardModel day);

    /// <summary>Crosses off all days up to this one.</summary>
    void ClaimReward(int dayIndex);
}

internal sealed class DailyRewardProvider(DailyRewardsSave save, IGameEntitiesProvider entities, IUserSessionsProvider sessions, SignalBus signals)
    : IDailyRewardProvider, ISavePostLoadHandler
{
    public IReadOnlyList<IDailyRewardModel> Days => entities.DailyRewardModels;

    public int RewardDayIndex => MathHelper.IndexInSequence(Day, Days.Count);

    public bool HaveReadyToClaimRewards => Days.Any(IsReady);

    private int Day => sessions.UserSessionsInfo.DaysInGameCount;

    public bool IsComplete(IDailyRewardModel day) => StateOf(day).IsComplete;

    public bool IsReady(IDailyRewardModel day) => day.DayIndex <= RewardDayIndex && !IsComplete(day);

    public void ClaimReward(int dayIndex)
    {
        foreach (var day in Days.Where(day => day.DayIndex <= dayIndex)) StateOf(day).IsComplete = true;
        signals.Fire(new TakeDailyRewardSignal());
    }

    public void OnSaveLoaded(bool success)
    {
        foreach (var day in Days)
            if (save.DailyRewardInfos.TrueForAll(info => info.Id != day.Id)) save.DailyRewardInfos.Add(new() { Id = day.Id });
    }

    private DailyRewardInfo StateOf(IDailyRewardModel day)
    {
        BeginAnewIfDue();
        return save.DailyRewardInfos.Find(info => info.Id == day.Id)!;
    }

    /// <summary>The first of the seven days may have passed in a level, or while the game was open.</summary>
    private void BeginAnewIfDue()
    {
        var firstDay = Day - RewardDayIndex + 1;
        if (Day == 0 || save.LastUpdateDay == firstDay) return;
        save.LastUpdateDay = firstDay;
        foreach (var info in save.DailyRewardInfos) info.IsComplete = false;
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
