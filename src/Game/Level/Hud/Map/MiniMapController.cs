using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.MiniMaps;

/// <summary>Knows how the rooms of the floor lie, and which of them the hero has seen.</summary>
internal sealed class MiniMapController : IDisposable
{
    private readonly IFloorSpawnContainer _floor;
    private readonly ILevelParametersSaveProvider _run;
    private readonly ILevelProgressProvider _progress;
    private readonly List<MiniMapCell> _cells = [];
    private readonly CompositeDisposable _life = [];

    public MiniMapController(IFloorSpawnContainer floor, ILevelParametersSaveProvider run, ILevelProgressProvider progress, SignalBus signals)
    {
        (_floor, _run, _progress) = (floor, run, progress);
        signals.SubscribeRx<StartLevelSignal>(Build).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(signal => { if (signal.IsEnter) Enter(signal.RoomInstanceId); }).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(signal => _cells.Find(cell => cell.RoomId == signal.RoomInstanceId)?.IsUsed = true).AddTo(_life);
        signals.SubscribeRx<InteractQuestObjectSignal>(_ => FinishQuestRoom()).AddTo(_life);
        signals.SubscribeRx<TakeQuestItemSignal>(_ => FinishQuestRoom()).AddTo(_life);
        run.IsAlreadyGetShopItemRx.Subscribe(_ => LookAtShops()).AddTo(_life);
    }

    public List<MiniMapCell> Cells => _cells;   // as a list, since it is walked in every frame: an interface would leave garbage

    /// <summary>Where the hero is. Null before the first floor.</summary>
    public MiniMapCell? Current { get; private set; }

    /// <summary>Whether the player looks at the whole floor.</summary>
    public bool IsOpen { get; set; }

    public void Dispose() => _life.Dispose();

    private void Build()
    {
        _cells.Clear();
        for (var index = 0; index < _floor.Rooms.Count; index++)
        {
            var room = _floor.Rooms[index];
            var before = index > 0 ? _floor.Rooms[index - 1] : null;
            var cell = Add(room, _cells.Find(cell => cell.RoomId == before?.InstanceId), before?.Entrance ?? default);
            if (room.AdditionalRoom is { } beside) Add(beside, cell, beside.Entrance.Opposite);
        }
        LookAtShops();
        LookAtFinds();
        LookAtBattles();
        Current = null;
        if (_cells.Count > 0) Enter(_cells[0].RoomId);
    }

    /// <param name="door">The one that leads there from the room before.</param>
    private MiniMapCell Add(IRoomSpawnHelper room, MiniMapCell? before, ExitType door)
    {
        var hasBoss = room.CurrentRoom.RoomType == RoomType.MiniBoss || (_floor.IsBossLevel && room is { IsBattle: true, CurrentTemplate.ExitGate: not null });
        var cell = new MiniMapCell(room, before is null ? default : before.Place + door.Outward, hasBoss);
        before?.Neighbours.Add(cell);
        if (before is not null) cell.Neighbours.Add(before);
        _cells.Add(cell);
        return cell;
    }

    private void Enter(int roomId)
    {
        if (_cells.Find(cell => cell.RoomId == roomId) is not { } entered) return;
        Current = entered;
        entered.IsVisited = true;
        foreach (var next in entered.Neighbours) next.IsAccessible = true;
    }

    private void FinishQuestRoom()
    {
        if (Current is { Type: RoomType.Quest } cell) cell.IsUsed = true;
    }

    /// <summary>What was taken or used there before the run was left is written down so.</summary>
    private void LookAtFinds()
    {
        foreach (var cell in _cells)
            if (cell.Type is RoomType.Lootbox or RoomType.Artifact or RoomType.Quest && _floor.FindRoom(cell.RoomId) is { CurrentTemplate: var template } room)
                cell.IsUsed = template.LootBoxSpawnPoints.Concat(template.ArtifactSpawnPoints).Concat(template.QuestObjectsSpawnPoints)
                    .Any(point => _run.FindLootBox(room.SpawnPosition + point) is { IsActive: false });
    }

    /// <summary>On a floor that was cleared before the run was left, the hero knows every way to a battle.</summary>
    private void LookAtBattles()
    {
        foreach (var cell in _cells.Where(cell => _progress.IsClearedRoom(cell.RoomId)))
        {
            Enter(cell.RoomId);
            cell.IsUsed = true;
        }
    }

    /// <summary>The merchant of a floor sells once, also when the run was left in between.</summary>
    private void LookAtShops()
    {
        foreach (var cell in _cells)
            if (cell.Type == RoomType.ItemShop) cell.IsUsed = _run.IsAlreadyGetShopItem;
    }
}
