/*
 * Checks lasting gains to health, attack speed and damage, the scaling of enemies and the limit on
 * harm in a lesson. Give applies the setup actions of a data row to the hero, and the next run of
 * the Fight turns them into changed values. Some of the systems have to be enabled through
 * SwitchOn first. Growth supplies fixed numbers for the enemy scaling.
 */
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Combat;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Effects.Modifiers;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Tests.Effects;

public class ModifierTests
{
    private readonly Fight _fight = new(new Growth());

    [Fact]
    public void A_gain_in_health_heals_once_and_can_be_taken_back()
    {
        SwitchOn<HealthModifierSystem>();
        _fight.Hero.Write<Health>().Value = 40;
        Give("ability.max.health.increase.lvl2");
        _fight.Run(3);
        // The maximum grows by 35% to 135, and the heal is 35% of that new maximum: 40 + 47.25 =
        // 87.25. Three frames ran, so a heal repeated in each would show.
        Assert.Equal((135, 87.25f), (_fight.Hero.Read<Health>().Max, _fight.Hero.Read<Health>().Value));
        _fight.Hero.Set(new RemoveHealthModifier("ability.max.health.increase.lvl2"));
        _fight.Run();
        Assert.Equal(100, _fight.Hero.Read<Health>().Max, .001f);
        // The gain is already gone, so this request finds nothing to take back and must still be
        // used up.
        _fight.Hero.Set(new RemoveHealthModifier("ability.max.health.increase.lvl2"));
        _fight.Run();
        Assert.False(_fight.Hero.Has<RemoveHealthModifier>());   // or it would wait for ever
    }

    [Fact]
    public void Gains_in_attack_speed_count_from_the_base()
    {
        _fight.Hero.Set(new AttackSpeedMultiplier(1));
        Give("ability.attack.speed.increase.lvl1");
        // A run between the two gains makes the second one meet a multiplier that the first has
        // already changed.
        _fight.Run();
        Give("ability.attack.speed.increase.lvl2");
        _fight.Run();
        Assert.Equal(1.6f, _fight.Hero.Read<AttackSpeedMultiplier>().Value, .001f);
        Give("ability.AttackSpeedModifier.reset");
        _fight.Run();
        Assert.Equal(1, _fight.Hero.Read<AttackSpeedMultiplier>().Value);
    }

    [Fact]
    public void A_gain_in_damage_counts_once_and_can_be_taken_back()
    {
        SwitchOn<DamageModifierSystem>();
        Give("ability.damage.increase.lvl1");
        Give("ability.damage.increase.lvl2");
        _fight.Run(3);
        // Gains stay separate entries and are not summed, which lets one be removed by its row
        // while the other remains. More than two entries after three frames would mean a gain was
        // added again.
        Assert.Equal([.35f, .45f], Gains());
        _fight.Hero.Set(new RemoveDamageModifier("ability.damage.increase.lvl1"));
        _fight.Run();
        Assert.Equal([.45f], Gains());
        Give("ability.DamageModifier.reset");
        _fight.Run(2);
        Assert.Empty(Gains());

        float[] Gains()
        {
            var gains = new List<float>();
            foreach (var gain in _fight.Hero.Buffer<TotalDamageModifier>()) gains.Add(gain.Percent);
            return [.. gains];
        }
    }

    [Fact]
    public void An_enemy_grows_once()
    {
        SwitchOn<EnemyHealthScaleSystem>();
        var rat = _fight.Make("archetype.enemy.rat", "enemy.rat");
        _fight.Run(2);
        // A rat has 20 health, and 20 * 2.15 + 0 = 43; a second growth in the second frame would
        // give 92.45.
        Assert.Equal((43, 43), (rat.Read<Health>().Max, rat.Read<Health>().Value));
    }

    [Fact]
    public void In_a_lesson_a_hero_with_little_health_loses_no_more()
    {
        SwitchOn<TutorialDamageSystem>();
        // The first blow takes 100 down to 19 in full. The second, equally strong, would kill but
        // takes nothing, so both passes expect 19.
        foreach (var left in new[] { 19, 19 })
        {
            _fight.Hero.Append(new Damage(81, DamageType.Base));
            _fight.Run(2);
            Assert.Equal(left, _fight.Hero.Read<Health>().Value);
        }
    }

    /// <summary>
    /// Single throws if the Fight's world holds no such system or more than one.
    /// </summary>
    private void SwitchOn<T>() where T : EntitySystem => _fight.World.Systems.OfType<T>().Single().Enabled = true;

    private sealed class Growth : IEnemyHealthScaleProvider
    {
        public float Multiplier => 2.15f;

        public float Additional => 0;
    }

    private void Give(string row)
    {
        // The actions change the hero at once, but the systems answer in the next run. A null
        // result for the row would throw here.
        foreach (var action in new SetupActionsProvider().TryGetSetupActions(row)!) action(_fight.Hero);
    }
}
