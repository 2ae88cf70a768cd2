/*
 * Plays runs in a complete game and compares the gold in the wallet with the loot that the run
 * holds. The constructor starts a mission from the prepared hub by its button, and Beat clears a
 * room by killing whatever appears in it. The theory on experience needs other saves, so it starts
 * hosts of its own and sets out through the service.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Loot;

public sealed class RunLootTests : IDisposable
{
    private readonly GameHost _game;

    public RunLootTests()
    {
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        _game.Run(seconds: 1);
        _game.Scene.Get<Button>("_startSmMissionButton").Click();
        // The click changes the scene, and the rooms and loot can be asked for once the level has
        // had time to start.
        _game.Run(seconds: 1);
    }

    private uint Gold => Get<ISoftMoneyProvider>().Quantity;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Enemies_drop_a_part_of_what_a_run_pays_and_the_rest_comes_with_the_win()
    {
        var before = Gold;
        // Taken before the fight, as the full sum of gold that this run has to give.
        var reward = Get<ILevelLootContainer>().AllLoot.Where(line => line.Id == "currency.soft").Sum(line => line.Quantity);
        Beat(Get<IFloorSpawnContainer>().Rooms.First(room => room.IsBattle));
        // One room pays something but not everything: with a reward of 100 the gold may grow by 1
        // to 99.
        Assert.InRange(Gold, before + 1, before + reward - 1);

        _game.Scene.Signals.Fire(new EndSegmentSignal());
        // The win pays exactly what the enemies have not dropped, so the sum is met without a coin
        // more.
        Assert.Equal(before + reward, Gold);
    }

    [Fact]
    public void A_run_that_is_left_and_goes_on_again_and_again_pays_no_more_than_any_other()
    {
        var (before, most) = (Gold, 0L);
        for (var time = 0; time < 4; time++)
        {
            foreach (var room in Get<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle)) Beat(room);
            // The largest reward seen in the four rounds is the limit, so the test holds even if
            // the loot differs after a return.
            most = Math.Max(most, Get<ILevelLootContainer>().AllLoot.Where(line => line.Id == "currency.soft").Sum(line => line.Quantity));
            _game.Scene.Signals.Fire(MoveToHubSignal.Default);
            _game.Run(seconds: 1);
            // Goes back into the run that was left. If its rooms paid anew each time, four rounds
            // would exceed the reward of one.
            Get<IRestoreLevelPopupPresenter>().Restore();
            _game.Run(seconds: 1);
        }
        Assert.InRange(Gold, before + 1, before + most);
    }

    /// <summary>Or whoever takes the other hero along in act 2, and whoever goes on after the story, would never grow again.</summary>
    [Theory]
    [InlineData(20, 5, "white")]    // left behind by the story
    [InlineData(20, 18, "green")]
    [InlineData(38, 40, "gold")]    // beyond all that the story pays
    public void Every_run_pays_experience_that_its_hero_can_grow_on(int mission, uint level, string colour)
    {
        foreach (var isAssignment in (bool[])[false, true])
        {
            using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Before(mission) });
            game.Run(seconds: 1);
            // The level is set before setting out, because the loot is expected to suit it: the
            // same mission 20 gives white at level 5 and green at level 18.
            game.Get<HeroesSaveContainer>().Active.Level = level;
            var missions = game.Get<IDungeonMissionsProvider>();
            game.Get<SetOutService>().SetOut(isAssignment ? missions.DungeonMissions[0] : missions.StoryModeMission);
            game.Run(seconds: 1);
            // The last four characters of the id are cut off, so that the colour alone is
            // compared. The list must have exactly one entry, so a second kind of experience fails
            // as well.
            Assert.Equal([$"id.consumable.experience.{colour}"], game.Get<ILevelLootContainer>().AllLoot.Select(line => line.Id[..^4]).Where(id => id.Contains("experience")));
        }
    }

    private void Beat(IRoomSpawnHelper room)
    {
        Get<IPartyRoomService>().StartParty(room, room.InstanceId);
        // Enemies may appear later than the start, so those present are killed once a second, for
        // 20 seconds at most.
        for (var second = 0; second < 20 && !Get<IPartyRoomService>().IsPartyEnd.CurrentValue; second++)
        {
            _game.Run(seconds: 1);
            // A copy, so that a death which changes the collection cannot disturb the loop.
            foreach (var enemy in Get<ICharactersContainer>().EnemiesRx[room.InstanceId].ToArray())
                enemy.Entity.Append(new Damage(1_000_000, DamageType.Base));
        }
        // A room that is not cleared fails here and not later with a puzzling sum of gold.
        Assert.True(Get<IPartyRoomService>().IsPartyEnd.CurrentValue);
    }

    private T Get<T>() => _game.Get<T>();
}
