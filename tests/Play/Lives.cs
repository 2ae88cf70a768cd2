/*
 * Simulates one game per seed and condenses the runs into a report on the console. The outer Play
 * hands the seeds to Campaign.AtOnce; the inner Play drives one life, in turn preparing in the
 * hub, setting out and playing a run, and returns its runs in the order played. A Run keeps the
 * level and story state from before it was played, and the report relies on both. Calendar derives
 * the game's date from the number of runs.
 */
using System.Diagnostics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Play;

/// <summary>
/// Plays whole lives: a new game through the story and on to the hero's last level, with all that a sensible player does in the hub. Tells how often
/// each mission was tried, and what is left to fear after the story.
/// </summary>
internal static class Lives
{
    private const int LastLevel = 50, MostTries = 15, MostRunsAfterStory = 80, RunsInADay = 6;

    public static void Play(int firstSeed, int lives, Manner manner, string? hero, bool detours)
    {
        var clock = Stopwatch.StartNew();
        var results = Campaign.AtOnce(Enumerable.Range(firstSeed, lives), seed => Play(seed, manner, hero, detours));
        var runs = results.SelectMany(life => life).ToArray();
        Console.WriteLine($"\n{manner.Name}\n| Mission | Won at the first try | Tries | Most tries | Level of the hero |\n|---|---|---|---|---|");
        foreach (var mission in runs.Where(run => !run.IsAfterStory).GroupBy(run => run.Mission).OrderBy(mission => mission.Key))
        {
            // One array for each life that reached the mission, so all[0] is that life's first
            // try. Lives that never came so far are left out, not counted as lost.
            var tries = results.Select(life => life.Where(run => !run.IsAfterStory && run.Mission == mission.Key).ToArray()).Where(tries => tries.Length > 0).ToArray();
            Console.WriteLine(
                $"| {mission.Key} | {Share(tries.Select(all => all[0]))} | {tries.Average(all => all.Length):0.0} | {tries.Max(all => all.Length)} | "
                + $"{tries.Average(all => all[0].Level):0.0} |");
        }
        Console.WriteLine($"\n{Share(runs.Where(run => !run.IsAfterStory))} of all tries in the story were won. After it:");
        // Whole-number division makes bands of five: level 13 gives 2 and is printed under levels
        // 10 to 14.
        foreach (var levels in runs.Where(run => run.IsAfterStory).GroupBy(run => run.Level / 5).OrderBy(levels => levels.Key))
            Console.WriteLine($"   levels {levels.Key * 5} to {levels.Key * 5 + 4}: {Share(levels)} of {levels.Count()}");
        Console.WriteLine($"{lives} lives of {runs.Length / lives} runs in {clock.Elapsed.TotalSeconds:0} s");
    }

    /// <summary>
    /// Two wins in three runs give 67 %. Average throws on an empty sequence, so there must be at
    /// least one run.
    /// </summary>
    private static string Share(IEnumerable<Run> runs) => $"{100 * runs.Average(run => run.IsWon ? 1 : 0):0} %";

    private static List<Run> Play(int seed, Manner manner, string? hero, bool detours)
    {
        var (faults, calendar, runs) = (new HashSet<string>(), new Calendar(), new List<Run>());
        using var game = new GameHost(seed, (source, fault) => faults.Add($"{source}: {fault.Message}"), GameScenes.Start, new() { Clock = calendar });
        var player = new Player(game, manner: manner, detours: new(game, beside: detours));
        var hub = new HubVisit(game, player);
        player.Wait();
        player.Tap(Key.Space);
        player.Wait();
        var (tries, afterStory) = (0, 0);
        while (afterStory < MostRunsAfterStory && tries < MostTries)
        {
            // Runs 0 to 5 fall on day 0, runs 6 to 11 on day 1. It is set before the hub visit,
            // which then already sees the new day.
            calendar.Day = runs.Count / RunsInADay;
            if (game.Scene.Name == GameScenes.Hub) hub.Prepare(hero);
            // Read after the hub, where the hero may have gained levels, but before the run, so
            // that the run that ends the story still belongs to it.
            var (level, isTold) = ((int)game.Get<HeroesSaveContainer>().Active.Level, game.Get<IStoryModeProgressProvider>().IsStoryTold);
            if (level == LastLevel && isTold) break;
            if (!hub.SetOut())
            {
                Console.WriteLine($"   seed {seed}: no run begins after {runs.Count}");
                break;
            }
            var mission = game.Get<IStoryModeProgressProvider>().CurrentMissionIndex;
            var end = player.PlayRun();
            // A stuck run is not recorded, so it counts neither as a try nor as a defeat, but it
            // ends this life.
            if (end.StartsWith("stuck"))
            {
                Console.WriteLine($"   seed {seed}, mission {mission}: {end}");
                break;
            }
            runs.Add(new(mission, level, end == "won", isTold));
            tries = end == "won" ? 0 : tries + 1;
            // Defeats in a row limit a life only during the story; afterwards the number of runs
            // does, or the last level.
            if (isTold) (tries, afterStory) = (0, afterStory + 1);
            player.Wait();
        }
        foreach (var fault in faults.Take(2)) Console.WriteLine($"   seed {seed}: {fault}");
        return runs;
    }

    private sealed record Run(int Mission, int Level, bool IsWon, bool IsAfterStory);

    /// <summary>Lets a day pass with every few runs, since gifts and tasks come daily.</summary>
    private sealed class Calendar : TimeProvider
    {
        private static readonly DateTimeOffset FirstDay = new(2026, 1, 1, 12, 0, 0, TimeSpan.Zero);

        public int Day { get; set; }

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        /// <summary>
        /// Time stands still within a day: two calls give the same instant until Day changes.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => FirstDay.AddDays(Day);
    }
}
