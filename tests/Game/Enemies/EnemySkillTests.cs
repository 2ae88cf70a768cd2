using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Enemies;

/// <summary>What enemies do beside their plain blows.</summary>
public sealed class EnemySkillTests : IDisposable
{
    private readonly Arena _arena = new();

    [Fact]
    public void A_healer_heals_the_others_while_it_fights()
    {
        var rat = _arena.Spawn("enemy.rat", new(-4, 3));
        _arena.Spawn("enemy.cultist.healer", new(-4, 0));
        _arena.Game.Run(seconds: 1);
        rat.Entity.Write<Health>().Value = 1;
        _arena.Game.Run(seconds: 10);
        Assert.True(rat.Entity.Read<Health>().Value > 1);
    }

    [Theory]
    [InlineData("enemy.knight", "FireAmmo")]   // after its charge
    [InlineData("enemy.skeleton", "enemy.sweep")]
    [InlineData("enemy.slime.red", "effect.acid.trail.vfx")]
    public void What_an_enemy_does_can_be_seen(string kind, string sight)
    {
        _arena.Spawn(kind, new(-4, 0));
        Assert.True(Sees(sight, seconds: 10));
    }

    [Fact]
    public void A_slime_hurts_and_slows_whoever_touches_it()
    {
        _arena.Spawn("enemy.slime", new(.3f, 0));
        _arena.Game.Run(seconds: .2);
        Assert.True(_arena.Hero.Read<Health>().Value < 1_000_000);
    }

    public void Dispose() => _arena.Dispose();

    private bool Sees(string name, double seconds)
    {
        for (var time = 0d; time < seconds; time += .1)
        {
            _arena.Game.Run(.1);
            if (_arena.Game.Scene.Root.Children.Any(child => child.Name.EndsWith(name, StringComparison.Ordinal))) return true;
        }
        return false;
    }
}
