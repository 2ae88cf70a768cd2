using Brevane.Engine.Physics;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Contacts;

/// <param name="Source">Whose contacts are told: the hero.</param>
/// <param name="Entry">Whom it touches.</param>
internal readonly record struct CollisionEventData(ICollisionEntity Source, ICollisionEntity Entry, Contact Contact);

/// <summary>Knows what happens when two kinds of objects meet.</summary>
internal interface ICollisionEventHandler
{
    void Handle(in CollisionEventData eventData);
}

/// <summary>Every class of this kind is found by itself.</summary>
internal abstract class BaseCollisionHandler<TSource, TEntry> : ICollisionEventHandler
    where TSource : class, ICollisionEntity
    where TEntry : class, ICollisionEntity
{
    public void Handle(in CollisionEventData eventData)
    {
        if (eventData.Source is not TSource source || eventData.Entry is not TEntry entry) return;
        if (eventData.Contact.Phase == ContactPhase.Enter) OnCollisionEnter(source, entry, eventData.Contact);
        if (eventData.Contact.Phase == ContactPhase.Stay) OnCollisionStay(source, entry, eventData.Contact);
        if (eventData.Contact.Phase == ContactPhase.Exit) OnCollisionExit(source, entry, eventData.Contact);
    }

    protected virtual void OnCollisionEnter(TSource source, TEntry entry, Contact contact)
    {
    }

    protected virtual void OnCollisionStay(TSource source, TEntry entry, Contact contact)
    {
    }

    protected virtual void OnCollisionExit(TSource source, TEntry entry, Contact contact)
    {
    }
}

internal interface ICollisionEventBus
{
    void Call(in CollisionEventData eventData);
}

internal sealed class CollisionEventBus(IReadOnlyList<ICollisionEventHandler> handlers) : ICollisionEventBus
{
    // Walking a list that may be of any kind allocates.
    private readonly ICollisionEventHandler[] _handlers = [.. handlers];

    public void Call(in CollisionEventData eventData)
    {
        foreach (var handler in _handlers) handler.Handle(eventData);
    }
}
