/*
 * Ties one hero to the labels, the figure and the equipment slots. Show is the way in for each
 * hero: it sets HeroId, writes name and level, takes the present strength as the one to compare
 * with, and calls Refresh, which fills the slots and ends in ShowStrength. The arrows go through
 * Turn to Show and then raise HeroChanged, while a click on a slot only raises Selected. Nothing
 * here listens for changes of equipment, so whoever makes one has to call Refresh.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Shows a hero, what he wears and how strong he is with it. Its arrows lead to the other heroes.</summary>
internal sealed class HeroEquipmentPresenter : SceneComponent
{
    /// <summary>What the places are for, in the order of the slots.</summary>
    private static readonly (InventoryItemType Kind, bool IsSecond)[] Places =
    [
        (InventoryItemType.Weapon, false), (InventoryItemType.Weapon, true), (InventoryItemType.Helmet, false), (InventoryItemType.Armor, false),
        (InventoryItemType.Amulet, false),
    ];

    [Required] private readonly LivingFigure _heroPreview = null!;
    [Required] private readonly Label _heroName = null!, _level = null!, _playerHealth = null!, _attackValue = null!;
    [Required] private readonly Button _previousButton = null!, _nextButton = null!;
    [Required] private readonly GachaSlot[] _gachaSlots = null!;

    [Inject] private readonly IUserHeroesProvider _heroes = null!;
    [Inject] private readonly IHeroProgressesBank _progresses = null!;
    [Inject] private readonly IHeroEquipService _equipment = null!;
    [Inject] private readonly IEnhanceService _enhancing = null!;
    [Inject] private readonly IAllHeroesCharacteristicsProvider _characteristics = null!;
    [Inject] private readonly IInventoryNotificationService _notifications = null!;
    [Inject] private readonly IHeroPreviewService _previews = null!;
    [Inject] private readonly IGeneralGameEntitiesProvider _content = null!;
    [Inject] private readonly StatText _numbers = null!;

    /// <summary>
    /// The strength last written to the labels, from which ShowStrength counts the differences.
    /// </summary>
    private HeroStrength _shown;

    public event Action? HeroChanged;

    public event Action<GachaItemInfo>? Selected;

    public string HeroId { get; private set; } = "";

    /// <summary>Shows what has changed, and by how much.</summary>
    public void Refresh()
    {
        var worn = _equipment.CurrentHeroEquipment(HeroId);
        // Slots and Places share this index, so the scene needs at least five slots, in the order
        // of Places.
        for (var place = 0; place < Places.Length; place++)
        {
            // Clearing comes first because Fill returns early when nothing is worn there; the slot
            // then keeps the example instead of the item it held before.
            _gachaSlots[place].Clear(ExampleFor(Places[place]));
            Fill(_gachaSlots[place], worn.FirstOrDefault(item => (item.EquipmentBalancedModel.ItemType, item.IsSecondWeapon) == Places[place]));
        }
        ShowStrength();
    }

    /// <summary>Shows how strong the hero is, and what has changed since the last time.</summary>
    public void ShowStrength()
    {
        var strength = new HeroStrength(_characteristics.GetHeroCharacteristics(HeroId)!);
        _playerHealth.Write($"<icon icons/heart> {_numbers.Of(strength.Health, strength.Health - _shown.Health)}");
        _attackValue.Write($"<icon icons/sword> {_numbers.Of(strength.Attack, strength.Attack - _shown.Attack)}");
        // Stored only after both labels are written. Health that goes from 100 to 120 is shown
        // with a difference of 20, and a second call without a change has a difference of 0.
        _shown = strength;
    }

    protected override void OnCreated()
    {
        _previousButton.Clicked += () => Turn(-1);
        _nextButton.Clicked += () => Turn(1);
        // With a single hero there is nobody to turn to, so both arrows are hidden.
        _previousButton.SceneObject.IsActive = _nextButton.SceneObject.IsActive = _heroes.OwnedHeroes.Count > 1;
        foreach (var slot in _gachaSlots)
        {
            slot.MarksWorn = false;
            // Fill switches the button off while the slot is empty, which is why the item is
            // passed on without a check for null.
            slot.Button.Clicked += () => Selected?.Invoke((GachaItemInfo)slot.GachaItemInfo!);
        }
        Show(_heroes.ActiveHeroId.CurrentValue);
    }

    private void Turn(int step)
    {
        // The event comes after Show, so listeners already find the new hero in HeroId.
        Show(_heroes.NextTo(HeroId, step));
        HeroChanged?.Invoke();
    }

    private void Show(string heroId)
    {
        // Set before the rest, since Refresh, ShowStrength and ExampleFor read the hero from here.
        HeroId = heroId;
        _previews.PreviewHero(heroId, _heroPreview);
        _heroName.Show(heroId + ".name");
        _level.Show("ui.popup.hero.playerLevel.number.format", _progresses.GetHeroProgress(heroId)!.LevelRx.CurrentValue);
        // Has to come before Refresh, or the new hero's numbers would be compared with those of
        // the hero shown before.
        _shown = new(_characteristics.GetHeroCharacteristics(heroId)!);
        Refresh();
        _notifications.UiHeroChanged(heroId);
        _nextButton.SceneObject.Get<Piece>().Set("pin", _notifications.IsOtherHeroHaveNotification.CurrentValue);
    }

    private void Fill(GachaSlot slot, GachaItemInfo? item)
    {
        slot.Button.IsInteractable = item is not null;
        if (item is null) return;
        slot.Fill(item);
        // Worked out only when the slot is filled. It also depends on what the player can pay, so
        // after a payment it is out of date until the next Refresh.
        slot.CanBeEnhanced = _enhancing.CanEnhance(item);
    }

    /// <summary>The first in the tables that this hero could wear there.</summary>
    private IEquipmentBalanceModel? ExampleFor((InventoryItemType Kind, bool IsSecond) place) =>
        _content.GetGeneralsGameEntities().EquipmentBalanceModels.FirstOrDefault(row =>
            (row.ItemType, row.SlotType == ItemSlotType.WeaponSecondSlot) == place && (row.OnlyForHeroId.Length == 0 || row.OnlyForHeroId == HeroId));
}
