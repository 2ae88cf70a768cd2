using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

/// <summary>The quest of the run that is under way. It is kept with its mission; the hub forgets it.</summary>
internal interface IDungeonMissionQuestsProvider : IQuestsProvider
{
    void AddQuest(QuestInfo quest);

    void Clear();
}

internal sealed class DungeonMissionQuestsProvider : IDungeonMissionQuestsProvider, ISaveProvider, IDisposable
{
    private readonly List<QuestInfo> _quests = [];
    private readonly IDisposable _subscription;

    public DungeonMissionQuestsProvider(SignalBus signals) => _subscription = signals.SubscribeRx<HubStartSignal>(Clear);

    public IReadOnlyList<QuestInfo> Quests => _quests;

    public void AddQuest(QuestInfo quest) => _quests.Add(quest);

    public void Clear() => _quests.Clear();

    public void Dispose() => _subscription.Dispose();
}
