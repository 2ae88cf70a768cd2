namespace Brevane.Engine.Interface;

/// <summary>Calls its listeners when it is pressed and let go within its reach, or chosen by a key.</summary>
public sealed class Button : Control
{
    private const float PressTime = .08f, Depth = 4, PressedScale = .95f, LightUnderPointer = .14f;

    private bool _isHeld;
    private float _pressed, _light;

    public event Action? Clicked;

    /// <summary>Whether it gives way under a press. Some move in a way of their own.</summary>
    public bool Sinks { get; set; } = true;

    /// <summary>Whether it is lighter under the pointer. The ground of a whole screen would turn grey.</summary>
    public bool Lights { get; set; } = true;

    public ButtonRole Role { get; set; }

    /// <summary>Presses it as a key does.</summary>
    public void Click()
    {
        if (!IsInteractable || !SceneObject.IsActiveInScene) return;
        _pressed = Sinks ? 1 : 0;
        Clicked?.Invoke();
    }

    protected internal override void OnPressed(in PointerHold hold) => _isHeld = IsInteractable && Sinks;

    protected internal override void OnReleased(in PointerHold hold, bool inside)
    {
        _isHeld = false;
        if (inside) Click();
    }

    protected internal override void Choose() => Click();

    protected override void OnInteractableChanged() => SceneObject.Find<Piece>()?.SetState("disabled", !IsInteractable);

    protected override void LateUpdate()
    {
        var step = Canvas.Step / PressTime;
        _pressed = Math.Clamp(_pressed + (_isHeld ? step : -step), 0, 1);
        _light = Math.Clamp(_light + (Lights && IsPointedAt && IsInteractable ? step : -step), 0, 1);
        Element.Light = LightUnderPointer * _light;
        Element.Press(Depth * _pressed, 1 - (1 - PressedScale) * _pressed);
    }
}
