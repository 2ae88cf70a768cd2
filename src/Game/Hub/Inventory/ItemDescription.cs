using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Tells what an item gives, what its next level would give and cost, and what can be done with it.</summary>
internal sealed class ItemDescription : SceneComponent
{
    [Required] private readonly GachaSlot _slot = null!;
    [Required] private readonly Label _itemNameText = null!, _itemQualityText = null!, _descriptionText = null!, _wornBy = null!, _source = null!;
    [Required] private readonly Listing _enhanceResources = null!;
    [Required] private readonly SceneObject _stats = null!, _enhancePanel = null!, _enhanceNotification = null!;
    [Required] private readonly Button _enhanceButton = null!, _feedButton = null!, _equipButton = null!, _unEquipButton = null!, _closeButton = null!;

    [Inject] private readonly IColorsProvider _colors = null!;
    [Inject] private readonly IGachaEnhanceResourcesProvider _prices = null!;
    [Inject] private readonly IPlayerPaymentService _payments = null!;
    [Inject] private readonly IEnhanceService _enhancing = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly StatText _numbers = null!;
    [Inject] private readonly Tweens _tweens = null!;

    public event Action<GachaItemInfo>? Equip, UnEquip, Enhance, Feed;

    public event Action? Closed;

    public IInventoryItem? CurrentItem { get; private set; }

    /// <param name="heroId">Who is shown beside it. It names whoever else wears the item.</param>
    public void Show(IInventoryItem item, string heroId)
    {
        CurrentItem = item;
        SceneObject.IsActive = true;
        _slot.Fill(item);
        _itemNameText.Show(item.Id + ".name");
        _itemQualityText.Show("ui.item.quality." + item.Quality.Key);
        _itemNameText.Colour = _itemQualityText.Colour = _colors.GetColor($"color.gacha.{item.Quality.Key}.text");
        var equipment = item as GachaItemInfo;
        _stats.IsActive = equipment is not null;
        _descriptionText.SceneObject.IsActive = equipment is null;
        _enhancePanel.IsActive = equipment is { CanEnhance: true };
        _equipButton.SceneObject.IsActive = equipment is { IsEquipped: false };
        _unEquipButton.SceneObject.IsActive = equipment is { IsEquipped: true };
        _wornBy.SceneObject.IsActive = equipment is { IsEquipped: true } && !equipment.IsEquippedByHero(heroId);
        if (_wornBy.SceneObject.IsActive) _wornBy.Show("ui.label.wornBy", _texts.Get(equipment!.UsedByHero + ".name"));
        if (equipment is null)
        {
            _descriptionText.Show(item.Id + ".description");
            return;
        }
        _stats.Get<ItemStats>().Show(equipment);
        if (equipment.CanEnhance) ShowPrice(equipment);
    }

    /// <summary>Draws the eye to the numbers that have just grown.</summary>
    public void Swell()
    {
        _tweens.Swell(_slot.SceneObject);
        _stats.Get<ItemStats>().Swell();
    }

    public void Hide()
    {
        CurrentItem = null;
        SceneObject.IsActive = false;
        Closed?.Invoke();
    }

    protected override void OnCreated()
    {
        _stats.AddView<ItemStats>();
        _slot.MarksWorn = _slot.Button.IsInteractable = false;
        _closeButton.Clicked += Hide;
        _equipButton.Clicked += () => Call(Equip);
        _unEquipButton.Clicked += () => Call(UnEquip);
        _enhanceButton.Clicked += () => Call(Enhance);
        _feedButton.Clicked += () => Call(Feed);
        _enhanceButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveHub1, 4) { Context = SceneObject.Get<Element>() });
        _equipButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveHub1, 5) { Context = SceneObject.Get<Element>() });
    }

    private void Call(Action<GachaItemInfo>? action)
    {
        if (CurrentItem is GachaItemInfo item) action?.Invoke(item);
    }

    /// <summary>What the player is short of is red, and then the button is off.</summary>
    private void ShowPrice(GachaItemInfo item)
    {
        _enhanceResources.Clear();
        var isShort = false;
        foreach (var resource in _prices.GetResourcesForEnhance(item))
        {
            var (isEnough, owned) = _payments.IsCurrencyEnough(resource);
            _enhanceResources.AddCost(_numbers, resource.Model, owned, resource.Quantity);
            isShort |= !isEnough;
        }
        ShowSource(isShort);
        var gold = _prices.EnhanceItemSoftPrice(item);
        _enhanceButton.ShowPrice(gold, _payments.IsCurrencyEnough(new CurrencyModel("", CurrencyType.SoftMoney, (uint)gold)));
        _enhanceButton.IsInteractable = _enhanceNotification.IsActive = _enhancing.CanEnhance(item);
    }

    /// <summary>Whoever is short of something reads beside it where more comes from.</summary>
    private void ShowSource(bool isShort)
    {
        _source.SceneObject.IsActive = isShort;
        var place = _enhanceResources.Place;
        _enhanceResources.Place = place with { Width = (isShort ? _source.Place.X : _source.Place.Right) - place.X };
    }
}
