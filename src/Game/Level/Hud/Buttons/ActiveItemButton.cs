using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Uses the item that the hero carries. Not there while it carries none.</summary>
internal sealed class ActiveItemButton : FightButton
{
    /// <summary>Up to three uses are shown as pips, up to nine as a number. Nobody needs to count more.</summary>
    private const uint MostPips = 3, MostCounted = 9;

    [Inject] private readonly IPlayerActiveItemProvider _items = null!;
    [Inject] private readonly IItemUseService _use = null!;
    [Inject] private readonly IItemUsePredicatesService _predicates = null!;
    [Inject] private readonly IItemUsingCooldownService _cooldowns = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ArtLibrary _art = null!;

    private ProgressSourcePresenter _rest = null!;
    private InputAction _action = null!;
    private ItemInfo? _item;

    public static InputAction KeyOf(InputDevices devices) => new InputAction(devices).On(Key.Q).On(PadButton.West);

    protected override void OnCreated()
    {
        _rest = new(this);
        _action = KeyOf(_devices);
        _items.ActiveSlotItemRx.Subscribe(Present).AddTo(this);
    }

    protected override void Press()
    {
        if (_item is not { Id: { } id } item) return;
        if (!_predicates.CanUse(id) || !_use.TryUse(item)) Refuse();
    }

    protected override void Update()
    {
        if (_item is not { Id: { } id } item) return;
        if (_action.WasPressed && Time.Delta > 0) Press();
        _rest.Show(_cooldowns.TryGetItemCooldown(id)?.CurrentValue ?? 0, item.Cooldown);
        Piece.Set("locked", _rest.TimeLeft == 0 && !_predicates.CanUse(id));
    }

    private void Present(ItemInfo? item)
    {
        _item = item;
        SceneObject.IsActive = item is not null;
        if (item is null) return;
        var icon = item.Picture();
        Piece.Set("icon", _art.HasSprite(icon) ? icon : null).Set("count", item.Quantity is > MostPips and <= MostCounted ? $"{item.Quantity}" : null);
        SceneObject.Get<QuantityView>().SetQuantity(item.Quantity);
    }
}
