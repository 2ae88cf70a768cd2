namespace Brevane.Engine.Input;

/// <summary>One button of any device: whether it is held, and whether it just went down.</summary>
public struct Press
{
    // Who presses more often than this while one step is awaited has given up on the first.
    private const int MostWaiting = 2;

    private int _waiting;   // presses that came while the step already had one
    private bool _isHeld, _wentDown, _isForgotten;

    /// <summary>Whether it is held, or was for a moment since the last step: a short press is never lost.</summary>
    public readonly bool IsDown => _wentDown || _isHeld && _waiting == 0 && !_isForgotten;

    /// <summary>Whether it went down since the last step.</summary>
    public readonly bool WasPressed => _wentDown;

    public void Down()
    {
        if (_isHeld) return;
        _isHeld = true;
        if (_wentDown) _waiting = Math.Min(_waiting + 1, MostWaiting);
        else _wentDown = true;
    }

    public void Up() => _isHeld = _isForgotten = false;

    internal void Forget() => (_wentDown, _waiting, _isForgotten) = (false, 0, _isHeld);

    internal void EndStep()
    {
        var wasUp = !IsDown;
        _wentDown = false;
        if (_waiting == 0 || !wasUp) return;   // between two presses it has to be seen up
        _waiting--;
        _wentDown = true;
    }
}
