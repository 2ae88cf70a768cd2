namespace Brevane.Tarnwick.LevelGeneration;

internal sealed class LevelGridsContainer : ILevelGridsContainer
{
    public Dictionary<int, ILevelGrid> LevelGrids { get; } = [];

    public Dictionary<int, IEnemiesGrid> EnemiesGrids { get; } = [];

    public void Clear()
    {
        LevelGrids.Clear();
        EnemiesGrids.Clear();
    }
}
