/*
 * Holds an ordered list of dungeon mission types under an id; the list is empty when unset.
 */
namespace Brevane.Tarnwick.Data.Models.Missions;

public interface IDungeonProgressModel : IIdHolder<string>
{
    IReadOnlyList<DungeonMissionType> RotationRule { get; }
}

public sealed record DungeonProgressModel : IDungeonProgressModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<DungeonMissionType> RotationRule { get; init; } = [];
}
