/*
 * Checks the rules of abilities: cooldown, timed effects, the cone, counted effects, and power
 * attacks against props. Most tests build a model with Ability and Effect, cast it on an
 * AbilityStage and compare the recorded deeds, where order and number both matter. The power
 * attack needs real heroes and props, so it runs in a HeroInRoom and is steered by the pad.
 */
using System.Numerics;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Abilities;

public class AbilityTests
{
    private static readonly ITargetModel Self = SelfTargetModel.Value, Targets = new CurrentTargetsTargetModel();

    [Fact]
    public void An_ability_rests_after_each_cast()
    {
        using var stage = new AbilityStage();
        var hero = stage.Put("hero", BattleTeam.Hero, 0);
        var ability = stage.Make(Ability(2, [new ZeroCooldownPredicateModel()], Effect([InstantTriggerModel.Value], [])));
        stage.Cast(ability, hero);
        Assert.False(ability.CanUse.CurrentValue);
        // This cast falls into the cooldown and must do nothing, which the single "hero+" at the
        // end confirms.
        stage.Cast(ability, hero);
        stage.Run(seconds: 1.9);
        Assert.False(ability.CanUse.CurrentValue);
        // Now 2.15 seconds have passed, just over the cooldown of 2, while at 1.9 it still had to
        // rest.
        stage.Run(seconds: .25);
        Assert.True(ability.CanUse.CurrentValue);
        Assert.Equal(["hero+"], stage.Deeds);
    }

    [Fact]
    public void A_timer_ends_an_effect_and_undoes_it()
    {
        using var stage = new AbilityStage();
        var hero = stage.Put("hero", BattleTeam.Hero, 0);
        // The effect acts at once and again after 1 second, then the timer ends it at 1.5. Both
        // deeds are undone then, and no third may come at 2 seconds.
        stage.Cast(stage.Make(Ability(0, [new InstancePredicateModel()],
            Effect([InstantTriggerModel.Value, new EveryTimeExpiredTriggerModel(1, false)], [new TimerTriggerModel(1.5f)]))), hero);
        Assert.True(hero.EntityEffectManager.CheckActiveEffect("effect"));
        stage.Run(seconds: 3);
        Assert.Equal(["hero+", "hero+", "hero-", "hero-"], stage.Deeds);
        Assert.False(hero.EntityEffectManager.CheckActiveEffect("effect"));
    }

    [Theory]
    [InlineData(1.2f, 0, true)]
    [InlineData(2.2f, 0, true)]    // its edge is inside
    [InlineData(2.4f, 0, false)]
    [InlineData(1, 1.2f, true)]    // 50 degrees aside, but wide enough
    [InlineData(.2f, 1.5f, false)]
    [InlineData(-1, 0, false)]
    public void A_cone_catches_the_enemies_before_the_caster(float x, float y, bool isCaught)
    {
        using var stage = new AbilityStage();
        var hero = stage.Put("hero", BattleTeam.Hero, 0);
        stage.Put("rat", BattleTeam.Mobs, x, y);
        // The friend stands well inside the cone and must be left out because of his team.
        stage.Put("friend", BattleTeam.Hero, 1);
        // The cone is 90 degrees wide, 45 to each side, and reaches 2 units. A body of half size
        // .3 at 2.2 begins at 1.9 and is caught, but at 2.4 it begins at 2.1 and is not.
        var cone = new ConeTargetModel(90, 2, TargetFilter.Enemies | TargetFilter.EnvironmentObject, true);
        stage.Cast(stage.Make(Ability(0, [new InstancePredicateModel()],
            Effect([new EffectAreaCatchTargetTriggerModel(cone, .1f)], [new TimerTriggerModel(.1f)]))), hero);
        stage.Run(seconds: 1);
        // The rat is named here and not the caster, as the trigger brings the effect to whom it
        // catches.
        Assert.Equal(isCaught ? ["rat+", "rat-"] : [], stage.Deeds);
    }

    [Theory]
    [InlineData(HeroIdProvider.CrossbowmanBram)]
    [InlineData(HeroIdProvider.Selma)]
    public void A_power_attack_breaks_what_stands_in_its_way(string heroId)
    {
        using var room = new HeroInRoom(heroId);
        var crate = room.Game.Scene.Root.CreateAt<PropsController>(new(3, 0), "Prefabs/Environment/Props/Props1X1/Box_1");
        // The statue stands nearer on the same line, so the attack has to get past it to reach the
        // crate, and must leave no damage on it.
        var statue = room.Game.Scene.Root.CreateAt<PropsController>(new(2, 0), "Prefabs/Environment/Props/Props1X2/Statue");
        room.Game.Input.Pad.Tilt(default, Vector2.UnitX);
        room.Game.Run(seconds: .3);
        room.Game.Input.Pad.Tilt(default, default);
        room.Game.Run(seconds: 1);
        Assert.True(crate.DestroyHandler!.ExplodeRunning);
        Assert.True(statue.Entity.Buffer<Damage>().IsEmpty);
    }

    [Fact]
    public void A_unit_counts_no_more_effects_of_a_kind_than_allowed_but_all_go_on()
    {
        using var stage = new AbilityStage();
        var (hero, rat) = (stage.Put("hero", BattleTeam.Hero, 0), stage.Put("rat", BattleTeam.Mobs, 5));
        // The effect lies on the rat while its note is aimed at the caster. The rat therefore
        // counts the effects, but the deeds name the hero.
        var ability = stage.Make(Ability(0, [new InstancePredicateModel()],
            Effect([InstantTriggerModel.Value], [new TimerTriggerModel(1)]) with { TargetModel = Targets }));
        stage.Cast(ability, hero, rat);
        stage.Run(seconds: .5);
        stage.Cast(ability, hero, rat);
        // Two effects are running, cast at 0 and at .5 seconds, yet the rat counts one.
        Assert.Equal(1, rat.EntityEffectManager.ActiveEffectsCount);
        stage.Run(seconds: .6);
        // At 1.1 seconds the first has ended and the second has not. It follows by 1.6, so the
        // uncounted one keeps its own timer.
        Assert.Equal(["hero+", "hero+", "hero-"], stage.Deeds);
        stage.Run(seconds: .5);
        Assert.Equal(["hero+", "hero+", "hero-", "hero-"], stage.Deeds);
    }

    private static AbilityModel Ability(float cooldown, IUsingPredicateModel[] predicates, params EffectModel[] effects) =>
        new("ability.test", AbilityType.Special, cooldown, predicates, effects);

    /// <summary>
    /// The first list holds what makes the effect act, the second what ends it. With an empty
    /// second list nothing is undone, as in the cooldown test.
    /// </summary>
    private static EffectModel Effect(ITriggerModel[] run, ITriggerModel[] end) => new("effect", Self, run, end, [new Note(Self)]);
}
