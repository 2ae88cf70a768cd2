using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Quests;

/// <summary>Counts the rooms that the hero sees. On a floor that goes on he sees them once more: only those beyond the ones counted are new.</summary>
internal sealed class OpenSegmentRoomsGoalSystem(QuestProgressService quests, ILevelProgressProvider progress, LevelParametersSave run) : IDisposable
{
    private readonly IDisposable _subscription = progress.OpenedLvlRoomsRx.Skip(1).Where(rooms => rooms > run.CountedRooms).Subscribe(rooms =>
    {
        run.CountedRooms = rooms;
        quests.Advance<OpenSegmentRoomsGoalParameters>();
    });

    public void Dispose() => _subscription.Dispose();
}
