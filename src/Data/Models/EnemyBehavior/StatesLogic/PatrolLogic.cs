namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;

/// <summary>Walks of so many cells in any direction, with a rest of so many seconds after each.</summary>
public sealed record RandomPatrolLogic : IBehaviorStateLogic
{
    public int MinCells { get; init; }
    public int MaxCells { get; init; }
    public float RotationMin { get; init; }
    public float RotationMax { get; init; }
    public float MinCooldown { get; init; }
    public float MaxCooldown { get; init; }
}

/// <summary>The same along the walls. Serves after an attack too.</summary>
public sealed record NearWallsPatrolLogic : IBehaviorStateLogic
{
    public int MinCells { get; init; }
    public int MaxCells { get; init; }
    public float MaxDistanceFromWalls { get; init; }
    public float MinCooldown { get; init; }
    public float MaxCooldown { get; init; }
}
