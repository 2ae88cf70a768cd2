using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.IngameTexts;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>Puts chests with gold into rooms. One that was opened stays so when the run goes on.</summary>
internal interface ILootBoxSpawnService
{
    /// <param name="id">Under which the run notes it.</param>
    /// <param name="gold">What is in it, asked for as it opens.</param>
    LevelLootBox SpawnLootBox(IRoomSpawnHelper room, Vector2 place, string id, Func<uint> gold);

    /// <summary>Puts a chest beside somebody who is in the room or has just left it.</summary>
    LevelLootBox SpawnLootBoxAroundPosition(IRoomSpawnHelper room, Vector2 anchor, string id, Func<uint> gold);
}

internal sealed class LootBoxSpawnService(
    ILevelGridsContainer grids, IGridHelperService places, ILevelParametersSaveProvider run, IPlayerLootTakeService taking, IngameTextService texts, SignalBus signals)
    : ILootBoxSpawnService
{
    /// <summary>Nearer ones would open by themselves.</summary>
    private const float Distance = 2.5f;

    private const float ClearOfGate = 3.5f, Detour = 10;

    private static readonly Vector2 AboveChest = new(0, 1);

    /// <summary>One can walk around it.</summary>
    private static readonly Rect Surroundings = new(-1.5f, -1.5f, 3, 3);

    /// <summary>Where the window shows all of a chest, counted from the hero.</summary>
    private static readonly Rect View = new(-8.5f, -4, 17, 8.5f);

    public LevelLootBox SpawnLootBox(IRoomSpawnHelper room, Vector2 place, string id, Func<uint> gold)
    {
        var chest = grids.Furnish(room, LevelLootBox.Template, place).Get<LevelLootBox>();
        if (run.FindLootBox(place) is null) run.AddLootBox(id, new(place, 0));
        var record = run.FindLootBox(place)!;
        if (record.IsActive) chest.Opened += () => Pay(record, gold(), place);
        else chest.LeaveOpen();
        return chest;
    }

    public LevelLootBox SpawnLootBoxAroundPosition(IRoomSpawnHelper room, Vector2 anchor, string id, Func<uint> gold)
    {
        var grid = grids.LevelGrids[room.InstanceId];
        var free =
            from cell in room.CurrentTemplate.Matrix.Cells
            let place = room.SpawnPosition + cell
            where Vector2.Distance(place, anchor) >= Distance && IsAwayFromGate(room, cell) && IsFree(grid, place)
            select place;
        // What lies behind something is farther than it seems.
        var nearest = free.DefaultIfEmpty(places.GetNearestWalkableWorldPositionByDistance(grid, anchor, Distance))
            .MinBy(place => (!View.Contains(place - anchor), Vector2.Distance(place, anchor) + (places.IsWalkableDirectPath(anchor, place, grid) ? 0 : Detour)));
        return SpawnLootBox(room, nearest, id, gold);
    }

    private static bool IsAwayFromGate(IRoomSpawnHelper room, Vector2 place) =>
        !(room.CurrentTemplate.ExitGate is { } gate && Vector2.Distance(place, gate) < ClearOfGate);

    private static bool IsFree(ILevelGrid grid, Vector2 place)
    {
        var lowest = grid.GetXy(place + new Vector2(Surroundings.X, Surroundings.Y) + new Vector2(grid.CellSize / 2));
        for (var x = 0; x < Surroundings.Width / grid.CellSize; x++)
            for (var y = 0; y < Surroundings.Height / grid.CellSize; y++)
                if (grid.GetNode(lowest.X + x, lowest.Y + y) is not { IsWalkable: true, NodeType: GridNodeType.Floor }) return false;
        return true;
    }

    private void Pay(InteractiveObject record, uint amount, Vector2 place)
    {
        record.IsActive = false;
        taking.TakeLoot([new RewardModelLootInfo(amount, new CurrencyModel("currency.soft", CurrencyType.SoftMoney))], LootSources.Lootbox);
        run.ChestGold += amount;
        texts.ShowChestGoldText(amount, place + AboveChest);
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
