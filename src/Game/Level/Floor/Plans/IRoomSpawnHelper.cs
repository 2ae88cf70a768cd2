using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Rooms;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>A room that has its place on the floor.</summary>
internal interface IRoomSpawnHelper
{
    IRoomModel CurrentRoom { get; }

    /// <summary>Null where nobody fights.</summary>
    IPartyModel? PartyModel { get; }

    /// <summary>Whether the hero is locked in until its party is beaten.</summary>
    bool IsBattle => PartyModel is not null && CurrentRoom.RoomType.IsBattleRoomType();

    LevelTemplateObject CurrentTemplate { get; }

    /// <summary>Where the template's origin lies in the world.</summary>
    Vector2 SpawnPosition { get; }

    /// <summary>In cells.</summary>
    Vector2 RoomSize { get; }

    LevelObject LevelObject { get; }

    /// <summary>The room's id everywhere.</summary>
    int InstanceId { get; }

    /// <summary>All doors that lead somewhere.</summary>
    IReadOnlyList<IExit> Exits { get; }

    /// <summary>The door to the next room on the way, or from a room beside the way back to it. The last room has none.</summary>
    ExitType Entrance { get; }

    /// <summary>The room beside this one, off the way to the exit.</summary>
    IRoomSpawnHelper? AdditionalRoom { get; }
}
