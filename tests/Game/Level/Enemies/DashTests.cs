using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies.Minds;

namespace Brevane.Tarnwick.Tests.Enemies;

public class DashTests
{
    private readonly World _world = new(FrameOrder.Level);
    private double _now;

    public DashTests() => _world.Add(new DashAttackSystem());

    /// <summary>The target stands on the dash's way, off it, or runs into the enemy when the dash is over.</summary>
    [Theory]
    [InlineData(2, 2, 10)]
    [InlineData(8, 8, 0)]
    [InlineData(8, 4, 0)]
    public void A_dash_hurts_once_and_only_while_it_lasts(float during, float after, float damage)
    {
        var target = _world.Entities.Create().Add<Damage>();
        var enemy = _world.Entities.Create().Add<EnemyTag>().Add<AttackGlobalStateTag>().Add<DashAttackTag>().Add<Position>()
            .Set(new DashAttackParameters(DashDistance: 4, DashRadius: 1) { AttackTargetPosition = new(4, 0), DashDamage = 10 });
        Run(enemy, target, during);
        Assert.Equal(4, enemy.WorldPosition().X, .001f);
        Run(enemy, target, after);
        var hurt = 0f;
        foreach (var hit in target.Buffer<Damage>()) hurt += hit.Value;
        Assert.Equal(damage, hurt);
    }

    private void Run(Entity enemy, Entity target, float place)
    {
        enemy.Set(new NearestTarget { Value = target, CurrentPosition = new Vector2(place, 0) });
        for (var steps = 0; steps < 24; steps++) _world.Update(new(_now += 1 / 60.0, 1 / 60f));
    }
}
