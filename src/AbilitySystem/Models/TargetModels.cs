namespace Brevane.Tarnwick.Abilities;

/// <summary>Says whom an effect or one of its actions is meant for.</summary>
public interface ITargetModel;

/// <summary>Whoever casts.</summary>
public sealed record SelfTargetModel : ITargetModel
{
    public static readonly SelfTargetModel Value = new();
}

/// <summary>Whom the cast aims at, or whom a trigger has met.</summary>
public sealed record CurrentTargetsTargetModel : ITargetModel;

public sealed record ProjectileTargetModel : ITargetModel;

/// <summary>A shape in the world that acts on whoever enters it.</summary>
public interface IAreaBasedTargetModel : ITargetModel
{
    TargetFilter TargetFilter { get; }

    /// <summary>Stays where the cast was, instead of going with its owner.</summary>
    bool WorldPositionStay { get; }
}

public sealed record CircleTargetModel(float Range, TargetFilter TargetFilter, bool WorldPositionStay) : IAreaBasedTargetModel;

/// <summary>A sector around the direction of the cast.</summary>
public sealed record ConeTargetModel(float Degrees, float Radius, TargetFilter TargetFilter, bool WorldPositionStay) : IAreaBasedTargetModel;

/// <summary>Only shown while aiming.</summary>
public sealed record LineTargetModel(float Length, TargetFilter TargetFilter, bool WorldPositionStay) : IAreaBasedTargetModel;

/// <summary>Only shown while aiming.</summary>
public sealed record RectangleTargetModel(TargetFilter TargetFilter, bool WorldPositionStay, float Width, float Height) : IAreaBasedTargetModel;

/// <summary>Denotes nobody: no cast can ask for it.</summary>
public sealed record CooldownTriggerModel : ITargetModel;

/// <summary>Seen from whoever casts.</summary>
[Flags]
public enum TargetFilter : byte { Self = 0, Allies = 1, Enemies = 2, Projectiles = 3, EnvironmentObject = 4, All = 15 }

/// <summary>The side of a participant, or several sides.</summary>
[Flags]
public enum BattleTeam : byte { NotDeclared = 0, Hero = 1, Mobs = 2, Neutral = 3, EnvironmentObject = 4, All = 7 }
