using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using R3;

namespace Brevane.Tarnwick.Quests;

internal sealed class OpenSegmentRoomsGoalSystem(QuestProgressService quests, ILevelProgressProvider progress) : IDisposable
{
    private readonly IDisposable _subscription =
        progress.OpenedLvlRoomsRx.Skip(1).Subscribe(_ => quests.Advance<OpenSegmentRoomsGoalParameters>());

    public void Dispose() => _subscription.Dispose();
}
