/*
 * Builds an interactor for an ability by turning its condition models into controllers, found by
 * model class and bound before use.
 */
using Brevane.Engine.Composition;

namespace Brevane.Tarnwick.Abilities;

public interface IAbilityInteractorFactory
{
    IAbilityInteractor Create(AbilityModel model);
}

public sealed class AbilityInteractorFactory(IPredicateControllerFactory predicates) : IAbilityInteractorFactory
{
    /// <summary>
    /// Select is lazy: the controllers come into being while the BaseInteractor constructor goes
    /// through them, which it does once.
    /// </summary>
    public IAbilityInteractor Create(AbilityModel model) => new AbilityInteractor(model, model.CastPredicates.Select(predicates.Create));
}

public interface IPredicateControllerFactory
{
    IUsingPredicateController Create(IUsingPredicateModel model);
}

public sealed class PredicateControllerFactory(Container services) : IPredicateControllerFactory
{
    public IUsingPredicateController Create(IUsingPredicateModel model)
    {
        var controller = services.Resolve<IUsingPredicateController>(id: model.GetType());
        // Gives the controller its default state before the interactor subscribes to it.
        controller.BindModel(model);
        return controller;
    }
}
