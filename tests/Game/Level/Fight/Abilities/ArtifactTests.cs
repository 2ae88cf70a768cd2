/*
 * Plays artifacts in a full arena: abilities cast on an enemy, and worn pieces that change the
 * hero. The first test follows burning and poisoning through stack count, icon and health until
 * they end. The second puts two pieces in one place and compares what the hero holds after each.
 */
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Tests.Abilities;

public class ArtifactTests
{
    [Theory]
    [InlineData("ability.artifact.FireBreath", "effect.burning")]
    [InlineData("ability.artifact.poison", "effect.poisoning")]
    public void An_enemy_on_fire_is_hurt_once_a_second_until_it_goes_out(string ability, string effect)
    {
        const int Harm = 3, Seconds = 4;
        using var arena = new Arena();
        var rat = arena.Spawn("enemy.rat", new(4, 4));
        arena.Game.Run(seconds: .1);
        rat.Entity.Set(new Health(1000)).Add<MovementBlockTag>();
        // A cast may leave no stack, so it is repeated until one is there.
        var stacks = Get<EffectsStackProvider>(arena);
        while (stacks.GetEffectStackCount(rat.Id, effect) == 0) Get<AbilityCastAdapter>(arena).TryToCast(ability, [rat.Id]);
        arena.Game.Run(seconds: .1);
        // Read once and checked again after the effect has ended, so this relies on the list
        // following later changes.
        var icons = rat.EntityVfxManager.RootVfxContainer.Get<EffectIconContainer>().ActiveEffects;
        Assert.Equal([new(effect, "")], icons);
        Assert.Equal(1000 - Harm, rat.Entity.Read<Health>().Value, .01f);
        arena.Game.Run(Seconds);
        // The first hurt comes at once and four more follow in four seconds: 1000 - (1 + 4) * 3 =
        // 985.
        Assert.Equal(1000 - (1 + Seconds) * Harm, rat.Entity.Read<Health>().Value, .01f);
        arena.Game.Run(seconds: 2);
        Assert.Equal(0, stacks.GetEffectStackCount(rat.Id, effect));
        Assert.Empty(icons);
        var left = rat.Entity.Read<Health>().Value;
        arena.Game.Run(seconds: 2);
        Assert.Equal(left, rat.Entity.Read<Health>().Value);
        Assert.Empty(arena.Faults);
    }

    [Fact]
    public void A_second_artifact_for_the_same_place_takes_back_what_the_first_one_gave()
    {
        using var arena = new Arena();
        var (hero, worn) = (arena.Hero, Get<IArtifactManager>(arena));
        var before = hero.Has<Resist>() ? hero.Buffer<Resist>().Count : 0;
        worn.TakeArtifact(new ComponentArtifact("mantle", "", "", ArtifactType.Body, "artifact.body.fireMantle"));
        Assert.Equal(before + 1, hero.Buffer<Resist>().Count);
        // The place is decided by ArtifactType.Body, not by the component's name, so this one
        // pushes out the mantle: its Resist goes and ExtraLifeTag comes.
        worn.TakeArtifact(new ComponentArtifact("shirt", "", "", ArtifactType.Body, "artifact.ring.life"));
        Assert.Equal(before, hero.Buffer<Resist>().Count);
        Assert.True(hero.Has<ExtraLifeTag>());
    }

    private static T Get<T>(Arena arena) => arena.Game.Get<T>();
}
