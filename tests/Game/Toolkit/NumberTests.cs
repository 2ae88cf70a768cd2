using System.Numerics;
using System.Text;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class NumberTests
{
    [Theory]
    [InlineData(999, 0, "999")]
    [InlineData(1500, 0, "1.5K")]
    [InlineData(1234567, 0, "1.23M")]
    [InlineData(999999, 0, "1000K")]
    [InlineData(5e15, 0, "5000T")]
    [InlineData(90000, 100000, "90000")]
    [InlineData(-2500, 0, "-2500")]
    public void Labels_show_short_numbers(double number, double minValue, string label) => Assert.Equal(label, number.ToReadable(minValue));

    [Theory]
    [InlineData(0, -1, 270, DirectionEnum.Down)]
    [InlineData(1, -.001f, 0, DirectionEnum.Right | DirectionEnum.Down)]
    [InlineData(-1, -.00005f, 180, DirectionEnum.Left)]
    [InlineData(0, 0, 0, DirectionEnum.None)]
    public void A_direction_has_a_whole_angle_and_sides(float x, float y, int angle, DirectionEnum sides)
    {
        Assert.Equal(angle, new Vector2(x, y).GetAngle());
        Assert.Equal(sides, new Vector2(x, y).GetDirectionEnum());
    }

    [Fact]
    public void Large_numbers_may_differ_by_more()
    {
        Assert.True(1e20.EpsilonEquals(1e20 + 1e4));
        Assert.False(0d.EpsilonEquals(1e-300));
    }

    [Fact]
    public void Ids_begin_at_two_and_after_a_reset_at_one()
    {
        var ids = new IdGenerator();
        Assert.Equal((2, 3), (ids.NextId(), ids.NextId()));
        ids.Reset();
        Assert.Equal(1, ids.NextId());
    }

    [Theory]
    [InlineData(350, 10, 5, .5f, true)]
    [InlineData(350, 10, 5, 1.000005f, true)]
    [InlineData(350, 10, 5, 1.1f, false)]
    [InlineData(350, 10, 20, .5f, false)]
    [InlineData(30, 60, 60, 1, true)]
    [InlineData(-90, 0, 300, 1, true)]
    public void A_sector_may_reach_over_zero(float start, float end, float angle, float distance, bool isInside) =>
        Assert.Equal(isInside, MathHelper.CheckPointInSector(start, end, MathHelper.GetPosition(angle, distance, default)));

    [Theory]
    [InlineData(40, 1, true)]
    [InlineData(50, 1, false)]
    [InlineData(0, 3, false)]
    public void Eyes_see_ahead_and_not_too_far(float angle, float distance, bool isSeen) => Assert.Equal(isSeen,
        MathHelper.CheckPointIsInFieldOfView(MathHelper.GetPosition(angle, distance, new(7, 7)), new(7, 7), Vector2.UnitX, 2, 90));

    [Theory]
    [InlineData(7, 7)]
    [InlineData(8, 1)]
    [InlineData(0, 0)]
    public void Days_come_round_again(int day, int index) => Assert.Equal(index, MathHelper.IndexInSequence(day, 7));

    [Fact]
    public void Shapes_of_the_ground_are_fans_of_triangles()
    {
        var cone = MeshHelper.CreateCone2D(90, 2, 2);
        Assert.Equal([0, 2, 1, 0, 5, 4], cone.Triangles);
        Assert.Equal([0, -45, 0, 0, 0, 45], cone.Corners.Select(corner => corner.GetAngle() is var angle && angle > 180 ? angle - 360 : angle));
        var circle = MeshHelper.CreateCircle(1, 3);
        Assert.Equal([0, 180, 270, 0, 180, 90, 0, 270, 0, 0, 90, 0], circle.Corners.Select(corner => corner.GetAngle()));
        Assert.Throws<ArgumentException>(() => MeshHelper.CreateCircle(0, 4));
    }

    /// <summary>Each length of text is read in another way. The values are those of the published hash.</summary>
    [Theory]
    [InlineData("é", 0x45426228)]
    public void A_text_has_the_same_hash_everywhere(string text, uint hash)
    {
        Assert.Equal(hash, HashService.GetHash32(text));
        Assert.Equal(hash, unchecked((uint)HashService.GetHash32(Encoding.UTF8.GetBytes(text))));
    }

    [Fact]
    public void Every_letter_counts_in_a_hash()
    {
        var seen = new HashSet<uint>();
        for (var length = 0; length < 70; length++)
        {
            var letters = new string('a', length).ToCharArray();
            Assert.True(seen.Add(HashService.GetHash32(new string(letters))));
            for (var i = 0; i < length; i++)
            {
                letters[i] = 'b';
                Assert.True(seen.Add(HashService.GetHash32(new string(letters))));
                letters[i] = 'a';
            }
        }
    }

    [Theory]
    [InlineData("https://example.org/a?b", true)]
    [InlineData("mailto:a@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calc.exe", false)]
    [InlineData(null, false)]
    public void Only_pages_and_mails_are_opened(string? url, bool opens)
    {
        var opened = new List<Uri>();
        new OpenUrlService(opened.Add).OpenUrl(url);
        Assert.Equal(opens, opened.Count == 1);
    }
}
