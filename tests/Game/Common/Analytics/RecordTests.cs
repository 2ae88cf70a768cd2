/*
 * Plays through the game by clicks and services and checks which events it leaves in the log. Each
 * test writes a prepared save into _preferences, starts a game on the hub with Begin, and then
 * reads _log. Events gives the names of those events that carry an actionCount, in the order they
 * came; Fields gives the contents of all events of one name, also of those without it, such as
 * VirtualPurchase. Both the save and the log belong to the test and not to the game, so they last
 * when a test starts the game several times.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Tests.Runs;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Analytics;

/// <summary>What can be read of a player's way in the log that the game leaves.</summary>
public class RecordTests
{
    private readonly MemoryPreferences _preferences = new();
    private readonly MemoryEventLog _log = new();

    [Fact]
    public void A_won_run_and_what_is_done_with_its_gold_can_be_followed()
    {
        // The save has to be there before Begin, since the game starts from it.
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        using var game = Begin();
        game.Click("_startSmMissionButton", seconds: 1);
        game.WinRun();
        game.LeaveVictory();
        // Adds the items that the next level costs, so the click on the level button below can
        // succeed; parts of the price without an item are passed over.
        foreach (var payment in game.Get<IHeroLevelUpService>().GetLevelUpCost(HeroIdProvider.CrossbowmanBram))
            if (payment.Item is { } item) game.Get<IUserInventory>().AddConsumable(new() { Id = item.Id, Quantity = payment.Needed });
        game.Click("HeroButton");
        game.Click("_levelUpButton");
        game.Click("HeroCharacteristicPopupButton");
        game.Click("backButton");

        // VirtualPurchase is missing from this list although it was sent, because Events leaves
        // out what has no actionCount. Player.FirstSkill is taken out by hand.
        Assert.Equal(
            ["Player.Login", "Hub.Open", "DungeonFloor.Start", "DungeonFloor.Success", "DungeonFloor.Start", "DungeonFloor.Success", "Mission.End",
                "Mission.Success", "Player.HeroScreen", "Player.LevelUpgrade", "Player.Statistics"],
            Events().Where(name => name != "Player.FirstSkill"));
        Assert.Equal([1, 2], Fields("DungeonFloor.Success").Select(fields => fields["currentFloor"]));
        var end = Assert.Single(Fields("Mission.End"));
        Assert.Equal(("Win", 3, true), (end["endWay"], end["storyModeMissionIndex"], end["missionComplete"]));
        var login = Assert.Single(Fields("Player.Login"));
        // The session number is a boxed uint, and a boxed int of the same value would not be equal
        // to it; hence 1u here and 0 for the day.
        Assert.Equal((1u, 0, "0.00:00:00"), (login["sessionId"], login["dayFromInstall"], login["timeInGame"]));
        Assert.Equal("LevelUpgrade_3", Assert.Single(Fields("VirtualPurchase"))["id"]);
        // Ties this run to the documentation: every event that counts actions must match a row of
        // the catalogue, with its fields in the same order.
        Assert.All(_log.Events.Where(one => one.Fields.ContainsKey("actionCount")), one =>
            Assert.Contains($"{one.Name}: {string.Join(' ', one.Fields.Keys.SkipLast(1))}", CatalogueTests.Listed()));
    }

    [Fact]
    public void A_fall_and_what_it_cost_to_get_up_again_are_counted()
    {
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        using var game = Begin();
        game.Click("_startSmMissionButton", seconds: 1);
        (game.Get<IHardMoneyProvider>().Quantity, game.Get<PlayerLevelSave>().ResurrectedByAdCounter) = (100, 1);
        // The 100 of hard money set above is just the price of getting up once, as the purchase
        // below shows. The second fall therefore ends in going home.
        Fall(game);
        game.Click("_hardButton", seconds: 3);   // safe for a moment
        Fall(game);
        game.Click("_home", seconds: 1);

        // What came before the first death, such as the login, is skipped.
        Assert.Equal(["Player.Death", "Player.Resurrect", "Player.Death", "Mission.End"], Events().SkipWhile(name => name != "Player.Death"));
        Assert.Equal(new Dictionary<string, int> { ["Hard"] = 100 }, Assert.Single(Fields("VirtualPurchase"))["resources"]);
        // Property events carry different fields, so only those with a deathCount are compared.
        Assert.Equal([1u, 2u], Fields("Property").Where(fields => fields.ContainsKey("deathCount")).Select(fields => fields["deathCount"]));
        Assert.Equal("Death", Assert.Single(Fields("Mission.End"))["endWay"]);
    }

    [Fact]
    public void What_is_done_in_the_hub_is_told()
    {
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        using var game = Begin();
        var (pages, daily, bag) = (game.Get<Pages>(), game.Get<IDailyQuestsProvider>(), game.Get<IUserInventory>());
        var crossbow = bag.AllGachaItems.First(item => item.EquipmentBalancedModel.ItemType == InventoryItemType.Weapon);

        // The steps from here on build on each other, and their order matters: the shop is told as
        // opened from "dailyQuest" because that page was opened just before.
        Tells(["DailyMission.Open"], () => pages.Open<DailyQuestsPage>());
        Tells(["Shop.Open"], () => pages.Open<ChestsShopPage>());
        Assert.Equal("dailyQuest", Fields("Shop.Open").Last()["openedFrom"]);
        Tells(["Shop.GemsTab"], () => pages.Open<CrystalsShopPage>());
        // The daily quests were opened once already, and a second time adds no event.
        Tells([], () => pages.Open<DailyQuestsPage>());
        Tells(["Shop.SlotTap", "Shop.FreeChest"], () => game.Get<IHubShopBuyService>().HubShopBuyFree(game.Get<IHubEntitiesProvider>().GetHubGameEntities().HubShops[0]));
        Tells(["Item.Equip"], () => game.Get<EquipController>().Equip(crossbow, HeroIdProvider.CrossbowmanBram));
        Tells(["Item.Enhance"], () => game.Get<IEnhanceService>().Enhance(crossbow));
        Assert.Equal(new Dictionary<string, int> { ["ItemScroll"] = 1, ["Soft"] = 47 }, Fields("VirtualPurchase").Last()["resources"]);
        // Feeding one item to another must not be told as an enhancement.
        Tells([], () => game.Get<ItemFeedingService>().Feed(bag.AllGachaItems[^1], [bag.AllGachaItems[0]]));   // that costs no scroll
        Tells(["DailyReward.Received"], () => game.Get<IDailyRewardProvider>().ClaimReward(1));
        // Any quest but the main one will do; its reward of 10 cups is what the next line finds as
        // the last accrual.
        Tells(["DailyMission.Reward"], () => game.Get<IDailyQuestCompleteService>().CompleteDailyQuest(daily.Quests.First(quest => quest != daily.MainQuestInfo)));
        Assert.Equal(("DailyQuestsCup", 10, "DailyQuest"), Fields("CurrencyAccrual").Select(line => (line["currencyName"], line["currencyAmount"], line["source"])).Last());
        Tells(["ActStart"], game.Get<IStoryModeProgressProvider>().MoveToNextAct);

        void Tells(string[] events, Action what)
        {
            // The number is taken before the action, so only events added by it are compared, and
            // an empty array demands that it tells nothing.
            var before = Events().Count();
            what();
            Assert.Equal(events, Events().Skip(before));
        }
    }

    [Fact]
    public void Only_a_new_player_is_told_of_as_new_and_only_once()
    {
        // The game's save holds JSON as a string inside JSON, so the quotation mark after the name
        // has a backslash before it in the file. The raw strings contain that backslash as it
        // stands.
        const string Old = """IsFirstLaunch\": true""", New = """IsFirstLaunch\": false""";
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        // The prepared save belongs to a player who has launched before; this turns him into a new
        // one.
        Mark(New, Old);
        for (var start = 1; start <= 3; start++)
        {
            Begin().Dispose();
            // The log is shared by all three starts, so one event means one in total. The first
            // start sends it and the second does not. Before the third the mark is set back, and
            // still no other may come, so the mark alone must not decide.
            Assert.Single(Fields("FirstUse"));
            if (start == 2) Mark(New, Old);   // versions before have never taken it away
        }

        void Mark(string from, string to)
        {
            // Without this check a text that is not found would leave the save unchanged and the
            // test would prove nothing. After the second start it also shows that the game itself
            // has cleared the mark.
            Assert.Contains(from, _preferences.Read("Game"));
            _preferences.Write("Game", _preferences.Read("Game")!.Replace(from, to));
        }
    }

    private GameHost Begin()
    {
        // Every game gets the same preferences and log, so a later start finds what an earlier one
        // has saved. The second that follows gives the hub time to open and the login to be told.
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Log = _log });
        game.Run(seconds: 1);
        return game;
    }

    private static void Fall(GameHost game)
    {
        // The damage is put straight on the hero's entity, without an enemy, and the time after it
        // lets the page with the choices appear.
        game.Hero.Entity.Append(new Damage(1_000_000, Data.DamageType.Base));
        game.Run(seconds: 2.5);
    }

    private IEnumerable<string> Events() => _log.Events.Where(one => one.Fields.ContainsKey("actionCount")).Select(one => one.Name);

    private IEnumerable<IReadOnlyDictionary<string, object>> Fields(string name) => _log.Events.Where(one => one.Name == name).Select(one => one.Fields);
}
