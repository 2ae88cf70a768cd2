/*
 * Makes the rewards of missions, assignments and chests. The first two estimate the hero's level
 * with Economy.ExpectedLevel and take experience and its rank from there, so a change to that
 * curve moves both tables. Chests follow their own slots and know no level. Reward and Resource
 * build two different kinds of line: missions give fixed loot by id, the others a resource by
 * type.
 */
namespace Brevane.Balance;

internal static class RewardTables
{
    /// <summary>
    /// Assignments get reward rows for this many levels after the last mission.
    /// </summary>
    private const int LevelsBeyondCampaign = 5;

    /// <summary>Of assignments.</summary>
    private const int UsualFloors = 3;

    /// <summary>
    /// The number of random scrolls grows with the act: act 2 gives 3 to 6.
    /// </summary>
    public static JsonArray OfMissions() => List(Campaign.Missions.Select(mission => new JsonObject
    {
        ["Id"] = $"reward.{mission.Index:00}",
        ["MissionIndex"] = mission.Index,
        ["MissionReward"] = List(LinesOf(mission)),
        ["RandomScrollsReward"] = List([new JsonObject
        {
            ["$type"] = Class("Loot.ParameterizedConsumableLootModel"), ["Id"] = "scroll.item", ["Type"] = "ItemScroll", ["HeroClass"] = "",
            ["MinRank"] = 1, ["MaxRank"] = 1, ["MinQuantity"] = 1, ["MaxQuantity"] = 1,
        }]),
        ["RandomScrollsMinMaxAmount"] = new JsonObject { ["Min"] = 1 + mission.Act, ["Max"] = 2 + 2 * mission.Act },
    }));

    public static JsonArray OfAssignments() => List(Enumerable.Range(1, Campaign.Missions.Length + LevelsBeyondCampaign).Select(level =>
    {
        // The row's level counts missions, while experience needs a hero's level, hence the
        // conversion.
        var heroLevel = Economy.ExpectedLevel(level);
        return new JsonObject
        {
            ["Level"] = level,
            ["EndDungeonReward"] = List(
            [
                Resource("Soft", Economy.WithoutFloors(Neat(1.6 * Economy.MissionGold(level)), UsualFloors)),
                Resource("Experience", Neat(1.2 * Heroes.LevelExperience(heroLevel)), Heroes.RankOf(heroLevel)),
                Resource("ItemScroll", 6), Resource("HeroScroll", 2), Resource("Hard", 20),
            ]),
            ["SoftChests"] = Economy.ChestGold(level),
        };
    }));

    /// <summary>
    /// Each chest gives one row for its whole stock, as slot 0, and then one for each slot, counted
    /// from 1; Prepend puts the stock first although it is called last. Slot rows hold the amount
    /// of a single line, the stock row that amount times Times. Rules demands that Times add up to
    /// the same sum in all slots.
    /// </summary>
    public static JsonArray OfChests() => List(Chests.All.SelectMany(chest => chest.Slots
        .Select((slot, index) => PoolOf(chest, "Slot", index + 1, slot.Select(line => Resource(line.Type, line.Amount, line.Rank))))
        .Prepend(PoolOf(chest, "All", 0, chest.Slots.SelectMany(slot => slot).Select(WholeStock)))));

    /// <summary>
    /// The order of the yields is the order in the table, and the early break cuts off what stands
    /// below it.
    /// </summary>
    private static IEnumerable<JsonNode> LinesOf(Mission mission)
    {
        var level = Economy.ExpectedLevel(mission.Index);
        var rank = Heroes.RankOf(level);
        yield return Reward("currency.soft", Economy.WithoutFloors(Economy.MissionGold(mission.Index), mission.Floors.Length));
        // The first run always brings a level.
        var experience = mission.Index == 1 ? Heroes.LevelExperience(2) : Neat(Economy.LevelsPerMission * Heroes.LevelExperience(level));
        yield return Reward($"experience.{rank}", experience, rank);
        // If a rank had 10 levels, level 12 would leave 2 and add experience priced at level 7,
        // while 15 and 20 would add none. The second test keeps the first rank out, which has no
        // rank below it.
        if (level % Heroes.LevelsPerRank is > 0 and < 5 && level > Heroes.LevelsPerRank)   // those who lag behind still need the lower rank
            yield return Reward($"experience.{rank - 1}", Neat(0.3 * Heroes.LevelExperience(level - Heroes.LevelsPerRank / 2)), rank - 1);
        if (mission.HasBoss) yield return Reward("currency.hard", 50);
        // A boss among the first five missions still pays its hard currency, which stands above,
        // but no hero scrolls.
        if (mission.Index <= 5) yield break;
        yield return Reward("scroll.hero.crossbowman", mission.HasBoss ? 2 : 1);
        yield return Reward("scroll.hero.sorceress", mission.HasBoss ? 2 : 1);
    }

    private static JsonObject Reward(string loot, int quantity, int rank = 1) => new()
    {
        ["$type"] = Class("Loot.FixRewardLootModel"), ["Id"] = loot, ["LootId"] = loot,
        ["MinQuantity"] = quantity, ["MaxQuantity"] = quantity, ["Rank"] = rank,
    };

    /// <summary>
    /// A line of 20 that comes 5 times counts as 100.
    /// </summary>
    private static JsonObject WholeStock(ChestLine line) => Resource(line.Type, line.Times * line.Amount, line.Rank);

    private static JsonObject Resource(string type, double quantity, int rank = 1) => new()
    {
        ["$type"] = Class("Items.ResourceModel"), ["ConsumableType"] = type, ["TargetRank"] = rank, ["Quantity"] = quantity,
    };

    /// <summary>
    /// PoolNumber is the last character of the id read as a digit, so the id must end in one, and a
    /// number of two digits would lose its first.
    /// </summary>
    private static JsonObject PoolOf(Chest chest, string type, int slot, IEnumerable<JsonObject> rewards) => new()
    {
        ["Id"] = chest.Id, ["PoolType"] = type, ["PoolNumber"] = chest.Id[^1] - '0', ["IsRepeat"] = chest.Repeats, ["Slot"] = slot,
        ["RewardsPools"] = List(rewards),
    };
}
