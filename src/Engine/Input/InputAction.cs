namespace Brevane.Engine.Input;

/// <summary>Something that a player can do, on whichever buttons it lies.</summary>
public sealed class InputAction(InputDevices devices)
{
    private readonly List<Key> _keys = [];
    private readonly List<MouseButton> _mouseButtons = [];
    private readonly List<PadButton> _padButtons = [];

    public bool IsDown => Any(static (in press) => press.IsDown);

    public bool WasPressed => Any(static (in press) => press.WasPressed);

    public InputAction On(params ReadOnlySpan<Key> keys)
    {
        _keys.AddRange(keys);
        return this;
    }

    public InputAction On(MouseButton button)
    {
        _mouseButtons.Add(button);
        return this;
    }

    public InputAction On(PadButton button)
    {
        _padButtons.Add(button);
        return this;
    }

    private delegate bool Test(in Press press);

    private bool Any(Test test)
    {
        foreach (var key in _keys) if (test(devices.Keyboard[key])) return true;
        foreach (var button in _mouseButtons) if (test(devices.Mouse[button])) return true;
        foreach (var button in _padButtons) if (test(devices.Pad[button])) return true;
        return false;
    }
}
