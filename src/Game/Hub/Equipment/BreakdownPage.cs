using Brevane.Engine.Interface;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Takes apart what nobody wears: one by one, or all of a quality at once.</summary>
[Screen("06-breakdown")]
internal sealed class BreakdownPage(
    IUserInventory inventory, IGachaEnhanceResourcesProvider resources, IBreakdownConfirmPopupPresenter question, IRewardPopupPresenter rewards,
    InterfaceSounds sounds, HubAnalyticsLogger records) : Page
{
    [Required] private readonly Listing _content = null!, _contentPanel = null!, _qualities = null!;
    [Required] private readonly SceneObject _emptyPlaceHolder = null!, _placeholderPanel = null!, _qualityTitle = null!, _tabs = null!;
    [Required] private readonly Button _breakdownButton = null!;

    private readonly HashSet<GachaItemInfo> _chosen = [];
    private readonly Dictionary<QualityType, Piece> _choices = [];
    private GachaItemInfo[] _unworn = [];
    private ItemList _items = null!;
    private SelectorController _selector = null!;

    protected override void OnCreated()
    {
        _selector = _tabs.AddView<SelectorController>();
        _items = _content.SceneObject.Add<ItemList>();
        _items.Filled += ShowChosen;
        _items.Clicked += slot => Choose([(GachaItemInfo)slot.GachaItemInfo!], !slot.IsSelected);
        _breakdownButton.Clicked += () => question.Present(ApplyBreakdown);
    }

    public override void Refresh()
    {
        _selector.DrawNotifications();
        _unworn = [.. inventory.AllGachaItems.Where(item => !item.IsEquipped)];
        _emptyPlaceHolder.IsActive = _unworn.Length == 0;
        _items.Show(_unworn);
        ShowQualities();
        Choose([.. _chosen], isChosen: false);
    }

    private void ShowQualities()
    {
        _qualities.Clear();
        _choices.Clear();
        foreach (var quality in _unworn.GroupBy(item => item.Quality).OrderBy(group => group.Key))
        {
            var (choice, items) = (_qualities.Add(), quality.ToArray());
            choice.Named("ui.item.quality." + quality.Key.Key).Set("quality", quality.Key.Key).Set("amount", items.Length);
            choice.SceneObject.Get<Button>().Clicked += () => Choose(items, !_chosen.IsSupersetOf(items));
            _choices[quality.Key] = choice;
        }
        _qualityTitle.IsActive = _choices.Count > 0;
    }

    private void Choose(GachaItemInfo[] items, bool isChosen)
    {
        if (isChosen) _chosen.UnionWith(items);
        else _chosen.ExceptWith(items);
        foreach (var slot in _items.Slots) ShowChosen(slot);
        foreach (var (quality, choice) in _choices) choice.Set("selected", _unworn.Where(item => item.Quality == quality).All(_chosen.Contains));
        ShowYield();
    }

    private void ShowChosen(GachaSlot slot) => slot.IsSelected = _chosen.Contains((GachaItemInfo)slot.GachaItemInfo!);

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
        sounds.Play("ItemBreak");
        rewards.PresentAndTake(resources.GetResourcesForBreakdown(_chosen), () =>
        {
            foreach (var item in _chosen) inventory.RemoveGachaItem(item);
        });
        foreach (var item in _chosen) records.ItemDismantle(item.Id);
        Refresh();
    }
}
