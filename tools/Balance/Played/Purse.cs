namespace Brevane.Balance;

/// <summary>
/// What a sensible player has as he comes to a mission for the first time: the middle of many. tests/Play measures with it, and ./play --game 19
/// begins with it.
/// </summary>
/// <param name="run">The mission, or beyond the last one how many runs he has won.</param>
/// <param name="walksPast">Whether he leaves out the rooms beside the way.</param>
internal sealed class Purse(int run, bool walksPast)
{
    private const int Players = 600;

    /// <summary>After the story it is enough to know every tenth run.</summary>
    private const int Apart = 10;

    /// <summary>What stands for the items at the places of <see cref="CampaignPlayer.Items"/>.</summary>
    private static readonly string[] Usual = ["crossbowman.weapon", "crossbowman.blade", "helmet.guard", "armor.mail", "amulet.heart"];

    private readonly List<(int Level, double Gold, double Crystals, Worn[] Items)> _players = [];

    private int HeroLevel => MiddleOf(_players.Select(player => player.Level));

    public static Purse[] OfEachMission(TableFolder folder) => [.. OfEachMission(folder, walksPast: false), .. OfEachMission(folder, walksPast: true)];

    private static Purse[] OfEachMission(TableFolder folder, bool walksPast)
    {
        var (missionRewards, progressRewards) = (RewardTables.OfMissions(), JsonNode.Parse(folder.Read("ProgressRewards"))!.AsArray());
        var purses = Enumerable.Range(1, Campaign.Missions.Length + CampaignPlayer.RunsAfterStory).Select(run => new Purse(run, walksPast)).ToArray();
        var random = new Random(1);
        for (var count = 0; count < Players; count++)
        {
            var player = new CampaignPlayer(random, missionRewards, progressRewards, walksPast);
            player.Play(run => purses[run - 1].Add(player));
        }
        return [.. purses.Where(purse => purse.Run <= Campaign.Missions.Length || (purse.Run - Campaign.Missions.Length) % Apart == 0)];
    }

    public static JsonArray Table(Purse[] purses) => List(purses.Select(purse => new JsonObject
    {
        ["MissionIndex"] = purse.Run,
        ["WalksPast"] = purse.WalksPast,
        ["HeroLevel"] = purse.HeroLevel,
        ["Worn"] = List(Usual.Select(purse.RowOf).OfType<JsonObject>()),
    }));

    public override string ToString() =>
        $"{run,2}{(walksPast ? " past all side rooms" : "")}: level {HeroLevel}, {string.Join(' ', Usual.Select((_, place) => ItemAt(place)))}, "
        + $"{_players.Average(player => player.Gold):0} gold, {_players.Average(player => player.Crystals):0} crystals left";

    private int Run => run;

    private bool WalksPast => walksPast;

    private void Add(CampaignPlayer player) => _players.Add((player.Level, player.Gold, player.Crystals, [.. player.Items]));

    private JsonObject? RowOf(string item, int place) =>
        ItemAt(place) is { Rank: > 0 } worn ? new() { ["Id"] = "id.equipment." + item, ["Rank"] = worn.Rank, ["Lvl"] = worn.Level } : null;

    private Worn ItemAt(int place)
    {
        var rank = MiddleOf(_players.Select(player => player.Items[place].Rank));
        return new(rank, MiddleOf(_players.Select(player => player.Items[place]).Where(item => item.Rank == rank).Select(item => item.Level)));
    }

    private static int MiddleOf(IEnumerable<int> values)
    {
        int[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }
}
