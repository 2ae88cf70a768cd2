namespace Brevane.Engine.Input;

/// <summary>
/// Finds the presses of one button that were over before anybody looked at it, by comparing what a window saw with how often the system says
/// that it went down.
/// </summary>
public struct MissedPresses
{
    private int _unseen;   // presses that the system has told of and the window has not shown; -1 for one that it has shown first
    private bool _wasDown;

    /// <summary>How many were missed. To be asked once a look, since what the system tells may be ahead of the window by one.</summary>
    /// <param name="isDown">What the window sees.</param>
    /// <param name="told">How often the button went down since the last look.</param>
    public int Find(bool isDown, int told)
    {
        var wentDown = isDown && !_wasDown;
        _wasDown = isDown;
        if (wentDown) _unseen--;
        var missed = Math.Max(0, _unseen);
        _unseen = Math.Max(_unseen - missed + told, wentDown ? -1 : 0);
        return missed;
    }
}
