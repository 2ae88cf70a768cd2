using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>
/// On a window where a wrong press is dear. Whoever hammers on has not read it: a press counts only after a moment without one, or if the mouse was
/// led to it. After that moment so do all others, as the first by a key only shows what it would choose. In a fight the mouse says nothing, since
/// there it aims. Nobody has to wait for ever.
/// </summary>
public sealed class Caution : SceneComponent
{
    private const float Moment = .5f, Longest = 2, Bump = 8;

    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;
    private Vector2 _mouse;   // at the last press
    private float _age, _quiet;
    private bool _isRead, _wasLed;

    /// <summary>Whether a press anywhere counts, and Space as one. So nobody leads the mouse to it.</summary>
    public bool IsEverywhere { get; init; }

    /// <summary>Asked in the step of the press, before or after this component has seen it.</summary>
    internal bool LetsPress => _isRead || (_quiet > 0 ? IsLed() : _wasLed);

    protected override void OnCreated() => (_canvas, _mouse) = (SceneObject.GetAbove<Canvas>(), _devices.Mouse.Position);

    protected override void Update()
    {
        if (_canvas.IsHidden) (_age, _quiet, _mouse) = (0, 0, _devices.Mouse.Position);   // behind a loading screen nobody has read it
        else if (IsPressed()) (_wasLed, _quiet, _mouse) = (IsLed(), 0, _devices.Mouse.Position);
        else (_age, _quiet) = (_age + Canvas.Step, _quiet + Canvas.Step);
        _isRead |= _quiet >= Moment || _age >= Longest;
    }

    private bool IsLed() => !IsEverywhere && _canvas.IsWindow && Vector2.Distance(_mouse, _devices.Mouse.Position) > Bump;

    private bool IsPressed() =>
        _devices.Mouse[MouseButton.Left].WasPressed || _devices.Touch.WasPressed || _devices.Pad[PadButton.South].WasPressed ||
        _devices.Keyboard.WasPressed(Key.Enter) || IsEverywhere && _devices.Keyboard.WasPressed(Key.Space);
}
