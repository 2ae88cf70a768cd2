namespace Brevane.Engine.Input;

/// <summary>One button of any device: whether it is held, and how long ago it went down.</summary>
public struct Press
{
    /// <summary>A press that comes a little too early still counts for this many steps, a tenth of a second.</summary>
    public const int EarlySteps = 6;

    private int _age;   // steps since it went down, counted from 1; 0 when it was taken or forgotten
    private bool _wentDown;

    /// <summary>Whether it is held, or was for a moment since the last step: a short press is never lost.</summary>
    public bool IsDown { readonly get => field || _wentDown; private set; }

    /// <summary>Whether it went down since the last step.</summary>
    public readonly bool WasPressed => _wentDown;

    /// <summary>Whether it went down at most a tenth of a second ago and nobody has taken it yet.</summary>
    public readonly bool IsWaiting => _age > 0;

    public void Down()
    {
        if (!IsDown) (_wentDown, _age) = (true, 1);
        IsDown = true;
    }

    public void Up() => IsDown = false;

    /// <summary>Uses the press up, so that it causes one thing only.</summary>
    public bool Take()
    {
        var waits = IsWaiting;
        _age = 0;
        return waits;
    }

    internal void EndStep()
    {
        _wentDown = false;
        if (_age > 0 && ++_age > EarlySteps) _age = 0;
    }
}
