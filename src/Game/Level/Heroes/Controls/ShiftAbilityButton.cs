using Brevane.Engine.Loop;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

internal interface IShiftAbilityButton
{
    /// <summary>Told when the player wants to dash and the hero cannot.</summary>
    Observable<Unit> Refused { get; }

    /// <summary>Null before there is a hero.</summary>
    IAbilityInteractor? Ability { get; }

    void Click();
}

/// <summary>Lets the hero dash.</summary>
internal sealed class ShiftAbilityButton(
    ICharactersContainer characters,
    IMoveJoystickComponent move,
    IHeroAbilityProvidersManager abilities,
    IAbilityCastService casting,
    IAbilityUsePredicatesService predicates,
    SignalBus signals,
    GameLoop loop) : IShiftAbilityButton, IDisposable
{
    private readonly EarlyPress _button = new(loop.GameTime);
    private readonly Subject<Unit> _refused = new();

    public Observable<Unit> Refused => _refused;

    public IAbilityInteractor? Ability =>
        characters.HeroRx.CurrentValue is { } hero ? abilities.GetHeroAbilities(hero.DbId)?.ShiftAbility.CurrentValue : null;

    public void Click()
    {
        _button.Press();
        if (Ability is not { CanUse.CurrentValue: true }) _refused.OnNext(Unit.Default);
    }

    public void Dispose() => _refused.Dispose();

    /// <summary>To be called in every frame, before the systems.</summary>
    public void Update()
    {
        if (!_button.IsWaiting || Ability is not { } ability) return;
        if (characters.HeroRx.CurrentValue is not { } hero || hero.Entity.Has<DeadTag>()) return;
        predicates.RunPredicateControllers(hero, ability);
        if (!ability.CanUse.CurrentValue) return;
        _button.Take();
        hero.Entity.Set(new MoveDirection(move.Direction));   // it may have changed in this very step
        signals.Fire(new UseSecondSkillSignal());
        casting.CastAbility(ability, new(hero, hero));
    }
}
