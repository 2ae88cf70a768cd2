using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Hands keys, mouse and pad over to the hero's controls. What is on the screen uses the same controls.</summary>
internal sealed class HeroInput : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly IMoveJoystickComponent _move = null!;
    [Inject] private readonly AttackJoystick _power = null!;
    [Inject] private readonly ManualAttackButton _attack = null!;
    [Inject] private readonly ShiftAbilityButton _dash = null!;

    private Canvas _canvas = null!;
    private InputAction _attackAction = null!, _powerAction = null!, _dashAction = null!;
    private Camera _view;
    private Vector2 _lastMove;
    private bool _isAttacking, _isPowering;

    /// <summary>Where keys and pad would have the hero walk.</summary>
    public Vector2 Way
    {
        get
        {
            var keys = _devices.Keyboard;
            var keysAndStick = keys.Direction(Key.A, Key.D, Key.S, Key.W) + keys.Direction(Key.Left, Key.Right, Key.Down, Key.Up) + _devices.Pad.LeftStick;
            return keysAndStick.Normalized();   // a stick that is tilted a little walks as fast
        }
    }

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("Hero Input").Add<HeroInput>();

    protected override void OnCreated()
    {
        _canvas = Scene.Get<Canvas>();
        _attackAction = new InputAction(_devices).On(Key.J).On(PadButton.RightTrigger).On(PadButton.East);
        _powerAction = new InputAction(_devices).On(Key.K).On(MouseButton.Right);
        _dashAction = new InputAction(_devices).On(Key.Space).On(PadButton.South);
    }

    /// <summary>Hands over whether the player wants to attack. While the game is paused nobody asks, unless a hint does.</summary>
    public void Attack()
    {
        // A click on a control presses it and shoots nobody.
        var isDown = _attackAction.IsDown || (_devices.Mouse[MouseButton.Left].IsDown && !_canvas.HoldsMouse);
        if (isDown == _isAttacking) return;
        _isAttacking = !_isAttacking;
        if (_isAttacking) _attack.Press();
        else _attack.Release();
    }

    protected override void Update()
    {
        if (Time.Delta == 0) return;
        Move();
        Attack();
        AimPower();
        if (_dashAction.WasPressed) _dash.Click();
        _dash.Update();
        _power.Update();
        _attack.Update();
    }

    protected override void Draw(Stage stage) => _view = stage.Camera;

    private void Move()
    {
        var way = Way;
        // Only a change counts, so that a thumb on the screen is not taken off by a silent keyboard.
        if (way != _lastMove) _move.SetDirection(way);
        _lastMove = way;
    }

    private void AimPower()
    {
        var isDown = _powerAction.IsDown || _devices.Pad.RightStick != default;
        if (isDown && !_isPowering) _power.Press();
        if (!isDown && _isPowering) _power.Release();
        _isPowering = isDown;
        if (isDown) _power.Aim(AimOfPower());
    }

    private Vector2 AimOfPower()
    {
        if (_devices.Pad.RightStick is var stick && stick != default) return Vector2.Normalize(stick);
        if (_characters.HeroRx.CurrentValue is not { } hero) return default;
        if (_devices.Keyboard.IsDown(Key.K)) return hero.Forward;
        return ((_devices.Mouse.Position - _view.ToScreen(hero.CharacterCenter)) * new Vector2(1, -1)).Normalized();
    }
}
