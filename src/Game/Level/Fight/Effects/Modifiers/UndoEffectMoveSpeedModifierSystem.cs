namespace Brevane.Tarnwick.Effects.Modifiers;

internal sealed class UndoEffectMoveSpeedModifierSystem : EntitySystem
{
    private readonly Query _ended = Query.All<EffectSpeedModifier, EffectDestroyTag, EffectData, EffectTarget>()
        .None<EffectSpeedModifierAppliedTag>();

    protected override void Update()
    {
        foreach (var effect in _ended)
            foreach (var target in effect.Buffer<EffectTarget>()) Undo(target.Target, EffectSpeed.ModifierId(effect));
    }

    private static void Undo(Entity target, string modifierId)
    {
        if (!target.Has<MoveSpeedMultiplierModifier>()) return;
        target.Buffer<MoveSpeedMultiplierModifier>().RemoveAll(modifier => modifier.Id == modifierId);
        target.Add<MoveSpeedMultiplierChangedTag>();
    }
}
