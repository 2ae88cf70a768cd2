namespace Brevane.Tarnwick.Traps;

/// <summary>Hurts the hero who has fallen into a pit.</summary>
internal sealed class DeepTrapDamageSystem : EntitySystem
{
    private readonly Query _pits = Query.All<DeepTrapTag, TrapTarget, DamageMaxHealth>().Added<TriggeredTrapTag>().None<InActiveTag>();

    protected override void Update()
    {
        foreach (var pit in _pits)
        {
            var victim = pit.Read<TrapTarget>().Value;
            if (victim.Has<CanReceiveDamage>()) victim.TryHit(pit.Read<DamageMaxHealth>().PercentageValue);
            // In any case the pit lets go, or the next fall would not count.
            pit.Write<TrapTarget>() = default;
        }
    }
}
