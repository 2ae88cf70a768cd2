using System.Runtime;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Bench;

/// <summary>What the pages of a full bag cost: 300 items.</summary>
internal static class Bag
{
    public static void Tell()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.End) });
        var stage = new Stage();
        game.GetReady().GetAwaiter().GetResult();   // as while a player looks at the title
        Run(steps: 120);
        Open<InventoryPage>("inventory, 300 items");
        Open<HeroPage>("heroes");
        Open<BreakdownPage>("taking apart, 300 items");
        game.Get<Pages>().Open<BreakdownPage>();
        Run(steps: 100);
        Figure.Measure("a step with it open", game.Step, goal: 1000, rounds: 600, warmUp: 600);
        Figure.Measure("drawing it, our own code", Draw, goal: 1000, rounds: 600, warmUp: 600);

        void Open<TPage>(string what) where TPage : Page
        {
            var times = new double[9];
            var slowest = 0d;
            var compiled = JitInfo.GetCompilationTime(currentThread: true);
            for (var round = 0; round < times.Length; round++)
            {
                times[round] = Time(() =>
                {
                    game.Get<Pages>().Open<TPage>();
                    Run(steps: 1);
                });
                if (round == 0) compiled = JitInfo.GetCompilationTime(currentThread: true) - compiled;
                for (var step = 0; step < 100; step++) slowest = Math.Max(slowest, Time(() => Run(steps: 1)));
                game.Press(Key.Escape);
                Run(steps: 1);
                game.Release(Key.Escape);
                Run(steps: 30);
            }
            var first = times[0];
            Array.Sort(times);
            Figure.Tell("opening " + what, times[times.Length / 2], "ms", goal: 30, $"the first time {first:0}, {compiled.TotalMilliseconds:0} of them for compiling; slowest frame after it {slowest:0.0}");
        }

        void Run(int steps)
        {
            for (; steps > 0; steps--)
            {
                game.Step();
                Draw();
            }
        }

        void Draw()
        {
            stage.Clear();
            stage.Camera = new(default, new(1280, 720), 1);
            game.Draw(stage);
        }
    }

    private static double Time(Action work)
    {
        var start = ThreadClock.Milliseconds;
        work();
        return ThreadClock.Milliseconds - start;
    }
}
