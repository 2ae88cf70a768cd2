namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Frees those who were stunned. A stun that never came about frees nobody.</summary>
internal sealed class StunEffectDestroySystem : EntitySystem
{
    private readonly Query _effects =
        Query.All<StunEffectTag, StunnedTag, EffectDestroyTag, BeforeEndActionTag, EffectTarget>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _effects)
            foreach (var target in effect.Buffer<EffectTarget>())
            {
                target.Target.RemoveBlock(InteractionBlockType.MovementBlock);
                target.Target.RemoveBlock(InteractionBlockType.AttackBlock);
            }
    }
}
