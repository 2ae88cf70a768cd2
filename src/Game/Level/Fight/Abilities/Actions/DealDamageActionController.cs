/*
 * Writes a hit into the target's entity as a Damage entry. Do checks whether the target can be
 * hurt and takes the strength from Amount, which multiplies the model's value by the hero's stat
 * and, for stack damage, by Stacks. The caster is only noted as the source.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Hits the target. How hard, follows from the hero's characteristics, whoever casts.</summary>
internal sealed class DealDamageActionController(
    ICharactersContainer characters, IAllHeroesCharacteristicsProvider characteristics, EffectsStackProvider stacks)
    : BaseEffectLogicActionController<DealDamageActionModel>
{
    protected override void Do()
    {
        // Amount comes last, so nothing is reckoned for a target that cannot be hurt.
        if (!Target.Entity.Has<CanReceiveDamage>() || !Target.Entity.Has<Damage>() || Amount is not { } amount) return;
        Target.Entity.Append(new Damage(amount, LogicModel.DamageType, DamageSource.Base, CastContext.Source.Entity));
    }

    /// <summary>
    /// A StackDamage value of .15 with base damage 20 and two stacks gives .15 * 20 * 2 = 6; an
    /// unknown value type gives null, and so no hit.
    /// </summary>
    private float? Amount => LogicModel.ValueType switch
    {
        DamageValueType.Absolut => LogicModel.Value,
        DamageValueType.AttackPercent => LogicModel.Value * StatOfHero(
            LogicModel.DamageType == DamageType.Special ? CharacteristicsType.SpecialDamage : CharacteristicsType.BaseDamage),
        DamageValueType.StackDamage => LogicModel.Value * StatOfHero(CharacteristicsType.BaseDamage) * Stacks,
        _ => null,
    };

    /// <summary>
    /// The ids must be those that AbilityModelProvider counts.
    /// </summary>
    private int Stacks => LogicModel.DamageType switch
    {
        DamageType.Acid => stacks.GetEffectStackCount(Target.Id, "effect.poisoning"),
        DamageType.Fire => stacks.GetEffectStackCount(Target.Id, "effect.burning"),
        _ => 0,
    };

    private float StatOfHero(CharacteristicsType stat) =>
        characters.HeroRx.CurrentValue is { } hero && characteristics.GetHeroCharacteristics(hero.DbId) is { } stats
            ? stats.GetStatRx(stat).CurrentValue
            : 0;
}
