using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Tests.Rooms;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Every room from above, joined to another one by each of its doors.</summary>
internal static class RoomPictures
{
    private static readonly Dictionary<string, RoomType> Folders = new()
    {
        ["BattleLevels"] = RoomType.Battle, ["SimpleRooms"] = RoomType.Simple, ["LootboxLevels"] = RoomType.Lootbox,
        ["ArtifactRooms"] = RoomType.Artifact, ["ItemsShopLevels"] = RoomType.ItemShop, ["QuestLevels"] = RoomType.Quest,
    };

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order)
    {
        using var game = new GameHost();
        using var window = new GameWindow("Rooms", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Scene.Root.ScreenLayer().IsActive = false;
        foreach (var (folder, type) in Folders)
            foreach (var file in Directory.GetFiles(Path.Combine(GameHost.ContentFolder, "Rooms", folder), "*.txt").Order())
            {
                var room = new RoomModel("", Path.GetFileNameWithoutExtension(file), type);
                yield return ("room-" + room.PrefabName, picture => Save(room, areDoorsClosed: false, picture));
                yield return ("locked-" + room.PrefabName, picture => Save(room, areDoorsClosed: true, picture));
            }

        void Save(IRoomModel room, bool areDoorsClosed, string picture)
        {
            Show(game, room, LookOf(room, order.Place.Split(' ')), areDoorsClosed);
            window.Save(picture);
        }
    }

    private static EnvironmentLook LookOf(IRoomModel room, string[] place)
    {
        var environment = place.Contains("garden") || room.PrefabName.StartsWith("Garden") ? LevelEnvironment.Garden : LevelEnvironment.Castle;
        var look = EnvironmentLook.Of(environment, int.Parse(place[0]));
        return room.PrefabName.StartsWith("Boss") ? look.WithBoss() : look;
    }

    private static void Show(GameHost game, IRoomModel model, EnvironmentLook look, bool areDoorsClosed)
    {
        foreach (var old in game.Get<ILevelContainer>().EnvironmentContainer.Children) old.Destroy();
        game.Get<LevelParametersSave>().ResetOnEndLevel();   // or a stand would hold what is known of a chest in its place
        var (floor, room) = Surroundings.Of(model, game.Get<RoomTemplates>());
        game.Get<FloorBuilder>().Build(floor, look);
        foreach (var filler in game.Get<IReadOnlyList<IRoomFillService>>())
            if (filler.CanFillRoom(model)) game.Scene.Loop.Forget(filler.FillRoomAsync(room, look.Environment, fromSave: false));
        if (areDoorsClosed) foreach (var door in room.Exits) door.Close();
        var camera = game.Scene.Get<WorldCamera>();
        camera.SceneObject.Position = room.SpawnPosition + room.RoomSize / 2 - Vector2.One;
        camera.SceneObject.Get<Cameras.TargetFollower>().Target = null;
        camera.Size = Math.Max(room.RoomSize.Y, room.RoomSize.X * 9 / 16f) / 2 + 1.5f;
        game.Run(1);
    }
}
