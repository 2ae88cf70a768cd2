using Brevane.Engine.Animation;
using Brevane.Tarnwick.Enemies.Minds;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>A boss raises its arms before what it has called obeys, so that the player sees it coming.</summary>
internal static class BossCommand
{
    public const string Trigger = "IsCommand";

    /// <summary>Seconds from the raising of the arms until they come down.</summary>
    public const float Warning = .45f;

    public static void RaiseArms(this Entity boss)
    {
        if (boss.Has<AttackTag>() || boss.Has<StartAttackTag>() || boss.Has<DeadTag>()) return;
        if (boss.Read<NearestTarget>() is { Value.IsNull: false } target) boss.LookAt(target.CurrentPosition);
        boss.Object<Animator>()?.SetTrigger(Trigger);
        boss.Object<Enemy>()?.Flash(Warning);
    }
}
