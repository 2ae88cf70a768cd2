/*
 * Lets a cast through only if the interactor's conditions hold, hands it to a use case and
 * announces it afterwards.
 */
using Brevane.Engine.Composition;

namespace Brevane.Tarnwick.Abilities;

public interface IAbilityCastService
{
    /// <summary>Told of each cast, whoever made it.</summary>
    event Action<AbilityModel>? Casted;

    /// <summary>Does nothing while the ability cannot be used.</summary>
    void CastAbility(IAbilityInteractor interactor, CastContext castContext);
}

public sealed class AbilityCastService(Container services) : IAbilityCastService
{
    public event Action<AbilityModel>? Casted;

    public void CastAbility(IAbilityInteractor interactor, CastContext castContext)
    {
        if (!interactor.CanUse.CurrentValue) return;
        // A use case bound under the ability's own id wins; without one the common one does the
        // cast.
        var useCase = services.TryResolve<IAbilityUseCase>(id: interactor.AbilityModel.Id) ?? services.Resolve<CommonAbilityUseCase>();
        useCase.Cast(interactor, castContext);
        // Raised after Cast has returned, so a cast that throws is not announced.
        Casted?.Invoke(interactor.AbilityModel);
    }
}
