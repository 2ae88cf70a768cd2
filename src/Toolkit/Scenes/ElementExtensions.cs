/*
 * Sets an element's alpha, or moves one edge by writing Place anew with a matching size. Left and
 * top are set as positions, right and bottom as distances inwards from the end of Space.
 */
using Brevane.Engine.Interface;

namespace Brevane.Toolkit;

public static class ElementExtensions
{
    public static void SetAlpha(this Element graphic, float alpha) => graphic.Alpha = Math.Clamp(alpha, 0, 1);

    // Each side of an element that fills its parent can be moved alone.
    public static void SetLeft(this Element element, float left) =>
        element.Place = element.Place with { X = left, Width = element.Place.Right - left };

    /// <summary>
    /// With a Space 800 wide and X at 100, a right of 50 gives a width of 650.
    /// </summary>
    public static void SetRight(this Element element, float right) =>
        element.Place = element.Place with { Width = element.Space.X - right - element.Place.X };

    public static void SetTop(this Element element, float top) =>
        element.Place = element.Place with { Y = top, Height = element.Place.Bottom - top };

    public static void SetBottom(this Element element, float bottom) =>
        element.Place = element.Place with { Height = element.Space.Y - bottom - element.Place.Y };
}
