using Brevane.Tarnwick.Data;

namespace Brevane.Tarnwick.Traps;

internal static class TrapHit
{
    /// <summary>Takes a share of the victim's greatest health. False if it has none.</summary>
    public static bool TryHit(this Entity victim, float share)
    {
        if (!victim.Has<Damage>() || !victim.Has<Health>()) return false;
        victim.Append(new Damage(share * victim.Read<Health>().Max, DamageType.Base, DamageSource.Traps));
        return true;
    }
}
