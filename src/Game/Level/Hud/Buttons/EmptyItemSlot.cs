using Brevane.Engine.Input;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hud;

/// <summary>Answers the item's key while the hero carries none: the button that does it otherwise is not there.</summary>
internal sealed class EmptyItemSlot : SceneComponent
{
    [Inject] private readonly IPlayerActiveItemProvider _items = null!;
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;

    private InputAction _action = null!;

    protected override void OnCreated() => _action = ActiveItemButton.KeyOf(_devices);

    protected override void Update()
    {
        if (_action.WasPressed && Time.Delta > 0 && _items.ActiveSlotItemRx.CurrentValue is null) _sounds.Play("NotReady");
    }
}
