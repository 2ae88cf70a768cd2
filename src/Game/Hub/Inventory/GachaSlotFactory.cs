namespace Brevane.Tarnwick.Inventory;

internal static class GachaSlotFactory
{
    /// <summary>Puts a slot into a list, and an item into the slot.</summary>
    public static GachaSlot CreateSlot(this SceneObject list, IInventoryItem item)
    {
        var slot = list.Create<GachaSlot>(GachaSlot.Template);
        slot.Fill(item);
        return slot;
    }
}
