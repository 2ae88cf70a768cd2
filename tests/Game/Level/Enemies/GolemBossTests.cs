/*
 * Checks the two special attacks of the golem boss, the ring of spheres and the thrown rocks. The
 * constructor puts the golem into the sphere attack by setting its components directly, so each
 * test starts with that attack pending, and the rock test swaps it for the other. Spheres are
 * counted by a query on the world, throws by the events of the animation.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Tests.Enemies;

public sealed class GolemBossTests : IDisposable
{
    private readonly Arena _arena = new();
    /// <summary>
    /// Spheres already marked for disposal do not count, so a ring is gone as soon as its spheres
    /// are given up.
    /// </summary>
    private readonly Query _spheres = Query.All<AmmoGolemBossSphereTag, Position>().None<DisposeTag>();
    private readonly IEnemy _golem;

    public GolemBossTests()
    {
        _spheres.In(_arena.Game.Scene.World.Entities);
        _golem = _arena.Spawn("enemy.golem.boss", new(-5, 0));
        _arena.Game.Step();
        // Marks an attack as running, takes away the walking and asks for the spheres, in place of
        // waiting for the boss to choose this attack.
        _golem.Entity.Set(new GolemAttackStatus(IsAttackEnd: false)).Remove<GolemBossMovementTag>().Add<ResetPathTag>().Add<GolemBossSphereSpawnTag>();
    }

    [Fact]
    public void The_golem_stands_in_a_ring_of_spheres_which_then_flies_at_the_hero()
    {
        _arena.Game.Run(seconds: 1);
        var place = _golem.Position;
        // Looks at 3, 5, 7 and 9 seconds: all eight spheres must be there each time, and the golem
        // must not have moved.
        for (var seconds = 0; seconds < 8; seconds += 2)
        {
            _arena.Game.Run(seconds: 2);
            Assert.Equal(8, Spheres.Length);
            Assert.All(Spheres, sphere => Assert.InRange(Vector2.Distance(sphere.WorldPosition(), place), 1.4f, 4.2f));
            Assert.Equal(place, _golem.Position);
        }
        Assert.False(_golem.Entity.Read<GolemAttackStatus>().IsAttackEnd);
        _arena.Game.Run(seconds: 8);
        Assert.Empty(Spheres);
        Assert.True(_arena.Hero.Read<Health>().Value < 1_000_000);
        Assert.False(_golem.Entity.Has<SphereContainer>());
    }

    [Fact]
    public void The_golem_raises_its_arms_before_the_spheres_come()
    {
        var animator = _golem.SceneObject.Get<UnitFigure>().Animator;
        _arena.Game.Await(() => animator.State == "Command");
        // The spheres must appear between .4 and .6 seconds after the arms go up.
        _arena.Game.Run(seconds: .4);
        Assert.Empty(Spheres);
        _arena.Game.Run(seconds: .2);
        Assert.Equal(8, Spheres.Length);
    }

    [Fact]
    public void A_rock_attack_is_five_rocks()
    {
        // No step has run since the constructor asked for the spheres, so that attack is withdrawn
        // before it can begin.
        _golem.Entity.Remove<GolemBossSphereSpawnTag>().Set(new GolemBossRockAttack(5));
        var thrown = 0;
        // Each throw is counted by its clip event, so the handler has to be attached before the
        // game runs.
        _golem.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent => thrown += clipEvent == "OnAttackEvent" ? 1 : 0;
        _arena.Game.Run(seconds: 12);
        Assert.Equal(5, thrown);
        Assert.True(_golem.Entity.Read<GolemAttackStatus>().IsAttackEnd);
    }

    [Fact]
    public void The_spheres_go_when_the_golem_dies()
    {
        _arena.Game.Run(seconds: 2);
        _golem.Entity.Append(new Damage(1_000_000, DamageType.Base));
        _arena.Game.Run(seconds: .1);
        Assert.Empty(Spheres);
    }

    public void Dispose() => _arena.Dispose();

    private Entity[] Spheres => _spheres.ToArray();
}
