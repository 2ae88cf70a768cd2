using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Enemies.Bosses;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Enemies;

public class EnemyFightTests
{
    private const float Tick = .2f;

    /// <summary>Every kind finds the hero, announces its blows, hurts it and never stands about for long, and nothing breaks meanwhile.</summary>
    [Fact]
    public void Every_kind_fights_for_a_minute()
    {
        using var content = new Arena();
        var kinds = content.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().EnemyVisualModels;
        Assert.Equal(EnemyKinds.All.Select(kind => kind.Id).Order(), kinds.Select(kind => kind.Id).Order());
        Assert.Empty(kinds.AsParallel().SelectMany(kind => Fight(kind.Id).Select(complaint => $"{kind.Id}: {complaint}")));
    }

    [Theory]
    [InlineData("enemy.rat", "EnemySpawn", "BeastDie")]
    [InlineData("enemy.slime.red", "EnemySpawn", "SlimeDie")]
    public void Enemies_are_heard_when_they_come_and_when_they_die_and_then_they_go(string kind, string coming, string dying)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(-5, -2));
        arena.Game.Run(seconds: .1);
        Assert.Equal(coming, arena.Sounds.First());
        Assert.True(arena.Game.Scene.Get<Bursts>().IsSeen("Vfx/Enemies/SkeletonSpawn"));
        enemy.Entity.Append(new Damage(1_000_000, DamageType.Base));
        arena.Game.Run(seconds: 3);
        Assert.Contains(dying, arena.Sounds);
        Assert.True(enemy.SceneObject.IsDestroyed);
        Assert.Empty(arena.Get<ICharactersContainer>().EnemiesRx[Arena.Room]);
        Assert.False(arena.Game.Scene.Get<Bursts>().IsSeen("Vfx/Enemies/SkeletonSpawn"));
    }

    [Theory]
    [InlineData("enemy.slime.boss.red")]
    [InlineData("enemy.imp.black.boss")]
    [InlineData("enemy.golem.boss")]
    [InlineData("enemy.cultist.boss.avatar")]
    [InlineData("enemy.knight.boss")]
    public void A_boss_is_seen_and_heard_before_it_acts_and_as_it_falls(string kind)
    {
        using var arena = new Arena();
        var boss = arena.Spawn(kind, new(-2, 0));
        var (place, animator) = (boss.Position, boss.SceneObject.Get<UnitFigure>().Animator);
        var shots = Query.All<Ammo>().In(arena.Game.Scene.World.Entities);
        for (var step = 0; step < BossEntrance.Seconds * 60; step++)
        {
            arena.Game.Step();
            Assert.Equal(place, boss.Position);
            Assert.NotEqual("Attack", animator.State);
            Assert.True(shots.IsEmpty);
            Assert.Single(arena.Get<ICharactersContainer>().EnemiesRx[Arena.Room]);   // whom it calls comes later
        }
        Assert.Contains("BossRoar", arena.Sounds);
        arena.Game.Run(seconds: 3);
        Assert.NotEqual(place, boss.Position);
        boss.Entity.Append(new Damage(1_000_000, DamageType.Base));
        arena.Game.Run(seconds: 3);
        Assert.Contains("BossDie", arena.Sounds);
        Assert.True(boss.SceneObject.IsDestroyed);
    }

    [Theory]
    [InlineData("enemy.rat")]
    [InlineData("enemy.dog")]
    public void An_enemy_that_bites_is_seen_at_the_hero_and_then_in_its_place_again(string kind)
    {
        using var arena = new Arena();
        var biter = arena.Spawn(kind, new(-1.5f, 0));
        var (figure, nearest) = (biter.SceneObject.Get<UnitFigure>(), float.MaxValue);
        for (var step = 0; step < 240 && !arena.Sounds.Contains("BiteHit"); step++) arena.Game.Step();
        for (var step = 0; step < 12; step++)
        {
            nearest = MathF.Min(nearest, Vector2.Distance(biter.Position + figure.Shift, arena.Hero.WorldPosition()));
            arena.Game.Step();
        }
        Assert.InRange(nearest, .2f, 1);
        arena.Game.Run(seconds: .3);
        Assert.Equal(default, figure.Shift);
    }

    [Theory]
    [InlineData("enemy.rat")]
    [InlineData("enemy.skeleton")]
    [InlineData("enemy.slime")]
    public void An_enemy_falls_before_it_fades(string kind)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(-5, 0));
        arena.Game.Run(seconds: .5);
        enemy.Entity.Append(new Damage(1_000_000, DamageType.Base));
        arena.Game.Run(seconds: .15);
        var figure = enemy.SceneObject.Get<UnitFigure>();
        Assert.Equal(("Death", 255), (figure.Animator.State, figure.Paint.Tint.Alpha));
        arena.Game.Run(seconds: .25);
        Assert.InRange(figure.Paint.Tint.Alpha, 0, 150);
    }

    /// <summary>Else healers heal faster than anybody can wound, and a bite comes each second.</summary>
    [Theory]
    [InlineData("enemy.cultist")]
    [InlineData("enemy.cultist.healer")]
    [InlineData("enemy.cultist.mage.miniboss")]
    [InlineData("enemy.cultist.assassin")]
    [InlineData("enemy.dog")]
    [InlineData("enemy.golem.red")]
    public void Whoever_attacks_again_at_once_rests_first(string kind)
    {
        using var arena = new Arena();
        var attacks = 0;
        arena.Spawn(kind, new(-3, 0)).SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent => attacks += clipEvent == "OnAttackEvent" ? 1 : 0;
        arena.Game.Run(seconds: 20);
        Assert.InRange(attacks, 3, 9);
    }

    [Theory]
    [InlineData("enemy.rat")]
    [InlineData("enemy.dog")]
    public void An_enemy_shows_once_that_it_has_noticed_the_hero(string kind)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(-3, 0));
        var alerts = 0;
        for (var seconds = 0f; seconds < 12; seconds += 1)
        {
            arena.Game.Run(seconds: 1);
            alerts += enemy.SceneObject.FindAllBelow<SpriteRenderer>().Count(shown => shown.Picture == "fx/aggro");
        }
        Assert.Equal(1, alerts);
        Assert.Equal(1, arena.Sounds.Count(sound => sound == "EnemyAlert"));
    }

    [Theory]
    [InlineData("enemy.skeleton")]
    [InlineData("enemy.slimesmall")]
    public void An_enemy_that_has_just_appeared_leaves_time_to_see_it(string kind)
    {
        using var arena = new Arena();
        arena.Spawn(kind, new(1, 0));
        arena.Game.Run(seconds: 1.25);
        Assert.Equal(1_000_000, arena.Hero.Read<Health>().Value);
        arena.Game.Run(seconds: 2);
        Assert.True(arena.Hero.Read<Health>().Value < 1_000_000);
    }

    [Fact]
    public void A_leaping_enemy_strikes_as_it_lands()
    {
        using var arena = new Arena();
        var enemy = arena.Spawn("enemy.slimesmall", new(-4, 0));
        var (hasStruck, place, stepsOnGround) = (false, enemy.Position, 0);
        enemy.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent => hasStruck |= clipEvent == "OnAttackEvent";
        for (var steps = 0; steps < 300 && !hasStruck; steps++)
        {
            arena.Game.Step();
            (place, stepsOnGround) = (enemy.Position, place == enemy.Position ? stepsOnGround + 1 : 0);
        }
        Assert.True(hasStruck);
        Assert.InRange(Vector2.Distance(enemy.Position, arena.Hero.WorldPosition()), 0, 1.5f);
        Assert.InRange(stepsOnGround, 0, 5);
    }

    private static IEnumerable<string> Fight(string kind)
    {
        using var arena = new Arena();
        var enemy = arena.Spawn(kind, new(-5, -2));
        var shortestWarning = ListenForWarnings(arena, enemy);
        var animator = enemy.SceneObject.Get<UnitFigure>().Animator;
        var (last, idle, longestIdle) = (enemy.Position, 0f, 0f);
        for (var seconds = 0f; seconds < 60; seconds += Tick)
        {
            arena.Game.Run(Tick);
            var isBusy = Vector2.Distance(last, enemy.Position) > .05f || animator.State is not ("Idle" or "Walk");
            (last, idle) = (enemy.Position, isBusy ? 0 : idle + Tick);
            longestIdle = Math.Max(idle, longestIdle);
        }
        foreach (var fault in arena.Faults.Distinct().Take(3)) yield return fault;
        if (longestIdle > 3.1f) yield return $"stands about for {longestIdle:0.0} s";
        if (shortestWarning() < .35) yield return $"warns for {shortestWarning():0.00} s only";
        if (!arena.Sounds.Any(sound => sound is "BlowComes" or "EnemyAlert")) yield return "prepares its blows in silence";
        if (arena.Hero.Read<Health>() is var health && health.Value == health.Max) yield return "hurts nobody";
    }

    private static Func<double> ListenForWarnings(Arena arena, IEnemy enemy)
    {
        var (begun, shortest) = (0d, double.MaxValue);
        enemy.SceneObject.Get<UnitFigure>().Animator.Reached += clipEvent =>
        {
            var now = arena.Game.Scene.Loop.GameTime.Seconds;
            if (clipEvent == "OnAttackPrepareStartEvent") begun = now;
            if (clipEvent == "OnAttackEvent") shortest = Math.Min(shortest, now - begun);
        };
        return () => shortest;
    }
}
