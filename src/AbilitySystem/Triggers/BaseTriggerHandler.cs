/*
 * Carries what trigger handlers share: Setup must come first, as RunListening reads the model,
 * owner and cast stored there, and a derived class calls Fire once its condition is met.
 */
namespace Brevane.Tarnwick.Abilities;

public abstract class BaseTriggerHandler<TModel> : ITriggerHandler where TModel : ITriggerModel
{
    public event Action<ITriggerHandler, TriggerEventData?>? Fired;

    public bool IsFired { get; private set; }

    protected TModel TriggerModel { get; private set; } = default!;

    protected ICastEntity EffectOwner { get; private set; } = null!;

    protected CastContext CastContext { get; private set; } = null!;

    public void Setup(ITriggerModel model, ICastEntity effectOwner, CastContext castContext) =>
        (TriggerModel, EffectOwner, CastContext) = ((TModel)model, effectOwner, castContext);

    public abstract void RunListening();

    public virtual void Dispose()
    {
    }

    protected void Fire(TriggerEventData? eventData = null)
    {
        if (IsFired && TriggerModel.InvokeOnce) return;
        // Set before the event, so that a listener that reads IsFired already counts this trigger.
        IsFired = true;
        Fired?.Invoke(this, eventData);
        // Comes after the listeners, so Dispose runs twice if one of them has disposed the
        // handler.
        if (TriggerModel.InvokeOnce) Dispose();
    }
}
