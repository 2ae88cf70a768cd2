/*
 * Binds controllers and handlers under the class of their model. The type constraints make the
 * compiler refuse a controller written for another model, which would otherwise only fail at the
 * cast in Setup or BindModel.
 */
using Brevane.Engine.Composition;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Joins each model class with the class that lives up to it.</summary>
public static class DiExtensions
{
    public static void BindEffectActionController<TController, TModel>(this Container services)
        where TController : BaseEffectLogicActionController<TModel>
        where TModel : IEffectActionModel =>
        services.BindNewEach<IEffectActionLogicController, TController>(id: typeof(TModel));

    /// <summary>
    /// PredicateControllerFactory looks up by model.GetType(), so a model derived from TModel needs
    /// a binding of its own.
    /// </summary>
    public static void BindPredicateController<TController, TModel>(this Container services)
        where TController : BaseUsingPredicateController<TModel>
        where TModel : IUsingPredicateModel =>
        services.BindNewEach<IUsingPredicateController, TController>(id: typeof(TModel));

    public static void BindTriggerHandler<THandler, TModel>(this Container services)
        where THandler : BaseTriggerHandler<TModel>
        where TModel : ITriggerModel =>
        services.BindNewEach<ITriggerHandler, THandler>(id: typeof(TModel));
}
