/*
 * Checks what furnishes a floor: crates, statues, windows, lamps, pits and the mask for rings on
 * the ground. Most tests call Build, which places a single room, lets the game run briefly and
 * returns that room's grid, and then search the scene for the objects in question. The corridor
 * test builds a floor with Surroundings.Of instead, and the mask test fills a small matrix by
 * hand. Each test has its own game, which is disposed after it.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Tests.Rooms;
using Brevane.Tarnwick.Traps;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.LevelGeneration;

public sealed class PropsTests : IDisposable
{
    private readonly GameHost _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_crate_breaks_with_the_first_blow_and_leaves_free_ground()
    {
        var grid = Build("Castle_Stores");
        var crate = _game.Scene.Root.FindAllBelow<PropsController>().First(props => props.Size == PropsSize.Props2X2);
        // This point is blocked by the crate now and must be walkable once it is broken.
        var place = crate.SceneObject.Position + Vector2.One;
        Assert.False(grid.GetNode(place)?.IsWalkable);

        // The blow is a component on the entity and takes effect only while the game runs, hence
        // the short run after it.
        crate.Entity.Append(new Damage(1, DamageType.Base));
        _game.Run(seconds: .1);

        Assert.True(grid.GetNode(place)?.IsWalkable);
        Assert.False(crate.Entity.Has<CanReceiveDamage>());
        Assert.Null(crate.SceneObject.FindBelow<Body>());
    }

    [Fact]
    public void A_statue_only_stands_in_the_way()
    {
        Build("Start_Hall");
        var statue = _game.Scene.Root.FindAllBelow<PropsController>().First(props => props.Size == PropsSize.Props1X2);
        Assert.False(statue.Entity.Has<CanReceiveDamage>());
        Assert.True(statue.Entity.Has<PropsTag>());
    }

    [Theory]
    [InlineData("Castle_Keep")]   // with a block of wall in its middle
    [InlineData("Castle_Bridge")]   // with statues below some ornaments
    public void Windows_have_nothing_of_their_room_behind_them_and_shine_on_free_floor(string room)
    {
        var grid = Build(room);
        var windows = _game.Scene.Root.FindAllBelow<WindowLight>().ConvertAll(window => window.SceneObject.Position);
        Assert.NotEmpty(windows);
        // Looks 12 units up from each window. A place outside the grid has no node and so counts
        // as not free, which is what a window in an outer wall needs.
        Assert.DoesNotContain(windows, window => Enumerable.Range(1, 12).Any(up => IsFree(window, up)));
        Assert.All(windows, window => Assert.True(IsFree(window, -1) && IsFree(window, -2)));

        bool IsFree(Vector2 window, int up) => grid.GetNode(window + new Vector2(0, up)) is { IsWalkable: true };
    }

    [Fact]
    public void Each_corridor_is_lit_half_way()
    {
        var (floor, _) = Surroundings.Of(new RoomModel("", "Castle_Keep", RoomType.Battle), _game.Get<RoomTemplates>());
        _game.Get<FloorBuilder>().Build(floor, LevelEnvironment.Castle);

        var lamps = _game.Scene.Root.FindAllBelow<LampFlame>().Select(lamp => lamp.SceneObject.Position).ToArray();
        // The middle of a corridor is half its length outward from the exit, plus one step along
        // the door.
        var corridors = floor.AllRooms.SelectMany(room => room.SelectedTemplateExits, (room, exit) => (
            Middle: room.SpawnPosition + exit.Position + exit.ExitType.Outward * (FloorPlan.CorridorsLength / 2) + (Vector2)exit.ExitType.Along, exit.ExitType)).ToArray();

        // Makes sure that an upright corridor is among them. It also rules out an empty list, with
        // which the next check would pass unseen.
        Assert.Contains(corridors, corridor => corridor.ExitType.Outward.Y != 0);
        Assert.All(corridors, corridor => Assert.Contains(lamps, lamp => Vector2.Distance(lamp, corridor.Middle) < 2.5f));
    }

    [Fact]
    public void Cells_side_by_side_are_one_pit_which_nobody_walks_on()
    {
        var grid = Build("Castle_Chasm");
        Assert.Equal(4, _game.Scene.Root.FindAllBelow<DeepTrapController>().Count);
        // Cell (6, 13), counted from (101, 101).
        var edge = new Vector2(101 + 6, 101 + 13);
        Assert.Equal(GridNodeType.UnWalkableTrap, grid.GetNode(edge)?.NodeType);
        Assert.False(grid.GetNode(edge)?.IsWalkable);
    }

    [Fact]
    public void Rings_on_the_ground_end_at_pits_and_walls()
    {
        var matrix = new LevelMatrixContainer(default, 6, 5);
        // A rim of wall around floor from (1, 1) to (4, 3), in which (3, 2) then becomes a pit.
        foreach (var cell in matrix.Cells) matrix[cell] = cell.X is 0 or 5 || cell.Y is 0 or 4 ? GridNodeType.Wall : GridNodeType.Floor;
        matrix[new Cell(3, 2)] = GridNodeType.Trap;
        var rows = FloorMask.RowsOf(matrix, new(matrix)).ToArray();
        // Cells reach half a unit to each side of their middle. The wall at 0 counts as floor from
        // 0 on, so .1 is inside and -.1 is not; the pit covers 2.5 to 3.5, so 2.4 is floor and 2.6
        // is not.
        Assert.True(IsFloor(.1f, .1f) && IsFloor(2.4f, 2));   // walls end half-way through their cells
        Assert.False(IsFloor(2.6f, 2) || IsFloor(3.4f, 2.4f) || IsFloor(-.1f, 2));

        bool IsFloor(float x, float y) => rows.Any(row => row.Contains(new(x, y)));
    }

    /// <summary>
    /// The room must be in the plan before the floor is built, and the game has run before the grid
    /// is fetched by the room's InstanceId. The fixed seed gives the same room in each run.
    /// </summary>
    private ILevelGrid Build(string name)
    {
        var services = _game.Scene.Services;
        var plan = new FloorPlan();
        var room = new RoomJoiner(plan, services.Resolve<RoomTemplates>(), new Random(1))
            .PlaceFirst(new RoomModel(name, name, RoomType.Battle), party: null);
        plan.Rooms.Add(room);
        services.Resolve<FloorBuilder>().Build(plan, LevelEnvironment.Castle);
        _game.Run(seconds: .1);
        return services.Resolve<ILevelGridsContainer>().LevelGrids[room.InstanceId];
    }
}
