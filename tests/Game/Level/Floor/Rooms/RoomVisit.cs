/*
 * Sets up one real room for a test: it plans a floor around the room, builds it, lets the game's
 * fill services put in what belongs there, and runs one step. Tests then place or walk the hero
 * through Game and Hero, and ask where he stands or could walk. The game itself belongs to a
 * HeroInRoom, which is disposed of together with the visit.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Physics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Tests.Heroes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Rooms;

/// <summary>A room of the game, filled and joined to others by its doors, with enemies who wait for the hero.</summary>
internal sealed class RoomVisit : IDisposable
{
    /// <summary>
    /// The distance between neighbouring points that WalkFrom tries. Cells in that search count
    /// strides, not units: cell 12 lies at 12 * .25 = 3.
    /// </summary>
    private const float Stride = .25f;

    private static readonly (Key Key, Vector2 Way)[] Keys = [(Key.W, new(0, 1)), (Key.A, new(-1, 0)), (Key.S, new(0, -1)), (Key.D, new(1, 0))];

    private readonly HeroInRoom _place = new();

    public RoomVisit(IRoomModel model, int enemies = 1)
    {
        Get<IStoryModeProgressProvider>().TrySetNextMission(1);
        // The grids are emptied before the build, so that nothing of an earlier floor remains in
        // them.
        Get<ILevelGridsContainer>().Clear();
        var wave = new WaveModel { Configs = [new WaveConfig { Class = EnemyClass.Usual, Quantity = enemies, Strength = StrengthType.Weak }] };
        (var floor, Room) = Surroundings.Of(model, Get<RoomTemplates>(), new PartyModel { WavesParameters = [wave] });
        Get<FloorBuilder>().Build(floor, LevelEnvironment.Castle);
        Get<FloorSpawnContainer>().Set(floor, new FloorModel(), isLast: false, isBoss: false);
        // Runs after the floor is built and handed to the container. Waiting for each service here
        // means that the room is filled when the constructor returns.
        foreach (var filler in Get<IReadOnlyList<IRoomFillService>>())
            if (filler.CanFillRoom(model)) filler.FillRoomAsync(Room, LevelEnvironment.Castle, fromSave: false).GetAwaiter().GetResult();
        Game.Step();
    }

    public RoomSpawnHelper Room { get; }

    public GameHost Game => _place.Game;

    public HeroController Hero => _place.Hero;

    /// <summary>Whether the hero stands between the middles of the room's outermost walls.</summary>
    public bool IsHeroInside
    {
        get
        {
            // Subtracting 3 leads from the room's size to the middle of its far wall: with a size
            // of 13 the outermost walls have their middles at 0 and 10. Standing exactly on such a
            // middle does not count as inside.
            var (place, size) = (Hero.Position - Room.SpawnPosition, Room.RoomSize - new Vector2(3));
            return place.X > 0 && place.Y > 0 && place.X < size.X && place.Y < size.Y;
        }
    }

    public T Get<T>() => _place.Get<T>();

    public void Dispose() => _place.Dispose();

    /// <summary>A place in a doorway, or in the corridor behind it.</summary>
    public Vector2 InDoorway(ExitTemplateObject door, float outward = 0) =>
        Room.SpawnPosition + door.Position + (Vector2)door.ExitType.Along * .5f + (Vector2)door.ExitType.Outward * outward;

    /// <summary>Holds the keys that lead there.</summary>
    public void Walk(Vector2 way, float seconds)
    {
        // A key is held if it brings the hero any nearer to the way: (1, -1) holds D and S, while
        // (1, 0) holds only D, since W and S give 0.
        Key[] keys = [.. from key in Keys where Vector2.Dot(key.Way, way) > 0 select key.Key];
        foreach (var key in keys) Game.Press(key);
        Game.Run(seconds);
        foreach (var key in keys) Game.Release(key);
        Game.Step();
    }

    /// <summary>Everywhere that the hero can walk to.</summary>
    public IReadOnlyCollection<Vector2> WalkFrom(Vector2 start)
    {
        var obstacles = Game.Scene.Root.FindAllBelow<Body>().Select(body => body.Collider).Where(body => body is { IsTrigger: false, Moves: false }).ToArray();
        var reached = new HashSet<Cell>();
        // A breadth-first search. A cell may be queued several times, but it spreads only when it
        // is first added to the set. Nothing except obstacles limits the search, so it ends only
        // where they close the area all round; a start on which the hero cannot stand gives an
        // empty result.
        for (var queue = new Queue<Cell>([Cell.Nearest(start / Stride)]); queue.TryDequeue(out var step);)
        {
            if (!CanStandAt((Vector2)step * Stride, obstacles) || !reached.Add(step)) continue;
            foreach (var side in (ReadOnlySpan<Cell>)[new(1, 0), new(-1, 0), new(0, 1), new(0, -1)]) queue.Enqueue(step + side);
        }
        return [.. reached.Select(step => (Vector2)step * Stride)];
    }

    private bool CanStandAt(Vector2 place, Collider[] obstacles)
    {
        var hero = new Collider { Position = place, HalfSize = Hero.SceneObject.Get<Body>().Collider.HalfSize };
        // Tests the solid cells that the hero's box touches, not just the one under his middle: a
        // box from 1.7 to 2.3 touches cells 1 and 2.
        for (var x = (int)MathF.Floor(hero.Min.X); x <= (int)MathF.Floor(hero.Max.X); x++)
            for (var y = (int)MathF.Floor(hero.Min.Y); y <= (int)MathF.Floor(hero.Max.Y); y++)
                if (Game.Scene.Physics.IsSolid(x, y) && Overlap.FindCell(hero, x, y, out _)) return false;
        return !Array.Exists(obstacles, obstacle => Overlap.Find(hero, obstacle, 0, out _));
    }
}
