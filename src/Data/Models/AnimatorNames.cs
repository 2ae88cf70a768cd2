namespace Brevane.Tarnwick.Data.Models;

/// <summary>What all characters can be seen doing.</summary>
public static class UnitAnimationStates
{
    public const string Idle = "Idle", Walk = "Walk", Death = "Death", Attack = "Attack", Attack2 = "Attack2";
}

public static class HeroAnimationStates
{
    public const string Boost = "Boost";
}

public static class MobAnimationStates
{
    public const string Crit = "Crit";
}

/// <summary>What starts each of the states.</summary>
public static class UnitAnimationTriggers
{
    public const string IsIdle = "IsIdle", IsWalk = "IsWalk", IsDeath = "IsDeath", IsAttack = "IsAttack", IsAttack2 = "IsAttack2";
}

public static class HeroAnimationTriggers
{
    public const string IsBoost = "IsBoost";
}

public static class MobAnimationTriggers
{
    public const string IsCrit = "IsCrit";
}

public static class UnitAnimationClips
{
    public const string AttackPrepare = "AttackPrepare";
}

/// <summary>Factors that change how fast an animator plays.</summary>
public static class UnitAnimatorParameters
{
    public const string AttackSpeedMultiplier = "AttackSpeedMultiplier";
    public const string SpeedMultiplier = "SpeedMultiplier";
    public const string AnimationSpeedMultiplier = "AnimationSpeedMultiplier";
    public const string AttackPrepareSpeedMult = "AttackPrepareSpeedMult";
}
