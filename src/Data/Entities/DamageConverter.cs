using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>Loads shots with the damage that their shooter is good for.</summary>
public static class DamageConverter
{
    /// <param name="ammo">What it holds already tells the source of the damage.</param>
    /// <param name="divider">Into how many shots the attack is split.</param>
    public static void SetupBaseAttackDamage(
        Buffer<Damage> ammo, Entity caster, ReadOnlySpan<CharacteristicDto> damages, int divider, bool isCrit, float critMultiplier)
    {
        var (total, source) = (0f, ammo.IsEmpty ? DamageSource.Base : ammo[0].DamageSource);
        ammo.Clear();
        foreach (var (type, strength) in damages)
        {
            if (strength <= 0) continue;
            var value = strength * critMultiplier / Math.Max(divider, 1);
            total += value;
            ammo.Add(new(value, CharacteristicSets.AttackStatDamageMap.GetValueOrDefault(type, DamageType.Base), source, caster, isCrit));
        }
        ApplyTotalDamageModifiers(caster, ammo, total);
    }

    /// <summary>Adds what the shooter deals as a share of all the rest. It is never critical itself.</summary>
    public static void ApplyTotalDamageModifiers(Entity caster, Buffer<Damage> ammo, float totalSourceDamage)
    {
        if (!caster.Has<TotalDamageModifier>()) return;
        foreach (var modifier in caster.Buffer<TotalDamageModifier>())
            ammo.Add(new(modifier.Percent * totalSourceDamage, modifier.DamageType, DamageSource.Base, caster));
    }

    public static void SetupSpecialDamage(
        Buffer<Damage> ammo, Entity caster, float specialDamage, bool isCrit, int divider, float critMultiplier)
    {
        if (specialDamage > 0)
            ammo.Add(new(specialDamage * critMultiplier / Math.Max(divider, 1), DamageType.Special, DamageSource.Base, caster, isCrit));
    }
}
