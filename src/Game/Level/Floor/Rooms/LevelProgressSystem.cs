using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Counts the rooms of a floor, those seen and those cleared.</summary>
internal sealed class LevelProgressSystem(SignalBus signals, ILevelProgressProvider progress, IFloorSpawnContainer floor)
    : IInitializable, IDisposable
{
    private readonly HashSet<int> _seenRooms = [];
    private readonly CompositeDisposable _life = [];

    public void Initialize()
    {
        signals.SubscribeRx<StartSegmentSignal>(progress.SegmentStart).AddTo(_life);
        signals.SubscribeRx<StartLevelSignal>(CountRooms).AddTo(_life);
        signals.SubscribeRx<EnterFirstRoomSignal>(Begin).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(Enter).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(signal => progress.AddClearedRoomId(signal.RoomInstanceId)).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    private void CountRooms() => progress.LevelStart(floor.AllRooms.Count, floor.AllRooms.Count(room => room.IsBattle));

    private void Begin(EnterFirstRoomSignal signal)
    {
        _seenRooms.Clear();
        _seenRooms.Add(signal.RoomInstanceId);
        progress.ClearLvlStatistics();
        progress.RoomOpened();
    }

    private void Enter(EnterInRoomSignal signal)
    {
        if (signal.IsEnter && _seenRooms.Add(signal.RoomInstanceId)) progress.RoomOpened();
    }
}
