using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Tests.Effects;

public class EffectVisualTests
{
    [Fact]
    public void Several_effects_of_a_kind_are_seen_as_one_with_their_number()
    {
        using var game = new GameHost();
        var unit = game.Scene.Root.AddChild("Unit");
        var target = game.Scene.World.Entities.Create().Set(new InstanceId(unit.InstanceId)).Add<Position>();
        unit.LinkTo(target);
        Entity[] burning = [Burn(), Burn()];
        game.Run(.1);
        Assert.Single(unit.FindAllBelow<ParticleRenderer>());
        Assert.Equal("2", unit.GetBelow<TextRenderer>().Text);

        burning[0].Add<EffectDestroyTag>();
        game.Run(.1);
        Assert.Single(unit.FindAllBelow<ParticleRenderer>());
        Assert.Equal("", unit.GetBelow<TextRenderer>().Text);

        var frost = Burn("effect.frostbite");
        game.Run(.1);
        Assert.False(burning[1].Exists || frost.Exists);
        Assert.Empty(unit.FindAllBelow<Renderer>());

        Entity Burn(string kind = "effect.burning") => game.Scene.World.Entities
            .Create(typeof(EffectTag), typeof(EffectCaster), typeof(OnImposeVfxTag)).Set(new EffectData(kind, ShowIcon: true))
            .Set(new EffectVfxTarget(false)).Append(new EffectTarget(target)).Append(new VfxEffectAction("Vfx/Effects/FireBreath"));
    }
}
