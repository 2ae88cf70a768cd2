using Brevane.Engine.Animation;

namespace Brevane.Toolkit;

public sealed class AnimatorStateHandler : IAnimatorStateHandler, IDisposable
{
    private readonly List<Subscription> _subscriptions = [];
    private readonly Animator _animator;

    public AnimatorStateHandler(Animator animator)
    {
        _animator = animator;
        animator.Entered += OnEntered;
        animator.Left += OnLeft;
    }

    public void Dispose()
    {
        _animator.Entered -= OnEntered;
        _animator.Left -= OnLeft;
    }

    public void Subscribe(string state, AnimatorStateMachineEvent eventName, Action callback, bool unsubscribeOnFire) =>
        _subscriptions.Add(new(state, eventName, callback, unsubscribeOnFire));

    public void UnSubscribe(string state, AnimatorStateMachineEvent eventName, Action? callback = null) =>
        _subscriptions.RemoveAll(one => one.IsFor(state, eventName) && (callback is null || one.Callback == callback));

    private void OnEntered(string state) => CallbackFired(AnimatorStateMachineEvent.OnStateEnter, state);

    private void OnLeft(string state) => CallbackFired(AnimatorStateMachineEvent.OnStateExit, state);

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
