/*
 * Adds an ability and its remaining cooldown to the shared conditions; AbilityCooldownService
 * writes that cooldown, and AbilityUsePredicatesService reads it.
 */
using Brevane.Engine.Reactive;

namespace Brevane.Tarnwick.Abilities;

public sealed class AbilityInteractor(AbilityModel model, IEnumerable<IUsingPredicateController> predicates)
    : BaseInteractor(predicates), IAbilityInteractor
{
    public Rx<float> CurrentCooldown { get; } = new(0);

    public AbilityModel AbilityModel => model;

    public override void Dispose()
    {
        base.Dispose();
        CurrentCooldown.Dispose();
    }
}
