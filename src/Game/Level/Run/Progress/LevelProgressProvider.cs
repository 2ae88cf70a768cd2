using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Progress;

/// <summary>The rooms of this floor and of the run that the hero has seen and cleared. Not kept: a run that goes on counts anew, except a cleared floor's battles.</summary>
internal interface ILevelProgressProvider
{
    ReadOnlyReactiveProperty<int> OpenedLvlRoomsRx { get; }

    ReadOnlyReactiveProperty<int> TotalLvlRoomsQuantityRx { get; }

    ReadOnlyReactiveProperty<int> TotalSegmentRoomsQuantityRx { get; }

    int OpenedSegmentRooms { get; }

    int TotalSegmentRoomsQuantity { get; }

    TimeSpan TimeInSegment { get; }

    /// <summary>Every battle of the floor is won, so its gate opens.</summary>
    ReadOnlyReactiveProperty<bool> IsLevelCleared { get; }

    /// <summary>Nothing is left to do here but to leave.</summary>
    ReadOnlyReactiveProperty<bool> IsGateLit { get; }

    void LevelStart(int lvlRooms, int battleRooms);

    void RoomOpened();

    void ClearLvlStatistics();

    void SegmentStart();

    void AddClearedRoomId(int roomInstanceId);

    bool IsClearedRoom(int roomInstanceId);

    void GateLit();
}

internal sealed class LevelProgressProvider(TimeProvider clock) : ILevelProgressProvider
{
    private readonly Rx<int> _openedRooms = new(0), _floorRooms = new(0), _runRooms = new(0);
    private readonly Rx<bool> _isCleared = new(false), _isGateLit = new(false);
    private readonly List<int> _clearedRooms = [];
    private DateTimeOffset _start;
    private int _openedOnFloor, _battles;

    public ReadOnlyReactiveProperty<int> OpenedLvlRoomsRx => _openedRooms;

    public ReadOnlyReactiveProperty<int> TotalLvlRoomsQuantityRx => _floorRooms;

    public ReadOnlyReactiveProperty<int> TotalSegmentRoomsQuantityRx => _runRooms;

    public int OpenedSegmentRooms { get; private set; }

    public int TotalSegmentRoomsQuantity => _runRooms.Value;

    public TimeSpan TimeInSegment => clock.GetUtcNow() - _start;

    public ReadOnlyReactiveProperty<bool> IsLevelCleared => _isCleared;

    public ReadOnlyReactiveProperty<bool> IsGateLit => _isGateLit;

    public void LevelStart(int lvlRooms, int battleRooms)
    {
        _battles = battleRooms;
        _floorRooms.OnNext(lvlRooms);
        _runRooms.OnNext(TotalSegmentRoomsQuantity + lvlRooms);
        CheckCleared();   // a floor without battles is open from the start
    }

    public void RoomOpened()
    {
        OpenedSegmentRooms++;
        _openedRooms.OnNext(++_openedOnFloor);
    }

    public void ClearLvlStatistics()
    {
        _openedOnFloor = 0;
        _isCleared.Value = _isGateLit.Value = false;
        _clearedRooms.Clear();
    }

    public void SegmentStart() => _start = clock.GetUtcNow();

    public void AddClearedRoomId(int roomInstanceId)
    {
        _clearedRooms.Add(roomInstanceId);
        CheckCleared();
    }

    public bool IsClearedRoom(int roomInstanceId) => _clearedRooms.Contains(roomInstanceId);

    public void GateLit() => _isGateLit.Value = true;

    private void CheckCleared() => _isCleared.Value = _clearedRooms.Count >= _battles;
}
