using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;

namespace Brevane.Tarnwick.Tests.Runs;

/// <summary>Plays runs fast: the hero jumps from room to room, and enemies fall as soon as they come.</summary>
internal static class Walkthrough
{
    /// <summary>Up to what the last gate pays.</summary>
    public static void WinRun(this GameHost game)
    {
        game.Hero.Entity.Set(new Health(1_000_000));
        for (var floors = game.Get<ISegmentProvider>().CurrentSegment!.Floors.Count; floors > 0; floors--)
        {
            game.BeatAll();
            game.LeaveFloor();
        }
    }

    public static void LeaveFloor(this GameHost game)
    {
        if (game.Get<IFloorSpawnContainer>().IsBossLevel) game.Run(seconds: 2);   // there the gate lights up later
        game.Touch(game.Scene.Get<ExitGate>());
    }

    public static void LeaveVictory(this GameHost game)
    {
        game.Scene.Get<Button>("collectButton").Click();
        game.Run(seconds: 2);
    }

    public static void BeatAll(this GameHost game)
    {
        foreach (var room in game.Get<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle))
        {
            game.Enter(room);
            game.Beat(room);
        }
    }

    public static void Enter(this GameHost game, IRoomSpawnHelper room)
    {
        game.GoTo(room.SpawnPosition - new Vector2(4));   // between the rooms
        var grid = game.Get<ILevelGridsContainer>().LevelGrids[room.InstanceId];
        game.GoTo(game.Get<IGridHelperService>().GetNearestWalkableCellWorldPosition(grid, room.SpawnPosition + room.RoomSize / 2, offset: 1));
    }

    /// <summary>Wave after wave.</summary>
    public static void Beat(this GameHost game, IRoomSpawnHelper room)
    {
        for (var seconds = 0; seconds < 30 && room.Exits.Any(exit => exit.IsClosed); seconds++)
        {
            foreach (var enemy in Query.All<EnemyTag, Health>().None<DeadTag, DisposeTag>().In(game.Scene.World.Entities))
                enemy.Set(new Health(0));
            game.Run(seconds: 1);
        }
    }

    /// <summary>Walks into a gate, and if it is lit, on to what lies behind it.</summary>
    public static void Touch(this GameHost game, ExitGate gate)
    {
        game.GoTo(gate.SceneObject.Position - new Vector2(0, .5f));
        game.Press(Key.W);
        game.Run(seconds: .5);
        game.Release(Key.W);
        game.Run(seconds: 1);
    }

    public static void GoTo(this GameHost game, Vector2 place)
    {
        game.Hero.SceneObject.Position = place;
        game.Run(seconds: .3);
    }
}
