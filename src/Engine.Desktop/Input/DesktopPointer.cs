using System.Numerics;
using Brevane.Engine.Input;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Input;

/// <summary>
/// Leads the pointer. While the game holds it, the desktop's own one is put away and only its movements count, so that it cannot leave
/// the window before another one is chosen.
/// </summary>
internal sealed class DesktopPointer(Mouse mouse)
{
    // The desktop tells late where it has put the pointer, and not always the last place.
    private const double SettleTime = .15;
    private const int SettleLooks = 4;   // time alone is not enough while a frame takes long

    private bool _isHeld, _isHidden;
    private Vector2 _last;
    private double _settledAt;
    private int _unsettledLooks;

    public void Move()
    {
        Follow();
        var now = Raylib.GetMousePosition() * PointSize.InPixels;
        var isSettled = --_unsettledLooks < 0 && Raylib.GetTime() > _settledAt;
        if (now != _last && isSettled)
            mouse.MoveTo(_isHeld ? Vector2.Clamp(mouse.Position + now - _last, default, Screen - Vector2.One) : now);
        _last = now;
    }

    private static Vector2 Screen => new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) * PointSize.InPixels;

    private void Follow()
    {
        var isHeld = mouse.IsHeld && Raylib.IsWindowFocused();
        if (isHeld != _isHeld) Hold(isHeld);
        var isHidden = !_isHeld && mouse.Look == PointerLook.Hidden;
        if (isHidden == _isHidden) return;
        _isHidden = isHidden;
        if (isHidden) Raylib.HideCursor();
        else if (!_isHeld) Raylib.ShowCursor();
    }

    private void Hold(bool held)
    {
        _isHeld = held;
        if (held)
        {
            Raylib.DisableCursor();
        }
        else
        {
            Raylib.EnableCursor();
            var last = mouse.Position / PointSize.InPixels;   // where the player saw it
            Raylib.SetMousePosition((int)last.X, (int)last.Y);
        }
        (_settledAt, _unsettledLooks) = (Raylib.GetTime() + SettleTime, SettleLooks);
    }
}
