namespace Brevane.Tarnwick.Data.Models;

public enum EnemyType { None, Simple, Boss, MiniBoss }

/// <summary>The part that an enemy plays in a group.</summary>
public enum EnemyClass
{
    None, Usual, Tank, Charger, Caster, Ranger, Boss, MiniBoss, Tutorial, BlackImpBoss, SlimeRedBoss, SlimeBig, SlimeBigRed, AvatarBoss,
}

public enum AttackDistanceType { None, Neighbor, Caster, Distant }

/// <summary>How the shots of one attack leave.</summary>
public enum AttackMode { None, Simple, Single, Random, Triple, CastToTarget, Radial, RandomAmount, ConsecutiveN }
