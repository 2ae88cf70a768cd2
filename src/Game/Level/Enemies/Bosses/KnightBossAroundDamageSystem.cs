using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>A ring of shots that fly outwards, once the knight has stood still for as long as their announcement takes.</summary>
internal sealed class KnightBossAroundDamageSystem(IAttackService attacks) : EntitySystem
{
    private const float StartMargin = 2;

    private readonly Query _knights =
        Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossAroundDamageTag, Position, KnightBossCastAmmoAroundParameters>()
            .None<MovementBlockTag, DeadTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            var (row, prefab, step) = knight.Read<KnightBossCastAmmoAroundParameters>();
            for (var angle = 0; angle < 360; angle += Math.Max(step, 1))
            {
                var direction = ((float)angle).GetVector2FromDegreesAngle();
                attacks.SpawnAmmoOnPosition(knight, prefab, knight.WorldPosition() + direction * StartMargin, direction, row, NoSounds.All);
            }
            knight.Remove<KnightBossAroundDamageTag>();
        }
    }
}
