/*
 * Pins down the rules of single components and of entity lookup without starting a game: the
 * limits of health, the edges of cooldowns, the shape of a rectangular area and which tags hide an
 * entity. Several checks depend on the calls before them, because the components keep their state.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Components;

public class ComponentTests
{
    [Fact]
    public void Health_never_rises_above_its_maximum()
    {
        var health = new Health(100) { Value = 150 };
        Assert.Equal(100, health.Value);
        // Halving the maximum cuts the value to 50, and lifting it again gives nothing back. A new
        // base maximum, however, fills the health up to 120.
        health.PercentageModifier = .5f;
        Assert.Equal(50, health.Value);
        health.PercentageModifier = 1;
        Assert.Equal(50, health.Value);
        health.BaseMaxValue = 120;
        Assert.Equal(120, health.Value);
        // Only the top is limited: -20 is kept, while Normalized stays at one point of 120 and
        // does not become negative.
        health.Value = -20;
        Assert.Equal((-20, 1 / 120f), (health.Value, health.Normalized));
    }

    [Fact]
    public void A_cooldown_is_ready_at_first_and_again_when_its_time_is_over()
    {
        var cooldown = new AttackCooldown(2);
        Assert.True(cooldown.IsEnded(0));
        cooldown.LastAttackTimeStamp = 10;
        Assert.True(cooldown.IsActive(11.9));
        // The end itself counts as over: 10 + 2 = 12.
        Assert.True(cooldown.IsEnded(12));
        Assert.True(new AttackCooldown(0).IsEnded(-1));
    }

    [Fact]
    public void Anger_ends_once()
    {
        var anger = new AggressiveCooldown(3);
        anger.SetLastTime(5);
        // Asking changes the state, so the order matters. The end at 5 + 3 = 8 is reported by the
        // first question that reaches it, and 9 gets false again.
        Assert.Equal([false, true, false], new[] { 7.9f, 8, 9 }.Select(time => anger.IsEnded(time)));
    }

    /// <summary>
    /// Without a look the 4 x 2 area is centred, so x reaches 2 each way. With a look it starts at
    /// the one who looks and reaches 4 ahead and 1 to either hand.
    /// </summary>
    [Theory]
    [InlineData(1.9f, .9f, null, true)]
    [InlineData(2.1f, 0, null, false)]
    [InlineData(3, 0, 0, true)]
    [InlineData(4, 0, 0, false)]   // on its edge
    [InlineData(-1, 0, 0, false)]
    [InlineData(0, 3, 90, true)]
    [InlineData(1.1f, 3, 90, false)]
    public void A_rectangle_lies_before_who_looks(float x, float y, int? degrees, bool inside)
    {
        Vector2? look = degrees is { } angle ? new(MathF.Cos(angle * MathF.PI / 180), MathF.Sin(angle * MathF.PI / 180)) : null;
        Assert.Equal(inside, new AoeEffectRectangleArea(4, 2).IsPointWithinArea(new Vector2(5, 5) + new Vector2(x, y), new(5, 5), look));
    }

    [Fact]
    public void Who_is_dead_or_going_is_found_only_by_those_who_want_it()
    {
        var entities = new World().Entities;
        var unit = entities.Create().Set(new InstanceId(7));
        Assert.Equal(unit, entities.GetEntityAliveWithInstanceId(7));
        // Each tag hides the unit from one more lookup, and a lookup without a match returns a
        // null entity.
        unit.Add<DeadTag>();
        Assert.True(entities.GetEntityAliveWithInstanceId(7).IsNull);
        Assert.Equal(unit, entities.GetEntityAliveOrDeadWithInstanceId(7));
        unit.Add<DisposeTag>();
        Assert.True(entities.GetEntityAliveOrDeadWithInstanceId(7).IsNull);
        Assert.Equal(unit, entities.GetEntityWithInstanceId(7));
    }
}
