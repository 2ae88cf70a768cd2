using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brevane.Engine.Desktop.Input;

/// <summary>
/// Keeps a mouse in the window. It could be fetched back once it has left, but a click in between would land beside the window, and take the
/// focus away in a fight.
/// </summary>
internal abstract class PointerFence : IDisposable
{
    private Area _place;

    /// <returns>None where the system has no way, or refuses it.</returns>
    public static PointerFence? Open()
    {
        try
        {
            return OperatingSystem.IsLinux() ? new DisplayFence() : OperatingSystem.IsWindows() ? new ScreenFence() : null;
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException or NotSupportedException)
        {
            return null;
        }
    }

    /// <summary>To be called now and then, since the window may be moved.</summary>
    public void Follow(bool isHeld)
    {
        var place = isHeld ? Area.OfWindow() : default;
        if (place == _place) return;
        if (_place != default) Remove();
        _place = place;
        if (isHeld) Build(place);
    }

    public abstract void Dispose();

    protected abstract void Build(Area place);

    protected abstract void Remove();

    protected readonly record struct Area(int Left, int Top, int Right, int Bottom)
    {
        public static Area OfWindow()
        {
            var corner = Raylib.GetWindowPosition();
            var (left, top) = ((int)corner.X, (int)corner.Y);
            return new(left, top, left + Raylib.GetScreenWidth(), top + Raylib.GetScreenHeight());
        }
    }
}

/// <summary>Windows has a fence for whoever has the focus.</summary>
internal sealed unsafe partial class ScreenFence : PointerFence
{
    public override void Dispose() => Remove();

    protected override void Build(Area place) => _ = Clip(&place);

    protected override void Remove() => _ = Clip(null);

    [LibraryImport("user32.dll", EntryPoint = "ClipCursor")]
    private static partial int Clip(Area* place);
}

/// <summary>
/// Four walls, which let in whoever is outside. They go on beyond the window, or a mouse would slip out where they meet. They fall with the
/// connection, however the game ends.
/// </summary>
internal sealed unsafe partial class DisplayFence : PointerFence
{
    private const string Walls = "libXfixes.so.3";

    private const int Far = short.MaxValue, Rightwards = 1, Downwards = 2, Leftwards = 4, Upwards = 8;

    private readonly nint _display;
    private readonly nint[] _walls = new nint[4];

    public DisplayFence()
    {
        _ = VersionOfWalls();   // or only the first wall would find that their library is missing, and end the game
        _display = DisplayConnection.Open();
        _ = SetErrorHandler(&GoOn);
    }

    public override void Dispose() => _ = DisplayConnection.Close(_display);

    protected override void Build(Area place)
    {
        var (left, top, right, bottom) = (Math.Max(0, place.Left), Math.Max(0, place.Top), place.Right, place.Bottom);   // below zero it builds none
        _walls[0] = AddWall(left, 0, left, Far, Rightwards);
        _walls[1] = AddWall(right, 0, right, Far, Leftwards);
        _walls[2] = AddWall(0, top, Far, top, Downwards);
        _walls[3] = AddWall(0, bottom, Far, bottom, Upwards);
        _ = Flush(_display);
    }

    protected override void Remove()
    {
        foreach (var wall in _walls)
            if (wall != 0) RemoveWall(_display, wall);   // an old display builds none
        _ = Flush(_display);
    }

    /// <summary>Whatever the display refuses: by itself its library would end the game for that.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int GoOn(nint display, nint refusal) => 0;

    private nint AddWall(int x, int y, int endX, int endY, int open) => AddWall(_display, DisplayConnection.RootOf(_display), x, y, endX, endY, open, 0, 0);

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    [LibraryImport(DisplayConnection.Library, EntryPoint = "XFlush")]
    private static partial int Flush(nint display);

    [LibraryImport(Walls, EntryPoint = "XFixesVersion")]
    private static partial int VersionOfWalls();

    [LibraryImport(Walls, EntryPoint = "XFixesCreatePointerBarrier")]
    private static partial nint AddWall(nint display, nint root, int x, int y, int endX, int endY, int open, int devices, nint ids);

    [LibraryImport(Walls, EntryPoint = "XFixesDestroyPointerBarrier")]
    private static partial void RemoveWall(nint display, nint wall);
}
