/*
 * Checks how the loop's Routines run iterators: Start takes the first step at once, and later
 * steps follow in Step or AfterPhysics, depending on what was yielded. Steps and Guarded supply
 * iterators that write to a shared log, so its order shows which routine moved when. RunNow is the
 * exception, as it needs no loop and runs an iterator straight through.
 */
using System.Collections;

namespace Brevane.Engine.Loop.Tests;

public class RoutinesTests
{
    private readonly List<string> _log = [];

    [Fact]
    public void The_first_step_is_taken_at_once_the_others_frame_by_frame_with_other_steps_in_between()
    {
        using var loop = new GameLoop();
        // Written as [null] because a bare null would be taken for the whole params array and not
        // for one yielded null.
        var routine = loop.Routines.Start(Steps("a", null, Steps("b", [null])));
        Assert.Equal(["a0"], _log);
        loop.Step(0.01);
        Assert.Equal(["a0", "a1", "b0"], _log);
        loop.Step(0.01);
        // When b ends, a goes on within the same frame instead of waiting for another.
        Assert.Equal(["a0", "a1", "b0", "b1", "a2"], _log);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void A_routine_can_wait_for_game_time_for_real_time_and_for_the_physics()
    {
        using var loop = new GameLoop { TimeScale = 0 };
        loop.Routines.Start(Steps("game", Wait.Seconds(0.5)));
        loop.Routines.Start(Steps("real", Wait.RealSeconds(0.5)));
        loop.Routines.Start(Steps("physics", Wait.PhysicsStep));
        // Start has already logged the first step of the three routines; only what comes after
        // their waits matters here.
        _log.Clear();

        loop.Step(0.4);
        Assert.Empty(_log);
        // Real time is now 0.6, past the 0.5 waited for, while game time is still 0. The physics
        // routine needs the AfterPhysics below.
        loop.Step(0.2);
        loop.AfterPhysics();
        Assert.Equal(["real1", "physics1"], _log);
        loop.TimeScale = 1;
        loop.Step(0.6);
        Assert.Equal(["real1", "physics1", "game1"], _log);
    }

    [Fact]
    public void A_routine_that_is_stopped_even_by_itself_takes_no_further_step_and_cleans_up()
    {
        using var loop = new GameLoop();
        var owner = new object();
        Routine? first = null;
        // Start returns at the first yield, before act runs, so the variable is set by the time
        // the lambda uses it.
        first = loop.Routines.Start(Guarded("first", () =>
        {
            loop.Routines.StopAll(owner);
            // Stopping itself cannot break off the running step: it continues to its next yield,
            // and only then does the finally block run.
            first!.Stop();
            _log.Add("first finishes its step");
        }));
        loop.Routines.Start(Guarded("second", () => _log.Add("never")), owner);

        loop.Step(0.01);
        loop.Step(0.01);

        Assert.Equal(["second is over", "first finishes its step", "first is over"], _log);

        IEnumerator Guarded(string name, Action act)
        {
            try
            {
                yield return null;
                act();
                yield return null;
                _log.Add("never");
            }
            finally
            {
                _log.Add($"{name} is over");
            }
        }
    }

    [Fact]
    public void Steps_can_be_run_to_their_end_at_once_unless_they_wait()
    {
        Assert.True(Routines.RunNow(Steps("a", null, Steps("b", [null]), null)));
        // The null is passed over, but a timed wait cannot be, so the run gives up there and c2 is
        // never logged.
        Assert.False(Routines.RunNow(Steps("c", null, Wait.Seconds(1), null)));

        Assert.Equal(["a0", "a1", "b0", "b1", "a2", "a3", "c0", "c1"], _log);
    }

    /// <summary>
    /// An iterator's body runs only when it is advanced, so the 0 entry marks the first step and
    /// not the call.
    /// </summary>
    private IEnumerator Steps(string name, params object?[] yields)
    {
        _log.Add($"{name}0");
        foreach (var (index, what) in yields.Index())
        {
            yield return what;
            _log.Add($"{name}{index + 1}");
        }
    }
}
