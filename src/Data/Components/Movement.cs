using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Where a unit or a shot is going; zero stands still.</summary>
public record struct MoveDirection(Vector2 Value) : IComponent
{
    public static implicit operator MoveDirection(Vector2 value) => new(value);

    public static implicit operator Vector2(MoveDirection direction) => direction.Value;
}

public readonly record struct MoveSpeed(float Value) : IComponent;

/// <summary>What a unit's speed is multiplied by: its base and the boost that modifiers give it.</summary>
public record struct MoveSpeedMultiplier(float BaseValue, float MinBoost, float MaxBoost) : IComponent
{
    public MoveSpeedMultiplier(float value) : this(value, value, value)
    {
    }

    public float Boost { get; set; } = 1;

    public readonly float Value => BaseValue * Boost;
}

/// <summary>Keeps turning towards an entity.</summary>
public record struct MoveToTargetDirection(Entity Value) : IComponent;

/// <summary>Flies in a circle: the next point lies a step of degrees further.</summary>
public record struct RadialMovementParameters(Vector2 CornerPosition, int PrevAngel, int Step, float Radius) : IComponent;

/// <summary>Added to the speed of walking while attacking, as a share.</summary>
public readonly record struct SlowdownOnAttack(float BoostPercentage) : IComponent;

/// <summary>Where a unit faces.</summary>
public record struct CharacterScaledDirection(Vector2 Value) : IComponent;

public struct FreezePositionTag : IComponent;

public struct MovementBlockTag : IComponent;

/// <summary>What the player steers does not reach the hero.</summary>
public struct MoveDirectionBlockTag : IComponent;

public struct StopMovementDuringAttackTag : IComponent;

public struct MoveToPlayerDirectionTag : IComponent;

/// <summary>A unit on its way from cell to cell.</summary>
/// <param name="PrevPosGridValue">The cell reached last, or (0, 0).</param>
/// <param name="LockedPosition">The cell that others keep out of for it.</param>
public record struct MovementPositionContainer(
    bool IsNextPosExist,
    Cell NextPosGridValue,
    Vector2 NextPosWorldValue,
    Cell PrevPosGridValue,
    Cell LockedPosition) : IComponent;

/// <summary>Where a path should end; (0, 0) is nowhere.</summary>
public record struct TargetMovementPosition(Cell GridValue) : IComponent;

public struct NeedFindPathToTargetTag : IComponent;

public struct NeedFindPathToSpawnPointTag : IComponent;

public struct ResetPathTag : IComponent;

/// <summary>Asks for a path.</summary>
public record struct PathfindingParams(Cell StartPosition, Cell EndPosition, bool IsDiagonalMovePreferable) : IComponent;

/// <summary>A cell of a path. The first one is its end.</summary>
public readonly record struct PathPosition(Cell Position) : IBufferElement;

/// <summary>The cell of the path that a unit is going to; -1 without a path.</summary>
public record struct PathfinderHelper(int PathIndex) : IComponent;
