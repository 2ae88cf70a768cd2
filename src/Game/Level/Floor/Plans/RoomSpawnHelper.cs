using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Rooms;

namespace Brevane.Tarnwick.LevelGeneration;

/// <param name="entrance">The door by which it was joined to the room before it. The first room has none.</param>
internal sealed class RoomSpawnHelper(
    IRoomModel model, LevelTemplateObject template, Cell position, IPartyModel? party = null, ExitTemplateObject? entrance = null)
    : IRoomSpawnHelper
{
    public IRoomModel CurrentRoom => model;

    public IPartyModel? PartyModel => party;

    public LevelTemplateObject CurrentTemplate => template;

    public Cell Position => position;

    public Vector2 SpawnPosition => position;

    public Vector2 RoomSize => new(template.Matrix.Width, template.Matrix.Height);

    /// <summary>Between the middles of its outermost walls.</summary>
    public Vector2 Middle => SpawnPosition + (RoomSize - new Vector2(3)) / 2;

    public ExitTemplateObject? EntranceTemplate => entrance;

    public ExitType Entrance => entrance?.ExitType ?? ExitType.None;

    /// <summary>The doors to rooms that were joined to this one.</summary>
    public List<ExitTemplateObject> SelectedTemplateExits { get; } = [];

    public RoomSpawnHelper? AdditionalRoom { get; set; }

    /// <summary>Set as the floor is built.</summary>
    public LevelObject LevelObject { get; set; } = null!;

    public int InstanceId => LevelObject.SceneObject.InstanceId;

    public List<IExit> Exits { get; } = [];

    IReadOnlyList<IExit> IRoomSpawnHelper.Exits => Exits;

    IRoomSpawnHelper? IRoomSpawnHelper.AdditionalRoom => AdditionalRoom;

    /// <summary>All doors that lead somewhere.</summary>
    public IEnumerable<ExitTemplateObject> OpenExits => entrance is null ? SelectedTemplateExits : SelectedTemplateExits.Append(entrance);

    /// <summary>Opens a door, and puts another room at the end of its corridor.</summary>
    public RoomSpawnHelper Join(ExitTemplateObject exit, IRoomModel next, LevelTemplateObject nextTemplate, IPartyModel? nextParty)
    {
        SelectedTemplateExits.Add(exit);
        var nextEntrance = nextTemplate.Exits.First(other => other.ExitType == exit.ExitType.Opposite);
        var end = position + exit.Position + exit.ExitType.Outward * FloorPlan.CorridorsLength;
        return new(next, nextTemplate, end - nextEntrance.Position, nextParty, nextEntrance);
    }
}
