using System.Numerics;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public class LevelGroundTests
{
    [Theory]
    [InlineData(9)]
    [InlineData(12)]   // a garden
    public void No_wall_cuts_whoever_stands_beside_it(int mission)
    {
        const float Shoulder = .2f;
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Before(mission) });
        game.Run(seconds: 1);
        game.Click("_startSmMissionButton", seconds: 1);
        var (ground, physics) = (game.Scene.Root.FindBelow<LevelGround>()!, game.Scene.Physics);
        var places = (from room in game.Get<IFloorSpawnContainer>().Rooms
                      from x in Enumerable.Range((int)room.SpawnPosition.X, (int)room.RoomSize.X)
                      from y in Enumerable.Range((int)room.SpawnPosition.Y, (int)room.RoomSize.Y)
                      from side in (int[])[-1, 1]
                      where IsWallAt(x, y, side) && IsWallAt(x, y + 1, side)
                      select new Vector2(side < 0 ? x - Shoulder : x + 1 + Shoulder, y + 1)).ToArray();
        Assert.True(places.Length > 50);
        Assert.DoesNotContain(places, place => ground.IsBehindWall(place, reach: .01f));

        bool IsWallAt(int x, int y, int side) => !physics.IsSolid(x, y) && physics.IsSolid(x + side, y);
    }
}
