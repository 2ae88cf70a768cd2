using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Heroes;

/// <summary>Somebody presses whatever comes to mind, among enemies of all kinds, bombs and artifacts, and gets up whenever he has fallen.</summary>
public class WildFightTests
{
    private static readonly Key[] Keys = [Key.W, Key.A, Key.S, Key.D, Key.Space, Key.J, Key.K];

    private static readonly string[] Dangers = ["level.item.fire.trap", "level.item.cultist.bomb"];

    [Fact]
    public void Nothing_breaks_in_the_wildest_fight_and_nothing_of_it_clings_to_the_hero() =>
        Assert.Empty(Enumerable.Range(0, 8).AsParallel().SelectMany(seed => Fight(seed).Select(complaint => $"{seed}: {complaint}")));

    private static IEnumerable<string> Fight(int seed)
    {
        using var arena = new Arena();
        var (chance, content) = (new Random(seed), arena.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities());
        arena.Hero.Set(new Health(300));
        for (var step = 0; step < 60 * 60; step++)
        {
            if (step % 100 == 0) arena.Spawn(Any(content.EnemyVisualModels).Id, SomePlace(), lvl: chance.Next(1, 5));
            if (step % 200 == 0) arena.Get<ILevelLootSpawnService>().SpawnInteractiveItem(Any(Dangers), SomePlace());
            if (step % 700 == 0) arena.Get<IArtifactManager>().TakeArtifact(Any(content.ArtifactModels));
            if (chance.Next(6) == 0) arena.Game.Press(Any(Keys));
            if (chance.Next(6) == 0) arena.Game.Release(Any(Keys));
            if (step % 30 == 0 && arena.Hero.Has<DeadTag>()) arena.Get<IPlayerEntityService>().Resurrect();   // before he is asked for crystals
            arena.Game.Step();
        }
        CalmDown(arena);
        return [.. arena.Faults, .. Traces(arena)];

        T Any<T>(IReadOnlyList<T> all) => all[chance.Next(all.Count)];

        Vector2 SomePlace() => new(chance.Next(-8, 8), chance.Next(-8, 8));
    }

    private static void CalmDown(Arena arena)
    {
        foreach (var key in Keys) arena.Game.Release(key);
        var others = Query.All<Health>().None<MainPlayerTag>().In(arena.Game.Scene.World.Entities);
        var items = Query.All<LevelItem>().In(arena.Game.Scene.World.Entities);
        arena.Get<IPlayerEntityService>().Resurrect();
        for (var seconds = 0; seconds < 20; seconds++)
        {
            arena.Hero.Set(new Health(1_000_000));
            foreach (var other in others) other.Append(new Damage(1_000_000, DamageType.Base));
            foreach (var item in items) item.Add<DisposeTag>();
            arena.Game.Run(seconds: 1);
        }
    }

    private static IEnumerable<string> Traces(Arena arena)
    {
        var hero = arena.Hero;
        if (!Query.All<EffectTag>().In(arena.Game.Scene.World.Entities).IsEmpty) yield return "an effect goes on";
        if (hero.Read<MoveSpeedMultiplier>().Boost != 1) yield return "he is not as fast as before";
        if (!hero.Has<CanReceiveDamage>()) yield return "nothing can hurt him";
        if (!hero.Has<CanAttackTag>() || hero.Has<PlayerAutoAttackBlockTag>() || hero.Has<AttackBlockTag>()) yield return "he cannot attack";
        if (hero.Has<MovementBlockTag>() || hero.Has<MoveDirectionBlockTag>()) yield return "he cannot walk";
        if (hero.Has<BlockHeroRotationInCastDurationTag>() || hero.Has<PlayerSkillAttackTag>()) yield return "he cannot turn";
    }
}
