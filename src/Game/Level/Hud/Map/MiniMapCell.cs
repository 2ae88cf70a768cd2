using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.MiniMaps;

/// <summary>A room as the map shows it.</summary>
/// <param name="place">Columns to the right and rows up from the first room.</param>
internal sealed class MiniMapCell(IRoomSpawnHelper room, Cell place, bool hasBoss)
{
    public Cell Place => place;

    public int RoomId { get; } = room.InstanceId;

    public RoomType Type => room.CurrentRoom.RoomType;

    /// <summary>The rooms behind its doors.</summary>
    public List<MiniMapCell> Neighbours { get; } = [];

    public bool IsVisited { get; set; }

    /// <summary>The hero has been in a room next to it.</summary>
    public bool IsAccessible { get; set; }

    /// <summary>Whether the map shows it yet.</summary>
    public bool IsKnown => IsVisited || IsAccessible;

    /// <summary>What the room was for has been done.</summary>
    public bool IsUsed { get; set; }

    private bool HasGate { get; } = room.CurrentTemplate.ExitGate is not null;

    private bool IsBattle { get; } = room.IsBattle;

    /// <summary>Picture of what waits there, as far as it is still worth the way, or of a battle that is won.</summary>
    public string? Icon => Type switch
    {
        _ when hasBoss && !IsUsed => "boss_room",
        _ when HasGate => "portal_room",
        RoomType.Lootbox when !IsVisited && !IsUsed => "lootbox_room",
        RoomType.Artifact when !IsVisited && !IsUsed => "artifact_room",
        RoomType.ItemShop when !IsUsed => "shop_room",
        RoomType.Quest when !IsUsed => "quest_room",
        _ when IsBattle && IsUsed => "cleared_room",
        _ => null,
    };
}
