/*
 * Checks the arithmetic behind a unit's values and its hits: how modifiers add up, which columns
 * of an equipment row become modifiers, and how the damage of an attack is divided among shots and
 * extended by the shooter's bonuses. Each test uses the class concerned directly, without a
 * running game.
 */
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Tests.Characteristics;

public class CharacteristicsTests
{
    [Fact]
    public void Shares_count_from_the_base_alone()
    {
        var characteristics = new UnitCharacteristicManager();
        characteristics.SetBaseValue(CharacteristicsType.Health, 10);
        foreach (var value in new[] { 2, 3 }) Add(value, CharacteristicModifierType.AddToBase);
        foreach (var value in new[] { .1f, .2f }) Add(value, CharacteristicModifierType.ProductOfBase);
        // 10 + 2 + 3 = 15, and the shares add 10 × (.1 + .2) = 3. Counted from 15, they would give
        // 19.5.
        Assert.Equal(18, characteristics.GetStatRx(CharacteristicsType.Health).CurrentValue, .001f);
        // This modifier has the same values as one added above but is another object, and removing
        // it leaves the sum at 18.
        characteristics.RemoveModifier(new CharacteristicModifier(2, CharacteristicsType.Health, CharacteristicModifierType.AddToBase));
        Assert.Equal(18, characteristics.GetStatRx(CharacteristicsType.Health).CurrentValue, .001f);

        void Add(float value, CharacteristicModifierType type) =>
            characteristics.AddAModifier(new CharacteristicModifier(value, CharacteristicsType.Health, type));
    }

    [Fact]
    public void Equipment_adds_what_its_row_says()
    {
        // Only Health is above zero here: the negative Armor gives no modifier, and neither do the
        // columns left unset.
        var modifier = Assert.Single(new GachaItemCharacteristicsProvider().GetCharacteristics(new EquipmentBalanceModel { Health = 25, Armor = -1 }));
        Assert.Equal((CharacteristicsType.Health, 25), (modifier.CharacteristicsType, modifier.Value));
    }

    [Fact]
    public void A_shot_shares_the_damage_of_its_shooter_and_adds_to_it()
    {
        var entities = new World().Entities;
        var hero = entities.Create().Append(new TotalDamageModifier("", DamageType.Fire, .2f));
        var hits = entities.Create().Add<Damage>().Buffer<Damage>();
        DamageConverter.SetupBaseAttackDamage(
            hits, hero, [new(CharacteristicsType.BaseDamage, 30), new(CharacteristicsType.FrostDamage, 0)], 3, isCrit: true, critMultiplier: 2);
        // The base hit is 30 × 2 for the critical hit, divided by 3, which is 20. The shooter's
        // fire bonus adds .2 of that, 4, as a hit of its own that is not marked critical. Frost
        // damage of 0 adds no hit.
        Assert.Equal([new(20, DamageType.Base, DamageSource.Base, hero, true), new(4, DamageType.Fire, DamageSource.Base, hero)], hits);
    }
}
