/*
 * Plays whole floors in a GameHost to check what a cleared floor leaves behind, and that it is
 * still so when the run is loaded again. All hosts of a test share one MemoryPreferences, which
 * carries the save from one to the next. GoOn saves, disposes of the host and opens another, so
 * scene objects found before it belong to a game that is gone. What must be compared across it is
 * therefore kept as plain values.
 */
using System.Numerics;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tests.Runs;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Rooms;

public sealed class CompleteBattleLevelTests : IDisposable
{
    private readonly MemoryPreferences _preferences = new();
    /// <summary>
    /// Replaced by GoOn, so helpers read this field at each call and do not keep a host of their
    /// own.
    /// </summary>
    private GameHost _game;

    public CompleteBattleLevelTests()
    {
        // The save has to be written before the host opens, since the host starts from these
        // preferences.
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        _game = Open();
    }

    private List<LevelLootBox> Chests => _game.Scene.Root.FindAllBelow<LevelLootBox>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_cleared_floor_gives_one_chest_beside_the_hero_which_a_run_that_goes_on_finds_as_it_was_left()
    {
        var others = Chests;
        _game.BeatAll();
        var chest = Assert.Single(Chests.Except(others));
        Assert.InRange(Vector2.Distance(chest.SceneObject.Position, _game.Hero.Position), 2, 5);
        // A position outlives the host, while the chest does not; ChestAt finds its successor by
        // this place.
        var place = chest.SceneObject.Position;

        GoOn();
        Assert.False(ChestAt(place).IsOpen);
        // Beating the floor a second time must not bring a second chest, so the count stays at one
        // more than before the first victory.
        _game.BeatAll();
        Assert.Equal(others.Count + 1, Chests.Count);
        // Both sums are read while the chest is still closed, so the differences below are the
        // gold of this chest alone. The same amount must reach the purse and the list of won loot.
        var (purse, victory) = (Purse(), Victory());
        _game.GoTo(place - new Vector2(0, 1.2f));
        var gold = Purse() - purse;
        Assert.InRange(gold, 20u, 50u);
        Assert.Equal(gold, Victory() - victory);

        GoOn();
        Assert.True(ChestAt(place).IsOpen);
        _game.BeatAll();
        Assert.Equal(others.Count + 1, Chests.Count);

        uint Purse() => _game.Get<ISoftMoneyProvider>().Quantity;
        uint Victory() => _game.Get<ILevelLootContainer>().WonLoot.Single(line => line.Id == "currency.soft").Quantity;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cleared_floor_has_no_enemies_when_the_run_goes_on_and_its_gate_leads_out(bool hasBoss)
    {
        // The constructor has already opened a run, which this test does not want. Its host goes
        // first, then the saved game is overwritten, and the new host starts in the hub.
        _game.Dispose();
        _preferences.Write("Game", PreparedSaves.Read("10").Read("Game")!);
        _game = Open(GameScenes.Hub);
        _game.Click("_startSmMissionButton", seconds: 1);
        // Skips floors until one of the wanted kind comes. If the first floor already fits, no
        // signal is fired.
        while (_game.Get<IFloorSpawnContainer>().IsBossLevel != hasBoss)
        {
            _game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
            _game.Run(seconds: 1);
        }
        _game.BeatAll();   // the gate lights up only after the boss has fallen
        // Taken after the victory and before the reload: equal numbers afterwards show that
        // loading does not count the room, the mission goal or the money twice.
        var (counted, map, floor) = (Counted(), Map(), _game.Get<ILevelParametersSaveProvider>().CurrentLevelIndex);

        GoOn();
        // Compared before the loop below enters the rooms, because the text of the map includes
        // which cells were visited.
        Assert.Equal(map, Map());
        foreach (var room in _game.Get<IFloorSpawnContainer>().Rooms)
        {
            _game.Enter(room);
            Assert.All(room.Exits, exit => Assert.False(exit.IsClosed));
        }
        Assert.Empty(_game.Get<ICharactersContainer>().EnemiesRx);
        Assert.True(_game.Get<IHeroSafeModeProvider>().SafeMode.CurrentValue);
        Assert.Equal(counted, Counted());
        _game.Run(seconds: 2);
        Assert.Single(_game.Get<ILevelParametersSaveProvider>().LootBoxes, chest => chest.Id == "chest.cleared");

        _game.LeaveFloor();
        // After a boss the reward popup has been shown to its end and the floor index stays;
        // without a boss the index rises by one and the popup is not over.
        Assert.Equal(hasBoss, _game.Get<IStageEndRewardPopupPresenter>().IsOver);
        Assert.Equal(hasBoss ? floor : floor + 1, _game.Get<ILevelParametersSaveProvider>().CurrentLevelIndex);

        (int, int, uint) Counted() => (
            _game.Get<IDungeonMissionsProvider>().CurrentMission!.QuestInfo!.CurrentGoal!.CurrentAmount,
            _game.Get<IDungeonSegmentStatisticsProvider>().CompletedBattleRooms, _game.Get<ISoftMoneyProvider>().Quantity);
        string Map() => string.Join(", ", _game.Get<MiniMapController>().Cells.Select(cell => $"{cell.Place} {cell.Icon} {cell.IsVisited} {cell.IsKnown}"));
    }

    private LevelLootBox ChestAt(Vector2 place) => Chests.Single(chest => chest.SceneObject.Position == place);

    private void GoOn()
    {
        // The restore is confirmed before the save, and the save is instant, so that it is
        // complete when the host is disposed of on the next line.
        _game.Get<ILevelSaveManager>().ConfirmRestoreLevelSave(isRestore: true);
        _game.Get<ISaveManager>().Save(isInstant: true);
        _game.Dispose();
        _game = Open();
    }

    private GameHost Open(string scene = GameScenes.Level)
    {
        var game = new GameHost(scene: scene, machine: new() { Preferences = _preferences });
        game.Run(seconds: .2);
        return game;
    }
}
