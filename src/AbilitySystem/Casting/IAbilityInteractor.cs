using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Tells whether something can be used now.</summary>
public interface IUsingInteractor : IDisposable
{
    /// <summary>By their class.</summary>
    IReadOnlyDictionary<Type, IUsingPredicateController> UsingPredicates { get; }

    /// <summary>True as long as all conditions hold.</summary>
    ReadOnlyReactiveProperty<bool> CanUse { get; }

    /// <summary>Does nothing without such a condition.</summary>
    void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController;
}

/// <summary>One unit's hold on one ability.</summary>
public interface IAbilityInteractor : IUsingInteractor
{
    /// <summary>Seconds that are left.</summary>
    Rx<float> CurrentCooldown { get; }

    AbilityModel AbilityModel { get; }
}
