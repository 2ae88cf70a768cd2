/*
 * Checks how the hero meets the pits of real rooms: dashing over them, sliding towards them,
 * falling in, and coming back from a fall, even a deadly one. Each test opens a HeroInRoom, lets
 * Build replace the floor by one named room, finds a pit among the scene's DeepTrapControllers and
 * places the hero relative to it. Keys are then held for a set time and his place, scale or health
 * is read. The pit must be looked up after Build, which creates it.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Tests.Heroes;
using Brevane.Tarnwick.Traps;

namespace Brevane.Tarnwick.Tests.Traps;

public class PitTests
{
    /// <param name="before">How far before a pit of 2 the hero begins to dash 5.</param>
    [Theory]
    [InlineData(.5f, true)]
    [InlineData(1.5f, true)]
    [InlineData(3.5f, false)]
    public void The_hero_dashes_over_a_pit_if_he_comes_down_behind_it_and_else_stops_at_its_edge(float before, bool crosses)
    {
        using var room = new HeroInRoom();
        Build(room, "Castle_Chasm");
        // Picks a pit 2 wide and 5 high, since its collider stores half of each. The numbers of
        // the cases hold only for this width.
        var pit = room.Game.Scene.Root.FindAllBelow<DeepTrapController>().Select(pit => pit.SceneObject.Get<Body>().Collider)
            .First(pit => pit.HalfSize == new Vector2(1, 2.5f));
        // Counted from the pit's middle, a start .5 before the edge is -1.5, and a dash of 5 ends
        // near 3.5, behind the pit. From 1.5 it ends near 2.5. From 3.5 it would end near .5, over
        // the pit, so he has to stop before it.
        room.Hero.SceneObject.Position = pit.Position - new Vector2(1 + before, 0);
        room.Game.Press(Key.D);
        room.Game.Press(Key.Space);
        room.Game.Run(seconds: .3);
        var place = room.Place.X - pit.Position.X;
        if (crosses) Assert.InRange(place, 1.3f, 5);
        else Assert.Equal(-1.3f, place, .02f);
    }

    [Fact]
    public void A_dash_that_slides_along_a_wall_does_not_end_over_a_pit()
    {
        using var room = new HeroInRoom();
        Build(room, "Garden_Terrace");
        var pit = room.Game.Scene.Root.FindAllBelow<DeepTrapController>().Select(pit => pit.SceneObject.Get<Body>().Collider).MinBy(pit => pit.Position.X)!;
        // He starts above the pit and a little to the right of its middle, and dashes down and to
        // the left. Where the wall lets him slide to decides the end, not the point that the keys
        // aim at.
        room.Hero.SceneObject.Position = pit.Position + new Vector2(1.2f, 5);
        room.Game.Press(Key.A);
        room.Game.Press(Key.S);
        room.Game.Press(Key.Space);
        room.Game.Run(seconds: .4);
        Assert.False(pit.Contains(room.Place));
    }

    [Fact]
    public void Nobody_comes_between_a_cliff_and_the_wall_behind_it()
    {
        using var room = new HeroInRoom();
        Build(room, "Garden_Cliff");
        var pit = room.Game.Scene.Root.FindAllBelow<DeepTrapController>().Single().SceneObject.Get<Body>().Collider;
        room.Hero.SceneObject.Position = pit.Position;   // as if a blow had thrown him in
        // First he pushes down for 2 seconds, towards the gap before the wall. Then W must bring
        // him above the pit's upper edge, which fails if he was caught on the lower side.
        room.Game.Press(Key.S);
        room.Game.Run(seconds: 2);
        room.Game.Release(Key.S);
        room.Game.Press(Key.W);
        room.Game.Run(seconds: 2);
        Assert.True(room.Place.Y > pit.Position.Y + pit.HalfSize.Y);
    }

    [Fact]
    public void Who_walks_into_a_hole_falls_is_hurt_and_comes_to_himself_beside_it()
    {
        using var room = new HeroInRoom();
        Build(room, "Castle_Hook");
        var hole = room.Game.Scene.Root.FindAllBelow<DeepTrapController>().Single().SceneObject.Position;
        room.Hero.SceneObject.Position = hole - new Vector2(2.5f, 0);
        var health = room.Hero.Entity.Read<Health>().Value;
        room.Game.Press(Key.D);
        room.Game.Run(seconds: .8);
        // The shrunken scale shows that he is falling; during the fall the dash is locked too.
        Assert.True(room.Hero.SceneObject.LocalScale.X < .5f);
        var dash = room.Get<IHeroAbilityProvidersManager>().GetHeroAbilities(room.Hero.DbId)!.ShiftAbility.CurrentValue!;
        Assert.False(dash.CanUse.CurrentValue);
        // D is let go before he returns, or he would walk on towards the hole.
        room.Game.Release(Key.D);
        room.Game.Run(seconds: 3);
        Assert.True(dash.CanUse.CurrentValue);
        // The fall costs a twentieth of the health he had before.
        Assert.Equal(.95f, room.Hero.Entity.Read<Health>().Value / health, .01f);
        Assert.Equal(Vector2.One, room.Hero.SceneObject.LocalScale);
        Assert.True(Vector2.Distance(room.Place, hole) > 1.2f);
        var place = room.Place;
        // Walking must work again as well: a hero who came back but stayed locked would pass the
        // checks above.
        room.Game.Press(Key.W);
        room.Game.Run(seconds: .3);
        Assert.True(room.Place.Y > place.Y + .5f);
    }

    [Fact]
    public void Whom_the_fall_has_killed_comes_back_once_he_is_called_back_to_life()
    {
        using var room = new HeroInRoom();
        Build(room, "Castle_Hook");
        // With 1 health left the fall kills him. He then stays small, since nothing brings him
        // back before the resurrection.
        room.Hero.Entity.Write<Health>().Value = 1;
        room.Hero.SceneObject.Position = room.Game.Scene.Root.FindAllBelow<DeepTrapController>().Single().SceneObject.Position;
        room.Game.Run(seconds: 3);
        Assert.True(room.Hero.Entity.Has<DeadTag>() && room.Hero.SceneObject.LocalScale.X < .5f);
        // A paused game holds the hero where he is, so it is resumed before the resurrection and
        // the seconds that must follow.
        room.Get<IPauseService>().ResumeGame();
        room.Get<IPlayerEntityService>().Resurrect();
        room.Game.Run(seconds: 2);
        var place = room.Place;
        room.Game.Press(Key.A);
        room.Game.Run(seconds: .3);
        Assert.Equal(Vector2.One, room.Hero.SceneObject.LocalScale);
        Assert.True(room.Place.X < place.X - .5f);
    }

    private static void Build(HeroInRoom game, string name)
    {
        var plan = new FloorPlan();
        // No party, so no enemies disturb the test, and a fixed seed, so the plan is the same in
        // each run.
        plan.Rooms.Add(new RoomJoiner(plan, game.Get<RoomTemplates>(), new Random(1)).PlaceFirst(new RoomModel(name, name, RoomType.Battle), party: null));
        game.Get<ILevelGridsContainer>().Clear();
        game.Get<FloorBuilder>().Build(plan, LevelEnvironment.Castle);
        game.Game.Run(seconds: .1);
    }
}
