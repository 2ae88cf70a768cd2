using System.Collections;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class TimeTests
{
    [Fact]
    public void Who_waits_for_a_task_hears_how_it_went()
    {
        using var loop = new GameLoop();
        using var service = new CoroutineService(loop);
        var heard = new List<object>();
        var (good, bad, slow) = (new TaskCompletionSource<int>(), new TaskCompletionSource<int>(), new TaskCompletionSource<int>());
        using var patience = new CancellationTokenSource();
        service.WaitTask(good.Task, result => heard.Add(result)).Completed += (isSuccess, _) => heard.Add(isSuccess);
        service.WaitTask(bad.Task, result => heard.Add(result)).Completed += (isSuccess, _) => heard.Add(isSuccess);
        service.WaitTask(slow.Task, result => heard.Add(result), patience.Token, () => heard.Add("cancelled"));
        loop.Step(.1);
        Assert.Empty(heard);
        good.SetResult(5);
        bad.SetException(new IOException());
        patience.Cancel();
        loop.Step(.1);
        loop.Step(.1);
        Assert.Equal([5, true, 0, false, "cancelled"], heard);
    }

    [Fact]
    public void Work_of_the_whole_game_goes_on_in_the_next_scene()
    {
        using var game = new GameHost(scene: GameScenes.Start);
        var steps = 0;
        game.Get<ICoroutineService>().StartCoroutine(Count());
        game.Get<ISceneService>().LoadScene(SceneEnum.Level);
        game.Run(.5);
        Assert.Equal(GameScenes.Level, game.Scene.Name);
        Assert.InRange(steps, 28, 32);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Fact]
    public void Work_that_waits_for_time_cannot_be_done_at_once()
    {
        var done = new List<string>();
        Steps(null).WaitCoroutine();
        Steps(Wait.Seconds(1)).WaitCoroutine();
        Assert.Equal(["begun", "over", "begun"], done);

        IEnumerator Steps(object? wait)
        {
            done.Add("begun");
            yield return null;
            yield return wait;
            done.Add("over");
        }
    }

    [Fact]
    public void Observers_are_asked_every_half_minute_even_if_one_fails()
    {
        using var loop = new GameLoop();
        var (broken, working, faults) = (new Observer(fails: true), new Observer(), new Faults());
        using var service = new TimerSlowUpdateService([broken, working], faults, loop);
        loop.TimeScale = 0;
        loop.Step(29.9);
        Assert.Equal(0, working.Calls);
        loop.Step(.1);
        loop.Step(30);
        Assert.Equal((2, 2), (working.Calls, faults.Count));
    }

    private sealed class Observer(bool fails = false) : ITimerSlowUpdateObserver
    {
        public int Calls { get; private set; }

        public bool CheckInvokeCondition() => fails ? throw new IOException() : true;

        public void InvokeConnectable(bool isConnectable) => Calls++;
    }

    private sealed class Faults : IExceptionHandler
    {
        public int Count { get; private set; }

        public void Handle(Exception exception, bool suppress = false, bool fatal = false) => Count++;
    }
}
