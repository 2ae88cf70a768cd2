/*
 * Checks GameLoop as the place where tasks, routines, delays and R3 streams go on. The tests drive
 * it by hand: Step runs a frame with the given seconds, then AfterPhysics and EndFrame release
 * whoever awaits those moments. Code under test writes to a shared log, whose order shows when it
 * ran. A loop must exist before such code starts, because awaits and streams find it through the
 * current thread.
 */
using System.Collections;
using R3;

namespace Brevane.Engine.Loop.Tests;

// Each test makes its loop itself: after the constructor of its class, the test runner puts its own synchronization context in place.
public class GameLoopTests
{
    private readonly List<string> _log = [];

    [Fact]
    public void A_task_begins_at_once_and_goes_on_at_the_moments_it_awaits()
    {
        using var loop = new GameLoop();
        _ = Walk();
        for (var frame = 1; frame <= 3; frame++)
        {
            // Noted before Step, so that whatever follows in the log belongs to this frame.
            _log.Add($"frame {frame}");
            loop.Step(0.01);
            loop.AfterPhysics();
            loop.EndFrame();
        }

        // The last NextFrame is awaited during EndFrame of frame 1, so it is due in the Step of
        // frame 2.
        Assert.Equal(["begins", "frame 1", "goes on", "physics", "end", "frame 2", "arrives", "frame 3"], _log);

        async Task Walk()
        {
            _log.Add("begins");
            await loop.NextFrame();
            _log.Add("goes on");
            await loop.NextPhysicsStep();
            _log.Add("physics");
            await loop.EndOfFrame();
            _log.Add("end");
            await loop.NextFrame();
            _log.Add("arrives");
        }
    }

    [Fact]
    public void Delays_end_in_the_order_they_come_due_and_game_time_stands_still_during_a_pause()
    {
        using var loop = new GameLoop();
        _ = Note(loop.Delay(0.2), "late");
        _ = Note(loop.Delay(0.1), "early");
        _ = Note(loop.DelayReal(0.3), "real");

        // At scale 0 the step adds a second of real time and none of game time, so only the real
        // delay of 0.3 ends.
        loop.TimeScale = 0;
        loop.Step(1);
        Assert.Equal(["real"], _log);

        // Half a second of game time passes, and both delays fall due in one step. The shorter one
        // ends first although it was started second.
        loop.TimeScale = 0.5;
        loop.Step(1);
        Assert.Equal(["real", "early", "late"], _log);
    }

    [Fact]
    public void What_follows_work_on_another_thread_runs_on_the_thread_of_the_loop()
    {
        using var loop = new GameLoop();
        // Holds the worker until Follow has reached its await; the continuation then has to come
        // back through the loop instead of running straight on.
        using var gate = new ManualResetEventSlim();
        var (worker, follower) = (0, 0);
        var task = Follow();
        // From here the loop must be stepped until the task is done, as the continuation runs only
        // inside Step.
        gate.Set();
        while (!task.IsCompleted) loop.Step(0.001);

        Assert.Equal(Environment.CurrentManagedThreadId, follower);
        Assert.NotEqual(worker, follower);

        async Task Follow()
        {
            worker = await Task.Run(Work);
            follower = Environment.CurrentManagedThreadId;
        }

        int Work()
        {
            gate.Wait();
            return Environment.CurrentManagedThreadId;
        }
    }

    [Fact]
    public void The_tasks_of_a_scene_are_over_one_empty_frame_after_its_life()
    {
        using var loop = new GameLoop();
        using var life = new CancellationTokenSource();
        Task[] tasks = [Wait(loop.Delay(9, life.Token)), Wait(loop.DelayReal(9, life.Token)), WaitForFrames()];

        life.Cancel();
        // No time passes, so nothing but the cancellation can end the delays of nine seconds.
        loop.Step(0);

        Assert.All(tasks, task => Assert.True(task.IsCanceled));

        // Wraps the delay to show that code awaiting it ends as cancelled too, not just the
        // delay's own task.
        static async Task Wait(Task task) => await task;

        async Task WaitForFrames()
        {
            while (true) await loop.NextFrame(life.Token);
        }
    }

    [Fact]
    public void Whatever_fails_is_reported_and_the_frame_goes_on()
    {
        using var loop = new GameLoop(fault => _log.Add(fault.Message));
        loop.Forget(FailLater("task"));
        // An async void method has no task to carry its exception; the runtime posts it to the
        // synchronization context, which is the loop's.
        FailUnseen("async void");
        loop.Routines.Start(FailInSteps("routine"));
        Observable.Timer(TimeSpan.FromSeconds(0.1)).Subscribe(_ => Fail("timer"));
        Observable.EveryUpdate().Take(1).Subscribe(_ => Fail("stream"));
        SynchronizationContext.Current!.Post(_ => Fail("post"), null);
        // Leaves no entry in the expected log: a cancelled task does not count as a fault.
        loop.Forget(Task.FromCanceled(new CancellationToken(canceled: true)));

        // The first step brings on the failures and the others leave time for those that are
        // reported through a later turn of the loop.
        for (var frame = 0; frame < 3; frame++) loop.Step(0.1);

        // Sorted, because the order in which the sources report is not part of the rule.
        Assert.Equal(["async void", "post", "routine", "stream", "task", "timer"], _log.Order());

        static void Fail(string what) => throw new TimeoutException(what);

        async Task FailLater(string what)
        {
            await loop.NextFrame();
            Fail(what);
        }

        async void FailUnseen(string what) => await FailLater(what);

        static IEnumerator FailInSteps(string what)
        {
            yield return null;
            Fail(what);
        }
    }

    [Fact]
    public void Without_anyone_to_tell_a_fault_reaches_the_caller()
    {
        using var loop = new GameLoop();
        loop.Forget(Task.FromException(new TimeoutException()));

        // Forget itself does not throw; the fault comes out of the next Step.
        Assert.Throws<TimeoutException>(() => loop.Step(0));
    }

    [Fact]
    public void A_quiet_frame_allocates_nothing()
    {
        const int Frames = 1000;
        using var loop = new GameLoop();
        for (var i = 0; i < 10; i++)
        {
            _ = Run();
            loop.Routines.Start(Steps());
            Observable.EveryUpdate().Subscribe(_ => { });
            Observable.Interval(TimeSpan.FromSeconds(0.05)).Subscribe(_ => { });
        }
        // A first pass lets buffers grow and code be compiled, so that the second measures steady
        // running only.
        Pass(Frames);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Pass(Frames);
        // At most one byte a frame on average: room for a rare allocation, but even one small
        // object in each frame would go far beyond it.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, Frames);

        void Pass(int frames)
        {
            for (var frame = 0; frame < frames; frame++)
            {
                loop.Step(1 / 60.0);
                loop.AfterPhysics();
                loop.EndFrame();
            }
        }

        async Task Run()
        {
            while (true) await loop.NextFrame();
        }

        static IEnumerator Steps()
        {
            while (true) yield return Wait.PhysicsStep;
        }
    }

    private async Task Note(Task task, string text)
    {
        await task;
        _log.Add(text);
    }
}
