using System.Numerics;

namespace Brevane.Tarnwick.Data.Levels;

/// <summary>A room as it was drawn, and all that may come to stand in it. Places count from the room's own origin.</summary>
public sealed class LevelTemplateObject
{
    public required string Name { get; init; }

    public required LevelMatrixContainer Matrix { get; init; }

    public required IReadOnlyList<WallObject> Walls { get; init; }

    public required IReadOnlyList<ExitTemplateObject> Exits { get; init; }

    /// <summary>In the order in which a wave takes them: bosses first, then each as far as possible from those before.</summary>
    public required IReadOnlyList<EnemySpawnPoint> EnemiesSpawnPoints { get; init; }

    public required IReadOnlyList<PropsSpawnPoint> PropsSpawnPoints { get; init; }

    public required IReadOnlyList<FloorCover> FloorCovers { get; init; }

    public required IReadOnlyList<TrapSpawnPoint> TrapsSpawnPoints { get; init; }

    public required IReadOnlyList<NpcSpawnPoint> NpcSpawnPoints { get; init; }

    public required IReadOnlyList<Vector2> QuestObjectsSpawnPoints { get; init; }

    public required IReadOnlyList<Vector2> LootBoxSpawnPoints { get; init; }

    public required IReadOnlyList<Vector2> ArtifactSpawnPoints { get; init; }

    /// <summary>Where the hero starts, in the first room of a floor.</summary>
    public Vector2? PlayerSpawnPoint { get; init; }

    /// <summary>The way out of the floor, in its last room.</summary>
    public Vector2? ExitGate { get; init; }
}
