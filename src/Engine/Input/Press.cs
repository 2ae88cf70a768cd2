namespace Brevane.Engine.Input;

/// <summary>One button of any device: whether it is held, and how long ago it went down.</summary>
public struct Press
{
    /// <summary>A press that comes a little too early still counts for this many steps, a tenth of a second.</summary>
    public const int EarlySteps = 6;

    // Who presses more often than this while one step is awaited has given up on the first.
    private const int MostWaiting = 2;

    private int _age;   // steps since it went down, counted from 1; 0 when it was taken or forgotten
    private int _waiting;   // presses that came while the step already had one
    private bool _isHeld, _wentDown;

    /// <summary>Whether it is held, or was for a moment since the last step: a short press is never lost.</summary>
    public readonly bool IsDown => _wentDown || _isHeld && _waiting == 0;

    /// <summary>Whether it went down since the last step.</summary>
    public readonly bool WasPressed => _wentDown;

    /// <summary>Whether it went down at most a tenth of a second ago and nobody has taken it yet.</summary>
    public readonly bool IsWaiting => _age > 0;

    public void Down()
    {
        if (_isHeld) return;
        _isHeld = true;
        if (_wentDown) _waiting = Math.Min(_waiting + 1, MostWaiting);
        else Begin();
    }

    public void Up() => _isHeld = false;

    /// <summary>Uses the press up, so that it causes one thing only.</summary>
    public bool Take()
    {
        var waits = IsWaiting;
        _age = 0;
        return waits;
    }

    internal void EndStep()
    {
        var wasUp = !IsDown;
        _wentDown = false;
        if (_age > 0 && ++_age > EarlySteps) _age = 0;
        if (_waiting == 0 || !wasUp) return;   // between two presses it has to be seen up
        _waiting--;
        Begin();
    }

    private void Begin() => (_wentDown, _age) = (true, 1);
}
