/*
 * Pins down how damage, resists, heals and death act on the hero's entity within a Fight. A test
 * appends Damage, Resist or heal entries to buffers, runs the systems and reads Health back. The
 * hero starts with 100 health, which the expected numbers count from unless a test writes another
 * value.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Combat;

public class DamageTests
{
    private readonly Fight _fight = new();

    [Theory]
    [InlineData(DamageType.Fire, DamageSource.Traps, 98)]
    [InlineData(DamageType.Fire, DamageSource.Base, 93)]
    [InlineData(DamageType.Frost, DamageSource.Traps, 90)]
    public void A_resist_of_no_special_source_counts_for_all(DamageType type, DamageSource source, float left)
    {
        // Resists add up: fire from traps meets .3 + .5, so 10 * .2 = 2 is lost and 98 left. Other
        // fire meets .3 alone and leaves 93, and frost meets none and leaves 90.
        _fight.Hero.Append(new Resist(.3f, DamageType.Fire, DamageSource.Base), new Resist(.5f, DamageType.Fire, DamageSource.Traps));
        _fight.Hero.Append(new Damage(10, type, source));
        _fight.Run();
        Assert.Equal(left, _fight.Hero.Read<Health>().Value, .001f);
        Assert.True(_fight.Hero.Buffer<Damage>().IsEmpty);
    }

    [Fact]
    public void Who_resists_more_than_everything_is_healed()
    {
        _fight.Hero.Write<Health>().Value = 50;
        // 10 * (1 - 1.5) is -5, and taking that away raises 50 to 55.
        _fight.Hero.Append(new Resist(1.5f, DamageType.Fire, DamageSource.Base)).Append(new Damage(10, DamageType.Fire));
        _fight.Run();
        Assert.Equal(55, _fight.Hero.Read<Health>().Value);
    }

    [Fact]
    public void What_hits_an_invulnerable_hero_is_forgotten()
    {
        _fight.Hero.Remove<CanReceiveDamage>().Append(new Damage(10, DamageType.Base));
        _fight.Run();
        // The tag returns before the second run, so a hit that had been kept would show now.
        _fight.Hero.Add<CanReceiveDamage>();
        _fight.Run();
        Assert.Equal(100, _fight.Hero.Read<Health>().Value);
    }

    [Fact]
    public void A_heal_comes_before_the_hits_of_its_frame()
    {
        _fight.Hero.Write<Health>().Value = 90;
        // Healing first gives 90 + 20, capped at 100, then 75 after the hit; the other order would
        // end at 85.
        _fight.Hero.Append(new HealAbsolut(20)).Append(new Damage(25, DamageType.Base));
        _fight.Run();
        Assert.Equal(75, _fight.Hero.Read<Health>().Value);
    }

    [Fact]
    public void A_heal_for_the_hero_waits_until_he_lives()
    {
        _fight.Hero.Write<Health>().Value = 40;
        _fight.Hero.Add<DeadTag>();
        // The heal sits on an entity of its own, which lasts while the hero is dead and is
        // destroyed once the heal is spent.
        var request = _fight.Entities.Create().Add<HealPlayerTag>().Append(new HealAbsolut(20));
        _fight.Run(3);
        Assert.Equal(40, _fight.Hero.Read<Health>().Value);
        _fight.Hero.Remove<DeadTag>();
        _fight.Run();
        Assert.Equal(60, _fight.Hero.Read<Health>().Value);
        Assert.False(request.Exists);
    }

    [Fact]
    public void Who_has_no_health_left_is_dead_from_the_next_frame_on_with_all_parts()
    {
        var arms = _fight.Make("archetype.player.crossbowman.arms");
        // Death reaches the arms through Linked; the blow itself is given to the hero alone.
        _fight.Hero.Linked.Add(arms);
        _fight.Hero.Append(new Damage(100, DamageType.Base));
        _fight.Run();
        Assert.True(_fight.Hero.Has<DeadTag>() && arms.Has<DeadTag>());
    }
}
