using System.Diagnostics;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Saves;

namespace Brevane.Tarnwick.Trials;

/// <summary>Lets a game be killed again and again. Each time the save must be a state that the player was in, with all that was earned.</summary>
internal static class Killer
{
    /// <summary>In seconds. So long may a disk take that is busy with other things.</summary>
    private const double SlowestDisk = 3;

    /// <summary>Where the games begin: anew, before the hub gives heroes and rewards, before an act ends, and before the story does.</summary>
    private static readonly string?[] Games = [null, "hub", "8", "10", "37"];

    /// <returns>How many saves were not as they should be.</returns>
    public static async Task<int> Run(int times, int firstSeed)
    {
        var failures = await Task.WhenAll(Games.Select((game, index) => Run(game, firstSeed + 1000 * index, (times + index) / Games.Length)));
        Console.WriteLine($"{times} times killed, {failures.Sum()} saves not as they should be");
        return failures.Sum();
    }

    private static async Task<int> Run(string? game, int firstSeed, int times)
    {
        var failures = 0;
        var folder = Directory.CreateTempSubdirectory("tarnwick-killed").FullName;
        if (game is not null) new FilePreferences(folder, Tell).Write("Game", PreparedSaves.Read(game).Read("Game")!);
        for (var seed = firstSeed; seed < firstSeed + times; seed++)
        {
            using var victim = Process.Start(Environment.ProcessPath!, [Victim.Command, folder, $"{seed}"]);
            await victim.WaitForExitAsync();
            if (FindFault(folder) is not { } fault) continue;
            failures++;
            Console.WriteLine($"game {game ?? "new"}, seed {seed}: {fault}");
            var kept = folder + $"-{seed}";
            foreach (var file in Directory.CreateDirectory(kept).Exists ? Directory.GetFiles(folder) : []) File.Copy(file, Path.Combine(kept, Path.GetFileName(file)));
            File.Delete(Path.Combine(folder, Victim.FaultsName));
        }
        Directory.Delete(folder, recursive: true);
        return failures;
    }

    private static string? FindFault(string folder)
    {
        if (Path.Combine(folder, Victim.FaultsName) is var faults && File.Exists(faults)) return File.ReadAllText(faults);
        var moments = Journal.Read(Path.Combine(folder, Victim.JournalName));
        if (moments.Length < 2) return null;   // killed before the game had begun
        var kept = new FilePreferences(folder, Tell).Find("Game");
        if (kept.State != KeptState.Whole) return $"the save is {kept.State}";
        var hash = Journal.HashOf(kept.Text!);
        var found = Array.FindLastIndex(moments, moment => moment.Save == hash);
        if (found < 0) return "the player was never in the state that was kept";
        // What was there at the start has not been read by the journal, but by the game.
        var earned = moments[Math.Max(found, 1)].Earned;
        var next = Array.FindLastIndex(moments, moment => moment.Earned == earned) + 1;
        return next < moments.Length && moments[^1].Passed - moments[next].Passed is var lost and > SlowestDisk
            ? $"what was earned {lost:0.0} s before the end is lost"
            : null;
    }

    private static void Tell(Exception fault) => Console.WriteLine(fault.Message);
}
