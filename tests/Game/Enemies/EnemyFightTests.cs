using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Enemies;

public class EnemyFightTests
{
    [Theory]
    [InlineData("enemy.golem")]
    [InlineData("enemy.cultist.healer")]
    public void An_enemy_finds_the_hero_and_hurts_it(string kind)
    {
        using var arena = new Arena();
        arena.Spawn(kind, new(3, 3));
        arena.Game.Run(30);
        Assert.Empty(arena.Faults);
        Assert.True(arena.Hero.Read<Health>().Value < arena.Hero.Read<Health>().Max);
    }
}
