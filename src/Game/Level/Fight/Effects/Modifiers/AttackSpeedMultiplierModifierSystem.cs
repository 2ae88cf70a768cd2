namespace Brevane.Tarnwick.Effects.Modifiers;

/// <summary>Adds the hero's gains in attack speed to it, each as a share of its base, or takes them all back.</summary>
internal sealed class AttackSpeedMultiplierModifierSystem : EntitySystem
{
    private readonly Query _gaining =
        Query.All<PlayerTag, AttackSpeedMultiplier, AttackSpeedMultiplierModifierPercentage>().None<DisposeTag>();
    private readonly Query _resetting = Query.All<PlayerTag, ResetAttackSpeedMultiplierTag, AttackSpeedMultiplier>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var unit in _gaining)
        {
            var gains = unit.Buffer<AttackSpeedMultiplierModifierPercentage>();
            if (gains.IsEmpty) continue;
            ref var speed = ref unit.Write<AttackSpeedMultiplier>();
            foreach (var gain in gains) speed.Value += speed.BaseValue * gain.Value;
            gains.Clear();
            AtFrameEnd.Add<AttackSpeedMultiplierChangedTag>(unit);
        }
        foreach (var unit in _resetting)
        {
            ref var speed = ref unit.Write<AttackSpeedMultiplier>();
            speed.Value = speed.BaseValue;
            AtFrameEnd.Remove<ResetAttackSpeedMultiplierTag>(unit);
            AtFrameEnd.Add<AttackSpeedMultiplierChangedTag>(unit);
        }
    }
}
