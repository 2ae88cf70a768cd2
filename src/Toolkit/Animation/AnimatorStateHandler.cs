using Brevane.Engine.Animation;

namespace Brevane.Toolkit;

public sealed class AnimatorStateHandler : IAnimatorStateHandler
{
    private readonly List<Subscription> _subscriptions = [];

    public AnimatorStateHandler(Animator animator)
    {
        animator.Entered += state => CallbackFired(AnimatorStateMachineEvent.OnStateEnter, state);
        animator.Left += state => CallbackFired(AnimatorStateMachineEvent.OnStateExit, state);
    }

    public void Subscribe(string state, AnimatorStateMachineEvent eventName, Action callback, bool unsubscribeOnFire) =>
        _subscriptions.Add(new(state, eventName, callback, unsubscribeOnFire));

    public void UnSubscribe(string state, AnimatorStateMachineEvent eventName, Action? callback = null) =>
        _subscriptions.RemoveAll(one => one.IsFor(state, eventName) && (callback is null || one.Callback == callback));

    private void CallbackFired(AnimatorStateMachineEvent eventName, string state)
    {
        // A copy, since whoever is told may subscribe or leave.
        foreach (var subscription in _subscriptions.FindAll(one => one.IsFor(state, eventName)))
        {
            subscription.Callback();
            if (subscription.UnsubscribeOnFire) UnSubscribe(state, eventName, subscription.Callback);
        }
    }

    private sealed record Subscription(string State, AnimatorStateMachineEvent EventName, Action Callback, bool UnsubscribeOnFire)
    {
        public bool IsFor(string state, AnimatorStateMachineEvent eventName) => State == state && EventName == eventName;
    }
}
