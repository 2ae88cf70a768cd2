using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal static class PopupSizes
{
    /// <summary>Lets an element ask its row or column for a size.</summary>
    public static void Ask(this Element element, IPreferredSize? size)
    {
        if (size is null) return;
        element.Wish = new(
            Pixels(MathF.Max(size.MinWidth, size.PreferredWidth)), Pixels(MathF.Max(size.MinHeight, size.PreferredHeight)));
    }

    public static float Pixels(float units) => units < 0 ? -1 : units / SimplePopupConstants.UnitsPerPixel;

    public static Vector2 Pixels(Vector2 units) => units / SimplePopupConstants.UnitsPerPixel;
}
