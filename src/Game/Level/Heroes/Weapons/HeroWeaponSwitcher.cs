/*
 * Keeps the current hero's figure, the entities linked to him and the listeners in step with safe
 * mode. The constructor joins the hero and the mode into one stream whose values go to
 * SwitchWeapon, which can also be called directly. It updates the figure and the parts first and
 * tells InArmsRx and the signal bus last, so listeners find the weapon already switched.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

internal interface IHeroWeaponSwitcher
{
    ReadOnlyReactiveProperty<bool> InArmsRx { get; }

    void SwitchWeapon(bool isActive);
}

/// <summary>Raises the hero's weapon for a fight and lowers it afterwards.</summary>
internal sealed class HeroWeaponSwitcher : IHeroWeaponSwitcher, IDisposable
{
    private readonly Rx<bool> _inArms = new(false);
    private readonly ICharactersContainer _characters;
    private readonly SignalBus _signals;
    private readonly IDisposable _life;

    public HeroWeaponSwitcher(ICharactersContainer characters, IHeroSafeModeProvider safeMode, SignalBus signals)
    {
        (_characters, _signals) = (characters, signals);
        // The hero is ignored in the result but has to be in the stream, so that a new one is
        // given the present mode at once. The first call can come within this line, so the fields
        // are set before it.
        _life = characters.HeroRx.CombineLatest(safeMode.SafeMode, (_, isSafe) => !isSafe).Subscribe(SwitchWeapon);
    }

    public ReadOnlyReactiveProperty<bool> InArmsRx => _inArms;

    public void SwitchWeapon(bool isActive)
    {
        // Without an existing hero nothing is told either, and InArmsRx keeps its last value.
        if (_characters.HeroRx.CurrentValue is not HeroController { Entity.Exists: true } hero) return;
        // A skill attack still under way is tagged as ended when the weapon goes down.
        if (!isActive && hero.Entity.Has<PlayerSkillAttackTag>()) hero.Entity.Add<PlayerAttackEndTag>();
        hero.Figure.IsArmed = isActive;
        foreach (Entity part in hero.Entity.Linked)
            if (part.Has<BodyTag>() && !part.Has<MainPlayerTag>()) part.Attach(hero.Figure.Body).Add<AnimationStateChangedTag>();
        _inArms.OnNext(isActive);
        _signals.Fire(new HeroStatesUpdatedSignal(isActive));
    }

    public void Dispose()
    {
        _life.Dispose();
        _inArms.Dispose();
    }
}
