using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Brevane.Engine.Desktop;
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
            _game = new GameHost(report: static (source, fault) => Console.WriteLine($"{source}: {fault.Message}"), scene: GameScenes.Start, machine: new() { CleanMemory = ProcessMemory.Clean });
            Show();
        });
        var (clock, paused) = (Stopwatch.StartNew(), GC.GetTotalPauseDuration());
        _game.GetReady().GetAwaiter().GetResult();   // as long as a player looks at the title
        paused = GC.GetTotalPauseDuration() - paused;
        Console.WriteLine($"ready after {clock.ElapsedMilliseconds} ms more on another thread, which held the title up for {paused.TotalMilliseconds:0} ms");
        Go(120);
        if (_game.Scene.Name != GameScenes.Level)
            Tell("title to the first level", () =>
            {
                _game.Press(Key.Space);
                for (var step = 0; step < 90 && _game.Scene.Name == GameScenes.Start; step++) Go(1);
                _game.Release(Key.Space);
                Go(1);
            });
        var hitches = new Hitches(_game);
        Tell("first run", () =>
        {
            new Player(_game, () =>
            {
                Show();
                hitches.End();
            }, beforeStep: hitches.Begin).PlayRun();
        });
        hitches.Tell();
        Go(90);
        Tell("hub to level: " + _game.Scene.Name, () =>
        {
            _game.Get<ISceneService>().LoadScene(SceneEnum.Level);
            Go(1);
        });
        Tell("and once more", () =>
        {
            _game.Get<ISceneService>().LoadScene(SceneEnum.Level);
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
