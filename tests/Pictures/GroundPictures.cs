using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What lies on the ground below people: how far each hero reaches beside a pit, and who stands around an open chest or beside a wall.</summary>
internal static class GroundPictures
{
    private static readonly (string Name, string Hero)[] Heroes = [("crossbowman", HeroIdProvider.CrossbowmanBram), ("sorceress", HeroIdProvider.Selma)];

    private static readonly (string Name, int Mission)[] Places = [("castle", 9), ("garden", 12)];

    private static readonly Vector2[] AroundChest = [new(0, -1.3f), new(-1.3f, 0), new(1.3f, -.4f), new(0, .8f)];

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) =>
        (from place in Places
         from hero in Heroes
         select ($"ground-pit-{place.Name}-{hero.Name}", new Action<string>(file => Draw(order, place.Mission, hero.Hero, file, ReachOverPit))))
        .Concat(AroundChest.Select((way, index) => ($"ground-chest-{index}", new Action<string>(file =>
            Draw(order, Places[0].Mission, HeroIdProvider.CrossbowmanBram, file, game => StandAtChest(game, way))))))
        .Concat(from place in Places
                from isBlock in (bool[])[false, true]
                from side in (int[])[-1, 1]
                select ($"ground-{(isBlock ? "block" : "wall")}-{place.Name}-{(side < 0 ? "left" : "right")}", new Action<string>(file =>
                    Draw(order, place.Mission, HeroIdProvider.CrossbowmanBram, file, game => StandBesideWall(game, side, isBlock)))));

    private static void Draw(Order order, int mission, string hero, string file, Action<GameHost> play)
    {
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read(mission.ToString()) });
        using var window = new GameWindow("Ground", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: 1);
        game.Get<IUserHeroesProvider>().SetActiveHero(hero);
        game.Scene.Get<Button>("_startSmMissionButton").Click();
        game.Run(seconds: 1.5);
        play(game);
        window.Save(file);
    }

    /// <summary>The line shows where enemies come near it, so some stand around the pit, and neither walk nor strike.</summary>
    private static void ReachOverPit(GameHost game)
    {
        var (services, floor) = (game.Scene.Services, game.Get<IFloorSpawnContainer>());
        while (floor.Rooms.All(room => PitsOf(room).Length == 0))
        {
            game.Scene.Signals.Fire(new ExitGateCollisionSignal());
            game.Run(seconds: 3);
        }
        var room = floor.Rooms.First(room => PitsOf(room).Length > 0);
        var hero = game.Hero;
        var grid = services.Resolve<ILevelGridsContainer>().LevelGrids[room.InstanceId];
        var (pits, reach) = (PitsOf(room), MathF.Sqrt(hero.Entity.Read<AttackDistance>().DistanceSqr));
        var pit = pits[pits.Length / 2];
        hero.SceneObject.Position = Around(pit, reach).First(place => grid.GetNode(place) is { IsWalkable: true });
        hero.Entity.Set(new Health(100_000));
        services.Resolve<IHeroSafeModeProvider>().SetSafeMode(false);
        var enemies = Around(pit, 1.6f).Where(place => grid.GetNode(place) is { IsWalkable: true }).Chunk(5).Take(3)
            .Select(places => services.Resolve<IEnemySpawnService>().SpawnEnemy("enemy.skeleton", 1, places[0], room.InstanceId)!).ToArray();
        game.Run(seconds: .05);
        foreach (var enemy in enemies)
            enemy.Entity.Set(new Health(100_000)).Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
        game.Run(seconds: 5);   // until the camera is there
    }

    private static IEnumerable<Vector2> Around(Vector2 middle, float distance) =>
        Enumerable.Range(0, 36).Select(step => middle + distance * new Vector2(MathF.Cos(step * MathF.Tau / 36), MathF.Sin(step * MathF.Tau / 36)));

    private static Vector2[] PitsOf(IRoomSpawnHelper room) =>
        [.. room.CurrentTemplate.TrapsSpawnPoints.Where(trap => trap.TrapType == TrapType.DeepTrapUnWalkable).Select(trap => room.SpawnPosition + trap.Position)];

    /// <summary>As near as one can, with enemies above and below.</summary>
    /// <param name="isBlock">Whether the wall stands free in the room, and has floor on its other side, too.</param>
    private static void StandBesideWall(GameHost game, int side, bool isBlock)
    {
        const float Girth = .3f;
        const int Far = 3;
        var (hero, physics) = (game.Hero, game.Scene.Physics);
        var places = from room in game.Get<IFloorSpawnContainer>().Rooms
                     from x in Enumerable.Range((int)room.SpawnPosition.X, (int)room.RoomSize.X)
                     from y in Enumerable.Range((int)room.SpawnPosition.Y, (int)room.RoomSize.Y)
                     where Enumerable.Range(y - 1, 3).All(row => !physics.IsSolid(x, row) && physics.IsSolid(x + side, row))
                     where isBlock == Enumerable.Range(2, Far).Any(step => !physics.IsSolid(x + side * step, y))
                     select (Place: new Vector2(x + (side < 0 ? Girth : 1 - Girth), y + .5f), Room: room.InstanceId);
        var (place, inRoom) = places.First();
        hero.SceneObject.Position = place;
        hero.Entity.Set(new Health(100_000));
        foreach (var (enemy, up) in (ReadOnlySpan<(string, float)>)[("enemy.skeleton", 1.5f), ("enemy.rat", -1.5f)])
        {
            var other = game.Get<IEnemySpawnService>().SpawnEnemy(enemy, 1, place + new Vector2(0, up), inRoom)!;
            game.Run(seconds: .05);
            other.Entity.Set(new Health(100_000)).Append(new InteractionBlocker(InteractionBlockType.MovementBlock), new(InteractionBlockType.AttackBlock));
        }
        game.Press(side < 0 ? Key.A : Key.D);
        game.Run(seconds: 3);
    }

    private static void StandAtChest(GameHost game, Vector2 way)
    {
        var chest = game.Scene.Root.FindAllBelow<LevelLootBox>().First();
        var hero = game.Hero;
        hero.SceneObject.Position = chest.SceneObject.Position + way;
        game.Run(seconds: 5);   // until all that was in it has flown to him
    }
}
