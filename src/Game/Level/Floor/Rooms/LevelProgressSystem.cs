using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Counts the rooms of a floor, those seen and those cleared. A cleared floor stays so when the run goes on.</summary>
internal sealed class LevelProgressSystem(
    SignalBus signals, ILevelProgressProvider progress, IFloorSpawnContainer floor, ILevelParametersSaveProvider run) : IInitializable, IDisposable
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
        progress.IsLevelCleared.Where(isCleared => isCleared).Subscribe(_ => run.IsLevelCleared = true).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    private void CountRooms()
    {
        IRoomSpawnHelper[] battles = [.. floor.AllRooms.Where(room => room.IsBattle)];
        progress.LevelStart(floor.AllRooms.Count, battles.Length);
        if (!run.IsLevelCleared || run.IsWon) return;   // who has won leaves at once, and no gate lights up behind him
        foreach (var room in battles) progress.AddClearedRoomId(room.InstanceId);
    }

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
