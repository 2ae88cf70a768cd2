using System.Globalization;
using System.Numerics;
using Brevane.Engine.Storage;
using Raylib_cs;

namespace Brevane.Engine.Desktop;

/// <summary>Where the window lies and how large it is, from one start to the next.</summary>
internal sealed class WindowPlace(IPreferences preferences)
{
    private const string Key = "Window";
    private const float MostOfScreen = .9f;

    private (int X, int Y, int Width, int Height) _window;   // also while the whole screen is filled

    public static bool IsFull => Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode);

    public void Restore()
    {
        var kept = Read(preferences.Read(Key));
        if (kept is [var x, var y, var width, var height, _] && FitsAnyScreen(x, y, width, height))
        {
            Raylib.SetWindowSize(width, height);
            Raylib.SetWindowPosition(x, y);
        }
        else
        {
            ChooseSize();
        }
        Follow();
        if (kept is [.., 1]) ToggleFullScreen();
    }

    /// <summary>To be called now and then while the window is open: afterwards its place cannot be asked for.</summary>
    public void Follow()
    {
        if (IsFull || Raylib.IsWindowMinimized()) return;
        var place = Raylib.GetWindowPosition();
        _window = ((int)place.X, (int)place.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
    }

    public void ToggleFullScreen()
    {
        Follow();
        Raylib.ToggleBorderlessWindowed();
        LieAbove(!OperatingSystem.IsWindows());
    }

    /// <summary>
    /// While it fills the screen: above the bars of the desktop, but not above what the player turns to. Windows puts its bar away by itself,
    /// and would lift the game once more when it has to go down.
    /// </summary>
    public static void LieAbove(bool isAbove)
    {
        if (!IsFull) return;
        if (isAbove) Raylib.SetWindowState(ConfigFlags.TopmostWindow);
        else Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    public void Keep() =>
        preferences.Write(Key, string.Create(CultureInfo.InvariantCulture,
            $"{_window.X} {_window.Y} {_window.Width} {_window.Height} {(IsFull ? 1 : 0)}"));

    private static int[] Read(string? text)
    {
        var values = new List<int>();
        foreach (var part in (text ?? "").Split(' '))
            if (int.TryParse(part, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var value)) values.Add(value);
        return values.Count == 5 ? [.. values] : [];
    }

    // A screen may have been taken away or changed since.
    private static bool FitsAnyScreen(int x, int y, int width, int height)
    {
        var middle = new Vector2(x + width / 2, y + height / 2);
        for (var screen = 0; screen < Raylib.GetMonitorCount(); screen++)
        {
            var inside = middle - Raylib.GetMonitorPosition(screen);
            var (most, highest) = (Raylib.GetMonitorWidth(screen), Raylib.GetMonitorHeight(screen));
            if (inside.X > 0 && inside.Y > 0 && inside.X < most && inside.Y < highest)
                return width >= GameWindow.LeastWidth && width <= most && height >= GameWindow.LeastHeight && height <= highest;
        }
        return false;
    }

    // Where everything is counted in pixels, a screen with small ones needs more of them.
    private static void ChooseSize()
    {
        var screen = Raylib.GetCurrentMonitor();
        var room = new Vector2(Raylib.GetMonitorWidth(screen), Raylib.GetMonitorHeight(screen));
        var usual = new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var wanted = usual * MathF.Max(1, Raylib.GetWindowScaleDPI().Y / PointSize.InPixels.Y);
        var size = wanted * MathF.Min(1, MostOfScreen * MathF.Min(room.X / wanted.X, room.Y / wanted.Y));
        if (wanted.X <= room.X && wanted.Y <= room.Y && wanted == usual) size = usual;
        if (size == usual) return;
        var place = Raylib.GetMonitorPosition(screen) + (room - size) / 2;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)place.X, (int)place.Y);
    }
}
