using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Enemies.Parties;

public interface IInteractiveCharactersSpawnService
{
    /// <summary>Puts the enemies of a wave on the room's points, in a random mix, as far as there are points.</summary>
    void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId);
}

internal sealed class InteractiveCharactersSpawnService(
    IEnemySpawnService enemies, IEnemyPartySelectService choice, ILevelLootRewardsDepositService rewards, Random chance)
    : IInteractiveCharactersSpawnService
{
    public void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId)
    {
        var left = choice.GetEnemiesForParty(waveModel).Where(group => group.Quantity > 0).ToList();
        var points = room.CurrentTemplate.EnemiesSpawnPoints;
        if (left.Count == 0 || points.Count == 0) return;
        var loot = rewards.GetNextAvailableRoomDeposit();
        loot?.InjectDynamic(room.CurrentRoom.RoomType == RoomType.MiniBoss ? 1 : points.Count);
        foreach (var point in points)
        {
            if (left.Count == 0) return;
            var index = chance.Next(left.Count);
            var group = left[index];
            var enemy = enemies.SpawnEnemy(group.EnemyVisual.Id, group.Lvl + 1, room.SpawnPosition + point.Position, roomInstanceId);
            if (loot is not null) enemy.CarriedLoot = loot.WithdrawDepositItems();
            if (group.Quantity > 1) left[index] = group with { Quantity = group.Quantity - 1 };
            else left.RemoveAt(index);
        }
    }
}
