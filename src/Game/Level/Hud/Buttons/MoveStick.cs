using Brevane.Engine.Interface;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.Pausing;

namespace Brevane.Tarnwick.Hud;

/// <summary>The joystick of a touch screen: it comes to the thumb, anywhere in the left third.</summary>
internal sealed class MoveStick : Control
{
    private const float MaxStickRadius = 75;

    [Inject] private readonly IMoveJoystickComponent _move = null!;
    [Inject] private readonly IPauseService _pause = null!;
    [Inject] private readonly HintBoard _hints = null!;

    private Picture _joystick = null!, _stick = null!;
    private bool _canDrag, _cameToHint;

    /// <summary>Whether the thumb has come while a hint held the fight, and would walk.</summary>
    public bool WalksAnew { get; private set; }

    public static void AddTo(SceneObject screen)
    {
        if (screen.FindChild("MoveJoystick") is not { } joystick) return;
        var area = screen.AddChild("MoveArea").Add<Element>();
        (area.Place, area.Space, area.Anchor) = (new(0, 0, 427, 720), new(1280, 720), new(Side.Near, Side.Both));
        area.SceneObject.Add(new MoveStick
        {
            _joystick = joystick.FindChild("_joystick")!.Get<Picture>(),
            _stick = joystick.FindChild("_stick")!.Get<Picture>(),
        });
    }

    protected override void OnCreated() => Rest();

    protected override void OnPressed(in PointerHold hold)
    {
        _cameToHint = _hints.IsPausing;
        _canDrag = !_pause.IsPaused.Value || _cameToHint;
        if (_canDrag) _joystick.SceneObject.LocalPosition = hold.Start - _joystick.Frame.OnCanvas.Centre + _joystick.SceneObject.LocalPosition;
    }

    protected override void OnDragged(in PointerHold hold)
    {
        if (!_canDrag) return;
        var way = hold.Position - hold.Start;
        var reach = way.Length();
        _stick.SceneObject.LocalPosition = _joystick.SceneObject.LocalPosition + (reach > MaxStickRadius ? way * (MaxStickRadius / reach) : way);
        _move.SetDirection(reach < 1 ? default : Vector2.Normalize(way) * new Vector2(1, -1));
        WalksAnew = _cameToHint && reach >= 1;
    }

    protected override void OnReleased(in PointerHold hold, bool inside)
    {
        _move.SetDirection(default);
        WalksAnew = false;
        Rest();
    }

    private void Rest() => _joystick.SceneObject.LocalPosition = _stick.SceneObject.LocalPosition = default;
}
