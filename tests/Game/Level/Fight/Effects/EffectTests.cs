/*
 * Runs single effect entities against units in a Fight and checks their ticks, their end and what
 * they leave behind. Cast builds an effect aimed at the hero, and tests overwrite its first target
 * when another unit is meant. Stun and heal act after Trigger has made a second entity pointing at
 * them, while poison and frost need none.
 */
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Effects;

public class EffectTests
{
    private readonly Fight _fight = new();

    [Fact]
    public void Poison_hurts_at_its_ticks_and_then_ends()
    {
        // Three ticks of 5, one second apart, with the first at once: two have fallen after 70
        // frames (90 left) and the third by frame 270 (85 left).
        var poison = Cast("archetype.effects.damage").Set(new EffectCooldown(1)).Set(new EffectTickDuration(3))
            .Append(new Damage(5, DamageType.Acid));
        _fight.Run(70);
        Assert.Equal(90, _fight.Hero.Read<Health>().Value);
        _fight.Run(200);
        Assert.Equal(85, _fight.Hero.Read<Health>().Value);
        Assert.False(poison.Exists);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, 1)]
    public void A_stun_frees_only_whom_it_has_stunned(float chance, int blocksAtFirst)
    {
        // This block is the hero's own and has to outlive the stun, which may take back just the
        // two it adds.
        _fight.Hero.Append(new InteractionBlocker(InteractionBlockType.AttackBlock));
        var stun = Cast("archetype.effects.stun").Set(new EffectActionChance(chance)).Set(new EffectTimeDuration(.5f));
        Trigger(stun);
        _fight.Run(3);
        // The parameter picks a case and is not the expected count: 1 stands for the failed stun,
        // with one block, and 0 for the stun that worked, with three.
        Assert.Equal(blocksAtFirst == 1 ? 1 : 3, _fight.Hero.Buffer<InteractionBlocker>().Count);
        _fight.Run(40);
        Assert.Equal(InteractionBlockType.AttackBlock, Assert.Single(_fight.Hero.Buffer<InteractionBlocker>()).BlockType);
        Assert.False(stun.Exists);
    }

    [Fact]
    public void An_effect_for_life_ends_with_its_caster()
    {
        var rat = _fight.Make("archetype.enemy.rat", "enemy.rat").Set(new InstanceId(7));
        // The 7 matches the InstanceId given to the rat.
        var effect = Cast("archetype.effects.damage").Set(new EffectCaster(rat, default, 7)).Set(new EffectCasterDieDuration(1));
        _fight.Run(5);
        Assert.True(effect.Exists);
        rat.Write<Health>().Value = 0;
        _fight.Run(5);
        Assert.False(effect.Exists);
    }

    [Fact]
    public void Frost_slows_its_target_down_until_it_ends()
    {
        var rat = _fight.Make("archetype.enemy.rat", "enemy.rat");
        var frost = Cast("archetype.effects.frostbite").Set(new EffectData("effect.frostbite")).Set(new EffectSpeedModifier(-.9f))
            .Add<EffectSpeedModifierAppliedTag>();
        frost.Buffer<EffectTarget>()[0] = new(rat);
        _fight.Run();
        Assert.Equal(-.9f, Assert.Single(rat.Buffer<MoveSpeedMultiplierModifier>()).BoostPercentage);
        frost.Add<EffectDestroyTag>();
        _fight.Run(2);
        Assert.Empty(rat.Buffer<MoveSpeedMultiplierModifier>());
    }

    [Fact]
    public void A_healer_heals_an_ally_who_is_hurt()
    {
        var (well, hurt) = (_fight.Make("archetype.enemy.rat", "enemy.rat"), _fight.Make("archetype.enemy.rat", "enemy.rat"));
        hurt.Write<Health>().Value = 5;
        var heal = Cast("archetype.effects.heal.allies").Append(new HealPercentage(.5f));
        // The effect is aimed at the healthy rat, yet the hurt one is healed, by half of its full
        // 20: 5 + 10 = 15.
        heal.Buffer<EffectTarget>()[0] = new(well);
        Trigger(heal);
        _fight.Run(3);
        Assert.Equal(15, hurt.Read<Health>().Value);
    }

    /// <summary>
    /// A chance of 1 makes the outcome certain; a test that wants another sets it again afterwards.
    /// </summary>
    private Entity Cast(string archetype) => _fight.Make(archetype).Set(new EffectActionChance(1)).Append(new EffectTarget(_fight.Hero));

    private void Trigger(Entity effect) =>
        _fight.Make("archetype.effects.trigger.instant").Set(new InstantTriggerEffect(effect));
}
