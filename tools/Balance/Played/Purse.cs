namespace Brevane.Balance;

/// <summary>
/// What a sensible player has as he comes to a mission for the first time: the middle of many. tests/Play measures with it, and ./play --game 19
/// begins with it.
/// </summary>
/// <param name="walksPast">Whether he leaves out the rooms beside the way.</param>
internal sealed class Purse(Mission mission, bool walksPast)
{
    private const int Players = 600;

    /// <summary>What stands for the items at the places of <see cref="CampaignPlayer.Items"/>.</summary>
    private static readonly string[] Usual = ["crossbowman.weapon", "crossbowman.blade", "helmet.guard", "armor.mail", "amulet.heart"];

    private readonly List<(int Level, double Gold, double Crystals, Worn[] Items)> _players = [];

    private int HeroLevel => MiddleOf(_players.Select(player => player.Level));

    public static Purse[] OfEachMission(TableFolder folder) => [.. OfEachMission(folder, walksPast: false), .. OfEachMission(folder, walksPast: true)];

    private static Purse[] OfEachMission(TableFolder folder, bool walksPast)
    {
        var (missionRewards, progressRewards) = (RewardTables.OfMissions(), JsonNode.Parse(folder.Read("ProgressRewards"))!.AsArray());
        var purses = Campaign.Missions.Select(mission => new Purse(mission, walksPast)).ToArray();
        var random = new Random(1);
        for (var count = 0; count < Players; count++)
        {
            var player = new CampaignPlayer(random, missionRewards, progressRewards, walksPast);
            player.Play(mission => purses[mission.Index - 1].Add(player));
        }
        return purses;
    }

    public static JsonArray Table(Purse[] purses) => List(purses.Select(purse => new JsonObject
    {
        ["MissionIndex"] = purse.Mission.Index,
        ["WalksPast"] = purse.WalksPast,
        ["HeroLevel"] = purse.HeroLevel,
        ["Worn"] = List(Usual.Select(purse.RowOf).OfType<JsonObject>()),
    }));

    public override string ToString() =>
        $"{mission.Index,2}{(walksPast ? " past all side rooms" : "")}: level {HeroLevel}, {string.Join(' ', Usual.Select((_, place) => ItemAt(place)))}, "
        + $"{_players.Average(player => player.Gold):0} gold, {_players.Average(player => player.Crystals):0} crystals left";

    private Mission Mission => mission;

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
