/*
 * Checks how units and shots move: the multiplier on their speed, standing still while attacking,
 * circling, and a thrown rock's flight out and back. The world gets its movement systems in the
 * constructor, and the rock's test adds two more. Walker makes a unit that goes right at speed 1,
 * so after one second its X equals its multiplier. Run turns seconds into steps of a sixtieth.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Movement;

namespace Brevane.Tarnwick.Tests.Movement;

public class MovementTests
{
    private readonly World _world = new(FrameOrder.Level);
    /// <summary>
    /// Runs on across calls of Run, so that systems which compare times see one continuous clock.
    /// </summary>
    private double _now;

    public MovementTests() => _world
        .Add(new SlowdownMovementOnAttackSystem()).Add(new SlowdownMovementOnAttackCooldownSystem()).Add(new MoveSpeedMultiplierUpdateSystem())
        .Add(new MovementViaTranslationSystem()).Add(new RadialDirectionCalculationSystem());

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(-.5f, .2f, .7f)]
    [InlineData(-.5f, -.4f, .2f)]
    [InlineData(4, 5, 8.5f)]
    public void All_changes_of_speed_add_up_within_bounds(float one, float other, float speed)
    {
        // Changes are added to 1 and then held between .2 and 8.5: 1 - .5 + .2 = .7, while 1 - .5
        // - .4 = .1 is raised to .2 and 1 + 4 + 5 = 10 is cut to 8.5.
        var unit = Walker().Append(new MoveSpeedMultiplierModifier("one", one), new MoveSpeedMultiplierModifier("other", other));
        Run(seconds: 1);
        Assert.Equal(speed, unit.Read<Position>().Value.X, .001f);
    }

    [Fact]
    public void A_charging_enemy_moves_while_it_attacks_and_others_stand()
    {
        // Both attack; the spurt tag is the one difference between them.
        var (enemy, charger) = (Walker().Add<AttackTag>(), Walker().Add<AttackTag>().Add<SpurtAttackTag>());
        Run(seconds: 1);
        Assert.Equal(0, enemy.Read<Position>().Value.X);
        Assert.Equal(1, charger.Read<Position>().Value.X, .001f);
    }

    [Fact]
    public void An_attack_slows_down_as_long_as_it_lasts()
    {
        var unit = Walker().Set(new SlowdownOnAttack(-.3f)).Add<AttackTag>();
        Run(seconds: .1);
        Assert.Equal(.7f, unit.Read<MoveSpeedMultiplier>().Boost, .001f);
        unit.Remove<AttackTag>();
        Run(seconds: .1);
        Assert.Equal(1, unit.Read<MoveSpeedMultiplier>().Boost);
        // The slowdown takes its own modifier back, or the unit would stay slow after the attack.
        Assert.Empty(unit.Buffer<MoveSpeedMultiplierModifier>());
    }

    [Fact]
    public void A_shot_circles_around_its_centre()
    {
        var shot = Walker().Set(new Position(new(2.5f, 0))).Set(new MoveSpeed(6))
            .Set(new RadialMovementParameters(default, PrevAngel: 0, Step: 15, Radius: 2.5f));
        var seen = new HashSet<(int, int)>();
        // Three seconds at speed 6 make 18 units, more than the circle's length of about 15.7, so
        // the shot gets all the way round.
        for (var step = 0; step < 180; step++)
        {
            Run(seconds: 1 / 60.0);
            var place = shot.Read<Position>().Value;
            Assert.InRange(place.Length(), 2.2f, 2.7f);
            seen.Add((Math.Sign(place.X), Math.Sign(place.Y)));
        }
        // One pair of signs for each quarter of the circle. A place exactly on an axis would add a
        // further pair.
        Assert.Equal(4, seen.Count);
    }

    [Fact]
    public void A_thrown_rock_lies_where_it_came_down_hurts_nobody_there_and_flies_back_to_its_thrower()
    {
        _world.Add(new AmmoStopSystem()).Add(new MoveToTargetDirectionSystem());
        var thrower = _world.Entities.Create().Set(new Position(new(0, 1)));
        // At speed 10 the rock needs half a second to its stop at X = 5, so it already lies there
        // when the first second is over.
        var rock = Walker().Set(new MoveSpeed(10)).Add<AmmoCanStopTag>().Add<AmmoGolemBossRockTag>().Add<AmmoStopState>()
            .Set(new AmmoStopPosition(new(5, 0))).Set(new AmmoParentEntity(thrower)).Append(new Damage(1, DamageType.Base));
        Run(seconds: 1);
        Assert.Equal(5, rock.Read<Position>().Value.X, .2f);
        Assert.Empty(rock.Buffer<Damage>());
        // 4.9 seconds in, it still lies there. By 5.3 it is on its way back, and by 5.7 it has
        // reached the thrower and is marked for disposal.
        Run(seconds: 3.9);
        Assert.Equal(5, rock.Read<Position>().Value.X, .2f);
        Run(seconds: .4);
        Assert.InRange(rock.Read<Position>().Value.X, 1, 4);
        Run(seconds: .4);
        Assert.True(rock.Has<DisposeTag>());
        Assert.InRange(Vector2.Distance(rock.Read<Position>().Value, thrower.Read<Position>().Value), 0, .4f);
    }

    /// <summary>
    /// The multiplier starts at 1 with bounds of .2 and 8.5. The empty modifier buffer has to exist
    /// for tests to append to.
    /// </summary>
    private Entity Walker() => _world.Entities.Create().Add<Position>().Set(new MoveDirection(Vector2.UnitX)).Set(new MoveSpeed(1))
        .Set(new MoveSpeedMultiplier(1, .2f, 8.5f)).Add<MoveSpeedMultiplierModifier>();

    private void Run(double seconds)
    {
        // Rounded, because a product such as seconds * 60 may fall just below a whole number and
        // the cast would then drop a step.
        for (var steps = (int)Math.Round(seconds * 60); steps > 0; steps--) _world.Update(new(_now += 1 / 60.0, 1 / 60f));
    }
}
