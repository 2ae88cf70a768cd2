/*
 * Checks the small map of a floor: which rooms it knows, which icons they carry and how the large
 * map opens and closes. The constructor starts a saved run that the tests about rooms and input
 * share as a setup, with a new one for each test. The tests about the boss and the finds start a
 * second game from the hub, since they need other saves and move through several floors by signal.
 */
using System.Numerics;
using Brevane.Engine.Audio;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.MiniMaps;

public sealed class MiniMapTests : IDisposable
{
    private readonly GameHost _game;

    public MiniMapTests()
    {
        _game = new(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        _game.Run(seconds: 1);
    }

    [Fact]
    public void The_hero_knows_the_rooms_that_he_has_seen_and_those_behind_their_doors()
    {
        var map = _game.Get<MiniMapController>();
        var rooms = _game.Get<IFloorSpawnContainer>().Rooms;
        // Near gives the rooms that can be reached but have not been visited. At the start that is
        // just the one after the first.
        Assert.Equal([rooms[1].InstanceId], Near());

        _game.Get<SignalBus>().Fire(new EnterInRoomSignal(rooms[1].InstanceId, true));
        Assert.Equal(rooms[1].InstanceId, map.Current!.RoomId);
        // A side room may be missing. Its id is then null and OfType drops it, so the list holds
        // one or two rooms.
        int?[] behind = [rooms[1].AdditionalRoom?.InstanceId, rooms[2].InstanceId];
        Assert.Equal(behind.OfType<int>(), Near());
        // Rooms joined on the map lie exactly one cell apart, so no connection is diagonal or
        // skips a cell.
        Assert.All(map.Cells, cell => Assert.All(cell.Neighbours, next => Assert.Equal(1, Vector2.Distance(cell.Place, next.Place))));

        IEnumerable<int> Near() => map.Cells.Where(cell => cell.IsAccessible && !cell.IsVisited).Select(cell => cell.RoomId);
    }

    [Fact]
    public void A_boss_is_marked_until_he_falls_and_then_the_gate_that_he_has_kept()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read("10") });
        game.Run(seconds: 1);
        game.Scene.Get<Button>("_startSmMissionButton").Click();
        game.Run(seconds: 1);
        // Stops at the boss floor or after nine signals, so a mission without a boss ends in a
        // failed check and not in an endless loop.
        for (var floor = 0; floor < 9 && !game.Get<IFloorSpawnContainer>().IsBossLevel; floor++)
        {
            game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
            game.Run(seconds: 1);
        }
        var map = game.Get<MiniMapController>();
        var boss = Assert.Single(map.Cells, cell => cell.Icon == "boss_room");
        Assert.DoesNotContain(map.Cells, cell => cell.Icon == "portal_room");
        // Clearing the boss room is only signalled. The same cell then changes its icon, and no
        // new map is built.
        game.Scene.Signals.Fire(new BattleRoomClearedSignal(boss.RoomId));
        Assert.Equal("portal_room", boss.Icon);
    }

    [Fact]
    public void What_was_taken_before_a_break_is_gone_from_the_map_too()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Read("12") });
        game.Run(seconds: 1);
        game.Click("_startSmMissionButton", seconds: 1);
        // The finds differ from floor to floor, so up to three floors are passed until one has an
        // artifact.
        for (var floor = 1; floor < 4 && !Finds().Contains("artifact_room"); floor++)
        {
            game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
            game.Run(seconds: 1);
        }
        Assert.Equal(["artifact_room", "lootbox_room"], Finds());
        // Both icons hang on this one list: once its entries are inactive, the artifact room has
        // to lose its mark along with the loot box room.
        foreach (var thing in game.Get<ILevelParametersSaveProvider>().LootBoxes) thing.IsActive = false;
        // The save has to be written before the hero leaves for the hub, as the restored floor is
        // built from it.
        game.Scene.Signals.Fire(UpdateSaveSignal.Immediately);
        game.Scene.Signals.Fire(MoveToHubSignal.Default);
        game.Run(seconds: 1);
        game.Get<IRestoreLevelPopupPresenter>().Restore();
        game.Run(seconds: 1);
        Assert.Empty(Finds());

        // Sorted and without repeats, so the check depends neither on the order of the cells nor
        // on how many rooms of a kind there are.
        IEnumerable<string?> Finds() => game.Get<MiniMapController>().Cells.Select(cell => cell.Icon).Where(icon => icon is "lootbox_room" or "artifact_room").Distinct().Order();
    }

    [Fact]
    public void A_click_opens_the_map_and_the_next_one_anywhere_closes_it()
    {
        var (small, large) = (Find("Small"), Find("Large"));
        // The second click goes to the same point as the first, where the large map must take it
        // as a wish to close and not open anew.
        var place = small.GetBelow<Panel>().Frame.OnCanvas.Centre;
        _game.Click(place);
        Assert.True(large.IsActive);
        _game.Click(place);
        Assert.False(large.IsActive);
        _game.Tap(Key.M);
        Assert.True(large.IsActive);
        _game.Tap(Key.Escape);
        Assert.False(large.IsActive);
        // Escape has closed the map and must not have opened a popup as well.
        Assert.Null(_game.Get<IPopupSystem>().GetLastPopup());
        // Two openings and two closings make four sounds, whether by mouse or by key.
        Assert.Equal(4, ((SilentPlayer)_game.Get<ISoundPlayer>()).Played.Count(sound => sound == "ClickTab"));

        SceneObject Find(string name) => _game.Scene.Get<MiniMapView>().SceneObject.FindChild(name)!;
    }

    [Fact]
    public void Whoever_acts_sees_the_fight_again_and_the_click_that_closes_the_map_shoots_nobody()
    {
        var large = _game.Scene.Get<MiniMapView>().SceneObject.FindChild("Large")!;
        // Walking and the space key each have to close the map, which is opened again for each.
        foreach (var key in (ReadOnlySpan<Key>)[Key.D, Key.Space])
        {
            _game.Tap(Key.M);
            Assert.True(large.IsActive);
            _game.Tap(key);
            Assert.False(large.IsActive);
        }
        _game.Tap(Key.M);
        _game.Input.Mouse.MoveTo(new(640, 360));
        _game.Press(MouseButton.Left);
        _game.Run(seconds: .1);
        Assert.False(large.IsActive);
        // The button is still down here, yet it does not count as an attack, because this press
        // was spent on closing the map. Only after a release does the next press shoot.
        Assert.False(_game.Get<IManualAttackButton>().IsHeld);
        _game.Release(MouseButton.Left);
        _game.Run(seconds: .1);
        _game.Press(MouseButton.Left);
        _game.Run(seconds: .1);
        Assert.True(_game.Get<IManualAttackButton>().IsHeld);
    }

    [Fact]
    public void Whoever_walks_shoots_past_the_map()
    {
        // The key stays down during the click, and a hero on the move must not have the map opened
        // over the fight.
        _game.Press(Key.A);
        _game.Step();
        var map = _game.Scene.Get<MiniMapView>().SceneObject;
        _game.Click(map.FindChild("Small")!.GetBelow<Panel>().Frame.OnCanvas.Centre);
        Assert.False(map.FindChild("Large")!.IsActive);
    }

    public void Dispose() => _game.Dispose();
}
