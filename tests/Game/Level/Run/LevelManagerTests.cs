using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Runs;

public sealed class LevelManagerTests : IDisposable
{
    private readonly MemoryPreferences _preferences = new();
    private readonly MemoryEventLog _log = new();
    private GameHost? _game;

    private GameHost Game => _game ??= Begin();

    private IReadOnlyList<IRoomSpawnHelper> Rooms => Get<IFloorSpawnContainer>().Rooms;

    private IHeroController Hero => Get<ICharactersContainer>().HeroRx.CurrentValue!;

    public void Dispose() => _game?.Dispose();

    [Fact]
    public void A_run_begins_in_the_start_room_of_its_first_floor()
    {
        Assert.Equal(RoomType.Start, Rooms[0].CurrentRoom.RoomType);
        Assert.Equal(Rooms[0].SpawnPosition + Rooms[0].CurrentTemplate.PlayerSpawnPoint, Hero.Position);
        Assert.NotNull(Rooms[^1].CurrentTemplate.ExitGate);
    }

    [Fact]
    public void The_hero_walks_through_the_door_into_the_next_room()
    {
        var start = (RoomSpawnHelper)Rooms[0];
        var door = start.EntranceTemplate!;
        var outward = (Vector2)door.ExitType.Outward;
        Game.GoTo(start.SpawnPosition + door.Position + (Vector2)door.ExitType.Along * .8f - outward * 2);
        Game.Press(outward.X > 0 ? Key.D : Key.S);
        Game.Run(seconds: 3);
        Assert.Equal(Rooms[1].InstanceId, Hero.CurrentRoomInstanceId);
    }

