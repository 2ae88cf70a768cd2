/*
 * Divides the loot of a run in two stages, first into one deposit per floor, then at the start of
 * each level into one per battle or mini boss room. The run is divided once and kept, while the
 * rooms are made anew for each floor. Both stages use the same shuffled ring of deposits, and
 * callers draw from that of the rooms, one deposit per call.
 */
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
    private readonly IDisposable _subscription;
    private Deposits? _floors, _rooms;

    public LevelLootRewardsDepositService(
        IDungeonMissionsProvider missions, ILevelLootContainer ledger, IFloorSpawnContainer floor, Random chance, SignalBus signals)
    {
        (_missions, _ledger, _floor, _chance) = (missions, ledger, floor, chance);
        _subscription = signals.SubscribeRx<StartLevelSignal>(DivideFloor);
    }

    public LevelLootDeposit? GetNextAvailableRoomDeposit() => _rooms?.Next();

    public void Dispose() => _subscription.Dispose();

    private void DivideFloor()
    {
        // Happens at the first level start only, so the ledger must have its list by then; loot
        // added later would not be spread.
        _floors ??= DivideRun();
        var battles = _floor.Rooms.Count(room => room.CurrentRoom.RoomType is RoomType.Battle or RoomType.MiniBoss);
        _rooms = new(battles, _chance);
        // The order matters: a floor without fights returns before drawing, and its share stays
        // for the next floor that has some.
        if (battles == 0 || _floors.Next() is not { } floor) return;
        floor.InjectDynamic(battles);
        foreach (var room in _rooms.All)
            foreach (var line in floor.WithdrawDepositItems()) room.Add(line, line.Quantity);
        _rooms.Shuffle();
    }

    private Deposits DivideRun()
    {
        var floors = new Deposits(_missions.CurrentMission?.SegmentSpawnModel?.Floors.Count ?? 0, _chance);
        // Without floors there is nothing to divide by, and Next answers null.
        if (floors.All.Length == 0) return floors;
        foreach (var line in _ledger.AllLoot)
        {
            // Shares go to the first deposits in the array, so without a new order for each line
            // the scarce things would all gather on the same floors.
            floors.Shuffle();
            // Too few for all floors: 2 pieces over 5 floors become two shares of 1, and three
            // floors get none. Otherwise Split makes a share for each floor.
            var shares = line.Quantity < floors.All.Length
                ? [.. Enumerable.Repeat(1u, (int)line.Quantity)]
                : LevelLootDepositItem.Split(line.Quantity, floors.All.Length);
            for (var floor = 0; floor < shares.Length; floor++) floors.All[floor].Add(line, shares[floor]);
        }
        // Otherwise the few pieces of the last line would always lie on the earliest floors.
        floors.Shuffle();
        return floors;
    }

    /// <summary>Deposits that are handed out one after the other, and again from the first.</summary>
    private sealed class Deposits(int count, Random chance)
    {
        private int _next;

        public LevelLootDeposit[] All { get; } = [.. Enumerable.Range(0, count).Select(_ => new LevelLootDeposit(chance))];

        public void Shuffle() => chance.Shuffle(All);

        /// <summary>
        /// Starts over at the end: with three deposits, the fourth call gives the first one again.
        /// </summary>
        public LevelLootDeposit? Next() => All.Length == 0 ? null : All[_next++ % All.Length];
    }
}
