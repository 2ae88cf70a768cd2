/*
 * Tests tweens driven by the steps of a GameLoop, and the curves and eases that shape values over
 * time. Tweens change local variables through callbacks, so each test can compare them after a
 * step of known length.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Loop;

namespace Brevane.Engine.Tests.Animation;

public class TweenTests
{
    [Fact]
    public void Steps_follow_each_other_and_start_from_what_the_value_is()
    {
        using var loop = new GameLoop();
        using var tweens = new Tweens(loop);
        var (value, ended) = (5f, 0);
        // Rises until 1 s, rests until 2 and falls until 3. The second fall starts from 10, read
        // as it begins; had 5 been read at the start, 2.5 s would show 2.5.
        tweens.Start(this).Then(1, () => value, 10, v => value = v, Ease.Linear).Wait(1).Then(1, () => value, 0, v => value = v, Ease.Linear)
            .OnEnd(() => ended++);
        loop.Step(.5);
        Assert.Equal(7.5f, value);
        loop.Step(1);
        Assert.Equal(10, value);
        loop.Step(1);
        Assert.Equal(5, value);
        loop.Step(1);
        // One step beyond the end, to show that OnEnd is not called again.
        loop.Step(1);
        Assert.Equal((0, 1), (value, ended));
    }

    [Fact]
    public void A_pause_stops_only_what_runs_in_game_time()
    {
        // A scale of 0 holds game time still, while a step still moves the tweens that do not run
        // in it.
        using var loop = new GameLoop { TimeScale = 0 };
        using var tweens = new Tweens(loop);
        var (window, enemy) = (0f, 0f);
        tweens.Start(this, 1, share => window = share, Ease.Linear);
        tweens.Start(this, 1, share => enemy = share, Ease.Linear, inGameTime: true);
        loop.Step(.5);
        Assert.Equal((.5f, 0f), (window, enemy));
    }

    [Fact]
    public void Killed_tweens_stay_where_they_are()
    {
        using var loop = new GameLoop();
        using var tweens = new Tweens(loop);
        var (value, ended) = (0f, false);
        tweens.Start("it", 1, share => value = share, Ease.Linear).OnEnd(() => ended = true);
        loop.Step(.25);
        // At a quarter of the way: killing neither jumps to the end nor calls OnEnd.
        tweens.Kill("it");
        loop.Step(2);
        Assert.Equal((.25f, false), (value, ended));
    }

    /// <summary>
    /// Between the keys (0, 1) and (1, 3) the middle gives 2; before the first and after the last
    /// their own values hold.
    /// </summary>
    [Theory]
    [InlineData(-1, 1)]
    [InlineData(.5f, 2)]
    [InlineData(1, 3)]
    [InlineData(9, 3)]
    public void A_curve_passes_its_keys_and_holds_beyond_them(float time, float value) =>
        Assert.Equal(value, new Curve(new(0, 1), new(1, 3)).At(time), .001f);

    [Fact]
    public void Every_ease_goes_all_the_way_from_rest()
    {
        // Rounded to four digits, so that an ease may miss 0 or 1 by a rounding error.
        foreach (var ease in Enum.GetValues<Ease>()) Assert.Equal((0, 1), (MathF.Round(ease.At(0), 4), MathF.Round(ease.At(1), 4)));
        Assert.Equal(.5f, Ease.CubicInOut.At(.5f));
    }
}
