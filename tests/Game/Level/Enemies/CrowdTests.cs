using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tests.Runs;

namespace Brevane.Tarnwick.Tests.Enemies;

public class CrowdTests
{
    private const float Tick = .2f, Near = 6, OnOneSpot = .35f;

    /// <summary>In real rooms, with furniture and pits, nobody stands about or on somebody else for long, even when there is no place left beside the hero.</summary>
    [Theory]
    [InlineData("enemy.rat", "enemy.slime")]
    [InlineData("enemy.skeleton", "enemy.imp")]
    [InlineData("enemy.dog", "enemy.golem")]
    [InlineData("enemy.cultist.mage", "enemy.slimesmall")]
    public void Crowds_keep_moving_around_the_hero(string kind, string otherKind)
    {
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        game.Run(seconds: 1);
        var hero = game.Hero;
        hero.Entity.Set(new Health(100_000_000));
        foreach (var room in game.Get<IFloorSpawnContainer>().Rooms.Where(room => room.IsBattle).Take(3))
        {
            var places = room.CurrentTemplate.EnemiesSpawnPoints.Select(point => room.SpawnPosition + point.Position).ToArray();
            game.GoTo(places[0]);
            KillAll(game);
            var crowd = places.Skip(1).Select((place, number) =>
                game.Get<IEnemySpawnService>().SpawnEnemy(number % 2 == 0 ? kind : otherKind, 1, place, room.InstanceId)!).ToArray();
            Watch(game, crowd, hero);
            KillAll(game);
        }
    }

    /// <summary>Also those that bite on and on from where they stand.</summary>
    [Theory]
    [InlineData("enemy.dog")]
    [InlineData("enemy.golem.red")]
    public void Two_that_strike_from_one_spot_drift_apart(string kind)
    {
        using var arena = new Arena();
        var (one, other) = (arena.Spawn(kind, new(1, 0)), arena.Spawn(kind, new(1.1f, 0)));
        arena.Game.Run(seconds: 5);
        Assert.True(Vector2.Distance(one.Position, other.Position) > OnOneSpot, $"{one.Position} {other.Position}");
    }

    private static void KillAll(GameHost game)
    {
        foreach (var enemy in Query.All<EnemyTag, Health>().None<DeadTag>().In(game.Scene.World.Entities)) enemy.Set(new Health(0));
        game.Run(seconds: .8);
    }

    private static void Watch(GameHost game, IEnemy[] crowd, IHeroController hero)
    {
        var (last, idle, stacked) = (crowd.Select(enemy => enemy.Position).ToArray(), new float[crowd.Length], new float[crowd.Length]);
        for (var seconds = 0f; seconds < 30; seconds += Tick)
        {
            game.Run(Tick);
            for (var index = 0; index < crowd.Length; index++)
            {
                var enemy = crowd[index];
                var isBusy = Vector2.Distance(last[index], enemy.Position) > .05f || enemy.AttackStatus == AttackStatus.AttackInProgress
                    || Vector2.Distance(enemy.Position, hero.Position) > Near;
                var isAlone = crowd.Count(other => Vector2.Distance(other.Position, enemy.Position) < OnOneSpot) == 1;
                (last[index], idle[index], stacked[index]) = (enemy.Position, isBusy ? 0 : idle[index] + Tick, isAlone ? 0 : stacked[index] + Tick);
                Assert.True(idle[index] < 3.5f, $"{enemy.EnemyId} stands about at {enemy.Position}, the hero is at {hero.Position}");
                Assert.True(stacked[index] < 2, $"{enemy.EnemyId} stands on somebody at {enemy.Position}, the hero is at {hero.Position}");
            }
        }
    }
}
