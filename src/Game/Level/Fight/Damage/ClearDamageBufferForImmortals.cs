namespace Brevane.Tarnwick.Combat;

/// <summary>Forgets what hits the hero while he cannot be hurt.</summary>
internal sealed class ClearDamageBufferForImmortals : EntitySystem
{
    private readonly Query _immortals =
        Query.All<PlayerTag, Damage>().None<CanReceiveDamage, DeadTag, DisposeTag, TutorialReceiveDamage, InActiveTag>();

    protected override void Update()
    {
        foreach (var immortal in _immortals) immortal.Buffer<Damage>().Clear();
    }
}