    [Fact]
    public void The_chosen_hero_goes_on_the_run_as_strong_as_it_has_become()
    {
        var heroes = Get<HeroesSaveContainer>();
        heroes.ActiveHeroId = HeroIdProvider.Selma;
        heroes.AvailableHeroes[HeroIdProvider.Selma] = new(HeroIdProvider.Selma, rank: 2, level: 12, isOpen: true);
        GoOn();
        var row = ((HeroController)Hero).BuildModel.DbModel;
        Assert.Equal((HeroIdProvider.Selma, 12), (row.Id, row.Lvl));
        Assert.Equal(row.Health, Hero.Health.MaxHealth);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_run_that_goes_on_finds_the_same_floor_also_in_a_save_that_names_no_rooms(bool isOld)
    {
        Game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
        Game.Run(seconds: 2);
        var (before, run) = (Describe(), Get<ILevelParametersSaveProvider>());
        if (isOld) run.Rooms.Clear();
        else run.LevelGenerationSeed++;   // as if there were other rooms to choose from
        GoOn();
        Assert.Equal(before, Describe());

        string Describe() => string.Join(", ", Get<IFloorSpawnContainer>().AllRooms.Select(room => $"{room.CurrentRoom.PrefabName} at {room.SpawnPosition}"));
    }

    [Fact]
    public void A_game_closed_while_the_screen_turns_dark_goes_on_with_the_next_floor()
    {
        Game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
        GoOn();
        var run = Get<LevelParametersSave>();
        Assert.Equal(1, run.CurrentLevelIndex);
        Assert.NotNull(run.BattlesBefore);   // it is begun like any other
    }

    [Fact]
    public void Whoever_was_beaten_counts_once_though_he_stands_there_again_when_the_run_goes_on()
    {
        var (mission, run) = (Get<IDungeonMissionsProvider>().CurrentMission!, Get<ILevelParametersSaveProvider>());
        (mission.Id, mission.LocationPatternId) = ("assignment.hunt.castle", "segment.castle.hunt");
        (run.CurrentSegmentId, run.CurrentLevelIndex, run.LevelGenerationSeed) = (mission.LocationPatternId, 1, 0);
        GoOn();
        for (var times = 0; times < 2; times++)
        {
            Assert.Equal((0, 0), Counted());
            Game.Enter(Rooms[1]);   // where a ringleader is
            Game.Beat(Rooms[1]);
            Assert.Equal((1, 1), Counted());
            GoOn();
        }

        (int, int) Counted() =>
            (Get<IDungeonMissionsProvider>().CurrentMission!.QuestInfo!.CurrentGoal!.CurrentAmount, Get<IDungeonSegmentStatisticsProvider>().CompletedBattleRooms);
    }

    [Fact]
    public void A_last_floor_that_an_older_version_did_not_note_as_cleared_counts_only_once_it_is_beaten_again()
    {
        var run = Get<ILevelParametersSaveProvider>();
        (run.CurrentLevelIndex, run.LevelGenerationSeed) = (Get<ISegmentProvider>().CurrentSegment!.Floors.Count - 1, 0);
        GoOn();
        Game.BeatAll();
        Get<ILevelParametersSaveProvider>().IsLevelCleared = false;
        Assert.Equal(1, Counted());
        GoOn();
        Assert.Equal(0, Counted());

        int Counted() => Get<IDungeonMissionsProvider>().CurrentMission!.QuestInfo!.CurrentGoal!.CurrentAmount;
    }

    [Fact]
    public void A_room_counts_once_for_the_tasks_of_the_day_though_the_run_goes_on_before_it()
    {
        var model = Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().DailyQuests.First(quest => quest.Id == "dailyquest.rooms");
        Get<IDailyQuestsProvider>().Clear();
        Get<IDailyQuestsProvider>().AddDailyQuests([new(model, new(1))]);
        Game.Enter(Rooms[1]);
        Assert.Equal(1, Counted());
        GoOn();
        Game.Enter(Rooms[1]);
        Assert.Equal(1, Counted());
        Game.Beat(Rooms[1]);
        Game.Enter(Rooms[2]);
        Assert.Equal(2, Counted());

        int Counted() => Get<IDailyQuestsProvider>().Quests.Single().CurrentGoal!.CurrentAmount;
    }

    [Fact]
    public void Nobody_is_shown_old_gold_as_if_it_had_just_been_paid()
    {
        Get<ISoftMoneyProvider>().Quantity = 500;
        GoOn();
        Game.Draw(new() { Camera = new(default, new(1280, 720), 1) });   // which writes the texts
        Assert.Equal("500", Game.Scene.Get<PlayerCurrencyView>().SceneObject.GetBelow<Label>().Text);
    }

    [Fact]
    public void A_chest_pays_once_and_stands_open_when_the_run_goes_on()
    {
        var gold = Get<ISoftMoneyProvider>();
        var chest = Game.Scene.Get<LevelLootBox>();
        Game.GoTo(chest.SceneObject.Position - new Vector2(0, .5f));
        var paid = gold.Quantity;
        Assert.True(paid > 0);
        Game.GoTo(Rooms[0].SpawnPosition + new Vector2(5));
        Game.GoTo(chest.SceneObject.Position - new Vector2(0, .5f));
        Assert.Equal(paid, gold.Quantity);

        GoOn();
        Assert.Single(Game.Scene.Root.FindAllBelow<LevelLootBox>(), chest => chest.IsOpen);
    }

    [Fact]
    public void Whoever_falls_and_closes_the_game_finds_the_question_again()
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (100, 1);
        Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        Game.Run(seconds: 2);
        GoOn();
        Game.Run(seconds: 2);
        Assert.Single(_log.Events, note => note.Name == "Player.Death");
        Game.Click("_hardButton");
        Assert.Equal(0u, Get<IHardMoneyProvider>().Quantity);

        GoOn();
        Assert.Equal(Hero.Health.MaxHealth, Hero.Entity.Read<Health>().Value);
    }

