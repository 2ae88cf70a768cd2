/*
 * Turns two scene objects into entities through their generators and checks the link between them.
 * The entity carries the instance id of its object, and a position set on the entity reaches the
 * object.
 */
using System.Numerics;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Entities;

namespace Brevane.Tarnwick.Tests.Components;

public class ConverterTests
{
    [Fact]
    public void Marks_and_bars_become_entities_that_know_their_objects()
    {
        using var game = new GameHost();
        var (mark, bar) = (game.Scene.Root.AddChild("Mark"), game.Scene.Root.AddChild("Bar"));
        mark.Add(new TargetVfxEntityGenerator());
        bar.Add(new CanvasExperienceBarGenerator { Archetype = "archetype.character.healthBar" });
        mark.ConvertToEntity();
        bar.ConvertToEntity();
        game.Step();
        mark.Entity.Set(new Position(new(3, 4)));
        // This step carries the new position over to the scene object.
        game.Step();
        Assert.Equal((mark.InstanceId, new Vector2(3, 4)), (mark.Entity.Read<InstanceId>().Value, mark.Position));
        Assert.True(bar.Entity.Has<HpBarTag>());
    }
}
