using System.Numerics;
using Brevane.Engine.Input;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Input;

/// <summary>
/// Leads the pointer. While the game holds it, the desktop's own one is put away, and fetched back if it has left the window in spite of the
/// <see cref="PointerFence"/>.
/// </summary>
/// <remarks>
/// The library can lock it in, but then it knows only movements. Tablets, virtual machines and distant desktops tell places.
/// </remarks>
internal sealed class DesktopPointer(Mouse mouse)
{
    private bool _isHidden, _isInside;
    private Vector2 _last;

    public void Move()
    {
        var isHeld = mouse.IsHeld && Raylib.IsWindowFocused();
        Hide(isHeld || mouse.Look == PointerLook.Hidden);
        if (isHeld) KeepInside();
        else _isInside = false;
        var now = Raylib.GetMousePosition() * PointSize.InPixels;
        if (now != _last) mouse.MoveTo(now);
        _last = now;
    }

    private void Hide(bool hidden)
    {
        if (hidden == _isHidden) return;
        _isHidden = hidden;
        if (hidden) Raylib.HideCursor();
        else Raylib.ShowCursor();
    }

    private void KeepInside()
    {
        var now = Raylib.GetMousePosition();
        var inside = Vector2.Clamp(now, default, new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) - Vector2.One);
        var wasInside = _isInside;
        _isInside = now == inside && Raylib.IsCursorOnScreen();
        // Also once as it comes in: Wayland holds a hidden pointer only for those who have put it somewhere.
        if (!_isInside || !wasInside) Raylib.SetMousePosition((int)inside.X, (int)inside.Y);
    }
}
