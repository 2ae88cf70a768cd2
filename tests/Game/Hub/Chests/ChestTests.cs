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
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    private readonly MemoryEventLog _log = new();

    [Fact]
    public void The_first_twenty_chests_hold_what_their_pool_promises_and_then_the_next_pool_never_ends()
    {
        using var game = Begin();
        var chests = game.Get<ILootboxLootProvider>();
        var ranks = Enumerable.Range(0, 20).SelectMany(_ => chests.GetLoot(LootboxTypes.SoftLootbox, 1))
            .Select(line => line.LootRewardModel).OfType<IEquipmentBalanceModel>().CountBy(item => item.Rank).ToDictionary();
        Assert.Equal((14, 6), (ranks[1], ranks[2]));
        Assert.All(Enumerable.Range(0, 150), _ => Assert.NotEmpty(chests.GetLoot(LootboxTypes.SoftLootbox, 1)));
        Assert.Equal("id.soft.lootbox.pool.2", Assert.Single(game.Get<LootboxPoolSave>().RewardsPools).Id);
    }

    [Fact]
    public void Ten_chests_give_ten_pieces_and_one_line_for_all_that_is_alike()
    {
        using var game = Begin();
        var loot = game.Get<ILootboxLootProvider>().GetLoot(LootboxTypes.HardLootbox, 10);
        Assert.Equal(10, loot.Count(line => line.LootRewardModel is IEquipmentBalanceModel));
        var others = loot.Where(line => line.LootRewardModel is not IEquipmentBalanceModel).Select(line => line.Id).ToList();
        Assert.Equal(others.Distinct(), others);
    }

    [Theory]
    [InlineData(5, "id.consumable.experience.white.1.1")]
    [InlineData(46, "id.consumable.experience.gold.5.1")]
    public void Experience_from_a_chest_is_what_the_hero_needs_for_his_next_level(uint level, string expected)
    {
        using var game = Begin();
        game.Get<HeroesSaveContainer>().Active.Level = level;
        foreach (var type in (LootboxTypes[])[LootboxTypes.SoftLootbox, LootboxTypes.HardLootbox])
            Assert.Equal([expected], game.Get<ILootboxLootProvider>().GetLoot(type, 30).Select(line => line.Id).Where(id => id.Contains("experience")));
    }

    [Theory]
    [InlineData(0)]   // how often the player has tapped as the game ends
    [InlineData(1)]
    [InlineData(3)]
    public void What_a_chest_holds_is_the_players_whenever_the_game_ends(int taps)
    {
        int before;
        using (var game = Begin())
        {
            before = PiecesOf(game);
            Open(game);
            for (var tap = 0; tap < taps; tap++) game.Click("_clickedImage", seconds: .05);
        }
        using var next = Begin();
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
            game.Scene.Signals.Fire(UpdateSaveSignal.Immediately);
            game.Step();
        }
        foreach (var kind in kinds)
        {
            using var next = Begin();
            var chest = Assert.IsType<TimeChestOpenPopupConfig>(next.Get<IPopupSystem>().GetLastPopup());
            Assert.Equal((kind, kind == TimeLootBoxType.Epic), (chest.Kind, chest.Reward.Any(line => line.LootRewardModel is IEquipmentBalanceModel)));
        }
        using var last = Begin();
        Assert.Null(last.Get<IPopupSystem>().GetLastPopup());
        var sources = _log.Events.Where(note => note.Name == "CurrencyAccrual").Select(note => note.Fields["source"]);
        Assert.Equal(["Chest"], sources.Distinct());
    }

    [Fact]
    public void A_second_chest_waits_for_the_first_and_for_all_that_was_in_it()
    {
        using var game = Begin();
        var popups = game.Get<IPopupSystem>();
        Open(game);
        Open(game);
        var first = popups.GetLastPopup();
        while (popups.GetLastPopup() == first) game.Click("_clickedImage", seconds: .05);
        Assert.IsNotType<TimeChestOpenPopupConfig>(popups.GetLastPopup());
        game.Click("_dim", seconds: .05);   // all of it together
        Assert.IsType<TimeChestOpenPopupConfig>(popups.GetLastPopup());
    }

    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    public void A_key_opens_a_chest_and_puts_away_what_was_in_it_by_a_press_of_its_own(Key key)
    {
        using var game = Begin();
        var popups = game.Get<IPopupSystem>();
        Open(game);
        var chest = popups.GetLastPopup();
        while (popups.GetLastPopup() == chest) game.Tap(key, seconds: .05);
        Assert.IsType<RewardPopupConfig>(popups.GetLastPopup());
        game.Point(new(400, 300));   // whoever moves the mouse sees no frame
        game.Step();
        game.Tap(key, seconds: .05);
        Assert.Null(popups.GetLastPopup());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(10)]
    public void Who_skips_a_chest_sees_at_once_what_was_in_it_and_in_all_that_wait(int chests)
    {
        using var game = Begin();
        var popups = game.Get<IPopupSystem>();
        var before = PiecesOf(game);
        for (var chest = 0; chest < chests; chest++) Open(game);
        game.Click("_skip", seconds: .05);
        var shown = Assert.IsType<RewardPopupConfig>(popups.GetLastPopup()).LootReward;
        Assert.Equal(PiecesOf(game) - before, shown.Count(line => line is IRewardModelLootInfo { LootRewardModel: IEquipmentBalanceModel }));
        game.Click("_dim", seconds: .05);
        Assert.Null(popups.GetLastPopup());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]   // alone in the chest
    public void A_hero_in_a_chest_joins_and_comes_in_person(bool isAlone)
    {
        using var game = Begin();
        var popups = game.Get<IPopupSystem>();
        var heroes = game.Get<HeroesSaveContainer>();
        heroes.AvailableHeroes.Remove(HeroIdProvider.Selma);
        var selma = game.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().LootModels.OfType<IHeroLootModel>().Single();
        IRewardModelLootInfo[] others = isAlone ? [] : [new RewardModelLootInfo(50, new CurrencyModel("currency.soft", CurrencyType.SoftMoney))];
        var pool = new TestPool([new RewardModelLootInfo(1, new HeroRewardModel(selma)), .. others]);
        game.Scene.Services.Create<OpenChestPopupPresenter>(pool).PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox);
        Assert.True(heroes.AvailableHeroes[HeroIdProvider.Selma].IsOpen);   // whenever the game ends

        var chest = popups.GetLastPopup();
        for (var tap = 0; popups.GetLastPopup() == chest; tap++)
        {
            Assert.InRange(tap, 0, 10);
            game.Click("_clickedImage", seconds: .05);
        }
        Assert.Equal("hero-preview." + HeroIdProvider.Selma, game.Scene.Get<LivingFigure>("_hero").Rig);
    }

    private sealed class TestPool(IReadOnlyList<IRewardModelLootInfo> loot) : ILootboxLootProvider
    {
        public IReadOnlyList<IRewardModelLootInfo> GetLoot(LootboxTypes lootboxType, int lootboxQuantity) => loot;
    }

    [Fact]
    public void Taps_lead_through_all_that_is_in_it_and_the_best_comes_last_and_beside_the_chest_stands_how_much_it_still_holds()
    {
        using var game = Begin();
        Open(game);
        var popups = game.Get<IPopupSystem>();
        var chest = Assert.IsType<TimeChestOpenPopupConfig>(popups.GetLastPopup());
        Assert.IsAssignableFrom<IEquipmentBalanceModel>(chest.Reward[^1].LootRewardModel);
        List<string> held = [""];
        for (var tap = 0; popups.GetLastPopup() == chest; tap++)
        {
            Assert.InRange(tap, 0, 3 * chest.Reward.Count);
            game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
            if (game.Scene.Get<Label>("_left").Text is var left && left != held[^1]) held.Add(left);
            game.Click("_clickedImage", seconds: .05);
        }
        Assert.Equal(["", .. Enumerable.Range(1, chest.Reward.Count - 1).Reverse().Select(things => $"×{things}"), ""], held);
    }

    private static void Open(GameHost game)
    {
        game.Get<IOpenChestPopupPresenter>().PresentOpenChestPopup(
            new() { TimeLootBoxType = TimeLootBoxType.Common }, LootboxTypes.SoftLootbox);
        game.Run(seconds: .1);
    }

    private static int PiecesOf(GameHost game) => game.Get<IUserInventory>().AllGachaItems.Count;

    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Log = _log });
        game.Run(seconds: 1);
        return game;
    }
}
