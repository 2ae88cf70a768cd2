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

    private void Switch(InteractionArea? near)
    {
        var isUsable = near?.Verb is not null;
        var attack = SceneObject.FindChild("ManualAttackButton")!;
        attack.IsActive = !isUsable;
        SceneObject.FindChild("InteractButton")!.IsActive = isUsable;
        if (isUsable && attack.Get<AttackButton>().IsHeld) _attack.Release();   // what is held on another device goes on
    }
}
