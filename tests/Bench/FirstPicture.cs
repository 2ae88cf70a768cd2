using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brevane.Tarnwick.Bench;

/// <summary>How long a player looks at nothing after starting the game, beside how long an empty window takes. Needs a black X display.</summary>
internal static unsafe partial class FirstPicture
{
    private const int Rounds = 15, Pixels = 2;   // ZPixmap

    /// <param name="game">The program as <c>./play</c> makes it.</param>
    public static void Tell(string game)
    {
        var display = Open(null);
        var times = new double[2][];
        times[0] = new double[Rounds];
        times[1] = new double[Rounds];
        for (var round = 0; round < Rounds; round++)
        {
            times[0][round] = TimeOf(display, typeof(FirstPicture).Assembly.Location, "empty");
            times[1][round] = TimeOf(display, game, "--game", "hub");
        }
        foreach (var each in times) Array.Sort(each);
        var (empty, full) = (times[0][Rounds / 2], times[1][Rounds / 2]);
        Figure.Tell("start to the first picture", full, "ms", goal: Math.Round(2.2 * empty), $"an empty window {empty:0}; {full / empty:0.00} times as long; quickest {times[1][0]:0} and {times[0][0]:0}");
    }

    public static void ShowEmptyWindow()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.InitWindow(1280, 720, "Empty");
        while (!Raylib.WindowShouldClose())
        {
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.White);
            Raylib.EndDrawing();
        }
    }

    private static double TimeOf(nint display, params string[] program)
    {
        while (IsLit(display)) continue;
        var start = Stopwatch.GetTimestamp();
        using var started = Process.Start("dotnet", program);
        while (!IsLit(display)) started.WaitForExit(1);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        started.Kill();
        started.WaitForExit();
        return time;
    }

    private static bool IsLit(nint display)
    {
        var image = Read(display, Root(display), 640, 300, 1, 1, nuint.MaxValue, Pixels);
        var colour = PixelOf(image, 0, 0);
        _ = Free(image);
        return (colour & 0xFFFFFF) != 0;
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay")]
    private static partial nint Open(byte* name);

    [LibraryImport("libX11.so.6", EntryPoint = "XDefaultRootWindow")]
    private static partial nint Root(nint display);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetImage")]
    private static partial nint Read(nint display, nint window, int x, int y, uint width, uint height, nuint planes, int format);

    [LibraryImport("libX11.so.6", EntryPoint = "XGetPixel")]
    private static partial nuint PixelOf(nint image, int x, int y);

    [LibraryImport("libX11.so.6", EntryPoint = "XDestroyImage")]
    private static partial int Free(nint image);
}
