using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Runs;

public class FighterTests
{
    /// <summary>Neither too hard for somebody who can play, nor over at once. The last run ends with a boss.</summary>
    [Theory]
    [InlineData(HeroIdProvider.CrossbowmanBram, PreparedGame.Hub)]
    [InlineData(HeroIdProvider.Selma, PreparedGame.Hub)]
    [InlineData(HeroIdProvider.CrossbowmanBram, PreparedGame.End)]
    [InlineData(HeroIdProvider.Selma, PreparedGame.End)]
    public void Each_hero_fights_its_way_through_a_run(string heroId, PreparedGame progress)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(progress) });
        game.Run(seconds: 1);
        game.Get<HeroesSaveContainer>().ActiveHeroId = heroId;
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);
        var fighter = new Fighter(game);
        for (var floors = game.Get<ISegmentProvider>().CurrentSegment!.Floors.Count; floors > 0; floors--)
        {
            foreach (var room in game.Get<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle))
            {
                var seconds = fighter.Beat(room);
                Assert.True(game.Hero.Entity.Read<Health>().Value > 0, "He has fallen: an enemy or a room that is new may be too hard there.");
                Assert.InRange(seconds, 4, 110);
            }
            game.LeaveFloor();
        }
        Assert.Equal(heroId, game.Hero.DbId);
        game.LeaveVictory();
        Assert.Equal(GameScenes.Hub, game.Scene.Name);
    }
}
