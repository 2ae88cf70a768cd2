using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Pictures;

/// <summary>The first room, the first fight and the bosses of each act: whoever sees one should be able to tell the act.</summary>
internal static class ActPictures
{
    private static readonly (string Name, int Mission)[] Missions =
    [
        ("1-castle", 3), ("2-garden", 12), ("3-castle", 24), ("3-garden", 25), ("4-castle", 36), ("4-garden", 37),
        ("1-jam-boss", 10), ("2-soot-boss", 16), ("2-gardener-boss", 22), ("3-avatar-boss", 29), ("3-lord-boss", 35), ("4-king-boss", 37),
    ];

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) =>
        from mission in Missions
        from room in mission.Name.EndsWith("boss") ? [^1] : new Index[] { 0, 1 }
        select ($"act-{mission.Name}{(room.Equals(0) ? "-start" : "")}", new Action<string>(file => Draw(order, mission.Mission, room, file)));

    private static void Draw(Order order, int mission, Index room, string file)
    {
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read(mission.ToString()) });
        using var window = new GameWindow("Acts", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: 1);
        game.Scene.Get<Button>("_startSmMissionButton").Click();
        game.Run(seconds: 1);
        if (room.IsFromEnd) GoToLastFloor(game);
        var hero = game.Hero;
        if (!room.IsFromEnd) hero.Entity.Set(new Health(100_000));   // a boss lets him live that long
        var goal = game.Get<IFloorSpawnContainer>().Rooms[room];
        hero.SceneObject.Position = goal.SpawnPosition + (room.Equals(0) ? new(6.5f, goal.RoomSize.Y - 4.4f)
            : goal.RoomSize / 2 + (room.IsFromEnd ? new Vector2(-2.5f, 3) : new(-4, -2.5f)));   // what tells whose hall it is stands at its far wall
        game.Run(seconds: 2.5);
        window.Save(file);
        game.Run(seconds: .05);   // what follows the world on the screen has its place now
        window.Save(file);
    }

    internal static void GoToLastFloor(GameHost game)
    {
        var services = game.Scene.Services;
        services.Resolve<ILevelParametersSaveProvider>().CurrentLevelIndex = services.Resolve<ISegmentProvider>().CurrentSegment!.Floors.Count - 2;
        services.Resolve<SignalBus>().Fire(new ExitGateCollisionSignal());
        game.Run(seconds: 3);
    }
}
