using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Something in the player's bag: equipment or a stack.</summary>
internal interface IInventoryItem : IRewardLootInfo
{
    string Id { get; }

    /// <summary>The player has not looked at it yet.</summary>
    bool IsNewItem { get; set; }

    QualityType Quality { get; }
}
