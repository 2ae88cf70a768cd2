/*
 * Lists the kinds of room and tells which of them count as battles.
 */
namespace Brevane.Tarnwick.Data;

/// <summary>What waits in a room.</summary>
public enum RoomType { None, Hub, Simple, Lootbox, Artifact, Battle, ItemShop, Quest, MiniBoss, Start }

public static class RoomTypes
{
    /// <summary>
    /// A new kind with a fight must be added here, else it counts as peaceful.
    /// </summary>
    public static bool IsBattleRoomType(this RoomType type) => type is RoomType.Battle or RoomType.MiniBoss;
}
