using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Shots on places of the room that lie apart from each other.</summary>
internal sealed class KnightBossCastAreaSystem(IAttackService attacks, ILevelGridsContainer grids, IRandomProvider chance) : EntitySystem
{
    private const int Margin = 5, Apart = 3;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossCastAreasDamageTag, KnightBossCastAreaAmmoParameters, RoomInstanceId>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            var (row, prefab, quantity) = knight.Read<KnightBossCastAreaAmmoParameters>();
            if (grids.TryGetGrid(knight, out var grid))
                foreach (var place in RandomPlaces(grid, quantity))
                    attacks.SpawnAmmoOnPosition(knight, prefab, place, default, row, NoSounds.All);
            knight.Remove<KnightBossCastAreasDamageTag>();
        }
    }

    private List<Vector2> RandomPlaces(ILevelGrid grid, int quantity)
    {
        var (places, columns) = (new List<Vector2>(), new List<int>());
        for (; quantity > 0; quantity--)
        {
            var x = _random.NextInt(Margin, grid.Width - Margin);
            if (columns.Exists(column => Math.Abs(column - x) < Apart)) continue;
            columns.Add(x);
            places.Add(grid.GetWorldPosition(x, _random.NextInt(Margin, grid.Height - Margin)));
        }
        return places;
    }
}
