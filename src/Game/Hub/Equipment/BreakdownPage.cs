/*
 * Lists the equipment that is not worn and turns what the player marks into parts. Refresh refills
 * the list and empties _chosen, Choose adds or removes one item, and ShowYield previews the parts
 * and turns the button on if there are any. The button asks first; once confirmed, ApplyBreakdown
 * gives the parts, removes and logs the items and refreshes. All these steps read _chosen, so it
 * must stay unchanged until the last of them.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Takes apart what the player chooses of all that nobody wears.</summary>
[Screen("06-breakdown")]
internal sealed class BreakdownPage(
    IUserInventory inventory, IGachaEnhanceResourcesProvider resources, IBreakdownConfirmPopupPresenter question, IRewardPopupPresenter rewards,
    InterfaceSounds sounds, HubAnalyticsLogger records) : Page
{
    [Required] private readonly Listing _content = null!, _contentPanel = null!;
    [Required] private readonly SceneObject _emptyPlaceHolder = null!, _placeholderPanel = null!, _tabs = null!;
    [Required] private readonly Button _breakdownButton = null!;

    private readonly HashSet<GachaItemInfo> _chosen = [];
    private ItemList _items = null!;
    private SelectorController _selector = null!;

    protected override void OnCreated()
    {
        _selector = _tabs.AddView<SelectorController>();
        _items = _content.SceneObject.Add<ItemList>();
        _items.Clicked += Choose;
        _breakdownButton.Clicked += () => question.Present(ApplyBreakdown);
    }

    public override void Refresh()
    {
        _selector.DrawNotifications();
        GachaItemInfo[] unworn = [.. inventory.AllGachaItems.Where(item => !item.IsEquipped)];
        _emptyPlaceHolder.IsActive = unworn.Length == 0;
        _items.Show(unworn);
        // The list has just been filled anew, and after a breakdown the old choice would still
        // hold items that are gone.
        _chosen.Clear();
        ShowYield();
    }

    private void Choose(GachaSlot slot)
    {
        var item = (GachaItemInfo)slot.GachaItemInfo!;
        // Add returns false for an item already in the set, so a second tap unmarks the slot and
        // the next line takes the item out.
        slot.IsSelected = _chosen.Add(item);
        if (!slot.IsSelected) _chosen.Remove(item);
        ShowYield();
    }

    private void ShowYield()
    {
        var parts = resources.GetResourcesForBreakdown(_chosen);
        _placeholderPanel.IsActive = parts.Count == 0;
        _breakdownButton.IsInteractable = parts.Count > 0;
        _contentPanel.Clear();
        foreach (var part in parts) ShowPart(_contentPanel.SceneObject.CreateSlot(part), part.Id);
    }

    private static void ShowPart(GachaSlot slot, string id)
    {
        slot.Button.IsInteractable = false;
        slot.SceneObject.Name(id + ".name");
    }

    /// <summary>The player has the parts before he sees them, and the items are gone in the same save.</summary>
    private void ApplyBreakdown()
    {
        // Who chooses by keys goes on where it has lain. What is scrolled away lies beyond the way out of here.
        var seen = _content.SceneObject.Get<Element>().Frame.OnCanvas;
        // Tuples compare from the left, and true ranks above false: a slot in view beats one out
        // of view, and among those in view a marked one wins.
        SceneObject.FindAbove<Canvas>()!.MoveFocus(_items.Slots.MaxBy(slot => (seen.Contains(slot.Button.Element.Frame.OnCanvas.Centre), slot.IsSelected))!.Button);
        sounds.Play("ItemBreak");
        // The parts are worked out from _chosen before the call, and so before the callback
        // removes the items.
        rewards.PresentAndTake(resources.GetResourcesForBreakdown(_chosen), () =>
        {
            foreach (var item in _chosen) inventory.RemoveGachaItem(item);
        });
        // Has to come before Refresh, which clears _chosen.
        foreach (var item in _chosen) records.ItemDismantle(item.Id);
        Refresh();
    }
}
