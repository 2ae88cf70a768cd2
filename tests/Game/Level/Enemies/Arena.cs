using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>A hero who does nothing and cannot be killed, in the middle of an empty room of 20 by 20.</summary>
public sealed class Arena : IDisposable
{
    public const int Room = 1;

    private readonly HeroInRoom _place;

    public Arena()
    {
        _place = new(report: (source, fault) => Faults.Add($"{source}: {fault}"));
        var grids = _place.Get<ILevelGridsContainer>();
        var grid = grids.LevelGrids[Room];
        grids.EnemiesGrids[Room] = new EnemiesGrid(grid.Width, grid.Height, .5f, new(-10));
        Hero.Set(new Health(1_000_000));
    }

    public List<string> Faults { get; } = [];

    public GameHost Game => _place.Game;

    /// <summary>What has been heard.</summary>
    public IReadOnlyCollection<string> Sounds => _place.Sounds.Played;

    public Entity Hero => _place.Hero.Entity;

    public T Get<T>() => _place.Get<T>();

    internal IEnemy Spawn(string id, Vector2 place, int lvl = 1) => Get<IEnemySpawnService>().SpawnEnemy(id, lvl, place, Room)!;

    public void PutHero(Vector2 place) => _place.Hero.SceneObject.Position = place;

    public void Dispose() => _place.Dispose();
}
