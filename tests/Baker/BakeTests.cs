using Brevane.Engine.Drawing;

namespace Brevane.Baker.Tests;

public sealed class BakeTests : IDisposable
{
    private const string Box = """<path d="M20 30H60V50H20Z" fill="#FF0000"/>""";

    private const string Hit = """{"effects":{"hit":{"emitters":[{"sprite":"star","life":[1],"size":[1],"color":[]}]}}}""";

    private readonly TestArt _art = new();

    public void Dispose() => _art.Dispose();

    [Fact]
    public void Only_what_changed_is_drawn_again()
    {
        _art.Draw("ui/one", Box).Draw("fx/two", Box);
        Assert.Contains("2 drawn, 3 of 3 pages", _art.Bake());
        Assert.Equal("Nothing changed.", _art.Bake());
        _art.Draw("fx/two", Box.Replace("60", "70"));
        Assert.Contains("1 drawn, 1 of 3 pages", _art.Bake());
    }

    [Fact]
    public void Two_outputs_share_the_drawn_pictures_and_each_gets_every_change()
    {
        _art.Draw("ui/one", Box).Bake();
        Assert.Contains("0 drawn, 2 of 2 pages", _art.Bake("second"));
        _art.Draw("ui/one", Box.Replace("60", "70")).Bake();
        Assert.Contains("0 drawn, 1 of 2 pages", _art.Bake("second"));
    }

    [Theory]
    [InlineData("<path", "")]
    [InlineData("<g/>", "it draws nothing")]
    [InlineData("<text>a</text>", "<text> cannot be drawn")]
    [InlineData("""<path d="M0 0H9V9Z" fill="url(#gold)"/>""", "it uses #gold, which is missing")]
    [InlineData("""<g id="arm" data-parent="body"/>""", "a part hangs on 'body', which is missing")]
    public void A_broken_drawing_stops_the_bake_by_its_name(string content, string fault)
    {
        _art.Draw("ui/good", Box).Draw("ui/broken", content);
        Assert.Contains("ui/broken.svg: " + fault, Assert.Throws<BakeException>(_art.Bake).Message);
        Assert.False(File.Exists(Path.Combine(_art.Output, AtlasManifest.FileName)));
    }

    [Theory]
    [InlineData("effects.json", Hit, "'hit' needs fx/star, which is missing")]
    [InlineData("sources/anim/biped.json", "{ broken", "biped.json")]
    [InlineData("sprites.json", """{ "Hat": { "file": "ui/hat.svg" } }""", "ui/hat.svg: it is missing, but 'Hat' needs it")]
    public void A_table_that_leads_nowhere_stops_it_too(string file, string text, string fault)
    {
        _art.Draw("ui/good", Box).Write(file, text);
        Assert.Contains(fault, Assert.Throws<BakeException>(_art.Bake).Message);
    }

    [Fact]
    public void Empty_rims_are_left_out_and_the_place_around_the_pivot_stays()
    {
        _art.Draw("fx/spark", Box).Draw("icons/spark", Box).Draw("ui/panel", Box, "data-slice9=\"10 8 6 4\"").Bake();
        var art = new ArtLibrary(_art.Output);
        Assert.Equal(new(19, 29, 42, 22), art.Sprite("fx/spark").Bounds);       // with one empty pixel around
        Assert.Equal(new(-31, -21, 42, 22), art.Sprite("ICONS/Spark").Bounds);   // pictures of the interface hang on their middle
        Assert.Equal((100, new Borders(10, 8, 6, 4)), (art.Sprite("ui/panel").Bounds.Width, art.Sprite("ui/panel").Borders));
        Assert.Contains("fx/flame", Assert.Throws<KeyNotFoundException>(() => art.Sprite("fx/flame")).Message);
    }

    [Fact]
    public void A_variant_differs_by_groups_and_size_and_shares_its_equal_parts()
    {
        const string parts = $"""
            <g id="body" data-pivot="50 50">{Box}</g>
            <g id="crown" data-pivot="50 20" data-parent="body" data-opt="crown" display="none">{Box}</g>
            """;
        _art.Draw("characters/rat", parts, "data-kind=\"biped\" data-scale=\"0.5\"")
            .Write("sources/characters/variants.json", """{ "king": { "rig": "rat", "scale": 1.5, "on": ["crown"] } }""")
            .Write("sprites.json", """{ "Rats/King": { "file": "characters/rat.svg", "variant": "king" } }""").Bake();
        var art = new ArtLibrary(_art.Output);
        var (rat, king) = (art.Rig("characters/rat"), art.Rig("Rats/King"));
        Assert.Equal((.5f, .75f), (rat.Scale, king.Scale));
        Assert.Equal(["body", "crown"], king.Parts.Select(part => part.Id));
        Assert.Equal(0, king.Parts[1].Parent);
        Assert.Equal(rat.Parts.Single().Sprite, king.Parts[0].Sprite);
    }

    [Fact]
    public void The_typeface_has_both_alphabets_and_its_kerning()
    {
        _art.Draw("ui/one", Box).Bake();
        var face = new ArtLibrary(_art.Output).Typeface("Black");
        Assert.All("AzЯжё5№", letter => Assert.NotEqual(face['?'], face[letter]));
        Assert.True(face.Kerning('T', 'o') < 0);
        Assert.InRange(face['H'].Bounds.Height, .7f + .3f, .7f + .4f);   // a capital, and room for the outline above and below
    }
}
