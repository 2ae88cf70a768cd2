/*
 * Appends an effect's speed modifier to its targets and flags them as changed. The effect's tag is
 * removed afterwards, or the same modifier would be appended again on every update.
 */
namespace Brevane.Tarnwick.Effects.Modifiers;

internal sealed class ApplyEffectMoveSpeedModifierSystem : EntitySystem
{
    private readonly Query _effects = Query.All<EffectSpeedModifierAppliedTag, EffectSpeedModifier, EffectData, EffectTarget>()
        .None<EffectDestroyTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
        {
            var modifier = new MoveSpeedMultiplierModifier(EffectSpeed.ModifierId(effect), effect.Read<EffectSpeedModifier>().SpeedModifier);
            // Targets without a modifier buffer are passed over, and as the tag goes all the same,
            // they are not tried again.
            foreach (var target in effect.Buffer<EffectTarget>())
                if (target.Target.Has<MoveSpeedMultiplierModifier>()) target.Target.Append(modifier).Add<MoveSpeedMultiplierChangedTag>();
            // In spite of its name the tag says that the modifier is still to be applied.
            effect.Remove<EffectSpeedModifierAppliedTag>();
        }
    }
}
