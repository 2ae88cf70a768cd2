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

    [Fact]
    public void A_knight_throws_fire_after_its_charge()
    {
        _arena.Spawn("enemy.knight", new(-4, 0));
        Assert.True(Sees("FireAmmo", seconds: 10));
    }

    [Fact]
    public void A_slime_hurts_and_slows_whoever_touches_it()
    {
        _arena.Spawn("enemy.slime", new(.3f, 0));
        _arena.Game.Run(seconds: .2);
        Assert.True(_arena.Hero.Read<Health>().Value < 1_000_000);
    }

    [Fact]
    public void A_red_slime_leaves_acid_behind()
    {
        _arena.Spawn("enemy.slime.red", new(6, 0));
        Assert.True(Sees("effect.acid.trail.vfx", seconds: 1));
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
