namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Which enemy holds a node of a room, by its instance id; 0 where nobody does.</summary>
internal interface IEnemiesGrid : IGrid
{
    void SetValue(int x, int y, int instanceId = 0);

    void SetValue(Vector2 worldPosition, int instanceId = 0);

    int GetValue(int x, int y);

    int GetValue(Vector2 worldPosition);

    /// <summary>Closes the nodes that others hold, in a map of the room row by row.</summary>
    void CloseHeld(Span<bool> isFree, int instanceId);
}
