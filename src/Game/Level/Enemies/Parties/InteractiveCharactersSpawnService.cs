using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Enemies.Parties;

internal interface IInteractiveCharactersSpawnService
{
    /// <summary>
    /// Puts the enemies of a wave on the room's points, in a random mix, as far as there are points. The points around the hero come last, and
    /// whoever is left for one of them appears some steps away from it: nobody comes up right beside him.
    /// </summary>
    void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId);

    /// <summary>Fills a room at once, as far as its power goes. No room asks for it yet: all have waves.</summary>
    void SpawnEnemies(IRoomSpawnHelper room, int roomInstanceId);
}

internal sealed class InteractiveCharactersSpawnService(
    IEnemySpawnService enemies,
    IEnemyPartySelectService choice,
    EnemyPowerSelectService powers,
    IEnemyPartySaveService parties,
    ILevelLootRewardsDepositService rewards,
    ICharactersContainer characters,
    ILevelGridsContainer grids,
    IGridHelperService ways,
    Random chance) : IInteractiveCharactersSpawnService
{
    private const float ClearOfHero = 3, ClearOfOthers = 2;

    public void SpawnEnemies(IWaveModel waveModel, IRoomSpawnHelper room, int roomInstanceId)
    {
        var chosen = choice.GetEnemiesForParty(waveModel);
        var left = chosen.Where(group => group.Quantity > 0).ToList();
        var places = room.CurrentTemplate.EnemiesSpawnPoints.Select(point => room.SpawnPosition + point.Position).ToArray();
        if (left.Count == 0 || places.Length == 0) return;
        parties.StartWave(waveModel, chosen);
        var loot = TakeLoot(room);
        foreach (var place in places.OrderByDescending(place => MathF.Min(FromHero(place), ClearOfHero)))
        {
            if (left.Count == 0) return;
            // A boss takes the first place, which is made for him, and lets his companions have the others.
            var index = left.FindIndex(waiting => waiting.EnemyVisual.EnemyType == EnemyType.Boss) is var boss and >= 0 ? boss : chance.Next(left.Count);
            var group = left[index];
            var enemy = enemies.SpawnEnemy(group.EnemyVisual.Id, group.Lvl + 1, AwayFromHero(place, room, roomInstanceId), roomInstanceId);
            if (enemy is not null) (enemy.Strength, enemy.FinalLvl, enemy.WaveConf) = (group.Strength, group.Lvl, group.WaveConf);
            if (enemy is not null && loot is not null) enemy.CarriedLoot = loot.WithdrawDepositItems();
            if (group.Quantity > 1) left[index] = group with { Quantity = group.Quantity - 1 };
            else left.RemoveAt(index);
        }
    }

    public void SpawnEnemies(IRoomSpawnHelper room, int roomInstanceId)
    {
        if (room.CurrentTemplate.EnemiesSpawnPoints is not { Count: > 0 } points) return;
        var loot = TakeLoot(room);
        foreach (var (chosen, point) in powers.GetEnemiesByPower(points))
            if (enemies.SpawnEnemy(chosen.Id, chosen.Lvl, room.SpawnPosition + point.Position, roomInstanceId) is { } enemy && loot is not null)
                enemy.CarriedLoot = loot.WithdrawDepositItems();
    }

    private LevelLootDeposit? TakeLoot(IRoomSpawnHelper room)
    {
        var loot = rewards.GetNextAvailableRoomDeposit();
        loot?.InjectDynamic(room.CurrentRoom.RoomType == RoomType.MiniBoss ? 1 : room.CurrentTemplate.EnemiesSpawnPoints.Count);
        return loot;
    }

    /// <summary>The point itself, or the nearest place around it that is neither close to the hero nor to those who are there already.</summary>
    private Vector2 AwayFromHero(Vector2 point, IRoomSpawnHelper room, int roomInstanceId)
    {
        if (FromHero(point) >= ClearOfHero || !grids.LevelGrids.TryGetValue(roomInstanceId, out var grid)) return point;
        var others = characters.EnemiesRx.TryGetValue(roomInstanceId, out var enemies) ? enemies.Select(enemy => enemy.Position).ToArray() : [];
        var free =
            from cell in room.CurrentTemplate.Matrix.Cells
            let place = room.SpawnPosition + cell
            where FromHero(place) >= ClearOfHero && others.All(other => Vector2.Distance(other, place) >= ClearOfOthers)
            where grid.GetNode(place) is { IsWalkable: true, NodeType: GridNodeType.Floor } && ways.IsWalkableDirectPath(point, place, grid)
            select place;
        return free.DefaultIfEmpty(point).MinBy(place => Vector2.Distance(place, point));
    }

    private float FromHero(Vector2 place) => characters.HeroRx.CurrentValue is { } hero ? Vector2.Distance(hero.Position, place) : ClearOfHero;
}
