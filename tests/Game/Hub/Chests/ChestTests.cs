/*
 * Plays the hub in a GameHost to check what chests hold, when it becomes the player's and how
 * popups show it. Begin starts a hub on one shared store, so disposing a host and beginning
 * another stands for leaving the game and coming back. Some tests ask ILootboxLootProvider for
 * loot alone, others go through the chest presenter, whose chest popup gives way to a reward popup
 * as the player taps. Time passes only as a test runs or steps the host, so popups are read after
 * that.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Chests;

public class ChestTests
{
    /// <summary>
    /// Every host that Begin makes within a test gets this same store, so the next game finds what
    /// the last one saved. xUnit builds a new instance for each test, which keeps tests apart.
    /// </summary>
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    /// <summary>
    /// Gathers the events of all hosts of one test, so they can be judged together at the end.
    /// </summary>
    private readonly MemoryEventLog _log = new();

    [Fact]
    public void The_first_twenty_chests_hold_what_their_pool_promises_and_then_the_next_pool_never_ends()
    {
        using var game = Begin();
        var chests = game.Get<ILootboxLootProvider>();
        // Twenty separate calls for one chest each, not one call for twenty, so that the pool has
        // to remember between calls what it has already given.
        var ranks = Enumerable.Range(0, 20).SelectMany(_ => chests.GetLoot(LootboxTypes.SoftLootbox, 1))
            .Select(line => line.LootRewardModel).OfType<IEquipmentBalanceModel>().CountBy(item => item.Rank).ToDictionary();
        // 14 and 6 make 20, one piece of equipment for each chest.
        Assert.Equal((14, 6), (ranks[1], ranks[2]));
        Assert.All(Enumerable.Range(0, 150), _ => Assert.NotEmpty(chests.GetLoot(LootboxTypes.SoftLootbox, 1)));
        // Single also fails if the used-up first pool were still kept beside the second.
        Assert.Equal("id.soft.lootbox.pool.2", Assert.Single(game.Get<LootboxPoolSave>().RewardsPools).Id);
    }

    [Fact]
    public void Ten_chests_give_ten_pieces_and_one_line_for_all_that_is_alike()
    {
        using var game = Begin();
        var loot = game.Get<ILootboxLootProvider>().GetLoot(LootboxTypes.HardLootbox, 10);
        // Equipment is never merged, so ten chests make ten such lines even where two pieces are
        // alike.
        Assert.Equal(10, loot.Count(line => line.LootRewardModel is IEquipmentBalanceModel));
        var others = loot.Where(line => line.LootRewardModel is not IEquipmentBalanceModel).Select(line => line.Id).ToList();
        // Distinct keeps the order of first appearance, so the lists differ as soon as one id
        // comes twice.
        Assert.Equal(others.Distinct(), others);
    }

    [Theory]
    [InlineData(5, "id.consumable.experience.white.1.1")]
    [InlineData(46, "id.consumable.experience.gold.5.1")]
    public void Experience_from_a_chest_is_what_the_hero_needs_for_his_next_level(uint level, string expected)
    {
        using var game = Begin();
        game.Get<HeroesSaveContainer>().Active.Level = level;
        // Thirty chests at once make experience sure to turn up, and the list of one id fails both
        // on none and on two kinds or two lines.
        foreach (var type in (LootboxTypes[])[LootboxTypes.SoftLootbox, LootboxTypes.HardLootbox])
            Assert.Equal([expected], game.Get<ILootboxLootProvider>().GetLoot(type, 30).Select(line => line.Id).Where(id => id.Contains("experience")));
    }

    [Theory]
    [InlineData(0)]   // how often the player has tapped as the game ends
    [InlineData(1)]
    [InlineData(2)]
    public void What_a_chest_holds_is_the_players_whenever_the_game_ends(int taps)
    {
        int before;
        using (var game = Begin())
        {
            before = PiecesOf(game);
            Open(game);
            // PutAway must find a popup each time: the first tap meets the chest, the second its
            // reward.
            for (var tap = 0; tap < taps; tap++) Assert.True(game.PutAway());
        }
        using var next = Begin();
        // With no tap at all the piece must be there too, so it has to be saved as the chest is
        // presented and not as its popup closes.
        Assert.Equal(before + 1, PiecesOf(next));
    }

    [Fact]
    public void Chests_from_runs_are_opened_one_at_each_visit()
    {
        TimeLootBoxType[] kinds = [TimeLootBoxType.Common, TimeLootBoxType.Rare, TimeLootBoxType.Epic];
        using (var game = Begin())
        {
            game.Get<PlayerTimeChestsSave>().TimeLootBoxInfos.AddRange(
                from model in new GameEntitiesProvider(new(1)).TimeLootBoxes
                select new TimeLootBoxInfo { Id = model.Id, TimeLootBoxType = model.LootBoxType, LootId = model.LootId });
            // The chests are put straight into the save record, so the save is asked for by signal
            // and given a step before the host is disposed.
            game.Scene.Signals.Fire(UpdateSaveSignal.Immediately);
            game.Step();
        }
        foreach (var kind in kinds)
        {
            // Nobody opens or puts away anything here: Begin alone brings up the popup, and the
            // next visit must show the next kind.
            using var next = Begin();
            var chest = Assert.IsType<TimeChestOpenPopupConfig>(next.Get<IPopupSystem>().GetLastPopup());
            Assert.Equal((kind, kind == TimeLootBoxType.Epic), (chest.Kind, chest.Reward.Any(line => line.LootRewardModel is IEquipmentBalanceModel)));
        }
        using var last = Begin();
        // Three visits have used up the three chests, so the fourth shows none.
        Assert.Null(last.Get<IPopupSystem>().GetLastPopup());
        var sources = _log.Events.Where(note => note.Name == "CurrencyAccrual").Select(note => note.Fields["source"]);
        // Distinct leaves exactly one name, so there was at least one accrual and none from
        // another source.
        Assert.Equal(["Chest"], sources.Distinct());
    }

    [Fact]
    public void A_second_chest_waits_until_the_player_has_seen_what_was_in_the_first()
    {
        using var game = Begin();
        Open(game);
        // Presented while the first chest still stands open, so it has to queue behind that chest
        // and its reward.
        Open(game);
        Type?[] seen = [typeof(TimeChestOpenPopupConfig), typeof(RewardPopupConfig), typeof(TimeChestOpenPopupConfig), typeof(RewardPopupConfig), null];
        foreach (var popup in seen)
        {
            Assert.Equal(popup, game.Get<IPopupSystem>().GetLastPopup()?.GetType());
            // The answer is not checked, since on the last round, where null is expected, there is
            // nothing to put away.
            game.PutAway();
            game.Step();
        }
    }

    [Fact]
    public void A_message_over_a_chest_is_answered_before_the_chest_opens()
    {
        using var game = Begin();
        Open(game);
        game.Run(seconds: 1);
        game.Scene.Signals.Fire(new SaveFailedSignal());
        game.Run(seconds: 1);
        var message = game.Get<IPopupSystem>().GetLastPopup();
        Assert.IsNotType<TimeChestOpenPopupConfig>(message);
        game.Tap(Key.Space);
        // The key changes nothing: the message stays on top, and the chest below it does not take
        // the press.
        Assert.Same(message, game.Get<IPopupSystem>().GetLastPopup());
    }

    [Theory]
    [InlineData("mouse", false), InlineData("pad", false), InlineData("Space", false), InlineData("Enter", false)]
    [InlineData("mouse", true), InlineData("pad", true), InlineData("Space", true), InlineData("Enter", true)]
    public void One_press_opens_a_chest_and_quick_ones_after_it_leave_all_that_was_in_it_to_be_seen(string device, bool isFromRun)
    {
        using var game = Begin();
        var popups = game.Get<IPopupSystem>();
        if (isFromRun) game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(new() { LootId = "timelootbox.epic.loot" }, isFromRun: true);
        else Open(game);
        game.Run(seconds: 1);
        var presses = 0;
        // Read before the first press, because the chest's popup may be gone after it.
        var held = ((TimeChestOpenPopupConfig)popups.GetLastPopup()!).Reward;
        Press();
        // A hub chest turns into its reward at the first press, while one from a run takes longer
        // to get there.
        Assert.Equal(!isFromRun, popups.GetLastPopup() is RewardPopupConfig);
        // Press counts itself, so this adds three quick presses to the first one.
        while (presses < 4)
        {
            game.Run(seconds: .25);
            Press();
        }
        // For a hub chest this is .75 + .1 = .85 seconds after the first press, and the reward
        // must still stand.
        game.Run(seconds: isFromRun ? 1 : .1);
        Assert.Equal(held, Assert.IsType<RewardPopupConfig>(popups.GetLastPopup()).LootReward);
        game.Run(seconds: .5);
        Press();
        Assert.Null(popups.GetLastPopup());

        void Press()
        {
            presses++;
            // The pointer moves 20 to the right with each press, from x = 660 to 740 at the fifth.
            if (device == "mouse") game.Click(new Vector2(640 + 20 * presses, 360));   // no hand is quite still
            else if (device == "pad") game.Tap(PadButton.South);
            else game.Tap(Enum.Parse<Key>(device));
        }
    }

    [Fact]
    public void A_hero_in_a_chest_joins_and_comes_in_person()
    {
        using var game = Begin();
        var heroes = game.Get<HeroesSaveContainer>();
        // Taken out first, so that only the chest can bring her back.
        heroes.AvailableHeroes.Remove(HeroIdProvider.Selma);
        var selma = game.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().LootModels.OfType<IHeroLootModel>().Single();
        var pool = new TestPool([new RewardModelLootInfo(1, new HeroRewardModel(selma))]);
        // The presenter is created with the test's own pool in place of the game's, so the hero is
        // certain to be inside.
        game.Scene.Services.Create<OpenChestPopupPresenter>(pool).PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox);
        Assert.True(heroes.AvailableHeroes[HeroIdProvider.Selma].IsOpen);   // whenever the game ends
        game.PutAway();
        Assert.Equal("hero-preview." + HeroIdProvider.Selma, game.Scene.Get<LivingFigure>("_hero").Rig);
    }

    /// <summary>
    /// Gives the same loot whatever type or quantity is asked for.
    /// </summary>
    private sealed class TestPool(IReadOnlyList<IRewardModelLootInfo> loot) : ILootboxLootProvider
    {
        public IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity) => loot;
    }

    [Fact]
    public void The_best_out_of_a_chest_stands_first_and_only_it_in_a_light()
    {
        using var game = Begin();
        game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(new(), LootboxTypes.HardLootbox, quantity: 10);
        game.PutAway();
        // The first line has to be equipment, or the cast fails the test.
        var best = (IEquipmentBalanceModel)((IRewardModelLootInfo)((RewardPopupConfig)game.Get<IPopupSystem>().GetLastPopup()!).LootReward.First()).LootRewardModel;
        var lines = game.Scene.Get<Listing>("_gachaRewards").SceneObject.Children;
        // The light is compared with the quality and not the position, so several pieces of the
        // best rank are all lit.
        Assert.All(lines, line => Assert.Equal(Equals(line.Get<Piece>()["quality"], Qualities.Of(best.Rank).Key), line.FindChild("light")!.IsActive));
    }

    private static void Open(GameHost game)
    {
        game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(
            new() { TimeLootBoxType = TimeLootBoxType.Common }, LootboxTypes.SoftLootbox);
        // Gives the popup time to come up before a test reads or taps it.
        game.Run(seconds: .1);
    }

    private static int PiecesOf(GameHost game) => game.Get<IUserInventory>().AllGachaItems.Count;

    /// <summary>
    /// The caller disposes the host. The second of running lets the hub settle and lets a waiting
    /// chest from a run appear.
    /// </summary>
    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Log = _log });
        game.Run(seconds: 1);
        return game;
    }
}
