/*
 * Scales the hits that wait in a target's damage buffer by the resists that match them, and writes
 * them back in place, so whoever reads the buffer later sees the reduced values.
 */
using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Combat;

/// <summary>Takes off each hit what the target resists. Whoever resists more than everything is healed by it.</summary>
internal sealed class DamageResistSystem : EntitySystem
{
    private readonly Query _targets = Query.All<CanReceiveDamage, Damage, Resist>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var target in _targets)
        {
            var (hits, resists) = (target.Buffer<Damage>(), target.Buffer<Resist>());
            if (resists.IsEmpty) continue;
            // A hit of 50 against matching shares of 0.3 and 0.2 becomes 50 * (1 - 0.5) = 25.
            for (var index = 0; index < hits.Count; index++)
                hits[index] = hits[index] with { Value = hits[index].Value * (1 - ShareResisted(hits[index], resists)) };
        }
    }

    private static float ShareResisted(Damage hit, Buffer<Resist> resists)
    {
        var share = 0f;
        // Matching shares add up. A resist with the source Base covers every source, but the
        // damage type must still be equal.
        foreach (var resist in resists)
            if (resist.DamageType == hit.DamageType && (resist.DamageSource == hit.DamageSource || resist.DamageSource == DamageSource.Base))
                share += resist.Percentage;
        return share;
    }
}
