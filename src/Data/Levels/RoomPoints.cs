using System.Numerics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Data.Levels;

public sealed record EnemySpawnPoint(Vector2 Position, EnemyType EnemyType, AttackDistanceType AttackDistanceType = AttackDistanceType.None);

/// <param name="Position">The middle of its lower left cell.</param>
/// <param name="TargetPropsName">Empty where any piece of the size will do.</param>
public sealed record PropsSpawnPoint(
    Vector2 Position, PropsSize PropsSize, string TargetPropsName = "", bool IsLight = false, bool IsDestroy = false);

public sealed record TrapSpawnPoint(Cell Position, TrapType TrapType, DeepTrapType TrapViewType);

public sealed record NpcSpawnPoint(Vector2 Position, string NpcName);

/// <param name="IsAbovePlayer">Whether it hides who stands behind it.</param>
public sealed record WallObject(Cell Position, WallType WallType, bool IsAbovePlayer, bool WithTorch, bool WithBanner);

/// <summary>A place where a door may be: the lower or left one of two cells.</summary>
/// <param name="Walls">What closes the opening.</param>
/// <param name="ExitBorderWalls">The walls at either end of it, the lower or left one first.</param>
public sealed record ExitTemplateObject(
    ExitType ExitType, Cell Position, IReadOnlyList<WallObject> Walls, IReadOnlyList<WallObject> ExitBorderWalls);
