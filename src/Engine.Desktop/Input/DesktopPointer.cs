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
    // What has come up above the pointer would hold it there for as long as it is fetched.
    private const int MostFetches = 20;

    private bool _isHidden;
    private int _fetches;   // in a row
    private Vector2 _last;

    public void Move()
    {
        var isHeld = mouse.IsHeld && Raylib.IsWindowFocused();
        Hide(isHeld || mouse.Look == PointerLook.Hidden);
        if (isHeld) KeepInside();
        else _fetches = 1;   // so that it is put somewhere once it is held again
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
        var fetches = now != inside ? 1 : Raylib.IsCursorOnScreen() ? 0 : _fetches + 1;
        // Also once as it comes in: Wayland holds a hidden pointer only for those who have put it somewhere.
        if (fetches == 0 ? _fetches > 0 : fetches <= MostFetches) Raylib.SetMousePosition((int)inside.X, (int)inside.Y);
        _fetches = fetches;
    }
}
