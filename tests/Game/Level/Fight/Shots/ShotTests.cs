/*
 * Checks when shots hit, how strong they are and when they end. Rules on entities are tested in a
 * Fight with Bite and Arrow, which build ready-made shots. Bodies, animation and pausing need the
 * full Arena with spawned enemies. Whether a shot still exists afterwards often serves as the sign
 * that it hit or missed.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Shots;

public class ShotTests
{
    private readonly Fight _fight = new();

    [Theory]
    [InlineData(1, 93)]
    [InlineData(1.01f, 100)]
    public void A_bite_hurts_whoever_is_near_enough_once(float distance, float left)
    {
        // The reach is 1 and includes its edge. A bite that hits is used up, so the second frame
        // cannot hurt again: 100 - 7 = 93.
        var bite = Bite().Set(new Position(new(distance, 0)));
        _fight.Run(2);
        Assert.Equal(left, _fight.Hero.Read<Health>().Value);
        Assert.Equal(left == 100, bite.Exists);
    }

    [Theory]
    [InlineData("enemy.cultist.ammo.bullets", DamageSource.Base)]
    [InlineData("enemy.knight.cast.area.ammo.bullets", DamageSource.Comets)]
    public void What_comes_down_from_above_is_as_strong_as_its_caller(string row, DamageSource source)
    {
        var caller = new UnitCharacteristicManager();
        caller.ReInitializeBaseStats([new(CharacteristicsType.BaseDamage, 33)]);
        // The blow gets its strength from the attached characteristics of its caller, and the kind
        // of source from its row. It lies at (9, 9), away from the hero, so the Damage is still in
        // the buffer to be read.
        var blow = _fight.Make("archetype.ammo.fireCast.bullets", row).Attach(caller).Set(new Position(new(9, 9)));
        _fight.Run();
        var hit = Assert.Single(blow.Buffer<Damage>());
        Assert.Equal((33, source), (hit.Value, hit.DamageSource));
    }

    [Fact]
    public void Nothing_hits_an_invulnerable_hero()
    {
        var bite = Bite();
        _fight.Hero.Remove<CanReceiveDamage>();
        _fight.Run(2);
        // The bite is not spent on a hero who cannot be hurt.
        Assert.True(bite.Exists);
    }

    [Theory]
    [InlineData("enemy.golem.boss", .8f, .9f, true)]
    [InlineData("enemy.slime.boss.red", .8f, .9f, true)]
    [InlineData("enemy.rat", .8f, .9f, false)]
    [InlineData("enemy.rat", 0, -.3f, true)]   // where the lower one of two arrows flies
    public void A_shot_hits_whose_body_it_is_seen_to_touch(string kind, float x, float y, bool isHit)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(4, 0));
        // The point is an offset from the enemy's position: (.8, .9) lies within the body of a
        // boss but outside that of a rat.
        Assert.Equal(isHit, enemy.SceneObject.Get<CharacterColliderService>().IsCollision(enemy.Position + new Vector2(x, y)));
    }

    [Fact]
    public void The_heros_shots_end_beyond_his_reach()
    {
        _fight.Hero.Set(new AttackDistance(10));
        // With a reach of 10, a shot at 11.5 lives on and one at 11.6 is removed, so the limit
        // lies about 1.5 beyond the reach.
        var (near, far) = (Arrow(new(11.5f, 0)), Arrow(new(11.6f, 0)));
        _fight.Run();
        Assert.Equal((true, false), (near.Exists, far.Exists));
    }

    [Fact]
    public void A_ricochet_goes_on_to_the_nearest_other_target_with_half_the_damage()
    {
        // The arrow starts on the rat at 0 and flies left. After the hit it must turn right, where
        // the others stand at 3 and 2, with 10 * .5 = 5 damage.
        var rats = new[] { 0f, 3, 2 }.Select(x => _fight.Make("archetype.enemy.rat", "enemy.rat").Set(new Position(new(x, 0)))).ToArray();
        var arrow = Arrow(default).Set(new AmmoRicochetParameters(.5f, 10, 3)).Set(new AmmoDamageParameters(false))
            .Remove<AmmoBlankDestroyTag>().Set(new NearestTarget { Value = rats[0] }).Set(new MoveDirection(-Vector2.UnitX));
        _fight.Run();
        Assert.Equal(Vector2.UnitX, arrow.Read<MoveDirection>().Value);
        Assert.Equal(rats[0], arrow.Read<PrevTarget>().Value);
        Assert.Equal(5, Assert.Single(arrow.Buffer<Damage>()).Value);
        foreach (var rat in rats.Skip(1)) rat.Destroy();
        // The arrow is aimed at the first rat again, now with no other left to go on to, so it
        // ends instead of bouncing.
        arrow.Set(new NearestTarget { Value = rats[0] });
        _fight.Run();
        Assert.False(arrow.Exists);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_skeletons_blow_hurts_once_even_if_the_game_is_paused_meanwhile(bool isPaused)
    {
        using var arena = new Arena();
        var skeleton = arena.Spawn("enemy.skeleton", new(1, 0));
        var blows = new List<(float Time, float Damage)>();
        for (var frame = 0; frame < 60 * 10; frame++)
        {
            // Read before the pause, so harm done during the paused frames would count too.
            var before = arena.Hero.Read<Health>().Value;
            if (isPaused) Pause(arena);
            arena.Game.Step();
            if (arena.Hero.Read<Health>().Value < before) blows.Add((frame / 60f, before - arena.Hero.Read<Health>().Value));
        }
        Assert.Empty(arena.Faults);
        Assert.NotEmpty(blows);
        // The hero's health is near a million, where neighbouring float values lie 1/16 apart, so
        // the loss can be slightly off and needs the tolerance.
        Assert.All(blows, blow => Assert.Equal(skeleton.BaseDamage, blow.Damage, .1f));
        // One swing that hurt twice would leave two blows closer together than .3 seconds.
        Assert.All(blows.Zip(blows.Skip(1)), pair => Assert.True(pair.Second.Time - pair.First.Time > .3f));
    }

    /// <summary>Here it stops a quarter of a step higher than the hero.</summary>
    [Fact]
    public void A_skeletons_blow_meets_who_stands_still()
    {
        using var arena = new Arena();
        arena.PutHero(new(.25f));
        arena.Spawn("enemy.skeleton", new(-4.45f, .65f));
        arena.Game.Run(seconds: 4);
        // The hero starts with a million health, so any loss at all means that the blow has met
        // him.
        Assert.True(arena.Hero.Read<Health>().Value < 1_000_000);
    }

    private static void Pause(Arena arena)
    {
        arena.Get<IPauseService>().PauseGame();
        // The game is stepped while paused, which gives animation and attack a chance to drift
        // apart.
        for (var frame = 0; frame < 3; frame++) arena.Game.Step();
        arena.Get<IPauseService>().ResumeGame();
    }

    /// <summary>
    /// No position is set here, and a bite left as it is lies within reach of the hero.
    /// </summary>
    private Entity Bite() => _fight.Make("archetype.ammo.invisible", "enemy.rat.ammo").Append(new Damage(7, DamageType.Base));

    /// <summary>
    /// The hero is the parent, so his AttackDistance limits the flight.
    /// </summary>
    private Entity Arrow(Vector2 place) => _fight.Make("archetype.ammo.arrow", "player.crossbowman.ammo")
        .Set(new Position(place)).Set(new AmmoParentEntity(_fight.Hero)).Set(new AmmoSpawnPosition()).Append(new Damage(10, DamageType.Base));
}
