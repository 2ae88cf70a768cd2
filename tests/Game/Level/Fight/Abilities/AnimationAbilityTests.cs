/*
 * Checks effects that begin and end with an animation, either at named clip events or on entering
 * and leaving an animator state. xUnit builds a new instance, and so a new arena, for each test
 * case. A test takes a unit and its animator from Find, hands trigger models to Apply, and then
 * sets animator triggers while the game runs. Apply must come before the attack it is meant to
 * catch, because the effect starts from what it hears afterwards.
 */
using Brevane.Engine.Animation;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Tests.Enemies;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Abilities;

/// <summary>Effects that keep time with what their owner is seen to do.</summary>
public sealed class AnimationAbilityTests : IDisposable
{
    private readonly Arena _arena = new();

    [Theory]
    [InlineData("hero", "IsAttack2", "OnAttack2Event", "OnAttack2End")]
    [InlineData("enemy.rat", "IsAttack", "OnAttackStartedEvent", "OnAttackEnd")]
    public void An_effect_begins_and_ends_with_moments_of_a_clip(string who, string trigger, string first, string last)
    {
        var (unit, animator) = Find(who);
        var heard = new List<string>();
        var effect = Apply(unit, new AnimationEventTriggerModel(first, InvokeOnce: true), new AnimationEventTriggerModel(last, InvokeOnce: true));
        effect.Started += _ => heard.Add("begins");
        effect.Completed += _ => heard.Add("ends");
        animator.Reached += heard.Add;
        for (var blow = 0; blow < 2; blow++)
        {
            animator.SetTrigger(trigger);
            _arena.Game.Run(seconds: 2);
        }
        // Two blows are struck, but InvokeOnce lets the effect begin and end with the first one,
        // so the second adds just its two clip events. The effect answers a clip event before the
        // test's own handler hears it, hence "begins" ahead of the first event. Other clip events
        // are filtered out.
        Assert.Equal(["begins", first, "ends", last, first, last], heard.FindAll(one => one is "begins" or "ends" || one == first || one == last));
    }

    [Theory]
    [InlineData("hero", "Attack2")]
    [InlineData("enemy.rat", "Attack")]
    public void An_attack_lasts_as_long_as_an_effect_wants_and_the_next_one_as_ever(string who, string state)
    {
        var (unit, animator) = Find(who);
        // The usual length has to be taken before Apply, since the next attack is the one
        // stretched to 3 seconds. The measurement after that shows the clip has its old length
        // back.
        var usual = Measure(animator, state);
        Apply(
            unit,
            new AnimationStateChangedTriggerModel(state, AnimatorStateMachineEvent.OnStateEnter, InvokeOnce: true),
            new AnimationStateChangedTriggerModel(state, AnimatorStateMachineEvent.OnStateExit, InvokeOnce: true),
            new ChangeAnimationClipDurationActionModel(3, state, SelfTargetModel.Value));
        Assert.Equal(3, Measure(animator, state), .05f);
        Assert.Equal(usual, Measure(animator, state), .05f);
    }

    public void Dispose() => _arena.Dispose();

    private static IEffectController Apply(ICastEntity unit, ITriggerModel begin, ITriggerModel end, params IEffectActionModel[] actions)
    {
        var effect = unit.EntityEffectManager.CreateEffect(new("effect.test", SelfTargetModel.Value, [begin], [end], actions), new(unit));
        unit.EntityEffectManager.ApplyEffect(effect);
        return effect;
    }

    /// <summary>One who stands still, and what leads its attacks.</summary>
    private (ICastEntity Unit, Animator Animator) Find(string who)
    {
        // The hero is already in the arena and attacks with his arms' animator; an enemy is
        // spawned, runs for a second and is then held in place.
        if (who == "hero" && _arena.Get<ICharactersContainer>().HeroRx.CurrentValue is HeroController hero) return (hero, hero.Figure.Arms);
        var enemy = _arena.Spawn(who, new(8, 8));
        _arena.Game.Run(seconds: 1);
        enemy.Entity.Add<MovementBlockTag>();
        return (enemy, enemy.SceneObject.Get<UnitFigure>().Animator);
    }

    /// <summary>The seconds from the beginning of a state to its end.</summary>
    private float Measure(Animator animator, string state)
    {
        // The trigger is the state's name after "Is", so "Attack2" sets "IsAttack2".
        animator.SetTrigger("Is" + state);
        _arena.Game.Await(() => animator.State == state);
        var begun = _arena.Game.Scene.Time.Now;
        _arena.Game.Await(() => animator.State != state);
        return (float)(_arena.Game.Scene.Time.Now - begun);
    }
}
