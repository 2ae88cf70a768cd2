/*
 * Adds up the HealPercentage entries of each unit that is neither dead nor being disposed of, and
 * shows them as one heal text.
 */
using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.IngameTexts;

[SuspendableSystem]
internal sealed class HealPopupSystem(IngameTextService texts) : EntitySystem
{
    private readonly Query _healed = Query.All<InstanceId, Health, HealPercentage, CharacterBattleSettingsHolder>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var unit in _healed)
        {
            var heal = 0f;
            // The shares are fractions of BaseMaxValue: .1 and .05 of 200 show 30.
            foreach (var share in unit.Buffer<HealPercentage>()) heal += share.Value;
            if (heal != 0 && unit.Object<CharacterBattleSettingsHolder>() is { } settings)
                texts.ShowHealText(heal * unit.Read<Health>().BaseMaxValue, unit.Read<InstanceId>(), settings.IngameDamageOrHealTextSpawnPosition);
        }
    }
}
