using System.Globalization;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Sprites;
using R3;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Shows one item: its picture and quality, its level or amount, and whether somebody wears it.</summary>
internal sealed class GachaSlot : SceneComponent
{
    public const string Template = "Assets/AddressedResources/Prefabs/UI/Gacha/Items/GachaInventoryItem.prefab";

    private const int SmallStars = 3;
    private const string Star = "ui/star", PaleStar = "ui/star-pale";

    [Inject] private readonly ILocalizationProvider _texts = null!;

    private IDisposable? _wearing;

    public IInventoryItem? GachaItemInfo { get; private set; }

    public Button Button => SceneObject.Get<Button>();

    /// <summary>Whether it has a frame of light, as what the player has chosen.</summary>
    public bool IsSelected
    {
        get => Piece["selected"] is not null;
        set => Piece.Set("selected", value);
    }

    /// <summary>Whether something waits there: a red mark for what is new, and an arrow for what would make the hero stronger.</summary>
    public bool HasNotification => (Piece["pin"] ?? Piece["grows"]) is not null;

    public bool IsNew { set => Piece.Set("pin", value); }

    /// <summary>On the hero: whether the player can pay for its next level.</summary>
    public bool CanBeEnhanced { set => HasArrow = value; }

    /// <summary>In the bag: whether the hero wears nothing where it belongs.</summary>
    public bool FillsPlace { set => HasArrow = value; }

    /// <summary>Whether it tells that somebody wears the item. On the hero that is plain.</summary>
    public bool MarksWorn { get; set; } = true;

    private Piece Piece => SceneObject.Get<Piece>();

    private bool HasArrow { set => Piece.Set("grows", value); }

    public void Fill(IInventoryItem item)
    {
        if (item is GachaItemInfo equipment) Fill(equipment);
        else if (item is ConsumableItemInfo stack) Fill(stack);
    }

    public void Fill(GachaItemInfo item)
    {
        Fill(item, ItemIcons.AddressOf(item.EquipmentBalancedModel), _texts.GetLevel(item.Level), null);
        ShowStars(item);
        _wearing = item.IsEquippedRx.Subscribe(isWorn => Piece.Set("equipped", isWorn && MarksWorn));
    }

    public void Fill(ConsumableItemInfo item) => Fill(
        item, ItemIcons.AddressOf(item.Model.Icon), null, item.Quantity > 1 ? "×" + item.Quantity.ToString(CultureInfo.InvariantCulture) : null);

    /// <param name="example">What could be there. It is seen faintly.</param>
    public void Clear(IEquipmentBalanceModel? example)
    {
        Fill(null, example is null ? null : ItemIcons.AddressOf(example), null, null);
        IsNew = HasArrow = false;
        Piece.SetState("empty");
    }

    protected override void OnDestroyed() => _wearing?.Dispose();

    [Template(Template)]
    private static void Build(SceneObject slot) => slot.BuildAs("Pieces/slot").Add<GachaSlot>();

    private void Fill(IInventoryItem? item, string? icon, string? level, string? amount)
    {
        _wearing?.Dispose();
        GachaItemInfo = item;
        Piece.SetState("empty", isOn: false);
        Piece.Set("icon", icon).Set("level", level).Set("amount", amount).Set("quality", (item?.Quality ?? QualityType.Ordinary).Key);
        Piece.Set("equipped", null).Set("big", null);
        for (var star = 0; star < SmallStars; star++) Piece.Set("star" + star, null);
    }

    /// <summary>One for each quality above the first, golden for each limit passed. The highest quality has a big one that counts them.</summary>
    private void ShowStars(GachaItemInfo item)
    {
        if (item.Quality == QualityType.Legendary) Piece.Set("big", item.PassedLimits.ToString(CultureInfo.InvariantCulture));
        else
            for (var star = 0; star < item.Quality - QualityType.Ordinary; star++) Piece.Set("star" + star, star < item.PassedLimits ? Star : PaleStar);
    }
}
