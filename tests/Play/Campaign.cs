/*
 * Measures the difficulty of missions by playing every combination of mission, manner and seed and
 * printing a table for each manner. AtOnce spreads the runs over several threads, and each run has
 * its own game, FightWatch and Player, so they share no state here. The private Play boils a run
 * down to a Result; Tell groups these by mission and stage, Describe makes a table row of each
 * group, and Compare ranks rooms and enemies by the health they cost.
 */
using System.Diagnostics;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Play;

/// <summary>Plays each mission by itself, with the level and the equipment that the campaign has paid for by then, and tells how hard it was.</summary>
internal static class Campaign
{
    /// <summary>Missions that should be about as hard as one another, as BALANCE.md wants it.</summary>
    private static readonly (int First, int Last)[] Stages = [(1, 5), (6, 18), (19, 37)];

    /// <summary>
    /// Leaves three processors free but never falls below one: 8 give 5, and 2 give 1.
    /// </summary>
    private static readonly int MostAtOnce = Math.Max(1, Environment.ProcessorCount - 3);

    /// <summary>
    /// Needs at least one mission, manner and run, since the average at the end throws on an empty
    /// list.
    /// </summary>
    public static void Play(IReadOnlyList<int> missions, int firstSeed, int runs, IReadOnlyList<Manner> manners, string? hero, bool detours)
    {
        var clock = Stopwatch.StartNew();
        var tries =
            from mission in missions
            from manner in manners
            from seed in Enumerable.Range(firstSeed, runs)
            select (mission, manner, seed);
        // Results come back in the order of the tries, whichever game ends first, so missions are
        // listed as they were asked for.
        var results = AtOnce(tries, one => Play(one.mission, one.manner, one.seed, hero, detours));
        foreach (var manner in manners) Tell(manner, [.. results.Where(result => result.Manner == manner)]);
        Console.WriteLine($"{results.Length} runs of {results.Average(result => result.Seconds) / 60:0.0} minutes in {clock.Elapsed.TotalSeconds:0} s");
    }

    /// <summary>Plays many games side by side, and leaves some of the machine to others.</summary>
    public static TResult[] AtOnce<T, TResult>(IEnumerable<T> games, Func<T, TResult> play) =>
        [.. games.ToArray().AsParallel().AsOrdered().WithDegreeOfParallelism(MostAtOnce).WithExecutionMode(ParallelExecutionMode.ForceParallelism)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(play)];

    private static Result Play(int mission, Manner manner, int seed, string? hero, bool detours)
    {
        var faults = new List<string>();
        // Mission 7 with seed 2 gets 2007, so missions below 1000 never share a number. The manner
        // is left out of it, so all manners meet the same seeds.
        using var game = new GameHost(
            seed * 1000 + mission, (source, fault) => faults.Add($"{source}: {fault.Message}"), GameScenes.Hub,
            new() { Preferences = PreparedSaves.Before(mission, hero, walksPast: !detours) });
        var watch = new FightWatch(game);
        var player = new Player(game, watch.Look, manner, detours: new(game, beside: detours));
        game.Run(seconds: .5);
        // The mission is started by hand only if the game is still in the hub after half a second;
        // then the level must be there before the run begins.
        if (game.Scene.Name == GameScenes.Hub) game.Get<IStoryModeService>().StartMission();
        game.Await(() => game.Scene.Name == GameScenes.Level);
        var end = player.PlayRun();
        foreach (var fault in faults.Distinct().Take(2)) Console.WriteLine($"   mission {mission}, seed {seed}: {fault}");
        if (end.StartsWith("stuck")) Console.WriteLine($"   mission {mission}, seed {seed}, {manner.Name}: {end}");
        // Reading Fights also closes the fight still under way, so the last one of the run is not
        // lost.
        return new(mission, manner, end, watch.Seconds, watch.SecondsLocked, watch.Fights);
    }

