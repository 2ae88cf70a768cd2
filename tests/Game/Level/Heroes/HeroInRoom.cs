using System.Numerics;
using Brevane.Engine.Audio;
using Brevane.Engine.Ecs;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tests.Abilities;

namespace Brevane.Tarnwick.Tests.Heroes;

/// <summary>A game with a hero in a room of 20 by 20, ready to fight, and with dummies where the test wants them.</summary>
internal sealed class HeroInRoom : IDisposable
{
    /// <summary>How far the hero walks in a step.</summary>
    public const float Step = 4.9f / 60;

    /// <param name="report">Told of each fault. Without it a fault ends the test.</param>
    public HeroInRoom(string heroId = HeroIdProvider.CrossbowmanBram, Action<object, Exception>? report = null)
    {
        Game = new(scene: GameScenes.Level, report: report, machine: new() { Sounds = Sounds });
        LayFloor();
        Game.Scene.Physics.IsSolid = (x, y) => x is < -10 or >= 10 || y is < -10 or >= 10;
        var content = Get<ILevelGameEntitiesProvider>().GetGeneralsGameEntities();
        var arrival = Get<IHeroSpawner>().SpawnHero(
            default, content.CharactersModels.First(row => row.Id == heroId), content.Heroes.First(hero => hero.Id == heroId));
        Get<IHeroSafeModeProvider>().SetSafeMode(false);
        Game.Await(() => arrival.IsCompleted);
        arrival.GetAwaiter().GetResult();
        Game.Step();
    }

    public GameHost Game { get; }

    public SilentPlayer Sounds { get; } = new();

    public HeroController Hero => (HeroController)Get<ICharactersContainer>().HeroRx.CurrentValue!;

    public Vector2 Place => Hero.Position;

    /// <summary>All shots that fly.</summary>
    public Entity[] Shots => Query.All<AmmoSpawnPosition>().None<DisposeTag>().In(Game.Scene.World.Entities).ToArray();

    public T Get<T>() => Game.Get<T>();

    /// <summary>Something that stands still and can be hit.</summary>
    public Entity PutDummy(float x, float y)
    {
        var dummy = Game.Scene.Root.AddChild("Dummy", new(x, y));
        dummy.Add(new Body(new Collider { HalfSize = new(.35f), IsTrigger = true, Owner = dummy }));
        dummy.Add(new CharacterColliderService());
        dummy.Add(new Unit(BattleTeam.Mobs, Get<IEntityEffectManagerFactory>()));
        var entity = Game.Scene.World.Entities.Create().Add<EnemyTag>().Add<PlayerTargetTag>().Add<CanReceiveDamage>().Add<Damage>().Add<Position>()
            .Add<Resist>().Set(new InstanceId(dummy.InstanceId)).Set(new Health(1000)).Attach(dummy.Get<CharacterColliderService>());
        dummy.LinkTo(entity);
        return entity;
    }

    public void Dispose() => Game.Dispose();

    private void LayFloor()
    {
        var grid = new LevelGrid(40, 40, .5f, new(-10));
        for (var x = 0; x < 40; x++)
            for (var y = 0; y < 40; y++) grid.SetType(x, y, x is 0 or 39 || y is 0 or 39 ? GridNodeType.Wall : GridNodeType.Floor);
        Get<ILevelGridsContainer>().Clear();
        Get<ILevelGridsContainer>().LevelGrids[1] = grid;
    }
}
