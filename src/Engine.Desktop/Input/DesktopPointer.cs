using System.Numerics;
using Brevane.Engine.Input;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Input;

/// <summary>
/// Leads the pointer. While the game holds it, the desktop's own one is put away, and fetched back as soon as it leaves the window, so that no
/// click lands beside it.
/// </summary>
/// <remarks>
/// The library can lock it in, but then it knows only movements. Tablets, virtual machines and distant desktops tell places.
/// </remarks>
internal sealed class DesktopPointer(Mouse mouse)
{
    private bool _isHidden;
    private Vector2 _last;

    public void Move()
    {
        var isHeld = mouse.IsHeld && Raylib.IsWindowFocused();
        Hide(isHeld || mouse.Look == PointerLook.Hidden);
        if (isHeld) KeepInside();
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

    private static void KeepInside()
    {
        var now = Raylib.GetMousePosition();
        var inside = Vector2.Clamp(now, default, new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()) - Vector2.One);
        if (now != inside || !Raylib.IsCursorOnScreen()) Raylib.SetMousePosition((int)inside.X, (int)inside.Y);
    }
}
