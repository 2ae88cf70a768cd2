/*
 * Builds single rooms from their templates and checks how their props and pits act on the walking
 * grid and in the fight. Build returns the grid of the room, and the props are then looked up in
 * the scene.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Traps;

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
        // A point inside the two by two cells that the crate covers, taken before the blow so that
        // the same ground is checked afterwards.
        var place = crate.SceneObject.Position + Vector2.One;
        Assert.False(grid.GetNode(place)?.IsWalkable);

        crate.Entity.Append(new Damage(1, DamageType.Base));
        // The damage is only attached to the entity. The game has to run for it to take effect and
        // for the ground to be freed.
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

    [Fact]
    public void Cells_side_by_side_are_one_pit_which_nobody_walks_on()
    {
        var grid = Build("Castle_Chasm");
        // Pits are counted as joined areas, not as cells, so neighbouring cells count once.
        Assert.Equal(4, _game.Scene.Root.FindAllBelow<DeepTrapController>().Count);
        var edge = new Vector2(101 + 6, 101 + 13);
        Assert.Equal(GridNodeType.UnWalkableTrap, grid.GetNode(edge)?.NodeType);
        Assert.False(grid.GetNode(edge)?.IsWalkable);
    }

    /// <summary>
    /// Makes a floor of one room without connections. The fixed seed keeps the result the same from
    /// run to run. The room has to be in the plan before the floor is built, and its grid is found
    /// by the room's instance id afterwards.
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
