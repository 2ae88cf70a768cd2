using Brevane.Engine.Ecs;
using Brevane.Toolkit.ECS.Extensions;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class LinkedEntitiesTests
{
    [Fact]
    public void Parts_are_found_by_what_they_have()
    {
        var entities = new World().Entities;
        var unit = entities.Create(typeof(Arm));
        Entity[] parts = [entities.Create(typeof(Arm), typeof(Sore)), entities.Create(typeof(Sore)), entities.Create(typeof(Arm))];
        unit.Append<LinkedEntity>([.. parts.Select(part => new LinkedEntity(part))]);
        parts[2].Attach("bow");

        Assert.Equal(unit, unit.Linked.WithAllFirstOrDefault<Arm>());   // the list begins with the unit itself
        Assert.Equal(parts[0], unit.Linked.WithAllFirstOrDefault<Sore>());
        var found = new List<object>();
        foreach (var part in unit.Linked.WithAll<Arm, Sore>()) found.Add(part);
        foreach (var weapon in unit.Linked.SelectAllWithObjects<string>()) found.Add(weapon);
        Assert.Equal([parts[0], "bow"], found);
        Assert.Equal([parts[1]], parts.WithAll<Sore>().WithNone<Arm>());
    }

    private struct Arm : IComponent;

    private struct Sore : IComponent;
}
