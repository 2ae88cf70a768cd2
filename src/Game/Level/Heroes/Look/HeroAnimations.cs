using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Heroes;

/// <summary>What a hero is seen to do. Legs and arms are led apart, so that a hero can walk and shoot.</summary>
internal static class HeroAnimations
{
    public static readonly IReadOnlyList<AnimatorState> Body = BodyWith("idle", "walk", "dash"), SafeBody = BodyWith("idleSafe", "walkSafe", "dashSafe"), Arms =
    [
        new("Idle", "IsIdle", "idle") { IsPatient = true },
        new("Attack", "IsAttack", "attack") { Speed = "AttackSpeedMultiplier", Next = "Idle" },
        new("Attack2", "IsAttack2", "attack2") { Speed = "AttackSpeedMultiplier", Next = "Idle" },
    ];

    private static IReadOnlyList<AnimatorState> BodyWith(string idle, string walk, string dash) =>
    [
        new("Idle", "IsIdle", idle) { IsPatient = true },
        new("Walk", "IsWalk", walk) { IsPatient = true, Speed = "SpeedMultiplier" },
        new("Boost", "IsBoost", dash) { Next = "Idle" },
        new("Death", "IsDeath", "death"),
    ];
}
