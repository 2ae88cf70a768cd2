/*
 * Turns EffectDestroyTag into DisposeTag, so StunEffectDestroySystem, which skips disposed
 * effects, has to run before it.
 */
namespace Brevane.Tarnwick.Effects.Durations;

internal sealed class DestroyEffectSystem : EntitySystem
{
    private readonly Query _ended = Query.All<EffectTag, EffectDestroyTag>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _ended) effect.Add<DisposeTag>();
    }
}
