using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Loot;

internal interface ILevelLootRewardsDepositService
{
    /// <summary>What the enemies of the next wave carry. None before a floor has begun.</summary>
    LevelLootDeposit? GetNextAvailableRoomDeposit();
}

/// <summary>Spreads what a run pays over its floors, and each floor's part over its fights.</summary>
internal sealed class LevelLootRewardsDepositService : ILevelLootRewardsDepositService, IDisposable
{
    private readonly IDungeonMissionsProvider _missions;
    private readonly ILevelLootContainer _ledger;
    private readonly IFloorSpawnContainer _floor;
    private readonly Random _chance;
    private readonly IExceptionHandler _exceptions;
    private readonly IDisposable _subscription;
    private Deposits? _floors, _rooms;

    public LevelLootRewardsDepositService(
        IDungeonMissionsProvider missions, ILevelLootContainer ledger, IFloorSpawnContainer floor, IExceptionHandler exceptions, Random chance,
        SignalBus signals)
    {
        (_missions, _ledger, _floor, _exceptions, _chance) = (missions, ledger, floor, exceptions, chance);
        _subscription = signals.SubscribeRx<StartLevelSignal>(DivideFloor);
    }

    public LevelLootDeposit? GetNextAvailableRoomDeposit() => _rooms?.Next();

    public void Dispose() => _subscription.Dispose();

    private void DivideFloor()
    {
        _floors ??= DivideRun();
        if (_floors.Next() is not { } floor || _floor.Rooms.Count == 0)
        {
            Tell("Депозит этажей пуст или нет возможности получить информацию о комнатах из контейнера IFloorSpawnContainer! " +
                "The floor pays nothing: look whether it has rooms, and its segment floors.");
            return;
        }
        var battles = _floor.AllRooms.Count(room => room.CurrentRoom.RoomType is RoomType.Battle or RoomType.MiniBoss);
        _rooms = new(battles, _chance);
        if (battles == 0)
        {
            Tell("Невозможно распределить награды между комнатами, т.к. кол-во боевых комнат на этаже равно \"0\"! " +
                "Loot comes from enemies, so give the floor a fight in SegmentModels.");
            return;
        }
        floor.InjectDynamic(battles);
        foreach (var room in _rooms.All)
            foreach (var line in floor.WithdrawDepositItems()) room.Add(line, line.Quantity);
        _rooms.Shuffle();
    }

    private Deposits DivideRun()
    {
        var floors = new Deposits(_missions.CurrentMission?.SegmentSpawnModel?.Floors.Count ?? 0, _chance);
        if (floors.All.Length == 0 && _missions.CurrentMission is { } mission)
            Tell($"Невозможно получить информацию о кол-ве этажей в сегменте {mission.LocationPatternId}! Give it floors in SegmentModels.");
        foreach (var line in _ledger.LootToCome)
        {
            floors.Shuffle();
            var shares = line.Quantity < floors.All.Length
                ? [.. Enumerable.Repeat(1u, (int)line.Quantity)]
                : LevelLootDepositItem.Split(line.Quantity, floors.All.Length);
            for (var floor = 0; floor < shares.Length; floor++) floors.All[floor].Add(line, shares[floor]);
        }
        floors.Shuffle();
        return floors;
    }

    private void Tell(string fault) => _exceptions.Handle(new InvalidOperationException(fault));

    /// <summary>Deposits that are handed out one after the other, and again from the first.</summary>
    private sealed class Deposits(int count, Random chance)
    {
        private int _next;

        public LevelLootDeposit[] All { get; } = [.. Enumerable.Range(0, count).Select(_ => new LevelLootDeposit(chance))];

        public void Shuffle() => chance.Shuffle(All);

        public LevelLootDeposit? Next() => All.Length == 0 ? null : All[_next++ % All.Length];
    }
}
