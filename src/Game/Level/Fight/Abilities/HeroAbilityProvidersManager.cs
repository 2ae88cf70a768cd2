/*
 * Keeps the abilities of heroes by hero id and, within a hero, one for each AbilityType.
 * HeroAbilityProvider holds them in reactive cells, so whoever watches a cell hears of an ability
 * added later. A predicate's change of state runs from the manager through each hero to each
 * ability, with the type T naming the predicate meant.
 */
using Brevane.Engine.Reactive;
using R3;

namespace Brevane.Tarnwick.Abilities;

/// <summary>One hero's abilities. Each is null until it is added.</summary>
internal interface IHeroAbilityProvider
{
    ReadOnlyReactiveProperty<IAbilityInteractor?> ShiftAbility { get; }

    /// <summary>
    /// Power attacks are those of AbilityType.Special.
    /// </summary>
    ReadOnlyReactiveProperty<IAbilityInteractor?> PowerAbility { get; }

    ReadOnlyReactiveProperty<IAbilityInteractor?> BaseAttack { get; }

    void AddHeroAbility(IAbilityInteractor ability);

    void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController;
}

internal sealed class HeroAbilityProvider : IHeroAbilityProvider
{
    /// <summary>
    /// A cell for each type is made beforehand, so the properties below can be watched before any
    /// ability is added.
    /// </summary>
    private readonly Dictionary<AbilityType, Rx<IAbilityInteractor?>> _abilities =
        Enum.GetValues<AbilityType>().ToDictionary(type => type, _ => new Rx<IAbilityInteractor?>(null));

    public ReadOnlyReactiveProperty<IAbilityInteractor?> ShiftAbility => _abilities[AbilityType.Shift];

    public ReadOnlyReactiveProperty<IAbilityInteractor?> PowerAbility => _abilities[AbilityType.Special];

    public ReadOnlyReactiveProperty<IAbilityInteractor?> BaseAttack => _abilities[AbilityType.BaseAttack];

    /// <summary>
    /// A second ability of the same type takes the place of the first.
    /// </summary>
    public void AddHeroAbility(IAbilityInteractor ability) => _abilities[ability.AbilityModel.AbilityType].Value = ability;

    public void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController
    {
        foreach (var ability in _abilities.Values) ability.Value?.ChangeCastPredicateState<T>(state, forceNotify);
    }
}

internal interface IHeroAbilityProvidersManager
{
    /// <summary>
    /// Null for a hero whose abilities have not been set.
    /// </summary>
    IHeroAbilityProvider? GetHeroAbilities(string heroId);

    void SetHeroAbilities(IHeroAbilityProvider abilities, string heroId);

    /// <summary>For all abilities of all heroes.</summary>
    void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController;
}

internal sealed class HeroAbilityProvidersManager : IHeroAbilityProvidersManager
{
    private readonly Dictionary<string, IHeroAbilityProvider> _heroes = [];

    public IHeroAbilityProvider? GetHeroAbilities(string heroId) => _heroes.GetValueOrDefault(heroId);

    public void SetHeroAbilities(IHeroAbilityProvider abilities, string heroId) => _heroes[heroId] = abilities;

    public void ChangeCastPredicateState<T>(bool state, bool forceNotify = false) where T : IUsingPredicateController
    {
        // Only heroes set so far are reached; the state is not kept here for those set later.
        foreach (var hero in _heroes.Values) hero.ChangeCastPredicateState<T>(state, forceNotify);
    }
}
