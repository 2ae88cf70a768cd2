/*
 * Lists candidates for a floor by id: enemies in one list for each look, and characters in a
 * single list. The pools hold strings and not models, so a reader has to look each id up
 * elsewhere.
 */
namespace Brevane.Tarnwick.Data.Models.Levels.Rooms;

/// <summary>Ids of the enemies that may come, by the look of the floor.</summary>
public interface IEnemiesPool : IIdHolder<string>
{
    IReadOnlyList<string> EnemiesCastle { get; }
    IReadOnlyList<string> EnemiesGarden { get; }
}

public interface INpcPool : IIdHolder<string>
{
    IReadOnlyList<string> Npc { get; }
}

public sealed record EnemiesPool : IEnemiesPool
{
    public string Id { get; init; } = "";
    public IReadOnlyList<string> EnemiesCastle { get; init; } = [];
    public IReadOnlyList<string> EnemiesGarden { get; init; } = [];
}

/// <summary>
/// FloorModel may have no such pool at all, which is null there, while a pool without entries has
/// an empty list.
/// </summary>
public sealed record NpcPool : INpcPool
{
    public string Id { get; init; } = "";
    public IReadOnlyList<string> Npc { get; init; } = [];
}
