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
    GachaItemInfo item, IUserInventory inventory, ItemFeedingService feeding, IGachaItemModelsProvider equipment,
    IGachaItemCharacteristicsProvider characteristics, IPlayerPaymentService payments, IBasePopupsPresenter messages, IColorsProvider colors,
    CharacteristicDescriptionService descriptions, InterfaceSounds sounds) : Page
{
    [Required] private readonly GachaSlot _slot = null!;
    [Required] private readonly Label _typeItemText = null!, _itemNameText = null!, _levelDescription = null!, _progress = null!;
    [Required] private readonly Bar _barImage = null!;
    [Required] private readonly Listing _characteristicsContainer = null!, _content = null!;
    [Required] private readonly SceneObject _emptyPlaceHolder = null!;
    [Required] private readonly Button _enhanceSelectAllButton = null!, _applyButton = null!;
    [Required] private readonly Piece[] _selectEnhanceTypeButton = null!;

    private readonly HashSet<GachaItemInfo> _selected = [];
    private GachaItemInfo _item = item;
    private GachaItemInfo[] _materials = [];
    private ItemList _items = null!;

    protected override void OnCreated()
    {
        _slot.MarksWorn = _slot.Button.IsInteractable = false;
        _items = _content.SceneObject.Add<ItemList>();
        _items.Filled += slot => slot.IsSelected = _selected.Contains(slot.GachaItemInfo);
        _items.Clicked += slot => Toggle((GachaItemInfo)slot.GachaItemInfo!);
        _enhanceSelectAllButton.Clicked += () => Select(_materials);
        _applyButton.Clicked += Apply;
        foreach (var tab in _selectEnhanceTypeButton) tab.SceneObject.Get<Button>().Clicked += () => Open(tab);
    }

    public override void Refresh()
    {
        _slot.Fill(_item);
        _typeItemText.Show("id.gacha.item.type." + _item.EquipmentBalancedModel.ItemType.ToString().ToLowerInvariant());
        _itemNameText.Show(_item.Id + ".name");
        _itemNameText.Colour = colors.GetColor($"color.gacha.{_item.Quality.Key}.text");
        _materials = [.. inventory.AllGachaItems.Where(other => other != _item && !other.IsEquipped)];
        _emptyPlaceHolder.IsActive = _materials.Length == 0;
        _items.Show(_materials);
        Select([]);
    }

    /// <summary>Both tabs list the same.</summary>
    private void Open(Piece tab)
    {
        foreach (var other in _selectEnhanceTypeButton) other.SetState("selected", other == tab);
    }

    private void Toggle(GachaItemInfo material) =>
        Select(_selected.Contains(material) ? [.. _selected.Where(other => other != material)] : [.. _selected, material]);

    private void Select(GachaItemInfo[] materials)
    {
        _selected.Clear();
        _selected.UnionWith(materials);
        foreach (var slot in _items.Slots) slot.IsSelected = _selected.Contains(slot.GachaItemInfo);
        _enhanceSelectAllButton.IsInteractable = _selected.Count < _materials.Length;
        ShowResult(feeding.Preview(_item, _selected));
        ShowPrice();
    }

    private void ShowResult(FeedingResult result)
    {
        _levelDescription.Show("ui.hero.enhance.screen.progress.description", result.Level, result.Level - _item.BaseLevel);
        _barImage.Value = result.Experience / result.Needed;
        _progress.Write($"{MathF.Round(_barImage.Value * 100)}%");
        var grown = characteristics.GetCharacteristics(equipment.GetModel(_item.Id, _item.Rank, result.Level)!);
        _characteristicsContainer.Clear();
        foreach (var modifier in _item.AdditionalCharacteristics)
            _characteristicsContainer.Add().Set("text", $"ui.characteristics.{modifier.CharacteristicsType}")
                .Set("old", descriptions.ConfigureDescription(modifier, null))
                .Set("new", descriptions.ConfigureDescription(grown.First(next => next.CharacteristicsType == modifier.CharacteristicsType), null));
    }

    private void ShowPrice()
    {
        var price = feeding.PriceOf(_selected);
        _applyButton.IsInteractable = _selected.Count > 0;
        _applyButton.ShowPrice(price.Quantity, payments.IsCurrencyEnough(price));
    }

    private void Apply()
    {
        if (feeding.Feed(_item, _selected) is not { } grown)
        {
            messages.ShowErrorMissing(nameof(CurrencyType.SoftMoney), payments.MissingFor(feeding.PriceOf(_selected)));
            return;
        }
        sounds.Play("ItemEnhance");
        _item = grown;
        Refresh();
    }
}
