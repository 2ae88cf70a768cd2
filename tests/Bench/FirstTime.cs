using System.Globalization;
using System.Runtime;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Bench;

/// <summary>What a player waits for who does everything for the first time since the start: mostly for code that is being compiled.</summary>
internal sealed class FirstTime
{
    private readonly Stage _stage = new();
    private GameHost _game = null!;

    public static void Tell() => new FirstTime().Run();

    private void Run()
    {
        Tell("title", () =>
        {
            _game = new GameHost(scene: GameScenes.Start);
            Show();
        });
        _game.ReadAhead();
        Go(120);
        if (_game.Scene.Name != GameScenes.Level)
            Tell("title to the first level", () =>
            {
                _game.Press(Key.Space);
                for (var step = 0; step < 90 && _game.Scene.Name == GameScenes.Start; step++) Go(1);
                _game.Release(Key.Space);
                Go(1);
            });
        var slow = new List<double>();
        var frames = 0;
        Tell("first run", () =>
        {
            var start = ThreadClock.Milliseconds;
            new Player(_game, () =>
            {
                Show();
                frames++;
                if (ThreadClock.Milliseconds - start > 4) slow.Add(ThreadClock.Milliseconds - start);
                start = ThreadClock.Milliseconds;
            }).PlayRun();
        });
        slow.Sort();
        Console.WriteLine($"{frames} frames, {slow.Count} above 4 ms: {string.Join(" ", slow.Select(ms => ms.ToString("0", CultureInfo.InvariantCulture)))}");
        Go(90);
        Tell("hub to level: " + _game.Scene.Name, () =>
        {
            _game.Scene.Services.Resolve<ISceneService>().LoadScene(SceneEnum.Level);
            Go(1);
        });
        Tell("and once more", () =>
        {
            _game.Scene.Services.Resolve<ISceneService>().LoadScene(SceneEnum.Level);
            Go(1);
        });
    }

    private void Go(int steps)
    {
        for (; steps > 0; steps--)
        {
            _game.Step();
            Show();
        }
    }

    private void Show()
    {
        _stage.Clear();
        _stage.Camera = new(default, new(1280, 720), 1);
        _game.Draw(_stage);
    }

    private static void Tell(string what, Action work)
    {
        var (start, compiled, methods) = (ThreadClock.Milliseconds, JitInfo.GetCompilationTime(currentThread: true), JitInfo.GetCompiledMethodCount(currentThread: true));
        work();
        var time = ThreadClock.Milliseconds - start;
        compiled = JitInfo.GetCompilationTime(currentThread: true) - compiled;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{what,-40}{time,8:0} ms, {compiled.TotalMilliseconds:0} of them for compiling {JitInfo.GetCompiledMethodCount(currentThread: true) - methods} methods"));
    }
}
