using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>An empty room with somebody in it whom enemies take for the hero.</summary>
public sealed class Arena : IDisposable
{
    public const int Room = 7;

    private const int Width = 20, Height = 14;

    public Arena(int seed = 1)
    {
        Game = new(seed, report: (source, fault) => Faults.Add($"{source}: {fault}"));
        var (grid, holders) = (new LevelGrid(Width * 2, Height * 2, .5f, default), new EnemiesGrid(Width * 2, Height * 2, .5f, default));
        for (var x = 0; x < grid.Width; x++)
            for (var y = 0; y < grid.Height; y++)
                grid.SetType(x, y, x == 0 || y == 0 || x >= grid.Width - 2 || y >= grid.Height - 2 ? GridNodeType.Wall : GridNodeType.Floor);
        grid.UpdateWallsGridList();
        var grids = Game.Scene.Services.Resolve<ILevelGridsContainer>();
        (grids.LevelGrids[Room], grids.EnemiesGrids[Room]) = (grid, holders);
        Hero = Game.Scene.World.Entities.Create(new ArchetypeProvider().GetArchetype("archetype.player.crossbowman", []))
            .Set(new Health(1_000_000)).Set(new Position(new(Width / 2, Height / 2))).Set(new CharacterLocalCenterOffset(new(0, .3f)));
        Game.Scene.Services.Resolve<Tarnwick.Characters.ICharactersContainer>().SetHero(new StandIn(Hero));
    }

    private sealed class StandIn(Entity entity) : Tarnwick.Characters.IHeroController
    {
        public bool IsDestroyed => false;
        public int Id => 5;
        public Entity Entity => entity;
        public Vector2 Position => entity.Read<Position>().Value;
        public Vector2 CharacterCenter => Position + new Vector2(0, .3f);
    }

    public GameHost Game { get; }

    public List<string> Faults { get; } = [];

    public Entity Hero { get; }

    public IEnemy Spawn(string id, Vector2 place, int lvl = 1) =>
        Game.Scene.Services.Resolve<IEnemySpawnService>().SpawnEnemy(id, lvl, place, Room)!;

    public void Dispose() => Game.Dispose();
}
