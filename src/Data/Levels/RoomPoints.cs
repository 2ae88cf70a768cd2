using System.Numerics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Levels;

public sealed record EnemySpawnPoint(Vector2 Position, EnemyType EnemyType);

/// <param name="Position">The middle of its lower left cell.</param>
/// <param name="TargetPropsName">One piece, or several of which any will do; "Royal:Sofa" only on floors of that look. Empty for any piece of the size.</param>
public sealed record PropsSpawnPoint(
    Vector2 Position, PropsSize PropsSize, string TargetPropsName = "", bool IsLight = false, bool IsDestroy = false)
{
    public IEnumerable<Cell> Cells =>
        from x in Enumerable.Range(0, PropsSize.Cells.X)
        from y in Enumerable.Range(0, PropsSize.Cells.Y)
        select Cell.Nearest(Position) + new Cell(x, y);
}

/// <summary>A thing that lies on the floor and stops nobody.</summary>
/// <param name="Position">The middle of its lower left cell.</param>
public sealed record FloorCover(Vector2 Position, string Name);

public sealed record TrapSpawnPoint(Cell Position, TrapType TrapType, DeepTrapType TrapViewType);

public sealed record NpcSpawnPoint(Vector2 Position, string NpcName);

/// <param name="IsAbovePlayer">Whether it hides who stands behind it.</param>
public sealed record WallObject(Cell Position, WallType WallType, bool IsAbovePlayer, bool WithTorch, bool WithBanner);

/// <summary>A place where a door may be: the lower or left one of two cells.</summary>
/// <param name="Walls">What closes the opening.</param>
/// <param name="ExitBorderWalls">The walls at either end of it, the lower or left one first.</param>
public sealed record ExitTemplateObject(
    ExitType ExitType, Cell Position, IReadOnlyList<WallObject> Walls, IReadOnlyList<WallObject> ExitBorderWalls);
