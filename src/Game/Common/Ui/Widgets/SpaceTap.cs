using Brevane.Engine.Input;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Lets Space, Enter and a pad press what takes a tap anywhere: "press to open" means any key to most.</summary>
internal sealed class SpaceTap : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;

    private bool _isFramed = true;   // or the Enter that has led here would press this, too

    protected override void Update()
    {
        var canvas = SceneObject.GetAbove<Canvas>();
        // Without a frame, Enter and the pad would only show it, and around the whole screen nobody sees it.
        var isPressed = _devices.Keyboard[Key.Space].WasPressed ||
            !_isFramed && (_devices.Keyboard[Key.Enter].WasPressed || _devices.Pad[PadButton.South].WasPressed);
        _isFramed = canvas.IsFocusShown;
        var button = SceneObject.Get<Button>();
        if (isPressed && !canvas.IsHasty && canvas.IsSeenAt(button.Element, button.Element.Frame.OnCanvas.Centre)) button.Click();
    }
}
