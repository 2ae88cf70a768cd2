using Brevane.Engine.Animation;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Toolkit;

public class AnimationHandlerTests
{
    private int _calls;

    [Fact]
    public void A_state_tells_when_it_is_left()
    {
        var clips = new Dictionary<string, Clip> { ["a"] = new(1, true, [], []) };
        var animator = new Animator(new Rig("hero", 1, [], clips), [new("Attack2", "IsAttack2", "a"), new("Death", "IsDeath", "a")]);
        var states = new AnimatorStateHandler(animator);
        states.Subscribe("Attack2", AnimatorStateMachineEvent.OnStateExit, Count, unsubscribeOnFire: true);
        states.Subscribe("Attack2", AnimatorStateMachineEvent.OnStateExit, Count, unsubscribeOnFire: false);
        foreach (var trigger in (string[])["IsDeath", "IsAttack2", "IsDeath"])
        {
            animator.SetTrigger(trigger);
            animator.Update(.1f);
        }
        Assert.Equal(2, _calls);   // both at the first exit; the one that ends takes its equal with it
    }

    [Fact]
    public void A_clip_event_reaches_each_of_its_subscriptions()
    {
        var figure = new Figure();
        figure.Subscribe("OnAttackEvent", Count, unsubscribeOnFire: true);
        figure.Subscribe("OnAttackEvent", Count, unsubscribeOnFire: false);
        figure.Subscribe("OnAttackEvent", Count, unsubscribeOnFire: false);
        figure.Fire("OnAttackEvent");
        figure.Fire("OnAttackEnd");
        Assert.Equal(3, _calls);
        figure.UnSubscribe("OnAttackEvent", Count);
        figure.Fire("OnAttackEvent");
        Assert.Equal(4, _calls);
    }

    private void Count() => _calls++;

    private sealed class Figure : BaseAnimationEventHandler
    {
        public void Fire(string eventName) => EventFired(eventName);
    }
}
