using Brevane.Engine.Composition;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Watches for one trigger of one effect.</summary>
public interface ITriggerHandler : IDisposable
{
    event Action<ITriggerHandler, TriggerEventData?>? Fired;

    /// <summary>Has fired at least once.</summary>
    bool IsFired { get; }

    void Setup(ITriggerModel model, ICastEntity effectOwner, CastContext castContext);

    void RunListening();
}

/// <summary>Whom a trigger has met. The effect then acts on these alone.</summary>
/// <param name="IsForced">Ends the effect whatever the other triggers say.</param>
public sealed record TriggerEventData(IReadOnlyList<ICastEntity> TriggerTargets, bool IsForced = false);

public interface ITriggerHandlerFactory
{
    ITriggerHandler Create(ITriggerModel model, ICastEntity effectOwner, CastContext castContext);
}

public sealed class TriggerHandlerFactory(Container services) : ITriggerHandlerFactory
{
    public ITriggerHandler Create(ITriggerModel model, ICastEntity effectOwner, CastContext castContext)
    {
        var handler = services.Resolve<ITriggerHandler>(id: model.GetType());
        handler.Setup(model, effectOwner, castContext);
        return handler;
    }
}
