using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Shows what a hero wears and all that he could use, and lets the player put it on, take it off and enhance it.</summary>
[Screen("05-inventory")]
internal sealed class InventoryPage(
    IUserInventory inventory, IHeroEquipService equipment, EquipController places, IEnhanceService enhancing,
    ItemFeedingService feeding, IInventoryNotificationService notifications, IBasePopupsPresenter messages, ITutorialSystem tutorials,
    InterfaceSounds sounds, SignalBus signals, Pages pages) : Page
{
    [Required] private readonly Listing _content = null!;
    [Required] private readonly SceneObject _emptyPlaceHolder = null!, _hint = null!, _itemDescriptionContainer = null!, _hero = null!, _tabs = null!;

    private HeroEquipmentPresenter _wearer = null!;
    private ItemDescription _description = null!;
    private ItemList _items = null!;
    private SelectorController _selector = null!;
    private IReadOnlySet<GachaItemInfo> _forFreePlaces = new HashSet<GachaItemInfo>();
    private EnhancePage? _feeding;   // or what it was like as it closed

    public override string TutorialName => "Inventory";

    protected override void OnCreated()
    {
        _selector = _tabs.AddView<SelectorController>();
        _wearer = _hero.AddView<HeroEquipmentPresenter>();
        _wearer.HeroChanged += () =>
        {
            _feeding = null;
            Refresh();
        };
        _wearer.Selected += Choose;
        _items = _content.SceneObject.Add<ItemList>();
        _items.Filled += Mark;
        _items.Clicked += slot =>
        {
            slot.IsNew = false;
            Choose(slot.GachaItemInfo!);
        };
        _description = _itemDescriptionContainer.AddView<ItemDescription>();
        _description.Closed += Unselect;
        _description.Equip += item =>
        {
            places.Equip(item, _wearer.HeroId);
            ShowWorn();
            tutorials.Happened("EquipItem");
        };
        _description.UnEquip += item =>
        {
            equipment.UnEquip(item);
            ShowWorn();
        };
        _description.Enhance += Enhance;
        _description.Feed += item =>
        {
            if (feeding.MaterialsFor(item).Any()) _feeding = pages.OpenAbove<EnhancePage>(item);
            else messages.ShowError("ui.popup.hero.nothingSpare");
        };
        SceneObject.FindChild("backButton")!.Add(new TutorialAreaView(TutorialIdConstants.MoveHub1, 6));
    }

    public override void Refresh()
    {
        IInventoryItem[] items = [.. inventory.AllAvailableEquipmentForHero(_wearer.HeroId), .. inventory.AllAvailableConsumablesForHero(_wearer.HeroId)];
        _emptyPlaceHolder.IsActive = items.Length == 0;
        if (_feeding is null) _description.Hide();
        _forFreePlaces = notifications.ForFreePlacesOf(_wearer.HeroId);
        _items.Show(items);
        _selector.DrawNotifications();   // of what is still new then
        if (_items.Slots.FirstOrDefault(slot => slot.HasNotification) is { } slot) slot.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveHub1, 3));
        tutorials.ScreenOpened("InventoryDrawn");
        if (_feeding is null) return;
        _wearer.Refresh();
        Select(_feeding.Item);   // back from its page
    }

    /// <summary>What the list has shown is no longer new.</summary>
    private void Mark(GachaSlot slot)
    {
        slot.IsSelected = slot.GachaItemInfo == _description.CurrentItem;
        if (slot.GachaItemInfo is not GachaItemInfo item) return;
        slot.IsNew = !item.IsEquipped && item.IsNewItem;
        slot.FillsPlace = _forFreePlaces.Contains(item);
        if (!item.IsNewItem) return;
        item.IsNewItem = false;
        signals.Fire(UpdateSaveSignal.Defer);
    }

    private void Choose(IInventoryItem item)
    {
        _wearer.ShowStrength();   // or what the last one has brought would seem to come from this one
        Select(item);
    }

    private void Select(IInventoryItem item)
    {
        _description.Show(item, _wearer.HeroId);
        ShowSelected(item);
        tutorials.Happened("GachaItemClick");
        tutorials.ScreenOpened("ItemDescription");
    }

    /// <summary>Who chooses by keys goes on from the item, since the buttons beside it are gone.</summary>
    private void Unselect()
    {
        if (_items.Slots.FirstOrDefault(slot => slot.IsSelected) is { } slot) SceneObject.FindAbove<Canvas>()!.MoveFocus(slot.Button);
        ShowSelected(null);
    }

    private void ShowSelected(IInventoryItem? item)
    {
        _hint.IsActive = item is null;
        foreach (var slot in _items.Slots) slot.IsSelected = slot.GachaItemInfo == item;
    }

    private void ShowWorn()
    {
        sounds.Play("ItemEquip");
        _wearer.Refresh();
        _description.Hide();
        _forFreePlaces = notifications.ForFreePlacesOf(_wearer.HeroId);
        foreach (var slot in _items.Slots) slot.FillsPlace = slot.GachaItemInfo is GachaItemInfo item && _forFreePlaces.Contains(item);
    }

    private void Enhance(GachaItemInfo item)
    {
        _items.ShowRest();
        if (enhancing.Enhance(item) is not { } enhanced) return;
        sounds.Play("ItemEnhance");
        foreach (var slot in _items.Slots.ToArray())
            if (slot.GachaItemInfo == item) slot.Fill(enhanced);
            else if (slot.GachaItemInfo is ConsumableItemInfo { Quantity: < 1 }) _items.Remove(slot);
            else if (slot.GachaItemInfo is ConsumableItemInfo stack) slot.Fill(stack);
        _wearer.Refresh();
        Select(enhanced);
        _description.Swell();
    }
}
