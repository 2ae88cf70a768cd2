namespace Brevane.Tarnwick.Abilities;

/// <summary>How an ability is cast. Those that need more than their effects have one of their own, bound under the ability's id.</summary>
public interface IAbilityUseCase
{
    void Cast(IAbilityInteractor interactor, CastContext castContext);
}

/// <summary>One cast: it puts the ability's effects on whom they are meant for and starts the cooldown.</summary>
public class CommonAbilityUseCase(IAbilityUsePredicatesService predicates, IAbilityCooldownService cooldowns) : IAbilityUseCase
{
    protected AbilityModel Ability { get; private set; } = null!;

    protected CastContext CastContext { get; private set; } = null!;

    public void Cast(IAbilityInteractor interactor, CastContext castContext)
    {
        (Ability, CastContext) = (interactor.AbilityModel, castContext);
        OnStartCasting();
        foreach (var effect in Ability.Effects)
            foreach (var target in castContext.ExtractTargets(effect.TargetModel)) ApplyEffect(effect, target);
        cooldowns.WaitCooldown(interactor, Ability.Cooldown);
        predicates.RunPredicateControllers(castContext.Source, interactor);
    }

    /// <summary>Before the first effect.</summary>
    protected virtual void OnStartCasting()
    {
    }

    /// <summary>Each time that one of the effects has ended.</summary>
    protected virtual void OnEffectCompleted(IEffectController effect)
    {
    }

    private void ApplyEffect(EffectModel model, ICastEntity target)
    {
        var effect = target.EntityEffectManager.CreateEffect(model, CastContext);
        effect.Completed += OnEffectCompleted;
        target.EntityEffectManager.ApplyEffect(effect);
    }
}
