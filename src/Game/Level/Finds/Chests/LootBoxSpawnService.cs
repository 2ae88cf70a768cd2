using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.LootBoxes;

internal interface ILootBoxSpawnService
{
    /// <summary>Puts a chest on a free place near another one, and says where.</summary>
    /// <exception cref="ArgumentException">The place lies in no room.</exception>
    Vector2 SpawnLootBoxAroundPosition(Vector2 anchor, ILootModel lootModel);
}

internal sealed class LootBoxSpawnService(
    ILevelContainer level, ILevelGridsContainer grids, IGridHelperService places, ILootService loot, IPlayerLootTakeService taking, SignalBus signals)
    : ILootBoxSpawnService
{
    private const float Distance = 3;

    public Vector2 SpawnLootBoxAroundPosition(Vector2 anchor, ILootModel lootModel)
    {
        var grid = grids.LevelGrids.Values.FirstOrDefault(room => room.Contains(anchor)) ?? throw new ArgumentException("GRID NOT FOUND", nameof(anchor));
        var place = places.GetNearestWalkableWorldPositionByDistance(grid, anchor, Distance);
        grid.Mark(place, new(1, 1), GridNodeType.Props);
        level.InteractiveObjectsContainer.CreateAt(place, LevelLootBox.Template).Get<LevelLootBox>().Opened += () => Pay(lootModel);
        return place;
    }

    private void Pay(ILootModel lootModel)
    {
        taking.TakeLoot(loot.GetLootReward(lootModel), LootSources.Lootbox);
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
