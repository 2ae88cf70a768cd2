/*
 * Writes a new unit's starting values into its entity: resists are appended one by one, while
 * health, move speed and attack range are each set as a single component.
 */
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>Gives a new unit what it is good at.</summary>
public static class CharacteristicsConverter
{
    public static void SetupResists(this Entity unit, IEnumerable<CharacteristicDto> resists)
    {
        // A share of zero or less adds nothing. A type that the map lacks still gives a resist,
        // against DamageType.Base.
        foreach (var (type, share) in resists)
            if (share > 0)
                unit.Append(new Resist(share, CharacteristicSets.ResistStatDamageMap.GetValueOrDefault(type, DamageType.Base), DamageSource.Base));
    }

    public static void SetupHealth(this Entity unit, float health) => unit.Set(new Health(health));

    public static void SetupMoveSpeed(this Entity unit, float moveSpeed) => unit.Set(new MoveSpeed(moveSpeed));

    public static void SetupAttackRange(this Entity unit, float attackRange) => unit.Set(new AttackDistance(attackRange));
}
