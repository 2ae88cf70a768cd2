using Brevane.Engine.Input;
using Brevane.Tarnwick.Interactions;

namespace Brevane.Tarnwick.Hud;

/// <summary>Uses what the hero stands at.</summary>
internal sealed class InteractButton : FightButton
{
    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;
    [Inject] private readonly InputDevices _devices = null!;

    private InputAction _action = null!;

    protected override void OnCreated() => _action = new InputAction(_devices).On(Key.E).On(PadButton.North);

    protected override void Press() => _interactions.CurrentRx.CurrentValue?.Use();

    protected override void Update()
    {
        if (_action.WasPressed && Time.Delta > 0) Press();
    }
}
