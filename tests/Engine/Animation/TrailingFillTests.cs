/*
 * Tests a bar whose front drops quickly to a new value while a trail stays behind and follows
 * later.
 */
using Brevane.Engine.Animation;

namespace Brevane.Engine.Tests.Animation;

public class TrailingFillTests
{
    /// <summary>
    /// From 1 to .6 the front is halfway at .05 s and there at .1. The trail has not moved by then;
    /// it is halfway at .475 and there at .85.
    /// </summary>
    [Theory]
    [InlineData(.05, .8, 1)]
    [InlineData(.1, .6, 1)]
    [InlineData(.475, .6, .8)]
    [InlineData(.85, .6, .6)]
    public void What_is_lost_goes_at_once_and_its_trail_follows_slowly(double seconds, double front, double trail)
    {
        var fill = new TrailingFill(1) { Value = .6f };
        Run(fill, seconds);
        Assert.Equal(front, fill.Front, precision: 2);
        Assert.Equal(trail, fill.Trail, precision: 2);
    }

    [Fact]
    public void The_next_loss_begins_where_the_last_one_had_come_to()
    {
        var fill = new TrailingFill(1) { Value = .6f };
        Run(fill, .05);
        // The front stands at .8 here. Half of the way from there to .4 is .6; starting from the
        // old goal of .6 would give .5.
        fill.Value = .4f;
        Run(fill, .05);
        Assert.Equal(.6, fill.Front, precision: 2);
        Assert.Equal(1, fill.Trail, precision: 2);
    }

    private static void Run(TrailingFill fill, double seconds)
    {
        const int Steps = 20;
        for (var step = 0; step < Steps; step++) fill.Update((float)seconds / Steps);
    }
}
