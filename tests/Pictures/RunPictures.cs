using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Moments of the first run, as the player sees them.</summary>
internal static class RunPictures
{
    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order)
    {
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        using var window = new GameWindow("Run", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Run(1);
        var rooms = game.Get<IFloorSpawnContainer>().Rooms;
        var hero = game.Hero;
        var camera = game.Scene.Get<WorldCamera>().SceneObject;
        yield return ("run-start", Shoot(rooms[0].SpawnPosition + rooms[0].RoomSize / 2));
        for (var number = 1; number < rooms.Count; number++)
        {
            var room = rooms[number];
            yield return ($"run-{number}-door", Shoot(room.SpawnPosition - Vector2.One * 4, room.SpawnPosition + new Vector2(2, 4)));
            yield return ($"run-{number}-room", Shoot(room.SpawnPosition + FreePlaceIn(room)));
        }
        foreach (var chest in game.Scene.Root.FindAllBelow<LevelLootBox>().Take(1))
            yield return ("run-chest", Shoot(chest.SceneObject.Position - new Vector2(0, 3), chest.SceneObject.Position - new Vector2(0, 1.5f)));
        var stand = game.Scene.Root.CreateAt<ArtifactStand>(rooms[0].SpawnPosition + rooms[0].RoomSize / 2, ArtifactStand.Template);
        var artifacts = game.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels;
        foreach (var artifact in artifacts.Take(4)) game.Get<IArtifactManager>().TakeArtifact(artifact);
        stand.Artifact = artifacts[6];
        yield return ("run-stand", Shoot(stand.SceneObject.Position - new Vector2(0, .8f)));
        yield return ("run-stand-far", Shoot(stand.SceneObject.Position - new Vector2(3, .8f)));
        stand.SceneObject.Destroy();
        game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        yield return ("run-victory", Shoot(rooms[0].SpawnPosition + rooms[0].RoomSize / 2));

        Action<string> Shoot(params Vector2[] way) => file =>
        {
            foreach (var place in way)
            {
                hero.SceneObject.Position = place;
                while (Vector2.Distance(camera.Position, place) > 1) game.Step();   // it glides after him
                game.Run(.7);
            }
            window.Save(file);
            game.Run(.05);   // what stands over a thing knows its place once it has been drawn
            window.Save(file);
        };
    }

    /// <summary>Where an enemy could stand, as near to the middle as can be: there may be a wall in it.</summary>
    private static Vector2 FreePlaceIn(IRoomSpawnHelper room) => room.CurrentTemplate.EnemiesSpawnPoints.Select(point => point.Position)
        .DefaultIfEmpty(room.RoomSize / 2).MinBy(place => Vector2.Distance(place, room.RoomSize / 2));
}
