using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Runs;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Hub;

public sealed class OfferTests : IDisposable
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Middle);
    private GameHost _game;

    public OfferTests() => _game = Begin(GameScenes.Hub);

    private IDungeonMissionsProvider Missions => Get<IDungeonMissionsProvider>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Four_different_assignments_wait_two_in_each_place_and_others_after_a_run()
    {
        DungeonMissionInfo[] first = [.. Missions.DungeonMissions];
        Assert.Equal(["dungeon.castle", "dungeon.castle", "dungeon.garden", "dungeon.garden"], first.Select(mission => mission.EnvironmentId));
        Assert.Equal(4, first.Select(mission => mission.Model!.IconName).Distinct().Count());

        _game.Scene.Signals.Fire(new HubStartSignal(isGameLaunch: true));
        Assert.Equal(first, Missions.DungeonMissions);
        _game.Scene.Signals.Fire(new HubStartSignal(isGameLaunch: false));
        Assert.Empty(first.Intersect(Missions.DungeonMissions));
    }

    [Fact]
    public void A_run_that_was_left_stays_on_offer_until_it_is_over()
    {
        var left = Missions.DungeonMissions[2];
        left.IsStarted = true;
        _game.Scene.Signals.Fire(new HubStartSignal(isGameLaunch: false));
        Assert.Same(left, Missions.CurrentMission);
    }

    [Fact]
    public void Whoever_is_past_the_first_act_has_the_assignments()
    {
        Assert.True(Get<IModesProvider>().IsAvailableMode("mode.quest"));
        using var early = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        early.Run(seconds: 1);
        Assert.False(early.Get<IModesProvider>().IsAvailableMode("mode.quest"));
    }

    [Fact]
    public void An_assignment_pays_what_was_drawn_as_it_began_also_after_an_interruption()
    {
        Get<SetOutService>().SetOut(Missions.DungeonMissions[0]);
        _game.Run(seconds: 2);
        var loot = Loot();
        Assert.Contains(loot, line => line.StartsWith("currency.soft"));
        Resume();
        Assert.Equal(loot, Loot());

        string[] Loot() => [.. Get<ILevelLootContainer>().AllLoot.Select(line => $"{line.Id} {line.Quantity}")];
    }

    /// <summary>Only scrolls for equipment are drawn anew: their picture stands for any of them.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void An_assignment_pays_what_its_page_has_shown(int place)
    {
        var mission = Missions.DungeonMissions[place];
        var promised = Known(Get<IDungeonMissionLootService>().GetDungeonMissionReward(mission));
        Get<SetOutService>().SetOut(mission);
        _game.Run(seconds: 2);
        Assert.Equal(promised, Known(Get<ILevelLootContainer>().AllLoot));

        static string[] Known(IEnumerable<IRewardModelLootInfo> loot) =>
            [.. loot.Where(line => line.LootRewardModel is not IConsumableRewardModel { ConsumableItemModel.Type: ConsumableType.ItemScroll }).Select(line => $"{line.Id} {line.Quantity}")];
    }

    /// <summary>Whatever was found already is gone, and all else stands where it stood.</summary>
    [Theory]
    [InlineData("assignment.search.castle")]
    [InlineData("assignment.destroy.garden")]
    [InlineData("assignment.light.castle")]
    public void A_run_that_goes_on_has_the_same_rooms_and_quest_objects(string id)
    {
        SetOutFor(id);
        var (rooms, things) = (Rooms(), Things());
        Assert.NotEmpty(things);

        var used = _game.Scene.Root.FindAllBelow<QuestObject>().First();
        Use(used);
        Assert.Equal(1, Missions.CurrentMission!.QuestInfo!.CurrentGoal!.CurrentAmount);
        _game.Run(seconds: 2);
        var left = Things();
        Assert.Equal(things.Length - 1, left.Length);
        Resume();

        Assert.Equal(rooms, Rooms());
        Assert.Equal(left, Things());
    }

    [Fact]
    public void Whoever_has_won_every_battle_finds_only_what_he_has_still_to_use_when_the_run_goes_on_and_then_a_lit_gate_with_a_chest()
    {
        SetOutFor("assignment.search.castle");
        _game.BeatAll();
        Resume();
        var gate = _game.Scene.Get<ExitGate>();
        Assert.False(gate.Light.IsActive);
        foreach (var thing in _game.Scene.Root.FindAllBelow<QuestObject>()) Use(thing);
        _game.Run(seconds: .1);
        Assert.True(gate.Light.IsActive);
        Assert.Single(Get<ILevelParametersSaveProvider>().LootBoxes, chest => chest.Id == "chest.cleared");
    }

    [Fact]
    public void Whoever_falls_on_an_assignment_can_be_consoled_with_a_little_of_its_gold()
    {
        Get<SetOutService>().SetOut(Missions.DungeonMissions[0]);
        _game.Run(seconds: 2);
        var promised = Get<ILevelLootContainer>().AllLoot.First(line => line.Id == "currency.soft").Quantity;
        var before = Get<ISoftMoneyProvider>().Quantity;
        var popup = new SimplePopupConfig { UseBackgroundImage = false, FillContent = true };
        popup.AddElement(new DefeatRewardPopupElement());
        Get<IPopupSystem>().ForceShow(popup);
        _game.Scene.Get<Button>("collectGoldButton").Click();
        Assert.Equal(before + MathF.Round(promised * .07f), Get<ISoftMoneyProvider>().Quantity);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
    }

    private static void Use(QuestObject thing) =>
        thing.SceneObject.FindAllBelow<InteractionArea>().Single().Use();

    private void SetOutFor(string id)
    {
        while (Missions.DungeonMissions.All(mission => mission.Id != id)) Get<IDungeonMissionsService>().RegenerateMissions();
        var mission = Missions.DungeonMissions.First(mission => mission.Id == id);
        mission.QuestInfo!.CurrentGoal!.TargetAmount = 20;   // so many that the first floor has some
        Get<SetOutService>().SetOut(mission);
        _game.Run(seconds: 2);
    }

    /// <summary>The game is closed, and the player goes on where he was.</summary>
    private void Resume()
    {
        _game.Dispose();
        _game = Begin(GameScenes.Hub);
        Get<ILevelSaveManager>().ConfirmRestoreLevelSave(isRestore: true);
        Get<IStartSegmentService>().StartSegment();
        _game.Run(seconds: 2);
    }

    private string[] Rooms() => [.. Get<IFloorSpawnContainer>().AllRooms.Select(room => $"{room.CurrentRoom.Id} {room.SpawnPosition}")];

    private string[] Things() =>
        [.. _game.Scene.Root.FindAllBelow<QuestObject>().Where(thing => !thing.IsUsed).Select(thing => $"{thing.SceneObject.Name} {thing.SceneObject.Position}")];

    private GameHost Begin(string scene)
    {
        var game = new GameHost(scene: scene, machine: new() { Preferences = _preferences });
        game.Run(seconds: 1);
        return game;
    }

    private T Get<T>() => _game.Get<T>();
}
