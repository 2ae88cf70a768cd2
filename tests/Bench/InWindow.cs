/*
 * Plays the game for a number of minutes, counted in frames, and prints its memory each minute and
 * its slow frames at the end. Tell sets up a game on a temporary folder, passes the title and lets
 * a Player do run after run. Show closes a frame: it composes, ends the measurement, draws if
 * there is a window, counts, and waits until the next frame is due. Show and Begin are handed to
 * the Player, so that its frames are measured like those of the title.
 */
using System.Diagnostics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Drawing;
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
    /// <summary>
    /// 60,000 ms over 3600 frames is about 16.67 ms for each.
    /// </summary>
    private const double Step = 60_000.0 / FramesInMinute;

    /// <param name="save">As for <c>./play --game</c>. Without one it is a new game.</param>
    /// <param name="isSeen">Without a window ten minutes pass in less than one.</param>
    public static void Tell(int minutes, string? save, bool isSeen)
    {
        // Declared before the machine, whose LeaveScene captures it; until the window is assigned,
        // or without one, leaving does nothing.
        GameWindow? shown = null;
        var folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
        var preferences = new FilePreferences(folder, fault => Console.WriteLine(fault.Message));
        // Must be written before the GameHost is made, which gets these preferences.
        if (save is not null) preferences.Write("Game", PreparedSaves.Read(save).Read("Game")!);
        var machine = new Machine
        {
            Preferences = preferences,
            CleanMemory = ProcessMemory.Clean,
            LeaveScene = () => shown?.Leave(),
        };
        using var game = new GameHost(scene: GameScenes.Start, machine: machine, report: (source, fault) => Console.WriteLine($"{source}: {fault.Message}"));
        // Disposed before the game it shows, as using declarations end in reverse order.
        using var window = shown = isSeen ? new GameWindow("Bench", game) : null;
        var ready = game.GetReady();
        if (!isSeen) ready.GetAwaiter().GetResult();   // as while a player looks at the title
        var (clock, hitches, frames) = (Stopwatch.StartNew(), new Hitches(game), 0);
        var (stage, most) = (new Stage(), 0L);
        var player = new Player(game, Show, beforeStep: hitches.Begin);
        for (var step = 0; step < 180; step++)
        {
            hitches.Begin();
            game.Step();
            Show();
        }
        // The key is down for just one step. That step bypasses Show, so it is neither measured
        // nor counted.
        game.Press(Key.Space);
        game.Step();
        game.Release(Key.Space);
        player.Wait();
        // Looked at only between runs, so the last run is played out and the frames can exceed the
        // minutes asked for.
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
            // Composing comes before End and so counts as the game's own work; what the window
            // does after it counts as the driver's.
            Compose();
            hitches.End();
            if (window is not null)
            {
                window.Draw();
                hitches.EndDrawing(window.BytesSent);
                window.Show();
            }
            // Sampled once in 60 frames, so a shorter peak can be missed.
            if (++frames % 60 == 0) most = Math.Max(most, Environment.WorkingSet);
            if (frames % FramesInMinute == 0) Console.WriteLine($"memory after {frames / FramesInMinute} minutes of play: {Environment.WorkingSet / 1e6:0} MB, {GC.GetGCMemoryInfo().TotalCommittedBytes / 1e6:0} of them managed; at most {most / 1e6:0}");
            if (window is null) return;
            // Reckoned from the start of the clock, not from the last frame, so a late frame is
            // made up for by shorter waits. After 60 frames 1000 ms are due; at 990 it waits 10
            // ms, given to Raylib as .01 s.
            var ahead = frames * Step - clock.Elapsed.TotalMilliseconds;
            if (ahead > 0) Raylib.WaitTime(ahead / 1000);
        }

        void Compose()
        {
            if (window is not null)
            {
                window.Compose();
                return;
            }
            // Without a window the stage is still filled and sorted, so that this work remains in
            // the measurement.
            stage.Clear();
            stage.Camera = new(default, new(1280, 720), 1);
            game.Draw(stage);
            stage.Sort();
        }
    }
}