    private static void Tell(Manner manner, Result[] results)
    {
        Console.WriteLine($"\n{manner.Name}\n| Mission | Won | Health lost | by floor | Hearts in the worst fight | Minutes | Doors shut | Stuck | Repeated fights | Seconds of a fight | Boss takes | Seconds of the boss |\n|---|---|---|---|---|---|---|---|---|---|---|---|");
        foreach (var mission in results.GroupBy(result => result.Mission)) Console.WriteLine(Describe($"{mission.Key}", [.. mission]));
        // A stage of which no mission was played gets no row.
        foreach (var (first, last) in Stages)
            if (results.Where(result => result.Mission >= first && result.Mission <= last).ToArray() is { Length: > 0 } stage) Console.WriteLine(Describe($"{first} to {last}", stage));
        Console.WriteLine(Describe("all", results));
        Console.WriteLine($"\nHealth lost in a fight, beside what others of its mission cost:\n{Compare(results, fight => [fight.Room])}");
        // Distinct lets a fight count once for each kind of enemy, however many of that kind came.
        Console.WriteLine(Compare(results, fight => fight.Enemies.Split(' ').Distinct()));
    }

    /// <summary>What is harder than the rest: 100 % is as hard as all fights of the same missions.</summary>
    private static string Compare(Result[] results, Func<Fight, IEnumerable<string>> kinds)
    {
        // The average loss of one fight in each mission, over all its runs, is the measure for the
        // fights of that mission.
        var usual = results.GroupBy(result => result.Mission).ToDictionary(mission => mission.Key, mission => mission.SelectMany(result => result.Fights).Average(fight => fight.Lost));
        var fights =
            from result in results
            from fight in result.Fights
            from kind in kinds(fight)
            select (Kind: kind, fight.Lost, Usual: usual[result.Mission]);
        // Kinds with four fights or fewer are left out. The share divides summed losses by summed
        // usual losses: five fights that cost 0.3 each where 0.2 is usual give 1.5 / 1.0, or 150
        // %. The hardest comes first.
        return string.Join(", ", fights.GroupBy(fight => fight.Kind).Where(all => all.Count() > 4).Select(all => (all.Key, Share: all.Sum(fight => fight.Lost) / all.Sum(fight => fight.Usual), Count: all.Count()))
            .OrderByDescending(all => all.Share).Select(all => $"{all.Key} {100 * all.Share:0} % of {all.Count}"));
    }

    private static string Describe(string name, Result[] results)
    {
        var fights = results.SelectMany(result => result.Fights).ToArray();
        // One number for each floor, in rising order: the average loss of a fight there in
        // percent, so 0.25 shows as 25.
        var floors = fights.GroupBy(fight => fight.Floor).OrderBy(floor => floor.Key).Select(floor => $"{100 * floor.Average(fight => fight.Lost):0}");
        var (bosses, others) = (fights.Where(fight => fight.HasBoss).ToArray(), fights.Where(fight => !fight.HasBoss).ToArray());
        // The cells must keep the order and number of the headings in Tell. Health lost is summed
        // over a run, so it can pass 100 % if he heals in between. Seconds of a fight leave out
        // boss fights, and the boss cells stay blank without one, as an average of nothing would
        // throw.
        string[] cells =
        [
            name, $"{100.0 * results.Count(result => result.End == "won") / results.Length:0} %", $"{100 * results.Average(result => result.Fights.Sum(fight => fight.Lost)):0} %",
            string.Join(" ", floors), $"{100 * results.Average(result => result.Fights.Max(fight => fight.Lost)):0} %", $"{results.Average(result => result.Seconds) / 60:0.0}",
            $"{100 * results.Sum(result => result.SecondsLocked) / results.Sum(result => result.Seconds):0} %",
            $"{results.Count(result => result.End.StartsWith("stuck"))}", $"{100 * results.Average(result => result.Repeated):0} %",
            $"{others.Average(fight => fight.Seconds):0}", bosses.Length == 0 ? "" : $"{100 * bosses.Average(fight => fight.Lost):0} %",
            bosses.Length == 0 ? "" : $"{bosses.Average(fight => fight.BossSeconds):0}",
        ];
        return $"| {string.Join(" | ", cells)} |";
    }

    /// <summary>
    /// What is kept of one run. FightWatch sorts the enemy ids, so Repeated takes two fights for
    /// alike whatever order their enemies came in: four fights of three different sorts give 1 -
    /// 3/4, or 25 %.
    /// </summary>
    private sealed record Result(int Mission, Manner Manner, string End, double Seconds, double SecondsLocked, IReadOnlyList<Fight> Fights)
    {
        /// <summary>The share of the fights that another one of the same floor was like.</summary>
        public double Repeated =>
            Fights.Count == 0 ? 0 : 1 - (double)Fights.Select(fight => (fight.Floor, fight.Enemies)).Distinct().Count() / Fights.Count;
    }
}
