using Brevane.Engine.Loop;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Heroes;

internal interface IAttackJoystickComponent : IJoystickComponent
{
    /// <summary>Told when the player wants to aim and the hero cannot.</summary>
    Observable<Unit> Refused { get; }

    /// <summary>Null before there is a hero.</summary>
    IAbilityInteractor? Ability { get; }

    /// <summary>Whether the hero could begin to aim now.</summary>
    bool CanInteract { get; }

    /// <summary>Begins to aim, as soon as the ability is ready.</summary>
    void Press();

    void Aim(Vector2 direction);

    /// <summary>Lets the power attack go.</summary>
    void Release();

    /// <summary>Ceases to aim without attacking. Whoever holds on aims again as soon as the hero can.</summary>
    void StopAttack();
}

/// <summary>The power attack: hold, aim, let go.</summary>
internal sealed class AttackJoystick(
    ICharactersContainer characters,
    IHeroSafeModeProvider safeMode,
    IHeroAbilityProvidersManager abilities,
    IAbilityCastService casting,
    IAbilityUsePredicatesService predicates,
    SignalBus signals,
    World world,
    GameLoop loop) : IAttackJoystickComponent, IPausable, IDisposable
{
    private readonly EarlyPress _button = new(loop.GameTime);
    private readonly Rx<bool> _isAiming = new(false);
    private readonly Subject<Unit> _refused = new();
    private Vector2 _aim;

    public Vector2 Direction => _isAiming.Value ? _aim : default;

    /// <summary>True while the hero aims.</summary>
    public ReadOnlyReactiveProperty<bool> IsDragRx => _isAiming;

    public Observable<Unit> Refused => _refused;

    public IAbilityInteractor? Ability => Hero is { } hero ? abilities.GetHeroAbilities(hero.DbId)?.PowerAbility.CurrentValue : null;

    public bool CanInteract => !safeMode.SafeMode.CurrentValue && Ability is { CanUse.CurrentValue: true };

    private IHeroController? Hero => characters.HeroRx.CurrentValue;

    public void Press()
    {
        _button.Press();
        _aim = default;
        if (!CanInteract) _refused.OnNext(Unit.Default);
    }

    // Kept before the hero aims, too: a tap that came too early has a direction.
    public void Aim(Vector2 direction) => _aim = direction;

    public void Release()
    {
        _button.Release();
        if (!_isAiming.Value) return;
        _button.Take();
        Cast();
        StopAttack();
    }

    public void StopAttack()
    {
        _isAiming.Value = false;
        Hero?.Entity.Remove<PlayerAutoAttackBlockTag>().Remove<BlockHeroRotationInCastDurationTag>();
    }

    /// <summary>To be called in every frame, before the systems.</summary>
    public void Update()
    {
        var isAble = !safeMode.SafeMode.CurrentValue && Hero is { Entity: { Exists: true } entity } &&
            !entity.Has<DeadTag>() && !entity.Has<AttackBlockTag>();
        if (_isAiming.Value && !isAble) StopAttack();
        if (_isAiming.Value || !isAble || !(_button.IsHeld || _button.IsWaiting) || !CanInteract) return;
        _isAiming.Value = true;
        Hero!.Entity.Add<PlayerAutoAttackBlockTag>().Add<BlockHeroRotationInCastDurationTag>();
        signals.Fire(new UseMainSkillSignal());
        if (!_button.IsHeld) Release();   // a tap that came a little too early
    }

    /// <summary>What was aimed before a pause is forgotten, or it would fly when the button is let go in the menu.</summary>
    void IPausable.Pause()
    {
        _button.Release();
        _button.Take();
        StopAttack();
    }

    void IPausable.Resume()
    {
    }

    private void Cast()
    {
        if (Hero is not { Entity.Exists: true } hero || Ability is not { } ability || hero.Entity.Has<AttackBlockTag>()) return;
        predicates.RunPredicateControllers(hero, ability);
        if (!ability.CanUse.CurrentValue) return;
        world.Entities.Create().Add<PlayerPowerfulAttackTag>();
        // At once, or a held attack button begins an attack that this one swallows.
        if (hero.Entity.Has<CanAttackTag>()) hero.Entity.Add<PlayerSkillAttackTag>();
        if (Direction != default) hero.Entity.Set(new CharacterAttackDirection(Direction));   // the shortest tap has not turned the hero yet
        var direction = hero.Entity.Read<CharacterAttackDirection>().Value;
        casting.CastAbility(ability, new(hero) { AttackDirection = direction });
    }

    public void Dispose()
    {
        _isAiming.Dispose();
        _refused.Dispose();
    }
}
