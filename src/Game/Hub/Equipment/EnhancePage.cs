/*
 * Feeds unworn items to one piece of equipment and previews the result. Refresh shows the item,
 * loads its materials and ends in Select with an empty choice. Every later change of choice goes
 * through Select too: it has the feeding service reduce the choice to what is needed, keeps that
 * in _selected, marks the slots and updates preview and price. The apply button leads to Ask,
 * which checks the money and has the player confirm, and then to Apply, which feeds, takes over
 * the grown item and refreshes.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Lets an item grow on others that nobody wears, and shows beforehand how far it would come.</summary>
[Screen("07-enhance")]
internal sealed class EnhancePage(
    GachaItemInfo item, ItemFeedingService feeding, IGachaItemModelsProvider equipment,
    IGachaItemCharacteristicsProvider characteristics, IPlayerPaymentService payments, IBreakdownConfirmPopupPresenter question,
    IBasePopupsPresenter messages, IColorsProvider colors, CharacteristicDescriptionService descriptions, InterfaceSounds sounds) : Page
{
    private const string LastLevelKey = "ui.popup.hero.maxLevel";

    [Required] private readonly GachaSlot _slot = null!;
    [Required] private readonly Label _typeItemText = null!, _itemNameText = null!, _levelDescription = null!, _progress = null!, _emptyPlaceHolder = null!;
    [Required] private readonly Bar _barImage = null!;
    [Required] private readonly Listing _characteristicsContainer = null!, _content = null!;
    [Required] private readonly Button _enhanceSelectAllButton = null!, _applyButton = null!;

    private readonly HashSet<GachaItemInfo> _selected = [];
    private GachaItemInfo[] _materials = [];
    private ItemList _items = null!;

    /// <summary>What is fed. As it grows, another takes its place.</summary>
    public GachaItemInfo Item { get; private set; } = item;

    protected override void OnCreated()
    {
        _slot.MarksWorn = _slot.Button.IsInteractable = false;
        _items = _content.SceneObject.Add<ItemList>();
        // The choice lives in _selected and not in the slots, so a slot has to fetch its mark
        // whenever it is filled.
        _items.Filled += slot => slot.IsSelected = _selected.Contains(slot.GachaItemInfo);
        _items.Clicked += slot => Toggle((GachaItemInfo)slot.GachaItemInfo!);
        // What is already chosen comes first, then the rest from the lowest rank and level up.
        // With a rank 3 item chosen and ranks 2 and 1 left, the order is 3, 1, 2.
        _enhanceSelectAllButton.Clicked += () => Select(_selected.Union(_materials.OrderBy(material => material.Rank).ThenBy(material => material.Level)));
        _applyButton.Clicked += Ask;
    }

    public override void Refresh()
    {
        _slot.Fill(Item);
        _typeItemText.Show("id.gacha.item.type." + Item.EquipmentBalancedModel.ItemType.ToString().ToLowerInvariant());
        _itemNameText.Show(Item.Id + ".name");
        _itemNameText.Colour = colors.GetColor($"color.gacha.{Item.Quality.Key}.text");
        _materials = [.. feeding.MaterialsFor(Item)];
        _emptyPlaceHolder.SceneObject.IsActive = _materials.Length == 0;
        _emptyPlaceHolder.Show(Item.CanEnhance ? "ui.label.empty.inventory" : LastLevelKey);
        _items.Show(_materials);
        Select([]);
    }

    private void Toggle(GachaItemInfo material)
    {
        var wasSelected = _selected.Contains(material);
        Select(wasSelected ? _selected.Where(other => other != material) : _selected.Append(material));
        // A material that was not chosen before and still is not has been turned away by Needed,
        // and the player is told why nothing happened.
        if (!wasSelected && !_selected.Contains(material)) messages.ShowError(LastLevelKey);
    }

    private void Select(IEnumerable<GachaItemInfo> materials)
    {
        // Must become an array before the set is cleared: Toggle and the select-all button pass
        // queries that still read _selected, and would find it empty.
        GachaItemInfo[] needed = [.. feeding.Needed(Item, materials)];
        _selected.Clear();
        _selected.UnionWith(needed);
        foreach (var slot in _items.Slots) slot.IsSelected = _selected.Contains(slot.GachaItemInfo);
        var result = feeding.Preview(Item, _selected);
        // Selecting all needs both something left to add and room to grow. It is off with 5 of 5
        // chosen, and also with 2 of 5 if those already reach MaxLevel.
        _enhanceSelectAllButton.IsInteractable = _selected.Count < _materials.Length && result.Level < Item.MaxLevel;
        ShowResult(result);
        ShowPrice();
    }

    private void ShowResult(FeedingResult result)
    {
        // The gain counts from BaseLevel, not from the present level: a base of 3 and a result of
        // 7 show 7 and 4.
        _levelDescription.Show("ui.hero.enhance.screen.progress.description", result.Level, result.Level - Item.BaseLevel);
        _barImage.Value = result.Experience / result.Needed;
        _progress.Write($"{MathF.Round(_barImage.Value * 100)}%");
        // Looks up the same item and rank at the level to come. Without a gained level this stays
        // null, and the lines below show only the old values.
        var grown = result.Level > Item.Level ? characteristics.GetCharacteristics(equipment.GetModel(Item.Id, Item.Rank, result.Level)!) : null;
        _characteristicsContainer.Clear();
        foreach (var modifier in Item.AdditionalCharacteristics)
        {
            var line = _characteristicsContainer.Add().Set("text", $"ui.characteristics.{modifier.CharacteristicsType}")
                .Set("old", descriptions.ConfigureDescription(modifier, null));
            // Matched by type, not by position. First throws if the higher level lacks a
            // characteristic that the item has now, so the data must carry each of them on.
            if (grown is not null) line.Set("new", descriptions.ConfigureDescription(grown.First(next => next.CharacteristicsType == modifier.CharacteristicsType), null));
        }
    }

    private void ShowPrice()
    {
        var price = feeding.PriceOf(_selected);
        // Too little money does not turn the button off: it stays on so that Ask can say how much
        // is missing.
        _applyButton.IsInteractable = _selected.Count > 0;
        _applyButton.ShowPrice(price.Quantity, payments.IsCurrencyEnough(price));
    }

    private void Ask()
    {
        if (payments.MissingFor(feeding.PriceOf(_selected)) is > 0 and var missing) messages.ShowErrorMissing(nameof(CurrencyType.SoftMoney), missing);
        else question.PresentFeeding(Apply);
    }

    private void Apply()
    {
        // When Feed returns null, the page stays as it is, with the choice still marked.
        if (feeding.Feed(Item, _selected) is not { } grown) return;
        sounds.Play("ItemEnhance");
        // Comes before Refresh, which reads Item for the slot, the materials and the preview.
        Item = grown;
        Refresh();
    }
}
