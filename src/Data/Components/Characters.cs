using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

public enum InteractionBlockType { None, MovementBlock, AttackBlock }

/// <summary>One reason not to move or not to attack. Whoever adds one takes one away.</summary>
public readonly record struct InteractionBlocker(InteractionBlockType BlockType) : IBufferElement;

/// <summary>From a unit's place on the ground to its middle.</summary>
public readonly record struct CharacterLocalCenterOffset(Vector2 Value) : IComponent;

public record struct SpawnPointContainer(Vector2 SpawnPosition) : IComponent;

/// <summary>Asks the hero's luck to change for one kind of loot.</summary>
public record struct LootChanceModifierComponent(string LootId, float ChanceModifier) : IComponent;

public struct FootAreaTag : IComponent;

public struct HpBarTag : IComponent;

public struct ScaleContainerTag : IComponent;

public struct ResetArmsAngle : IComponent;

public struct TargetVfxTag : IComponent;

public struct PlayerXpBarTag : IComponent;

/// <summary>Traps leave it alone.</summary>
public struct IgnoreTrapsTag : IComponent;

/// <summary>Breaks traps that can be broken.</summary>
public struct TrapBreakerTag : IComponent;

public readonly record struct InsideDeepTrapId(int TrapId) : IComponent;

public record struct MainCamera(float CameraZPosition, Vector2 CameraBounds, Vector2 LeftBottomLevelPoint, Vector2 RightUpLevelPoint)
    : IComponent;

public readonly record struct MainCameraTarget(Entity Target) : IComponent;

public struct MainCameraAnchorTag : IComponent;
