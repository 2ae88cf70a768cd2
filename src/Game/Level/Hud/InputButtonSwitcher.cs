/*
 * Subscribes to the current interactive object and shows one of two buttons: the hand while there
 * is one, the attack button while it is null.
 */
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Interactions;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Near something usable, the hand takes the place of the attack button.</summary>
internal sealed class InputButtonSwitcher : SceneComponent
{
    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;
    [Inject] private readonly IManualAttackButton _attack = null!;

    protected override void OnCreated() => _interactions.CurrentRx.Subscribe(Switch).AddTo(this);

    private void Switch(InteractionArea? usable)
    {
        SceneObject.FindChild("ManualAttackButton")!.IsActive = usable is null;
        SceneObject.FindChild("InteractButton")!.IsActive = usable is not null;
        // Ends a held attack as its button goes away.
        if (usable is not null) _attack.Release();
    }
}
