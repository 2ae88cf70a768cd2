/*
 * Builds the dash and the power attack of a hero from its balance values, the global configuration
 * and its sounds. GetHeroAbilities chooses by hero id; Shift serves both heroes, PowerArrows and
 * FireCone one each. The results are only descriptions: the arrows, for one, are sent out by
 * CreateProjectileActionController and do their harm through ability.power.arrow from
 * AbilityModelProvider.
 */
using Brevane.Engine.Animation;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using static Brevane.Tarnwick.Abilities.AbilityWords;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Each hero's dash and power attack.</summary>
internal sealed class HeroAbilityModelProvider(GlobalConfigurationProvider configuration, HeroEventSoundProvider sounds)
{
    private const string ShiftCurve = "ability.param.shift-curve", NameKey = "_ключ_имени";

    private const float PowerCooldown = 3;

    /// <summary>
    /// A hero with another id gets no abilities, and neither curve nor sounds are looked up for it.
    /// </summary>
    public IEnumerable<AbilityModel> GetHeroAbilities(IHeroTestBalanceModel hero) => hero.Id switch
    {
        HeroIdProvider.CrossbowmanBram => [Shift(hero, "hero.crossbowman"), PowerArrows(hero.Id)],
        HeroIdProvider.Selma => [Shift(hero, "hero.sorceress"), FireCone(hero.Id)],
        _ => [],
    };

    /// <summary>Nothing hurts a dashing hero, and nothing can steer him.</summary>
    private AbilityModel Shift(IHeroTestBalanceModel hero, string texts)
    {
        // Checked before the model is built, so a missing curve shows when the abilities are made
        // and not in the middle of a dash.
        if (!configuration.Configuration.CurveSettingsProvider.TryGetValue(ShiftCurve, out var curve) || curve is null)
            throw new ArgumentException($"Не задана кривая {ShiftCurve} для роста скорости рывка. Add it to GlobalConfiguration.");
        // The trail outlasts the dash by .25 seconds: a JumpDuration of .3 gives ends at .3 and
        // .55. HeroShiftAbilityUseCase lets the hero attack again at the first of them, so the
        // dash has to stay the shorter effect.
        return new("ability.jump", AbilityType.Shift, hero.JumpReCharge, [AbleToMove, Rested, NotStunned],
        [
            new("effect.destroy-props-aura", Self, [AtOnce], [After(hero.JumpDuration)],
            [
                new BlockInputActionModel(Self), Sound(hero.Id, SoundEventNameProvider.Shift), new ChangeInvulnerabilityEffectActionModel(Self),
                new ChangeAnimatorStateActionModel("Boost", Self, RevertOnEnd: false), Dash(hero, curve.Curve),
            ]),
            new("effect.shift-vfx", Self, [AtOnce], [After(hero.JumpDuration + .25f)],
                [Show("vfx.charge-trail", VfxUsingEvent.ActiveSkillUsed, VfxTarget.Self, VfxPoint.Body, Self)]),
        ], new("icon.ability.shift", texts + ".skill.description", NameKey));
    }

    /// <summary>
    /// The time is that of the effect around it; HeroShiftAbilityUseCase reads modifier and time
    /// from this model to foretell where the dash ends.
    /// </summary>
    private static ModifyStatByCurveActionModel Dash(IHeroTestBalanceModel hero, Curve curve) =>
        new(SpeedBy(hero.JumpSpeedMultiplier), curve, hero.JumpDuration, Self, RevertOnEnd: true);

    /// <summary>Two arrows that go through everything.</summary>
    private AbilityModel PowerArrows(string heroId) => new("ability.bram.power.attack", AbilityType.Special, PowerCooldown, [Rested, NotStunned],
    [
        new("effect.power-arrow-vfx", Self, [AtOnce], [After(1)],
        [
            Show("vfx.bram.power-shot", VfxUsingEvent.ActiveSkillUsed, VfxTarget.WorldPoint, VfxPoint.Default, Self),
            Sound(heroId, SoundEventNameProvider.AutoAttack), new CameraShakeEffectActionModel(Self),
        ]),
        new("effect.power.arrow", Self, [AtOnce], [],
            [new CreateProjectileActionModel([new("PowerArrow", 22), new("PowerArrow", 22)], "ability.power.arrow", Self, RevertOnEnd: false)]),
    ], new("icon.ability.power.player.crossbowman", "hero.crossbowman.AmmoSkill.description", NameKey));

    /// <summary>Burns everything before the sorceress.</summary>
    private AbilityModel FireCone(string heroId)
    {
        // The same cone serves the harm and the visual, so a change here reaches both.
        var cone = new ConeTargetModel(60, 5, TargetFilter.Enemies | TargetFilter.EnvironmentObject, WorldPositionStay: true);
        // Without end triggers, it is stopped by the effect that begins it, through revert. The
        // shake stands beside the hit, so it comes with a catch and not with the cast.
        var burn = new EffectModel("effect.deal-damage", Self, [Entering(cone, delay: .1f)], [],
            [Hit(1, DamageType.Special), new CameraShakeEffectActionModel(Current)]);
        // Two effects start together: the visual has a second, while the one that burns is over
        // after .1 seconds.
        return new("vfx.selma.fire-cone", AbilityType.Special, PowerCooldown, [Rested, NotStunned],
        [
            new("effect.fire-cone-vfx", Self, [AtOnce], [After(1)],
            [
                Show("vfx.selma.fire-cone", VfxUsingEvent.ActiveSkillUsed, VfxTarget.WorldPoint, VfxPoint.Default, cone),
                Sound(heroId, SoundEventNameProvider.PowerAttack),
            ]),
            new("effect.create-fire-cone", Self, [AtOnce], [After(.1f)],
                [Begin(burn, revert: true), new ChangeAnimatorStateActionModel("Attack2", Self, RevertOnEnd: false)]),
        ], new("icon.ability.power.player.sorceress", "hero.sorceress.AmmoSkill.description", NameKey));
    }

    private PlaySoundEffectActionModel Sound(string heroId, string soundEvent) => new(sounds.GetHeroSoundForEvent(heroId, soundEvent), Self);
}
