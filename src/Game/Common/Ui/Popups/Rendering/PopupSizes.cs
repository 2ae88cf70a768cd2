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

    /// <summary>Gives an element with a place of its own another size around the same middle.</summary>
    public static void Resize(this Element element, IPreferredSize? size)
    {
        if (size is null) return;
        var place = element.Place;
        var (width, height) = (Length(size.PreferredWidth, place.Width), Length(size.PreferredHeight, place.Height));
        element.Place = new(place.Centre.X - width / 2, place.Centre.Y - height / 2, width, height);

        static float Length(float wish, float drawn) => wish > 0 ? Pixels(wish) : drawn;
    }

    public static float Pixels(float units) => units < 0 ? -1 : units / SimplePopupConstants.UnitsPerPixel;

    public static Vector2 Pixels(Vector2 units) => units / SimplePopupConstants.UnitsPerPixel;
}
