using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Parties;

public interface IInteractiveCharactersSpawnService
{
    /// <summary>Puts the enemies of a wave on the room's points, in a random mix, as far as there are points.</summary>
    void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId);
}

internal sealed class InteractiveCharactersSpawnService(IEnemySpawnService enemies, IEnemyPartySelectService choice, Random chance)
    : IInteractiveCharactersSpawnService
{
    public void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId)
    {
        var left = choice.GetEnemiesForParty(waveModel).Where(group => group.Quantity > 0).ToList();
        foreach (var point in room.CurrentTemplate.EnemiesSpawnPoints)
        {
            if (left.Count == 0) return;
            var index = chance.Next(left.Count);
            var group = left[index];
            enemies.SpawnEnemy(group.EnemyVisual.Id, group.Lvl + 1, room.SpawnPosition + point.Position, roomInstanceId);
            if (group.Quantity > 1) left[index] = group with { Quantity = group.Quantity - 1 };
            else left.RemoveAt(index);
        }
    }
}
