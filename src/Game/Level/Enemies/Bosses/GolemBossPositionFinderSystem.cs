using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Lets the golem wander about its room between two attacks, and chooses the next one.</summary>
internal sealed class GolemBossPositionFinderSystem(IRandomProvider chance, ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private const int BossRockAttackQuantity = 5;

    private readonly Query _rested = Query.All<EnemyTag, GolemBossBehaviorTag, GolemBossAttackCooldown>().Written<GolemAttackStatus>()
        .None<InActiveTag>();

    private readonly Query _golems = Query.All<EnemyTag, GolemBossBehaviorTag, GolemBossAttackCooldown, GolemAttackStatus>()
        .None<InActiveTag, DeadTag>();

    private readonly Query _wandering = Query.All<EnemyTag, GolemBossBehaviorTag, GolemBossMovementTag, PathfinderHelper, RoomInstanceId>()
        .None<MovementBlockTag, InActiveTag, DeadTag>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var golem in _rested)
            if (golem.Read<GolemAttackStatus>().IsAttackEnd)
                golem.Set(golem.Read<GolemBossAttackCooldown>() with { LastAttackTimeStamp = Time.Now }).Add<GolemBossMovementTag>();
        foreach (var golem in _golems)
            if (golem.Read<GolemAttackStatus>().IsAttackEnd && golem.Read<GolemBossAttackCooldown>().IsEnded(Time.Now)) Attack(golem);
        foreach (var golem in _wandering)
            if (golem.Read<PathfinderHelper>().PathIndex < 0 && grids.TryGetGrid(golem, out var grid))
                golem.GoTo(grid, grid.GetXy(places.GetRandomPositions(grid)));
    }

    private void Attack(Entity golem)
    {
        golem.Add<ResetPathTag>().Remove<GolemBossMovementTag>().Set(new GolemAttackStatus(false));
        if ((_random.Next() & 1) == 1) golem.Add<GolemBossSphereSpawnTag>();
        else golem.Set(new GolemBossRockAttack(BossRockAttackQuantity));
    }
}
