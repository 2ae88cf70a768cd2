/*
 * Tries each assignment over a range of seeds and prints how the runs ended. Ids reads the
 * missions from a hub game, the public Play loops over ids and seeds, and the private one plays a
 * single run in a fresh game and returns its end as text. The first word of that text is what gets
 * counted, so it has to name the kind of end.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Play;

/// <summary>Plays every assignment again and again, each time in another game, and tells how often each was fulfilled.</summary>
internal static class Assignments
{
    /// <summary>He is to find the way, not to prove how hard the fights are.</summary>
    private const uint HeroLevel = 50;

    /// <param name="only">A part of the ids that are played.</param>
    /// <returns>How many were not fulfilled.</returns>
    public static int Play(int firstSeed, int runs, string only)
    {
        var failures = 0;
        foreach (var id in Ids().Where(id => id.Contains(only)))
        {
            var ends = new List<string>();
            for (var seed = firstSeed; seed < firstSeed + runs; seed++)
            {
                var end = Play(id, seed);
                // Details after the first space are dropped for the tally: "faulty (won): ..."
                // counts as "faulty".
                ends.Add(end.Split(' ')[0]);
                if (end != "fulfilled") Console.WriteLine($"   {id}, seed {seed}: {end}");
            }
            failures += ends.Count(end => end != "fulfilled");
            Console.WriteLine($"{id}: {string.Join(", ", ends.CountBy(end => end).Select(end => $"{end.Value} {end.Key}"))}");
        }
        return failures;
    }

    private static string[] Ids()
    {
        using var game = new GameHost(scene: GameScenes.Hub);
        return [.. game.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().DungeonMissionModels.Select(model => model.Id)];
    }

    /// <summary>
    /// A fault outranks any other end, even a won run. Without one, a run that was not won gives
    /// the player's own end, and a won one depends on whether the quest is complete.
    /// </summary>
    private static string Play(string id, int seed)
    {
        var faults = new List<string>();
        using var game = new GameHost(
            seed, (source, fault) => faults.Add($"{source}: {fault}"), GameScenes.Hub, new() { Preferences = PreparedSaves.Of(PreparedGame.Middle) });
        game.Run(seconds: 1);
        var services = game.Scene.Services;
        foreach (var hero in services.Resolve<HeroesSaveContainer>().AvailableHeroes.Values) hero.Level = HeroLevel;
        // The offer is drawn anew until it holds the wanted mission, so the id must be one that
        // can come up.
        var offer = services.Resolve<IDungeonMissionsProvider>();
        while (offer.DungeonMissions.All(mission => mission.Id != id)) services.Resolve<IDungeonMissionsService>().RegenerateMissions();
        var player = new Player(game, () => { });
        player.Click("QuestModeButton");
        // The number of missions before the wanted one is its index among the list's children,
        // which must stand in the same order as the offer.
        var place = offer.DungeonMissions.TakeWhile(mission => mission.Id != id).Count();
        game.Scene.Get<Listing>("DungeonMissionsList").SceneObject.Children[place].Get<Button>().Click();
        player.Click("startButton");

        // Held from before the run, so that it can be asked at the end whatever has become of
        // CurrentMission.
        var quest = game.Get<IDungeonMissionsProvider>().CurrentMission!.QuestInfo!;
        var end = player.PlayRun();
        if (faults.Count > 0) return $"faulty ({end}): {string.Join("; ", faults.Distinct().Take(2))}";
        return end != "won" ? end : quest.IsComplete ? "fulfilled" : $"unfinished, at {quest.CurrentGoal?.ProgressText()}";
    }
}
