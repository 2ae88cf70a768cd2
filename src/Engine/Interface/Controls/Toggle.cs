namespace Brevane.Engine.Interface;

/// <summary>Is on or off, and changes with each press.</summary>
public sealed class Toggle : Control
{
    /// <summary>Told of each change by the player or the code.</summary>
    public event Action<bool>? Changed;

    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            SceneObject.Find<Piece>()?.SetState("off", !value);
            Changed?.Invoke(value);
        }
    } = true;

    protected internal override void OnReleased(in PointerHold hold, bool inside)
    {
        if (inside && IsInteractable) IsOn = !IsOn;
    }

    protected internal override void Choose() => IsOn = !IsOn;

    protected override void OnInteractableChanged() => SceneObject.Find<Piece>()?.SetState("disabled", !IsInteractable);
}
