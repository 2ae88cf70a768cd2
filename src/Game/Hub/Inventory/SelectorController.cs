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
        {
            var list = Enum.Parse<SelectorItemType>(tab.SceneObject.Name.Split('.')[^1]);
            // Nobody is advised to take apart what he has just found.
            tab.Set("pin", list != SelectorItemType.Breakdown && newKinds.Overlaps(_types.GetTypesBySelector(list)));
        }
    }
}
