/*
 * Draws labels in real pieces and looks at the quads or the text that come out. Long texts must
 * stay within their place, a line after an overlong one must not be drawn twice, and capitals must
 * leave tags as they are.
 */
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Tests.Ui;

public class TextTests
{
    private const string Long = "A text that goes on and on and would never come to an end if nobody stopped it at last";

    [Theory]
    [InlineData("Clear every floor")]
    [InlineData("Clear every floor, and mind the third stair")]   // shrinks
    [InlineData(Long)]                                         // wraps in two small lines
    [InlineData(Long + Long + Long)]                           // and ends in dots
    [InlineData("Очистите все этажи, и берегитесь третьей ступеньки")]
    public void A_text_never_leaves_its_place(string text)
    {
        using var screen = new OpenScreen("Pieces/goalPanel");
        screen.Root.Get<Piece>().Set("value", text);
        var place = screen.Find<Label>("text").Frame.OnCanvas;
        var quads = screen.Draw().Interface;
        quads.Sort();
        // Only corners with 128 in bits 16 to 23 of Effect are measured, as the other quads of the
        // panel would spoil the extremes. If none were left, Min would throw and the test would
        // fail.
        var letters = quads.Vertices.ToArray().Where(corner => (corner.Effect >> 16 & 255) == 128).ToList();
        Assert.InRange(letters.Min(corner => corner.X), place.X - 8, place.Right);
        Assert.InRange(letters.Max(corner => corner.X), place.X, place.Right + 8);
        Assert.InRange(letters.Min(corner => corner.Y), place.Y - 4, place.Bottom);
        Assert.InRange(letters.Max(corner => corner.Y), place.Y, place.Bottom + 4);
    }

    [Fact]
    public void A_line_below_one_that_is_too_long_is_written_once()
    {
        // The counts must add up: a second line written twice would make the right side larger by
        // the letters of "two".
        Assert.Equal(Letters(Long) + Letters("two"), Letters(Long + "\ntwo"));

        static int Letters(string text)
        {
            using var screen = new OpenScreen("Pieces/goalPanel");
            var label = screen.Find<Label>("text");
            label.Place = label.Place with { Height = 0 };
            // What is drawn before the write is subtracted, which leaves the difference the text
            // makes.
            var others = screen.Draw().Interface.Count;
            label.Write(text);
            return screen.Draw().Interface.Count - others;
        }
    }

    [Fact]
    public void A_ribbon_is_in_capitals_but_its_tags_still_work()
    {
        using var screen = new OpenScreen("Pieces/popupRibbon");
        var title = screen.Find<Label>("_text");
        title.Write("<color=#FF0000>Floor</color> two");
        // The text is read after drawing, and the lower-case "color" in the expected value shows
        // that the tag was left alone.
        screen.Draw();
        Assert.Equal("<color=#FF0000>FLOOR</color> TWO", title.Text);
    }
}
