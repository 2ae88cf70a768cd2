using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Abilities;

public class ArtifactTests
{
    [Theory]
    [InlineData("ability.artifact.FireBreath", "effect.burning")]
    [InlineData("ability.artifact.poison", "effect.poisoning")]
    public void An_enemy_on_fire_is_hurt_once_a_second_until_it_goes_out(string ability, string effect)
    {
        using var arena = new Arena();
        var rat = arena.Spawn("enemy.rat", new(4, 4));
        arena.Game.Run(seconds: .1);
        rat.Entity.Set(new Health(1000)).Add<MovementBlockTag>();
        var stacks = Get<EffectsStackProvider>(arena);
        while (stacks.GetEffectStackCount(rat.Id, effect) == 0) Get<AbilityCastAdapter>(arena).TryToCast(ability, [rat.Id]);
        arena.Game.Run(seconds: .1);
        var icons = rat.EntityVfxManager.RootVfxContainer.Get<EffectIconContainer>().ActiveEffects;
        Assert.Equal([new(effect, "")], icons);
        Assert.Equal(997, rat.Entity.Read<Health>().Value, .01f);   // .15 of the hero's damage
        arena.Game.Run(seconds: 3);
        Assert.Equal(988, rat.Entity.Read<Health>().Value, .01f);
        arena.Game.Run(seconds: 5);
        Assert.Equal(0, stacks.GetEffectStackCount(rat.Id, effect));
        Assert.Empty(icons);
        var left = rat.Entity.Read<Health>().Value;
        arena.Game.Run(seconds: 2);
        Assert.Equal(left, rat.Entity.Read<Health>().Value);
        Assert.Empty(arena.Faults);
    }

    private static T Get<T>(Arena arena) => arena.Game.Scene.Services.Resolve<T>();
}
