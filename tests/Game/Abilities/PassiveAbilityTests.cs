/*
 * Checks the slime's passive ability in an arena with a hero: standing near costs him health and
 * speed, and distance ends both.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Abilities;

public class PassiveAbilityTests
{
    [Fact]
    public void A_slime_hurts_and_slows_who_stands_beside_it_and_lets_him_go()
    {
        using var arena = new Arena();
        var slime = arena.Spawn("enemy.slime", new(.4f, 0));
        arena.Game.Step();
        // The slime can now neither walk nor make its normal attack, so any harm comes from the
        // passive ability.
        slime.Entity.Add<MovementBlockTag>().Remove<CanAttackTag>();
        arena.Game.Run(seconds: .4);
        Assert.Equal(999_998, arena.Hero.Read<Health>().Value);   // a tenth of the hero's own damage
        Assert.Equal(.7f, arena.Hero.Read<MoveSpeedMultiplier>().Boost, .001f);
        // Five units away the health stays at the same number for two seconds, and the speed
        // returns from .7 to 1.
        slime.Entity.Set(new Position(new(5, 0)));
        arena.Game.Run(seconds: 2);
        Assert.Equal(999_998, arena.Hero.Read<Health>().Value);
        Assert.Equal(1, arena.Hero.Read<MoveSpeedMultiplier>().Boost);
        Assert.Empty(arena.Faults);
    }
}
