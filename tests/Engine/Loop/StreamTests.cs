/*
 * Checks that R3 streams made without naming a clock follow the GameLoop of their own thread, with
 * its frames and its game time. The loop is made first, then the streams are subscribed, and
 * stepping the loop drives them.
 */
using R3;

namespace Brevane.Engine.Loop.Tests;

public class StreamTests
{
    [Fact]
    public void Streams_run_on_the_loop_of_their_thread_in_game_time()
    {
        // as many loops at once as tests may run in parallel
        Parallel.For(0, 8, _ =>
        {
            using var loop = new GameLoop();
            var (ticks, frames) = (0, 0);
            Observable.Interval(TimeSpan.FromSeconds(0.07)).Subscribe(_ => ticks++);
            Observable.EveryUpdate().Subscribe(_ => frames++);

            // 600 frames make 10 seconds, and 10 / 0.07 gives 142 whole ticks. The step at scale 0
            // adds a frame, the 601st, but no tick.
            for (var frame = 0; frame < 600; frame++) loop.Step(1 / 60.0);
            loop.TimeScale = 0;
            loop.Step(1);

            Assert.Equal((142, 601), (ticks, frames));
        });
    }

    [Fact]
    public void A_timer_that_starts_itself_again_without_delay_fires_once_a_frame()
    {
        using var loop = new GameLoop();
        var fired = 0;
        Start();
        for (var frame = 0; frame < 5; frame++) loop.Step(0.01);

        Assert.Equal(5, fired);

        // The new timer is due at once while the old one is still firing; if it ran in the same
        // step, that step would never end.
        void Start() => Observable.Timer(TimeSpan.Zero).Subscribe(_ =>
        {
            fired++;
            Start();
        });
    }

    [Fact]
    public void A_subscriber_can_ask_to_be_told_after_the_present_notification()
    {
        using var loop = new GameLoop();
        var log = new List<string>();
        var room = new Subject<string>();
        // Subscribed first on purpose: without the detour through the context it would also be
        // told first. Its notification waits for the next Step.
        room.ObserveOnCurrentSynchronizationContext().Subscribe(name => log.Add($"{name} afterwards"));
        room.Subscribe(name => log.Add(name));

        room.OnNext("cleared");
        loop.Step(0);

        Assert.Equal(["cleared", "cleared afterwards"], log);
    }
}
