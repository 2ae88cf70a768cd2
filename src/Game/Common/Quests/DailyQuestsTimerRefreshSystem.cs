namespace Brevane.Tarnwick.Quests;

/// <summary>Midnight may pass while the game runs.</summary>
internal sealed class DailyQuestsTimerRefreshSystem(IDailyQuestsService quests) : ITimerSlowUpdateObserver
{
    public bool CheckInvokeCondition() => quests.IsNextQuestsReady();

    public void InvokeConnectable(bool isConnectable) => quests.UpdateDailyQuests();
}
