using Brevane.Engine.Interface;
using Brevane.Tarnwick.Heroes;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>Press, drag to aim, let go to fire.</summary>
internal sealed class PowerButton : FightButton
{
    private const float MinDragDistance = 15;

    [Inject] private readonly IAttackJoystickComponent _power = null!;

    private ProgressSourcePresenter _rest = null!;
    private AimRing _ring = null!;

    protected override void OnCreated()
    {
        _rest = new(this);
        _ring = SceneObject.AddChild("Ring").Add<AimRing>();
        _ring.Fill();
        ShowIconOfHero("power");
        _power.Refused.Subscribe(_ => Refuse()).AddTo(this);
    }

    protected override void Press() => _power.Press();

    protected override void OnDragged(in PointerHold hold)
    {
        _ring.Drag = hold.Position - hold.Start;
        if (_ring.Drag.Length() >= MinDragDistance) _power.Aim(Vector2.Normalize(_ring.Drag) * new Vector2(1, -1));
    }

    protected override void Release()
    {
        _ring.Drag = default;
        _power.Release();
    }

    protected override void Update()
    {
        _rest.Show(_power.Ability);
        Piece.Set("locked", _rest.TimeLeft == 0 && !_power.CanInteract);
        _ring.SceneObject.IsActive = IsHeld && _power.IsDragRx.CurrentValue;
    }
}
