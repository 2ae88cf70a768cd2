using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>Tells of the events in a figure's clips, as "OnAttackEvent".</summary>
public interface IAnimationEventHandler
{
    /// <param name="unsubscribeOnFire">Tells once only.</param>
    void Subscribe(string eventName, Action callback, bool unsubscribeOnFire);

    void UnSubscribe(string eventName, Action callback);
}

/// <summary>For components that hear the clip events of their figure and pass them on.</summary>
public abstract class BaseAnimationEventHandler : SceneComponent, IAnimationEventHandler
{
    private readonly List<Subscription> _subscriptions = [];

    public void Subscribe(string eventName, Action callback, bool unsubscribeOnFire) =>
        _subscriptions.Add(new(eventName, callback, unsubscribeOnFire));

    public void UnSubscribe(string eventName, Action callback)
    {
        if (_subscriptions.Find(one => one.EventName == eventName && one.Callback == callback) is { } found) _subscriptions.Remove(found);
    }

    protected void EventFired(string eventName)
    {
        if (_subscriptions.Count > 0) Tell(eventName);   // hardly ever, and telling allocates
    }

    private void Tell(string eventName)
    {
        foreach (var subscription in _subscriptions.FindAll(one => one.EventName == eventName))
        {
            subscription.Callback();
            if (subscription.UnsubscribeOnFire) _subscriptions.Remove(subscription);
        }
    }

    // A class, not a record: two equal subscriptions are still two.
    private sealed class Subscription(string eventName, Action callback, bool unsubscribeOnFire)
    {
        public string EventName => eventName;

        public Action Callback => callback;

        public bool UnsubscribeOnFire => unsubscribeOnFire;
    }
}
