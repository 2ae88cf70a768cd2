namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The grids of all rooms of the floor, by the instance id of the room's object.</summary>
internal interface ILevelGridsContainer
{
    Dictionary<int, ILevelGrid> LevelGrids { get; }

    Dictionary<int, IEnemiesGrid> EnemiesGrids { get; }

    void Clear();
}
