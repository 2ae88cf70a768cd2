using System.Diagnostics;
using System.Globalization;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Raylib_cs;

namespace Brevane.Tarnwick.Bench;

/// <summary>Plays at a player's pace in a window: how many frames hold him up, and what memory they need.</summary>
internal static class InWindow
{
    private const double Step = 1000 / 60.0, Hitch = 4;

    public static void Tell(int minutes)
    {
        using var game = new GameHost(scene: GameScenes.Start, report: (source, fault) => Console.WriteLine($"{source}: {fault.Message}"));
        using var window = new GameWindow("Bench", game);
        game.ReadAhead();
        var (clock, start, hitches, frames) = (Stopwatch.StartNew(), ThreadClock.Milliseconds, new List<double>(), 0);
        var player = new Player(game, Show);
        for (var step = 0; step < 180; step++)
        {
            game.Step();
            Show();
        }
        game.Press(Key.Space);
        game.Step();
        game.Release(Key.Space);
        player.Wait();
        (hitches, frames) = ([], 0);
        while (clock.Elapsed.TotalMinutes < minutes)
        {
            if (game.Scene.Name == GameScenes.Hub) player.Click("_startSmMissionButton");
            start = ThreadClock.Milliseconds;
            player.PlayRun();
            player.Wait();
        }
        hitches.Sort();
        Console.WriteLine($"{frames} frames, {hitches.Count} with more than {Hitch} ms of own work: {string.Join(' ', hitches.Select(time => time.ToString("0", CultureInfo.InvariantCulture)))}");

        void Show()
        {
            window.Draw();
            frames++;
            if (ThreadClock.Milliseconds - start > Hitch) hitches.Add(ThreadClock.Milliseconds - start);
            window.Show();
            if (frames % 3600 == 0) Console.WriteLine($"memory after {clock.Elapsed.TotalMinutes:0.0} minutes: {Environment.WorkingSet / 1e6:0} MB");
            var ahead = frames * Step - clock.Elapsed.TotalMilliseconds;
            if (ahead > 0) Raylib.WaitTime(ahead / 1000);
            start = ThreadClock.Milliseconds;
        }
    }
}
