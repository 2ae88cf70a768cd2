using Brevane.Engine.Composition;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>On a window where a wrong press is dear. Whoever hammers on has not read it, so a press counts only after a moment without one.</summary>
public sealed class Caution : SceneComponent
{
    private const float Moment = .5f;

    [Inject] private readonly InputDevices _devices = null!;

    private float _quiet, _quietBefore;

    /// <summary>A click ends a little after its press, so what was before that counts too.</summary>
    internal bool LetsPress => MathF.Max(_quiet, _quietBefore) >= Moment;

    protected override void Update()
    {
        _quiet += Canvas.Step;
        if (IsPressed()) (_quietBefore, _quiet) = (_quiet, 0);
    }

    private bool IsPressed() =>
        _devices.Mouse[MouseButton.Left].WasPressed || _devices.Keyboard.WasPressed(Key.Enter) || _devices.Pad[PadButton.South].WasPressed ||
        _devices.Touch.Touches.Any(static touch => touch.Phase == TouchPhase.Began);
}
