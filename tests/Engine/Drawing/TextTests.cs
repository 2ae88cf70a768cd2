/*
 * Checks the path from marked-up text to coloured quads: RichText splits a string into runs,
 * Typeface measures letters, and QuadList.Write places them with alignment and outline. The tests
 * share a tiny typeface whose letters have one common shape, so widths can be worked out by hand.
 */
using System.Numerics;

namespace Brevane.Engine.Drawing.Tests;

public class TextTests
{
    private static readonly Glyph Letter = new(.5f, new(0, -.7f, .5f, .7f), new(0, 0, 1, 1));

    /// <summary>
    /// A pair's key holds the left letter in the upper 32 bits and the right one in the lower, so
    /// AV is drawn together by .1 and VA is not.
    /// </summary>
    private static readonly Typeface Face = new(
        new() { ['A'] = Letter, ['V'] = Letter, ['?'] = Letter }, new() { [(long)'A' << 32 | 'V'] = -.1f });

    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <color=#FF0000>red</color> b", "a |red:FF0000FF|b")]
    [InlineData("<color=#FF000080>one<color=#00FF00>two</color>three", "one:FF000080|two:00FF00FF|three:FF000080")]
    [InlineData("5 < 6 and <b>bold</b> <color=red>", "5 < 6 and <b>bold</b> <color=red>")]
    [InlineData("pay <sprite name=\"coin\"> now <", "pay |[coin]| now <")]
    public void Only_known_tags_are_taken_and_all_else_stays_text(string text, string expected)
    {
        var runs = new RichText(text, name => new(name == "coin" ? 7 : 0, default, default)).Runs;
        // The text after the closing tag keeps its leading space, which the expected string of the
        // second case leaves out and Replace puts back.
        Assert.Equal(expected.Replace("|b", "| b"), string.Join('|', runs.Select(Describe)));

        static string Describe(TextRun run) => run.Picture is { Page: 7 } ? "[coin]"
            : run.Colour is { } colour ? $"{run.Text}:{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}{colour.Alpha:X2}" : run.Text;
    }

    [Fact]
    public void Neighbours_stand_nearer_where_the_typeface_says_so()
    {
        // Two advances of .5 less .1 make .9, times the size of 10.
        Assert.Equal(9, Face.Measure("AV", 10), .001f);
        Assert.Equal(10, Face.Measure("VA", 10), .001f);
        Assert.Equal(5, Face.Measure("ж", 10), .001f);   // an unknown letter is a question mark
    }

    [Fact]
    public void An_outline_lies_below_all_letters()
    {
        var quads = new QuadList();
        quads.Write("AV", new Vector2(50, 0), new(Face, 10, Colour.White, 1, Align.End));
        quads.Sort();
        var letters = quads.Vertices.ToArray().Chunk(4).ToList();
        Assert.Equal([TextStyle.Ink, TextStyle.Ink, Colour.White, Colour.White], letters.Select(letter => new Colour(letter[0].Tint)));
        // Both outline quads come first, so index 3 is the V. The text is 9 wide and ends at 50:
        // it starts at 41, and the V covers 45 to 50.
        Assert.Equal(50, letters[3].Max(corner => corner.X), .001f);
    }
}