    [Fact]
    public void Doors_close_behind_the_hero_until_the_last_enemy_is_beaten()
    {
        var room = Rooms.First(room => room.IsBattle);
        Game.Enter(room);
        Assert.All(room.Exits, exit => Assert.True(exit.IsClosed));
        Assert.NotEmpty(Get<ICharactersContainer>().EnemiesRx[room.InstanceId]);

        Game.Beat(room);
        Assert.All(room.Exits, exit => Assert.False(exit.IsClosed));
        Assert.True(Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId));
    }

    [Fact]
    public void The_gate_lights_up_after_the_last_battle_and_leads_to_the_next_floor()
    {
        var gate = Game.Scene.Get<ExitGate>();
        var hero = Hero;
        Game.Touch(gate);
        Assert.Equal(0, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);

        Game.BeatAll();
        Assert.True(gate.Light.IsActive);

        Game.Touch(gate);
        Assert.Equal(1, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);
        Assert.Same(hero, Hero);
        Assert.Equal(Rooms[0].SpawnPosition + Rooms[0].CurrentTemplate.PlayerSpawnPoint, Hero.Position);
        Assert.False(Game.Scene.Get<ExitGate>().Light.IsActive);
    }

    [Fact]
    public void The_gate_takes_nobody_who_only_passes_by_a_chest_that_is_still_shut()
    {
        var gate = Game.Scene.Get<ExitGate>();
        gate.SceneObject.Parent!.CreateAt(gate.SceneObject.Position - new Vector2(6, 2), LevelLootBox.Template);
        Game.BeatAll();
        Game.GoTo(gate.SceneObject.Position - new Vector2(0, .5f));
        Game.Run(seconds: 2);
        Assert.Equal(0, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);
        Game.Touch(gate);
        Assert.Equal(1, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);
    }

    [Fact]
    public void Whoever_presses_against_the_gate_as_it_lights_up_sees_the_chest_that_comes_before_he_leaves()
    {
        var gate = Game.Scene.Get<ExitGate>();
        Game.GoTo(gate.SceneObject.Position - new Vector2(0, .5f));
        Game.Press(Key.W);
        foreach (var room in Get<IFloorSpawnContainer>().AllRooms.Where(room => room.IsBattle)) Get<ILevelProgressProvider>().AddClearedRoomId(room.InstanceId);
        Game.Await(() => gate.Light.IsActive);
        Assert.Contains(gate.SceneObject.Parent!.FindAllBelow<LevelLootBox>(), chest => !chest.IsOpen);
        Game.Run(seconds: 1.4);
        Assert.Equal(0, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);
        Game.Run(seconds: 1);
        Assert.Equal(1, Get<ILevelParametersSaveProvider>().CurrentLevelIndex);
    }

    [Fact]
    public void Each_floor_notes_once_with_which_enemies_it_was_begun()
    {
        GoOn();
        Game.BeatAll();
        Game.Touch(Game.Scene.Get<ExitGate>());
        var segment = Get<ILevelParametersSaveProvider>().CurrentSegmentId;
        Assert.Equal([$"{segment}.1.enemies", $"{segment}.2.enemies"], Get<ILevelParametersSaveProvider>().SelectedEnemiesPools);
    }

    [Fact]
    public void The_gate_of_the_last_floor_ends_the_run_and_the_story_goes_on()
    {
        var (level, mission) = (Game.Scene, Get<IStoryModeProgressProvider>().CurrentMissionIndex);
        Game.WinRun();
        Assert.Same(level, Game.Scene);   // until the player has seen what it paid
        var gold = Get<ISoftMoneyProvider>().Quantity;
        Assert.True(gold > 0);
        Game.Scene.Get<Button>("collectButton").Click();
        Game.Run(seconds: 1);
        Assert.NotSame(level, Game.Scene);
        Assert.Equal(gold, Get<ISoftMoneyProvider>().Quantity);
        Game.Run(seconds: 1);
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);   // which the first run that is won has opened
        Assert.Equal(mission + 1, Get<IStoryModeProgressProvider>().CurrentMissionIndex);
    }

    /// <summary>Leaves the game and comes back to the run.</summary>
    private void GoOn()
    {
        Get<ILevelSaveManager>().ConfirmRestoreLevelSave(isRestore: true);
        Get<ISaveManager>().Save(isInstant: true);
        Game.Dispose();
        _game = new(seed: 77, scene: GameScenes.Level, machine: new() { Preferences = _preferences, Log = _log });
        Game.Run(seconds: .2);
    }

    private GameHost Begin()
    {
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = _preferences, Log = _log });
        game.Run(seconds: .2);
        return game;
    }

    private T Get<T>() => Game.Get<T>();
}
