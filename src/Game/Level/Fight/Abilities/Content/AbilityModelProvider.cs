/*
 * Declares the abilities of artifacts, projectiles and slimes as data, and has the factory make an
 * interactor for each. Lingering, Toxic and AcidTrail build nested effects: a root starts
 * sub-effects through Begin, and these carry the hits and slowdowns. Find looks an interactor up
 * by ability id.
 */
using Brevane.Tarnwick.Data;
using static Brevane.Tarnwick.Abilities.AbilityWords;

namespace Brevane.Tarnwick.Abilities;

/// <summary>The abilities of artifacts, projectiles and enemies.</summary>
internal sealed class AbilityModelProvider
{
    private const float ArtifactEffectChance = .25f, ArtifactEffectDamage = .15f, ArtifactEffectSeconds = 5;

    /// <summary>
    /// The models' initializer has run before this body, so the list is complete, and both lists
    /// keep the same order.
    /// </summary>
    public AbilityModelProvider(IAbilityInteractorFactory interactors) =>
        AbilityInteractors = [.. AbilityModels.Select(interactors.Create)];

    /// <summary>
    /// PowerArrows in HeroAbilityModelProvider names ability.power.arrow, so that id must match in
    /// both places.
    /// </summary>
    public IReadOnlyList<AbilityModel> AbilityModels { get; } =
    [
        Lingering("ability.artifact.FireBreath", "effect.burning", DamageType.Fire),
        Lingering("ability.artifact.poison", "effect.poisoning", DamageType.Acid),
        new("ability.power.arrow", AbilityType.BaseAttack, 0, [Always],
        [
            new("effect.deal-damage", Self, [Entering(Circle(.2f, TargetFilter.Enemies | TargetFilter.EnvironmentObject))], [],
                [Hit(1, DamageType.Special)]),
        ]),
        Toxic("green.slime.ability.passive.toxic", damage: .1f),
        Toxic("green.slime.red.ability.passive.toxic", damage: .15f),
        AcidTrail("green.slime.ability.passive.acid.trail"),
    ];

    /// <summary>One for each model. Enemies have their own, so that each of them rests for itself.</summary>
    public IReadOnlyList<IAbilityInteractor> AbilityInteractors { get; }

    public IAbilityInteractor? Find(string abilityId) =>
        AbilityInteractors.FirstOrDefault(interactor => interactor.AbilityModel.Id == abilityId);

    /// <summary>A hit may set the target on fire, or poison it. Each time adds to the harm, which comes once a second.</summary>
    private static AbilityModel Lingering(string id, string effect, DamageType type)
    {
        // One such effect serves all stacks and grows with them: at base damage 100, one stack
        // costs 15 a second, two cost 30.
        var harm = new EffectModel(effect + ".damage", Current, [Every(1)], [Count(effect, 0), OwnerDied],
            [Hit(ArtifactEffectDamage, type, DamageValueType.StackDamage)]);
        // With onlyNow this starts just when the count is exactly 1; a second hit makes it 2, so
        // no second harm is begun.
        var first = new EffectModel(effect + ".init", Current, [Count(effect, 1, onlyNow: true)], [Count(effect, 0), OwnerDied],
            [Begin(harm), Show(effect + ".vfx", VfxUsingEvent.Cycled, VfxTarget.Enemy, VfxPoint.Body, Current)]);
        // Each hit holds its own count for 5 seconds: two hits 3 seconds apart count 1, then 2,
        // then 1 from second 5 and 0 from second 8.
        var state = new EffectModel(effect + ".state", Current, [AtOnce], [After(ArtifactEffectSeconds), OwnerDied],
            [new IncrementEffectCountActionModel(effect, Current, RevertOnEnd: true)]);
        // state goes before first, since first looks at the count that state has just raised.
        return new(id, AbilityType.BaseAttack, 0, [Always],
            [new(effect + ".root", Current, [new ChanceTriggerModel(ArtifactEffectChance)], [AtOnce], [Begin(state), Begin(first)])]);
    }

    /// <summary>Hurts and slows whoever stands beside the slime.</summary>
    private static AbilityModel Toxic(string id, float damage)
    {
        var area = Circle(.6f, TargetFilter.Enemies);
        var slow = new EffectModel(id + ".slow", Self, [Entering(area)], [After(.5f), OwnerDied], [ChangeSpeed(-.3f)]);
        // It has no end of its own; the root stops it after .1 seconds through revert.
        var hit = new EffectModel(id + ".damage", Self, [Entering(area)], [], [Hit(damage, DamageType.Base)]);
        // The slowing root lasts as long as the rest between casts, so one slowdown can take over
        // from another.
        return new(id, AbilityType.BaseAttack, .5f, [Rested],
        [
            new(id + ".root.slow", Self, [AtOnce], [After(.5f), OwnerDied], [Begin(slow, revert: true)]),
            new(id + ".root.damage", Self, [AtOnce], [After(.1f)], [Begin(hit, revert: true)]),
        ]);
    }

    /// <summary>Leaves a puddle behind every few steps.</summary>
    private static AbilityModel AcidTrail(string id)
    {
        var area = Circle(.4f, TargetFilter.Enemies) with { WorldPositionStay = true };
        var hit = new EffectModel(id + ".damage", Self, [Entering(area), Every(.5f)], [], [Hit(.05f, DamageType.Base)]);
        var slow = new EffectModel(id + ".slow", Self, [Entering(area)], [], [ChangeSpeed(-.15f)]);
        var look = Show("effect.acid.trail.vfx", VfxUsingEvent.Cycled, VfxTarget.WorldPoint, VfxPoint.Default, Self);
        // No rest is asked for; the distance walked sets the pace. After 1.5 seconds the root
        // takes hit, slowdown and visual away with it, as neither hit nor slow has an end trigger.
        return new(id, AbilityType.BaseAttack, 0, [new UnitMovedByDistancePredicateModel(.4f)],
        [
            new(id + ".root.damage", Self, [AtOnce], [After(1.5f), OwnerDied], [Begin(hit, revert: true), Begin(slow, revert: true), look]),
        ]);
    }

    private static CircleTargetModel Circle(float range, TargetFilter filter) => new(range, filter, WorldPositionStay: false);
}
