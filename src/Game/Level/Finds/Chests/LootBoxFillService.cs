using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>Puts chests with gold into the rooms beside the way.</summary>
internal sealed class LootBoxFillService(IStatisticProvider statistics, ILevelGameEntitiesProvider content, ILootBoxSpawnService chests) : IRoomFillService
{
    /// <summary>Only a name in the run's record: these chests pay what <see cref="Gold"/> says, and no loot table.</summary>
    private const string ChestId = "lootbox.endlevel.loot";

    private uint Gold
    {
        get
        {
            var level = Math.Max(statistics.EnvironmentLvl, 0) + 1;
            return (uint)(content.GetLevelGameEntities().DungeonRewardsModels.FirstOrDefault(row => row.Level == level)?.SoftChests ?? 0);
        }
    }

    public bool CanFillRoom(IRoomModel room) => room.RoomType is RoomType.Lootbox or RoomType.Simple or RoomType.ItemShop;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        foreach (var point in room.CurrentTemplate.LootBoxSpawnPoints) chests.SpawnLootBox(room, room.SpawnPosition + point, ChestId, () => Gold);
        return Task.CompletedTask;
    }
}
