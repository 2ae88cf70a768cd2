/*
 * Runs a real game in an arena, sets one or two enemies near the hero and checks what their extra
 * skills, blows and ailments leave behind in the scene, the sounds and the entities' components.
 * xUnit builds a new instance for each test case, so every case has its own arena, which Dispose
 * closes. Tests spawn first, then let game time pass, and read the state afterwards. What may show
 * for a moment is polled through Comes rather than read once at the end.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>What enemies do beside their plain blows.</summary>
public sealed class EnemySkillTests : IDisposable
{
    private readonly Arena _arena = new();

    [Fact]
    public void A_healer_heals_the_others_while_it_fights()
    {
        var rat = _arena.Spawn("enemy.rat", new(-4, 3));
        _arena.Spawn("enemy.cultist.healer", new(-4, 0));
        _arena.Game.Run(seconds: 1);
        // Wounded down to 1, the rat has something to be healed of, and any value above 1 after
        // ten seconds proves that a heal arrived.
        rat.Entity.Write<Health>().Value = 1;
        _arena.Game.Run(seconds: 10);
        Assert.True(rat.Entity.Read<Health>().Value > 1);
    }

    [Theory]
    [InlineData("enemy.knight", "FireAmmo")]   // after its charge
    [InlineData("enemy.slime.red", "effect.acid.trail.vfx")]
    [InlineData("enemy.slime.small.red", "FireTrap")]
    public void What_an_enemy_does_can_be_seen(string kind, string sight)
    {
        _arena.Spawn(kind, new(-4, 0));
        // Names are compared by their ending, so whatever stands before it in an object's name
        // does not matter.
        Assert.True(Comes(() => _arena.Game.Scene.Root.FindAllBelow<SceneComponent>().Any(child => child.SceneObject.Name.EndsWith(sight, StringComparison.Ordinal)), seconds: 10));
    }

    [Theory]
    [InlineData("enemy.skeleton", "enemy.sweep")]
    [InlineData("enemy.golem.red", "sphere.blast")]
    public void A_blow_around_an_enemy_or_its_shot_shows_how_far_it_reaches(string kind, string blow)
    {
        _arena.Spawn(kind, new(-4, 0));
        Assert.True(Comes(() => _arena.Game.Scene.Get<Bursts>().IsSeen(blow), seconds: 10));
    }

    [Theory]
    [InlineData("enemy.cultist", "BombBlast")]
    [InlineData("enemy.skeleton", "SwordHit")]
    public void A_blow_that_lands_is_heard(string kind, string sound)
    {
        _arena.Spawn(kind, new(-4, 0));
        _arena.Game.Run(seconds: 6);
        Assert.Contains(sound, _arena.Sounds);
    }

    [Fact]
    public void A_slime_hurts_and_slows_who_stands_beside_it_and_lets_him_go()
    {
        var slime = _arena.Spawn("enemy.slime", new(.4f, 0));
        _arena.Game.Step();
        // Held in place and unable to attack, the slime can hurt the hero by its nearness but not
        // by a plain blow.
        slime.Entity.Add<MovementBlockTag>().Remove<CanAttackTag>();
        _arena.Game.Run(seconds: .4);
        // The hero starts with 1,000,000, so exactly 2 points may be gone by now.
        Assert.Equal(999_998, _arena.Hero.Read<Health>().Value);   // a tenth of the hero's own damage
        Assert.Equal(.7f, _arena.Hero.Read<MoveSpeedMultiplier>().Boost, .001f);
        // Moved from .4 to 5 units away, the slime must cost no more health, and the slowing must
        // wear off within the two seconds.
        slime.Entity.Set(new Position(new(5, 0)));
        _arena.Game.Run(seconds: 2);
        Assert.Equal(999_998, _arena.Hero.Read<Health>().Value);
        Assert.Equal(1, _arena.Hero.Read<MoveSpeedMultiplier>().Boost);
        Assert.Empty(_arena.Faults);
    }

    [Theory]
    [InlineData("enemy.rat", true)]
    [InlineData("enemy.golem.boss", false)]
    public void Stars_are_seen_only_over_who_is_stunned(string kind, bool isStunned)
    {
        var enemy = _arena.Spawn(kind, new(-4, 0));
        _arena.Game.Run(seconds: 2.2);   // a boss has to be let go first
        _arena.Get<ISkillCastSystem>().CastSkill("skill.stun", enemy.Entity);
        _arena.Game.Run(seconds: .2);
        // Tag and particles are checked together: the rat must have both, the boss neither.
        Assert.Equal(isStunned, enemy.Entity.Has<MovementBlockTag>());
        Assert.Equal(isStunned, enemy.SceneObject.FindBelow<ParticleRenderer>() is not null);
    }

    [Theory]
    [InlineData("enemy.rat")]
    [InlineData("enemy.skeleton")]
    [InlineData("enemy.slimesmall")]
    [InlineData("enemy.imp")]
    [InlineData("enemy.cultist.mage")]
    [InlineData("enemy.cultist")]
    [InlineData("enemy.cultist.assassin")]
    [InlineData("enemy.dog")]
    [InlineData("enemy.golem")]
    public void A_stunned_enemy_does_not_land_the_blow_that_it_has_announced_but_the_next_one(string kind)
    {
        var enemy = _arena.Spawn(kind, new(-1.5f, 0));
        var animator = enemy.SceneObject.Get<UnitFigure>().Animator;
        Assert.True(Comes(() => animator.State is "Attack" or "Attack2", seconds: 10));
        _arena.Game.Run(seconds: .1);
        // Read after the blow is announced, so that nothing lost earlier is blamed on the stunned
        // enemy.
        var health = _arena.Hero.Read<Health>().Value;
        _arena.Get<ISkillCastSystem>().CastSkill("skill.stun", enemy.Entity);
        _arena.Game.Run(seconds: 1);
        Assert.Equal(health, _arena.Hero.Read<Health>().Value);
        // The same mark must now be undercut, which shows that the stun ends and the enemy fights
        // on.
        Assert.True(Comes(() => _arena.Hero.Read<Health>().Value < health, seconds: 10));
    }

    [Theory]
    [InlineData("enemy.slime.boss.red")]
    [InlineData("enemy.dog.miniboss")]
    [InlineData("enemy.golem.miniboss")]
    public void No_arrow_pushes_a_boss_away_from_its_blow(string kind)
    {
        var boss = _arena.Spawn(kind, new(-1.5f, 0));
        var health = _arena.Hero.Read<Health>().Value;
        for (var shots = 0; shots < 30; shots++)
        {
            // The shot is built by hand as an entity aimed at the boss. It flies to the left, away
            // from the hero, so its kickback would drive the boss out of reach.
            _arena.Game.Scene.World.Entities.Create().Set(new Ammo()).Set(new KickBackOnAttackParameters(.5f)).Set(new MoveDirection(-Vector2.UnitX))
                .Set(new NearestTarget { Value = boss.Entity });
            // Thirty shots at .4 seconds make 12 seconds of steady pushing, in which the boss must
            // still land a blow.
            _arena.Game.Run(seconds: .4);
        }
        Assert.True(_arena.Hero.Read<Health>().Value < health);
    }

    public void Dispose() => _arena.Dispose();

    /// <summary>
    /// Runs the game in steps of a tenth of a second and asks after each one, stopping at the first
    /// success. The condition is not asked before the first step, and what appears and vanishes
    /// between two looks is missed.
    /// </summary>
    private bool Comes(Func<bool> sight, double seconds)
    {
        for (var time = 0d; time < seconds; time += .1)
        {
            _arena.Game.Run(.1);
            if (sight()) return true;
        }
        return false;
    }
}
