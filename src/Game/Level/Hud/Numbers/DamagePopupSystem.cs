/*
 * Adds up the hits in each target's Damage buffer by damage type and hands every sum that is not
 * zero to IngameTextService, as a damage text or, below zero, as a heal text. The targets share
 * one array of sums, so it has to be emptied before the next one is counted. The buffers
 * themselves are only read.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Shows the hits of this frame, one number for each element.</summary>
internal sealed class DamagePopupSystem(IngameTextService texts) : EntitySystem
{
    private readonly Query _targets = Query.All<CanReceiveDamage, InstanceId, Damage, CharacterBattleSettingsHolder>().None<DeadTag, DisposeTag, DestroyableProps>();
    /// <summary>
    /// Indexed by the number of the DamageType, so those must run from 0 without gaps.
    /// </summary>
    private readonly Damage[] _damageByType = new Damage[Enum.GetValues<DamageType>().Length];

    protected override void Update()
    {
        foreach (var target in _targets)
        {
            var hits = target.Buffer<Damage>();
            if (hits.IsEmpty) continue;
            foreach (var hit in hits)
            {
                ref var sum = ref _damageByType[(int)hit.DamageType];
                // The first hit is taken whole, source and type included; hits of 5 and 7 then
                // give 12.
                sum = sum.Value == 0 ? hit : sum + hit;
            }
            foreach (var sum in _damageByType)
                if (sum.Value != 0 && target.Object<CharacterBattleSettingsHolder>() is { } settings) Show(sum, target, settings.IngameDamageOrHealTextSpawnPosition);
            Array.Clear(_damageByType);
        }
    }

    private void Show(Damage sum, Entity target, Vector2 place)
    {
        if (sum.Value < 0)   // whoever resists more than everything is healed
        {
            texts.ShowHealText(-sum.Value, target.Read<InstanceId>(), place);
            return;
        }
        var sourceId = sum.SourceEntity.Has<InstanceId>() ? sum.SourceEntity.Read<InstanceId>().Value : -1;
        texts.ShowDamageText(sum.Value, sourceId, target.Read<InstanceId>(), sum.DamageType, place, sum.IsCrit, target.Has<MainPlayerTag>());
    }
}
