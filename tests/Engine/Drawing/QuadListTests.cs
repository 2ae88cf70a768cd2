/*
 * Checks how QuadList orders quads, joins them into runs by page, cuts them at clips and turns
 * them into vertices, four to a quad. The tests add quads to one list, call Sort, and only then
 * read Runs or Vertices; Count is also read without sorting. xUnit makes a new instance for each
 * test, so pushed clips and added quads do not carry over.
 */
using System.Numerics;

namespace Brevane.Engine.Drawing.Tests;

public class QuadListTests
{
    private static readonly Rect Whole = new(0, 0, 1, 1);

    private readonly QuadList _quads = new();

    [Fact]
    public void Quads_are_drawn_by_layer_then_order_and_else_as_they_came()
    {
        // The left edges number the expected places: layer 2 comes last although its order is only
        // 0, and the two quads at order 3.5 keep their sequence, 3 before 4.
        foreach (var (layer, order, x) in new[] { (2, 0f, 5), (1, 3.5f, 3), (1, -2, 1), (1, 3.5f, 4), (1, 0, 2) })
        {
            _quads.PlaceAt(layer, order);
            Add(page: 0, new(x, 0, 1, 1));
        }
        Assert.Equal([1, 2, 3, 4, 5], Lefts());
    }

    [Fact]
    public void Neighbours_on_one_page_share_a_run_and_text_joins_any()
    {
        foreach (var page in new[] { QuadList.TextPage, 3, QuadList.TextPage, 3, 4, 3 }) Add(page, Whole);
        _quads.Sort();
        // The first text quad has no page before it, yet it shares the run of page 3: four quads
        // from 0. Page 4 breaks that run, so the last quad on page 3 needs its own.
        Assert.Equal([new(3, 0, 4), new(4, 4, 1), new(3, 5, 1)], _quads.Runs.ToArray());
    }

    [Theory]
    [InlineData(0, 10, 0, 10, 0, 1)]      // inside
    [InlineData(-5, 10, 0, 5, .5f, 1)]    // cut on the left
    [InlineData(5, -10, 0, 5, 0, .5f)]    // mirrored: what is cut is the end of the picture
    [InlineData(95, 10, 95, 100, 0, .5f)]
    public void A_clip_cuts_the_picture_with_its_quad(float x, float width, float left, float right, float u0, float u1)
    {
        // With x 5 and width -10 the quad reaches back to -5, and u runs from 0 at 5 to 1 at -5.
        // Cutting at 0 therefore leaves u from 0 to .5.
        _quads.PushClip(new(0, 0, 100, 100));
        Add(0, new(x, 0, width, 10));
        _quads.Sort();
        var corners = _quads.Vertices.ToArray().OrderBy(corner => corner.X).ToList();
        Assert.Equal((left, right), (corners[0].X, corners[^1].X));
        Assert.Equal((u0, u1), (corners.Min(corner => corner.U), corners.Max(corner => corner.U)));
    }

    [Fact]
    public void An_inner_clip_never_shows_more_than_the_outer_one()
    {
        _quads.PushClip(new(0, 0, 50, 50));
        _quads.PushClip(new(40, 40, 100, 100));
        // This lies within the inner clip's own 40 to 140 but beyond the outer edge at 50, so it
        // is dropped on being added.
        Add(0, new(60, 45, 10, 10));
        Assert.Equal(0, _quads.Count);
        _quads.PopClip();
        Add(0, new(10, 10, 10, 10));
        Assert.Equal(1, _quads.Count);
    }

    [Theory]
    [InlineData(50, 50, 450)]         // a square on its corner, whole
    [InlineData(100, 50, 225)]        // half beyond an edge
    [InlineData(100, 100, 112.5f)]    // only a quarter within the corner
    [InlineData(130, 50, 0)]
    public void A_clip_cuts_turned_quads_exactly(float x, float y, float area)
    {
        // The side of 30 shrinks to about 21.2, which gives an area of 450 and a diagonal of 30.
        // Turned by 45 degrees, the square reaches 15 from its centre, so at x 130 it begins at
        // 115, outside the clip.
        _quads.PushClip(new(0, 0, 100, 100));
        _quads.Add(new Sprite(0, Whole, new(-15, -15, 30, 30)), Matrix3x2.CreateScale(MathF.Sqrt(.5f)) *
            Matrix3x2.CreateRotation(MathF.PI / 4) * Matrix3x2.CreateTranslation(x, y), Paint.Plain);
        _quads.Sort();
        Assert.Equal(area, _quads.Vertices.ToArray().Chunk(4).Sum(AreaOf), .1f);
        Assert.All(_quads.Vertices.ToArray(), corner => Assert.True(corner is { X: >= 0 and <= 100, Y: >= 0 and <= 100 }));
    }

    [Fact]
    public void Borders_of_nine_slices_keep_their_size()
    {
        // Borders of 10 are halved to 5 on screen, but in the picture they still take 10 of 40,
        // hence u at .25 and .75.
        var panel = new Sprite(0, Whole, new(0, 0, 40, 40), new(10, 10, 10, 10));
        _quads.AddSlices(panel, new(0, 0, 200, 100), Paint.Plain, .5f);
        _quads.Sort();
        Assert.Equal(9, _quads.Count);
        Assert.Equal([0, 5, 195, 200], _quads.Vertices.ToArray().Select(corner => corner.X).Distinct().Order());
        Assert.Equal([0, .25f, .75f, 1], _quads.Vertices.ToArray().Select(corner => corner.U).Distinct().Order());
    }

    [Fact]
    public void A_figure_looks_up_in_the_world_and_can_be_mirrored()
    {
        var sprite = new Sprite(0, Whole, new(-64, -128, 256, 128));   // stands on its pivot and reaches further to the right
        _quads.Add(sprite, Sprite.InWorld(new(10, 5), mirrored: true), Paint.Plain);
        _quads.Sort();
        var corners = _quads.Vertices.ToArray();
        // Mirroring turns -64 to 192 into -192 to 64. At 128 to a world unit that is 1.5 to the
        // left of x 10 and .5 to the right.
        Assert.Equal((8.5f, 10.5f), (corners.Min(corner => corner.X), corners.Max(corner => corner.X)));
        Assert.Equal((5, 6), (corners.Min(corner => corner.Y), corners.Max(corner => corner.Y)));
    }

    private static float AreaOf(QuadVertex[] corners)
    {
        // Shoelace formula; the sign depends on which way round the corners go, so only the size
        // is kept.
        var sum = 0f;
        for (var i = 0; i < 4; i++) sum += corners[i].X * corners[(i + 1) % 4].Y - corners[(i + 1) % 4].X * corners[i].Y;
        return MathF.Abs(sum) / 2;
    }

    private void Add(int page, Rect place) => _quads.Add(new Sprite(page, Whole, default), place, Paint.Plain);

    private IEnumerable<float> Lefts()
    {
        _quads.Sort();
        return _quads.Vertices.ToArray().Where((_, i) => i % 4 == 0).Select(corner => corner.X);
    }
}
