/*
 * Checks the link between scene objects and entities in both directions. In one test the entity's
 * position is copied to its object and the entity stays when the object is destroyed; in the other
 * a moving body's position goes to its entity, and a child entity's world position follows from
 * it.
 */
using Brevane.Engine.Physics;

namespace Brevane.Engine.Scenes.Tests;

public sealed class EntityTests
{
    [Fact]
    public void An_entity_leads_its_object_and_outlives_it()
    {
        using var game = new Game();
        var unit = game.Root.AddChild("Unit", at: new(5, 5));
        unit.LinkTo(game.Scene.World.Entities.Create().Add<Position>().Add<CopyToObject>());
        unit.Entity.Write<Position>().Value = new(6, 5);
        game.Run();
        Assert.Equal(new(6, 5), unit.Position);

        unit.DestroyAfter(seconds: 1);
        game.Run(seconds: 1.1);
        Assert.True(unit.IsDestroyed && unit.Entity.Exists && unit.Entity.Object<SceneObject>() is null);
    }

    [Fact]
    public void A_body_leads_its_entity_and_its_parts_go_with_it()
    {
        using var game = new Game();
        var hero = game.Root.AddChild("Hero", at: new(2, 2));
        hero.Add(new Body(new Collider { HalfSize = new(.3f), Moves = true })).Collider.Velocity = new(60, 0);
        hero.LinkTo(game.Scene.World.Entities.Create().Add<Position>().Add<CopyFromObject>());
        var arms = hero.AddChild("Arms", at: new(0, .5f));
        arms.LinkTo(game.Scene.World.Entities.Create().Add<Position>().Add<InParent>().Set(new ParentEntity(hero.Entity)));
        game.Run(2);
        // The hero has moved from x 2 to x 3, and the arms add their offset of (0, .5) to his (3,
        // 2).
        Assert.Equal("<3, 2.5>", $"{arms.Entity.WorldPosition():0.##}");
    }
}
