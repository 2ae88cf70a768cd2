using Brevane.Engine.Animation;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Enemies.Bosses;

namespace Brevane.Tarnwick.Enemies;

/// <summary>What enemies show, and when.</summary>
internal static class EnemyClips
{
    /// <summary>Breaks off whatever the enemy is doing.</summary>
    public const string Stunned = "IsStunned";

    /// <summary>Where the art lacks the clip, the plain attack is shown.</summary>
    public static IReadOnlyList<AnimatorState> StatesWith(AttackClip clip) =>
    [
        new("Idle", "IsIdle", "idle") { IsPatient = true },
        new("Walk", "IsWalk", "walk") { IsPatient = true, Speed = "SpeedMultiplier" },
        Attack("Attack", "IsAttack", clip),
        Attack("Attack2", "IsAttack2", clip),
        new("Boost", "IsBoost", "walk") { Speed = "SpeedMultiplier" },
        new("Stunned", Stunned, "idle"),
        new("Command", BossCommand.Trigger, "command") { Next = "Idle" },
        new("Death", "IsDeath", "death") { Speed = EnemyDieVfxPresenter.FallPace, IsLast = true },
    ];

    /// <summary>The enemy attacks from where it stands.</summary>
    public static bool Strikes(this AttackClip clip) => clip is AttackClip.Attack or AttackClip.Assault or AttackClip.Whirl;

    public static bool Dashes(this AttackClip clip) => clip is AttackClip.Lunge or AttackClip.Charge;

    private static AnimatorState Attack(string name, string trigger, AttackClip clip) => new(name, trigger, clip.ToString().ToLowerInvariant(), "attack")
    {
        Speed = "AttackSpeedMultiplier", Until = (EnemyAttackEventHandler.PrepareEnd, "AttackPrepareSpeedMult"), Next = "Idle",
    };
}
