using Brevane.Engine.Loop;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Heroes;

internal interface IManualAttackButton
{
    /// <summary>The weapon is lowered, so there is nothing to attack with.</summary>
    bool IsLocked { get; }

    /// <summary>Whether the player wants to attack, by whatever device.</summary>
    bool IsHeld { get; }

    /// <summary>Attacks again and again until it is released.</summary>
    void Press();

    void Release();

    /// <summary>Attacks once, whatever is in the way.</summary>
    void ForceAttack();
}

/// <summary>Lets the hero attack while the button is held, as fast as its attack speed allows.</summary>
internal sealed class ManualAttackButton(ICharactersContainer characters, IHeroSafeModeProvider safeMode, SignalBus signals, GameLoop loop) : IManualAttackButton
{
    /// <summary>Seconds from one attack to the next at attack speed 1.</summary>
    private const float DefaultAttackAnimDuration = 1;

    private readonly EarlyPress _button = new(loop.GameTime);
    private double _nextAttack;

    public bool IsLocked => safeMode.SafeMode.CurrentValue;

    public bool IsHeld => _button.IsHeld;

    private Entity Hero => characters.HeroRx.CurrentValue?.Entity ?? default;

    public void Press() => _button.Press();

    public void Release()
    {
        _button.Release();
        if (!_button.IsWaiting) Hero.Remove<ManualAttackTriggerTag>();
    }

    public void ForceAttack()
    {
        if (!Hero.Exists) return;
        _button.Take();
        _nextAttack = loop.GameTime.Seconds + DefaultAttackAnimDuration / Begin(Hero);
    }

    /// <summary>To be called in every frame, before the systems.</summary>
    public void Update()
    {
        if (IsLocked || !(_button.IsHeld || _button.IsWaiting) || loop.GameTime.Seconds < _nextAttack || !CanAttack(Hero)) return;
        ForceAttack();
        signals.Fire(ManualAttackSignal.Default);
    }

    private static bool CanAttack(Entity hero) =>
        hero.Has<CanAttackTag>() && !hero.Has<DeadTag>() && !hero.Has<PlayerInAttackAnimationTag>() && !hero.Has<ManualAttackTriggerTag>() &&
        !hero.Has<PlayerSkillAttackTag>() && !hero.Has<PlayerAutoAttackBlockTag>();

    /// <summary>Gives the hero's attack speed.</summary>
    private static float Begin(Entity hero)
    {
        var speed = 1f;
        hero.AddInParentAndChildren<ManualAttackTriggerTag>();
        foreach (Entity part in hero.Linked)
        {
            part.Set(new AttackTargetAnimation("Attack"));
            if (part.Has<ArmsTag>()) speed = part.Read<AttackSpeedMultiplier>().Value;
        }
        return speed;
    }
}
