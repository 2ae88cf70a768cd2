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
    private const double Step = 1000 / 60.0;

    public static void Tell(int minutes)
    {
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { CleanMemory = static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive) }, report: (source, fault) => Console.WriteLine($"{source}: {fault.Message}"));
        using var window = new GameWindow("Bench", game);
        game.GetReady();
        var (clock, hitches, frames) = (Stopwatch.StartNew(), new Hitches(game), 0);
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
        while (clock.Elapsed.TotalMinutes < minutes)
        {
            if (game.Scene.Name == GameScenes.Hub) player.Click("_startSmMissionButton");
            player.PlayRun();
            player.Wait();
        }
        hitches.Tell();

        void Show()
        {
            window.Draw();
            frames++;
            hitches.End();
            window.Show();
            if (frames % 3600 == 0) Console.WriteLine($"memory after {clock.Elapsed.TotalMinutes:0.0} minutes: {Environment.WorkingSet / 1e6:0} MB");
            var ahead = frames * Step - clock.Elapsed.TotalMilliseconds;
            if (ahead > 0) Raylib.WaitTime(ahead / 1000);
            hitches.Begin();
        }
    }
}
