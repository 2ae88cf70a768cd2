using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.IngameTexts;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>Puts chests with gold into the rooms beside the way. One that was opened stays so when the run goes on.</summary>
internal sealed class LootBoxFillService(
    ILevelParametersSaveProvider run,
    IStatisticProvider statistics,
    ILevelGameEntitiesProvider content,
    ILevelGridsContainer grids,
    IPlayerLootTakeService taking,
    IngameTextService texts,
    SignalBus signals) : IRoomFillService
{
    private const string LootId = "lootbox.endlevel.loot";

    private static readonly Vector2 AboveChest = new(0, 1);

    public bool CanFillRoom(IRoomModel room) => room.RoomType is RoomType.Lootbox or RoomType.Simple or RoomType.ItemShop;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        foreach (var point in room.CurrentTemplate.LootBoxSpawnPoints) Put(room, room.SpawnPosition + point);
        return Task.CompletedTask;
    }

    private void Put(IRoomSpawnHelper room, Vector2 place)
    {
        var chest = grids.Furnish(room, LevelLootBox.Template, place).Get<LevelLootBox>();
        if (run.FindLootBox(place) is null) run.AddLootBox(LootId, new(place, 0));
        var record = run.FindLootBox(place)!;
        if (record.IsActive) chest.Opened += () => Pay(record, place);
        else chest.LeaveOpen();
    }

    private void Pay(InteractiveObject record, Vector2 place)
    {
        record.IsActive = false;
        var level = Math.Max(statistics.EnvironmentLvl, 0) + 1;
        var amount = (uint)(content.GetLevelGameEntities().DungeonRewardsModels.FirstOrDefault(row => row.Level == level)?.SoftChests ?? 0);
        taking.TakeLoot([new RewardModelLootInfo(amount, new CurrencyModel("currency.soft", CurrencyType.SoftMoney))], LootSources.Lootbox);
        run.ChestGold += amount;
        texts.ShowChestGoldText(amount, place + AboveChest);
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
