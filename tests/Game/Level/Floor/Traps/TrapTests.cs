/*
 * Checks when traps hurt, how much, and what stops them. Two tests put bare entities into a Fight,
 * where health and positions are plain components; the spikes that move in and out need a real
 * scene and so run in an Arena.
 */
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Traps;

public class TrapTests
{
    private readonly Fight _fight = new();

    [Fact]
    public void Spikes_take_half_from_the_hero_and_a_tenth_from_an_enemy()
    {
        var rat = _fight.Make("archetype.enemy.rat", "enemy.rat");
        var spikes = Spikes(_fight.Hero);
        Spikes(rat);
        _fight.Run(2);
        // The same .5 takes 50 of the hero's 100, but only 2 of the rat's 20.
        Assert.Equal((50, 18), (_fight.Hero.Read<Health>().Value, rat.Read<Health>().Value));
        // The hero is made the target again straight after the first blow. His health stays at 50
        // because the spikes' cooldown still runs.
        spikes.Write<TrapTarget>() = new(_fight.Hero);
        _fight.Run(2);
        Assert.Equal(50, _fight.Hero.Read<Health>().Value);

        Entity Spikes(Entity victim) => _fight.Make("archetype.trap.spikes").Set(new DamageMaxHealth(.5f))
            .Set(new AttackCooldown(2)).Set(new TrapTarget(victim));
    }

    [Fact]
    public void Spikes_come_out_again_and_again_until_iron_boots_break_them()
    {
        using var arena = new Arena();
        arena.Game.Scene.Root.CreateAt(arena.Hero.Read<Position>().Value, "Prefabs/Environment/Traps/AnimatedTraps/SpikesTrap");
        arena.Game.Run(seconds: 2.5);
        Assert.Equal(1_000_000, arena.Hero.Read<Health>().Value);   // nobody has entered the room
        // Until this command arrives the trap is asleep, though the hero has been standing on it
        // for 2.5 seconds.
        arena.Game.Scene.World.Entities.Create().Set(new ActivateByRoomId(Arena.Room));
        arena.Game.Run(seconds: .9);
        // One blow takes a twentieth of the million, 50,000.
        Assert.Equal(950_000, arena.Hero.Read<Health>().Value);
        arena.Game.Run(seconds: 2);   // they hurt once more, and go back
        Assert.Equal(900_000, arena.Hero.Read<Health>().Value);
        arena.Hero.Add<TrapBreakerTag>();
        arena.Game.Run(seconds: 10);
        Assert.Equal(900_000, arena.Hero.Read<Health>().Value);
        // Counts over the whole test: one sound for each blow, none before the room woke and none
        // in the ten seconds with the boots.
        Assert.Equal(2, arena.Sounds.Count(sound => sound == "SpikesOut"));
        Assert.Empty(arena.Faults);
    }

    [Fact]
    public void A_bomb_goes_off_after_its_delay_and_hurts_all_around_it()
    {
        var rat = _fight.Make("archetype.enemy.rat", "enemy.rat").Add<Damage>().Set(new Position(new(2.9f, 0)));
        var bomb = _fight.Make("archetype.level.item.cultist.bomb", "level.item.cultist.bomb");
        // Nothing has happened after 170 and all of it after 180, so the delay ends between the
        // two. The bomb is used up by its own blast.
        _fight.Run(170);
        Assert.Equal(100, _fight.Hero.Read<Health>().Value);
        _fight.Run(10);
        Assert.Equal(50, _fight.Hero.Read<Health>().Value);
        Assert.False(rat.Exists || bomb.Exists);
    }
}
