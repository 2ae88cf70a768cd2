namespace Brevane.Tarnwick.Abilities;

/// <summary>Something to be seen while an effect acts.</summary>
public sealed record VfxModel(string VfxId, VfxUsingEvent VfxUsingEvent, VfxTarget VfxTarget, VfxPoint VfxPoint);

public enum VfxTarget { Self, Enemy, Projectile, Allies, WorldPoint }

/// <summary>Where on a unit it is seen.</summary>
public enum VfxPoint { Default, Projectile, HitPoint, Body, Head, Weapon, LeftLeg, RightLeg }

/// <summary>What switches on those that a unit always has with it.</summary>
public enum VfxUsingEvent { Cycled = -1, None = 0, ActiveSkillUsed = 1 }
