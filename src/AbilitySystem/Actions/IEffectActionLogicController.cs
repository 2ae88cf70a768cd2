/*
 * Carries out one action of an effect on one target. EffectLogicControllerFactory picks the
 * controller by the class of the model and calls Setup; EffectController then calls Invoke, and
 * Cancel once the effect stops. Subclasses supply Do and, where something can be taken back, Undo.
 */
using Brevane.Engine.Composition;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Does one thing to one target, and undoes it when told to.</summary>
public interface IEffectActionLogicController
{
    event Action<IEffectActionLogicController>? Started;

    IEffectActionModel LogicModel { get; }

    ICastEntity Target { get; }

    void Setup(IEffectActionModel model, ICastEntity target, CastContext castContext);

    void Invoke();

    void Cancel();
}

public abstract class BaseEffectLogicActionController<TModel> : IEffectActionLogicController where TModel : IEffectActionModel
{
    public event Action<IEffectActionLogicController>? Started;

    IEffectActionModel IEffectActionLogicController.LogicModel => LogicModel;

    public TModel LogicModel { get; private set; } = default!;

    public ICastEntity Target { get; private set; } = null!;

    protected CastContext CastContext { get; private set; } = null!;

    /// <summary>
    /// Must run before Invoke or Cancel, since the model, target and context are unset until then.
    /// A model that is not a TModel fails here with an InvalidCastException.
    /// </summary>
    public void Setup(IEffectActionModel model, ICastEntity target, CastContext castContext) =>
        (LogicModel, Target, CastContext) = ((TModel)model, target, castContext);

    public void Invoke()
    {
        Started?.Invoke(this);
        Do();
    }

    public void Cancel()
    {
        // DealDamageActionModel, for one, has RevertOnEnd false, so ending its effect never
        // reaches Undo.
        if (LogicModel.RevertOnEnd) Undo();
    }

    protected abstract void Do();

    protected virtual void Undo()
    {
    }
}

public interface IEffectLogicControllerFactory
{
    IEffectActionLogicController Create(ICastEntity target, IEffectActionModel model, CastContext castContext);
}

public sealed class EffectLogicControllerFactory(Container services) : IEffectLogicControllerFactory
{
    public IEffectActionLogicController Create(ICastEntity target, IEffectActionModel model, CastContext castContext)
    {
        // The id is the exact runtime class of the model, the same key that
        // BindEffectActionController binds under.
        var controller = services.Resolve<IEffectActionLogicController>(id: model.GetType());
        controller.Setup(model, target, castContext);
        return controller;
    }
}
