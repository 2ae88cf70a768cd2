namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Chooses one of the knight's special attacks, for which it stands still.</summary>
internal sealed class SelectKnightBossRandomAttackSystem(IRandomProvider chance) : EntitySystem
{
    private readonly Query _asking = Query.All<EnemyTag, KnightBossBehaviorTag, SelectKnightBossAttackTag, KnightBossRandomAttackCooldown>();

    private readonly Query _standing = Query.All<EnemyTag, KnightBossBehaviorTag, MovementBlockTag, KnightBossRandomAttackCooldown>()
        .None<StartMovementDelay>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var knight in _asking)
        {
            knight.Write<KnightBossRandomAttackCooldown>().LastAttackTimeStamp = Time.Now;
            knight.Add<MovementBlockTag>().Remove<SelectKnightBossAttackTag>().RaiseArms();
            switch (_random.NextInt(0, 3))
            {
                case 0: knight.Add<KnightBossCastAreasDamageTag>(); break;
                case 1: knight.Add<KnightBossGirlAttackTag>(); break;
                default: knight.Add<KnightBossAroundDamageTag>(); break;
            }
        }
        foreach (var knight in _standing)
            if (knight.Read<KnightBossRandomAttackCooldown>().IsEnded(Time.Now)) knight.Remove<MovementBlockTag>();
    }
}
