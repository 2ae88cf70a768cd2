using System.Numerics;
using Raylib_cs;

namespace Brevane.Engine.Desktop;

/// <summary>
/// macOS measures windows and the pointer in points, which hold two pixels by two on sharp screens. Elsewhere both are counted in pixels,
/// as the game does everywhere.
/// </summary>
internal static class PointSize
{
    /// <summary>Without it macOS draws one pixel for each point, and makes them larger.</summary>
    public static ConfigFlags WindowFlags => OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0;

    /// <summary>How many pixels a point is wide and high.</summary>
    public static Vector2 InPixels => OperatingSystem.IsMacOS() ? Raylib.GetWindowScaleDPI() : Vector2.One;
}
