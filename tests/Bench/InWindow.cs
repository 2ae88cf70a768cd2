using System.Diagnostics;
using System.Globalization;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Play;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Raylib_cs;

namespace Brevane.Tarnwick.Bench;

/// <summary>Plays at a player's pace in a window: how many frames hold him up, and what memory they need.</summary>
internal static class InWindow
{
    private const int FramesInMinute = 3600;
    private const double Step = 60_000.0 / FramesInMinute;

    /// <param name="save">As for <c>./play --game</c>. Without one it is a new game.</param>
    public static void Tell(int minutes, string? save)
    {
        GameWindow? shown = null;
        var folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
        var preferences = new FilePreferences(folder, fault => Console.WriteLine(fault.Message));
        if (save is not null) preferences.Write("Game", PreparedSaves.Read(save).Read("Game")!);
        var machine = new Machine
        {
            Preferences = preferences,
            CleanMemory = static () => GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive),
            LeaveScene = () => shown?.Leave(),
        };
        using var game = new GameHost(scene: GameScenes.Start, machine: machine, report: (source, fault) => Console.WriteLine($"{source}: {fault.Message}"));
        using var window = shown = new GameWindow("Bench", game);
        game.GetReady();
        var (clock, hitches, frames) = (Stopwatch.StartNew(), new Hitches(game), 0);
        var most = 0L;
        var player = new Player(game, Show, beforeStep: hitches.Begin);
        for (var step = 0; step < 180; step++)
        {
            hitches.Begin();
            game.Step();
            Show();
        }
        game.Press(Key.Space);
        game.Step();
        game.Release(Key.Space);
        player.Wait();
        while (frames < minutes * FramesInMinute)
        {
            if (game.Scene.Name == GameScenes.Hub) player.Click("_startSmMissionButton");
            player.PlayRun();
            player.Wait();
        }
        hitches.Tell();
        Directory.Delete(folder, recursive: true);

        void Show()
        {
            window.Compose();
            hitches.End();
            window.Draw();
            hitches.EndDrawing(window.BytesSent);
            window.Show();
            if (++frames % 60 == 0) most = Math.Max(most, Environment.WorkingSet);
            if (frames % FramesInMinute == 0) Console.WriteLine($"memory after {frames / FramesInMinute} minutes of play: {Environment.WorkingSet / 1e6:0} MB, {GC.GetGCMemoryInfo().TotalCommittedBytes / 1e6:0} of them managed; at most {most / 1e6:0}");
            var ahead = frames * Step - clock.Elapsed.TotalMilliseconds;
            if (ahead > 0) Raylib.WaitTime(ahead / 1000);
        }
    }
}
