using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Marks the tabs of the inventory that list something new.</summary>
internal sealed class SelectorController : SceneComponent
{
    [Required] private readonly Piece[] _selectItemTypeButton = null!;

    [Inject] private readonly IUserInventory _inventory = null!;
    [Inject] private readonly IItemTypeProvider _types = null!;

    public void DrawNotifications()
    {
        var newKinds = _inventory.AllGachaItems.Where(item => item.IsNewItem).Select(item => item.EquipmentBalancedModel.ItemType).ToHashSet();
        foreach (var tab in _selectItemTypeButton)
            tab.Set("pin", newKinds.Overlaps(_types.GetTypesBySelector(Enum.Parse<SelectorItemType>(tab.SceneObject.Name.Split('.')[^1]))));
    }
}
