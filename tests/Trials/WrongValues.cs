using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Trials;

/// <summary>Plays saves of which one value is wrong. Each must lead through the hub into a fight, or say what has happened.</summary>
internal static class WrongValues
{
    private static readonly string[] Wrong =
        ["null", "\"\"", "\"wrong\"", "-1", "0", "1", "99", "2147483647", "4294967296", "0.5", "1e40", "NaN", "true", "[]", "{}", "[null]", "[\"wrong\"]"];

    /// <summary>The records that say themselves what the player owns.</summary>
    private static readonly string[] Own = ["PlayerCurrencySave", "StoryModeProgressSave", "PlayerStatisticSave"];

    /// <returns>How many were not as they should be.</returns>
    public static int Run(int times, int firstSeed)
    {
        string[] games = [WriteWhole("hub", isInRun: false), WriteWhole("middle", isInRun: true), WriteWhole("end", isInRun: false), WriteWhole("12", isInRun: true)];
        var owned = games.ToDictionary(game => game, Trial.OwnedWith);
        var failures = 0;
        for (var seed = firstSeed; seed < firstSeed + times; seed++)
        {
            var chance = new Random(seed);
            var game = games[chance.Next(games.Length)];
            var (save, place) = Spoil(game, chance);
            if (Trial.FindFault(save, Own.Any(place.StartsWith) ? null : owned[game]) is not { } fault) continue;
            failures++;
            Console.WriteLine($"seed {seed}, {place}: {fault}");
        }
        Console.WriteLine($"{times} saves with a wrong value, {failures} not as they should be");
        return failures;
    }

    /// <summary>A save with all records, as the game itself writes it.</summary>
    private static string WriteWhole(string name, bool isInRun)
    {
        var preferences = PreparedSaves.Read(name);
        using (var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = preferences }))
        {
            game.Run(seconds: 2);
            if (isInRun) game.Scene.Get<Button>("_startSmMissionButton").Click();
            game.Run(seconds: 2);
            game.Scene.Signals.Fire(UpdateSaveSignal.Immediately);
            game.Step();
        }
        return preferences.Read("Game")!;
    }

    private static (string Save, string Place) Spoil(string whole, Random chance)
    {
        var save = JObject.Parse(whole);
        var id = save.Properties().ElementAt(chance.Next(save.Count)).Name;
        var record = JObject.Parse((string)save[id]!);
        JToken[] values = [.. record.Descendants().Where(token => token is not JProperty)];
        if (values.Length == 0) return (whole, $"{id} as it is");
        var value = values[chance.Next(values.Length)];
        var (path, wrong) = (value.Path, Wrong[chance.Next(Wrong.Length)]);
        value.Replace(JToken.Parse(wrong));
        save[id] = record.ToString();
        return (save.ToString(), $"{id}.{path} = {wrong}");
    }
}
