using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Rewards a cleared floor: as the gate lights up, a chest comes beside the hero. There is one for each floor, also if the run goes on later.</summary>
internal sealed class CompleteBattleLevelSystem(
    ILevelParametersSaveProvider run, ILevelProgressProvider progress, IFloorSpawnContainer floor, ILevelGridsContainer grids,
    ICharactersContainer characters, ILootBoxSpawnService chests, ILootProvider tables, ILootService loot, SignalBus signals)
    : IInitializable, IDisposable
{
    private const string LootId = "lootbox.endlevel.loot";

    /// <summary>Tells it from those that stand on the floor from the start.</summary>
    private const string ChestId = "chest.cleared";

    private readonly CompositeDisposable _life = [];

    private InteractiveObject? Record => run.LootBoxes.FirstOrDefault(chest => chest.Id == ChestId);

    public void Initialize()
    {
        signals.SubscribeRx<StartLevelSignal>(PutBack).AddTo(_life);
        progress.IsGateLit.Where(isLit => isLit && Record is null).Subscribe(_ => Reward()).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    private void Reward()
    {
        if (characters.HeroRx.CurrentValue is not { } hero) return;
        var room = floor.FindRoom(hero.CurrentRoomInstanceId) ?? floor.Rooms[0];   // where he stands until he enters another
        chests.SpawnLootBoxAroundPosition(room, hero.Position, ChestId, DrawGold).Appear();
        signals.Fire(UpdateSaveSignal.Defer);
    }

    /// <summary>Whoever goes on with a floor finds it where it was.</summary>
    private void PutBack()
    {
        if (Record is not { } chest) return;
        var place = new Vector2(chest.PositionX, chest.PositionY);
        if (floor.AllRooms.FirstOrDefault(room => grids.LevelGrids[room.InstanceId].Contains(place)) is { } room)
            chests.SpawnLootBox(room, place, ChestId, DrawGold);
    }

    private uint DrawGold() => loot.GetLootReward(tables.GetLoot(LootId)).Single().Quantity;
}
