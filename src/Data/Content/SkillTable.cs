/*
 * Builds the list of skills, each with an id, a sound and one or more effects. Make calls a
 * factory such as Burning or Summons and gives it the numbers in which the skills differ. A
 * factory joins an EffectBaseModel, which has the archetype, components, trigger and duration, to
 * EffectParameters, which has the chance and the targets. Helpers at the end make triggers,
 * durations, damage and visuals out of plain numbers and names. The archetype ids must be keys of
 * Archetypes.All, since ArchetypeProvider throws for one that it does not know.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;
using static Brevane.Tarnwick.Data.Models.Skills.EffectTargets;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What attacks, traps, items and enemies can do to others beside plain damage.</summary>
internal static class SkillTable
{
    /// <summary>
    /// One instance serves all instant effects, so it must not be changed through any of them.
    /// </summary>
    private static readonly IEffectTriggerModel AtOnce = new EffectInstantTriggerModel();

    /// <summary>
    /// Once is a single tick, for effects that act one time. WhileCasterLives is ended by the
    /// caster's death and not by a count, which suits summoners that repeat until they are killed.
    /// </summary>
    private static readonly IEffectDurationModel Once = Ticks(1), WhileCasterLives = new EffectDurationModel(1, DurationType.CasterDie);

    /// <summary>Of the damage of whoever bursts.</summary>
    private const float Burst = 1 / 3f;

    /// <summary>
    /// Makes new models on each call. The ids are what other tables go by: TrapTable, for one,
    /// names skill.appearance.
    /// </summary>
    public static IReadOnlyList<ISkillModel> Make()
    {
        // This one instance goes into skill.stun, skill.appearance and skill.lightning, so a new
        // length here changes all three. The global and the short stun are made on their own, with
        // 5 and .5 seconds.
        var stun = Stun(.7f, new("parameters.stun", 1, 1, Caster));
        return
        [
            Skill("skill.stun", "StunSkill", stun),
            Skill("skill.stun.global", "StunSkill", Stun(5, new("parameters.stun.global", 1, 1, AllTargets))),
            Skill("skill.stun.short", "StunSkill", Stun(.5f, new("parameters.stun", 1, 1, Caster))),
            Skill("skill.appearance", "StunSkill", Appearance(), stun),
            Skill("skill.heal", "HealSkill", Heal(.5f, Caster)),
            Skill("skill.level.item.heal", "HealSkill", Heal(.1f, CurrentTarget)),
            Skill("skill.ammo.frostbite", Frostbite(.2f)),
            Skill("skill.ammo.firebreath", Burning(1)),
            Skill("skill.slime.trap.burning", Burning(.9f, share: .35f)),   // a tenth of the hero's health
            Skill("skill.mob.firebreath", Burning(.5f)),
            Skill("skill.ammo.poisoning", Poisoning(.2f)),
            Skill("skill.mob.poisoning", Poisoning(.5f)),
            Skill("skill.enemy.cultist.assassin.poisoning", Poisoning(.5f)),
            Skill("skill.lightning", "StunSkill", Lightning(), stun),
            Skill("skill.ammo.dot", DamageOverTime()),
            Skill("skill.firebreath", FireBreath()),
            Skill("skill.poisoning", StrongPoisoning()),
            Skill("skill.frostbite", Frostbite(1, Lasting(5, DamageType.Frost))),
            Skill("skill.skeleton.spawn", Summons("skeleton", every: 3, atOnce: 2)),
            Skill("skill.slime.small.spawn", Summons("slimesmall", every: 4, atOnce: 4)),
            Skill("skill.cultist.spawn.bomb", BombSummons()),
            Skill("skill.bleeding", Bleeding(1)),
            Skill("skill.dog.bleeding", Bleeding(.5f)),
            Skill("skill.death.damage", DeathBlast()),
            Skill("skill.damage.aoe", Blast()),
            Skill("skill.slime.small.red.trap", FireTrapSummons()),
            Skill("skill.cultist.heal.allies", HealAllies()),
            Skill("skill.teleport.random.position", Teleport()),
            SkeletonBlow("skeleton", 2.3f, 1.2f),
            SkeletonBlow("skeleton.stormtrooper", 2.8f, 1.3f),
            SkeletonBlow("skeleton.warrior", 2.8f, 1.5f),
            SkeletonBlow("skeleton.ancient.warrior", 2.8f, 1.7f),
            SkeletonBlow("skeleton.titan", 2.8f, 1.8f),
            SkeletonBlow("skeleton.god.bones", 3, 2),
        ];
    }

    // Seen only if it comes about, or there would be stars over enemies that go on fighting.
    private static EffectModel Stun(float seconds, EffectParameters parameters) => new(
        new EffectBaseModel(
            "effect.stun", "archetype.effects.stun",
            [
                new VfxEffectActionModel("Stun", VfxConstants.Effects), new VfxEffectActionTypeModel(ActionType.Action),
                new VfxEffectTargetModel(IsCasterTarget: false),
            ],
            AtOnce, Seconds(seconds)),
        parameters);

    /// <summary>
    /// Lasts one second, a little longer than the .7 seconds of the stun that follows it in
    /// skill.appearance.
    /// </summary>
    private static EffectModel Appearance() => new(
        new EffectBaseModel("effect.appearance", "archetype.effects.appearance", Seen("Appearance"), AtOnce, Seconds(1)),
        new EffectParameters("parameters.appearance", 1, .9f, Caster));

    /// <summary>
    /// The share is a fraction: .5 for skill.heal and .1 for the item that lies in a level. It acts
    /// once, and SelfDestroyVfx is set because such a short effect does not stay to take its visual
    /// away.
    /// </summary>
    private static EffectModel Heal(float share, EffectTargets targets) => new(
        new EffectBaseModel(
            "effect.heal", "archetype.effects.heal", [new HealPercentageModel(share), .. Seen("HealOnce")], AtOnce, Once, SelfDestroyVfx: true),
        new EffectParameters("parameters.heal", 1, 1, targets));

    /// <summary>
    /// Slows by .9 for ten ticks, half a second apart, so for about five seconds. It does no damage
    /// by itself: skill.frostbite passes a Lasting of 5 in more, and skill.ammo.frostbite passes
    /// nothing.
    /// </summary>
    private static EffectModel Frostbite(float chance, params IComponentDataModel[] more) => new(
        new EffectBaseModel(
            "effect.frostbite", "archetype.effects.frostbite", [.. more, new EffectMoveSpeedModifierModel(-.9f), .. Seen("FrozenState")],
            Every(.5f), Ticks(10), ShowIcon: true),
        new EffectParameters("parameters.frostbite", chance, 1, CurrentTarget));

    /// <summary>
    /// Has a tick each second for three seconds. An enemy's burning takes a share of that enemy's
    /// damage, .2 unless the caller gives another; anybody else's takes 2.
    /// </summary>
    private static EffectModel Burning(float chance, float share = .2f) => new(
        new EffectBaseModel(
            "effect.burning", "archetype.effects.burning", [Growing(share, 2, DamageType.Fire), .. Seen("FireBreath")], Every(1), Seconds(3), ShowIcon: true),
        new EffectParameters("parameters.burning", chance, 1, CurrentTarget));

    /// <summary>
    /// Shares its effect and parameter ids with Burning but not its numbers: fixed damage of 5 on
    /// fifty ticks, half a second apart, so about 25 seconds. A search by those ids alone cannot
    /// tell the two apart.
    /// </summary>
    private static EffectModel FireBreath() => new(
        new EffectBaseModel(
            "effect.burning", "archetype.effects.burning", [Lasting(5, DamageType.Fire), .. Seen("FireBreath")], Every(.5f), Ticks(50),
            ShowIcon: true),
        new EffectParameters("parameters.burning", 1, 1, CurrentTarget));

    /// <summary>
    /// Ticks each second for six seconds. The share of .04 is small beside the .2 of Burning, but
    /// it works for twice as long: six times .04 is .24, against .6 for three ticks of fire.
    /// </summary>
    private static EffectModel Poisoning(float chance) => new(
        new EffectBaseModel(
            "effect.poisoning", "archetype.effects.poisoning", [Growing(.04f, 1, DamageType.Acid), .. Seen("ToxinLoop", "DaggerPoison")], Every(1), Seconds(6),
            ShowIcon: true),
        new EffectParameters("parameters.poisoning", chance, 1, CurrentTarget));

    /// <summary>
    /// The sure form of Poisoning, under the same ids: chance 1, and a fixed 3 on ten ticks within
    /// about five seconds, whoever casts it.
    /// </summary>
    private static EffectModel StrongPoisoning() => new(
        new EffectBaseModel(
            "effect.poisoning", "archetype.effects.poisoning", [Lasting(3, DamageType.Acid), .. Seen("ToxinLoop", "DaggerPoison")],
            Every(.5f), Ticks(10), ShowIcon: true),
        new EffectParameters("parameters.poisoning", 1, 1, CurrentTarget));

    /// <summary>
    /// Counts ticks where Poisoning counts seconds; with one tick a second, six of them come to
    /// about the same time. Its damage type is Special.
    /// </summary>
    private static EffectModel Bleeding(float chance) => new(
        new EffectBaseModel(
            "effect.bleeding", "archetype.effects.bleeding", [Growing(.025f, 1, DamageType.Special), .. Seen("BleedingLoop")], Every(1), Ticks(6),
            ShowIcon: true),
        new EffectParameters("parameters.bleeding", chance, 1, CurrentTarget));

    /// <summary>
    /// Has no damage component, just the visual for two seconds. What it does to others comes from
    /// the stun that stands beside it in skill.lightning.
    /// </summary>
    private static EffectModel Lightning() => new(
        new EffectBaseModel("effect.lightning", "archetype.effects.lightning", Seen("Lightning"), AtOnce, Seconds(2)),
        new EffectParameters("parameters.lightning", 1, 1, AllTargets));

    /// <summary>
    /// Comes about in half of the cases, then does 5 of the Base type on five ticks, half a second
    /// apart. It adds no visual components and no icon.
    /// </summary>
    private static EffectModel DamageOverTime() => new(
        new EffectBaseModel("effect.ammo.damage", "archetype.effects.damage", [Lasting(5)], Every(.5f), Ticks(5)),
        new EffectParameters("parameters.dot", .5f, 1, CurrentTarget));

    /// <summary>
    /// The word in who goes into two ids: skeleton makes effect.skeleton.spawn and calls up
    /// enemy.skeleton, so it must be an enemy's id without the prefix. With every: 3 and atOnce: 2
    /// the model asks for two skeletons every three seconds until the caster dies.
    /// </summary>
    private static EffectModel Summons(string who, float every, int atOnce) => new(
        new EffectBaseModel(
            $"effect.{who}.spawn", "archetype.effects.spawn.mob", [new MobSpawnParametersModel("enemy." + who, atOnce), .. SeenSpawning()],
            Every(every), WhileCasterLives),
        new EffectParameters("parameters.dot", 1, 1, None));

    /// <summary>
    /// Like Summons, but with the components for an interactive item and the matching archetype:
    /// one bomb every three seconds while the caster lives.
    /// </summary>
    private static EffectModel BombSummons() => new(
        new EffectBaseModel(
            "effect.cultist.spawn.bomb", "archetype.effects.spawn.interactive.item",
            [new InteractiveItemSpawnParametersModel("level.item.cultist.bomb", 1), .. SeenSpawning()], Every(3), WhileCasterLives),
        new EffectParameters("parameters.dot", 1, 1, CurrentTarget));

    /// <summary>
    /// Ends after one tick although its trigger repeats every six seconds, because the duration is
    /// Once. SpawnOnTarget is set here and not for the bomb. The visual components name no path, so
    /// there is a type and a target but nothing to show.
    /// </summary>
    private static EffectModel FireTrapSummons() => new(
        new EffectBaseModel(
            "effect.slime.red.spawn.trap", "archetype.effects.spawn.interactive.item",
            [
                new InteractiveItemSpawnParametersModel("level.item.fire.trap", 5, SpawnOnTarget: true), new VfxEffectActionTypeModel(),
                new VfxEffectTargetModel(IsCasterTarget: false),
            ],
            Every(6), Once),
        new EffectParameters("parameters.dot", 1, 1, CurrentTarget));

    /// <summary>
    /// Waits for the death trigger, so it must be on the one who is to burst. The damage is a third
    /// of that one's own, which makes 10 for a damage of 30, in a circle of 3.
    /// </summary>
    private static EffectModel DeathBlast() => new(
        new EffectBaseModel(
            "effect.death.damage", "archetype.effects.death.damage",
            [new DamageTableModel(DamageType.Fire, Share: Burst), new AoeEffectCircleAreaModel(3), .. SeenOnCaster("SlimeExplosion", VfxConstants.Effects)],
            new EffectDeathTriggerModel(), Once),
        new EffectParameters("parameters.death.damage", 1, 1, AllTargets));

    /// <summary>
    /// The same share of damage as DeathBlast, but at once, in a smaller circle of 2 and without a
    /// visual of its own.
    /// </summary>
    private static EffectModel Blast() => new(
        new EffectBaseModel(
            "effect.aoe.damage", "archetype.effects.damage.aoe.circle", [new DamageTableModel(DamageType.Fire, Share: Burst), new AoeEffectCircleAreaModel(2)],
            AtOnce, Once),
        new EffectParameters("parameters.aoe.damage", 1, 1, AllTargets));

    /// <summary>
    /// Targets None, since the HealAlliesEffectModel marks whom it is for; the share of .5 is the
    /// same as in skill.heal.
    /// </summary>
    private static EffectModel HealAllies() => new(
        new EffectBaseModel(
            "effect.cultist.heal.allies", "archetype.effects.heal.allies",
            [new HealAlliesEffectModel(), new HealPercentageModel(.5f), .. Seen("HealOnce")], AtOnce, Once, SelfDestroyVfx: true),
        new EffectParameters("parameters.heal.allies", 1, 1, None));

    /// <summary>
    /// Acts on the attack trigger again and again until the caster dies, and shows itself on the
    /// caster, who is the one that moves.
    /// </summary>
    private static EffectModel Teleport() => new(
        new EffectBaseModel(
            "effect.teleport.to.random.position", "archetype.effects.teleport.random", SeenOnCaster("SkeletonSpawn", VfxConstants.Enemies),
            new EffectAttackTriggerModel(), WhileCasterLives),
        new EffectParameters("parameters.teleport.random.position", 1, 1, None));

    // As strong as the skeleton that strikes.
    private static SkillModel SkeletonBlow(string who, float width, float height) => Skill(
        $"skill.damage.{who}.aoe",
        new EffectModel(
            new EffectBaseModel(
                $"effect.{who}.aoe.damage", "archetype.effects.damage.aoe.rectangle",
                [new DamageTableModel(DamageType.Base), new AoeEffectRectangleAreaModel(width, height)], AtOnce, Once),
            new EffectParameters($"parameters.{who}.aoe.damage", 1, 1, CurrentTarget)));

    /// <summary>
    /// For skills without a sound. The empty string leads to the overload below, and not back here,
    /// because it makes three arguments.
    /// </summary>
    private static SkillModel Skill(string id, IEffectModel effect) => Skill(id, "", effect);

    /// <summary>
    /// Keeps the effects in the order given, such as the appearance before its stun.
    /// </summary>
    private static SkillModel Skill(string id, string sound, params IEffectModel[] effects) => new(id, effects, sound);

    /// <summary>
    /// Sets how often an effect acts; how long it goes on is up to the duration beside it.
    /// </summary>
    private static EffectOverTimeTriggerModel Every(float seconds) => new(seconds);

    private static EffectDurationModel Seconds(float value) => new(value, DurationType.Time);

    /// <summary>
    /// The time that this takes depends on the trigger: ten ticks with Every(.5f) are about five
    /// seconds, with Every(1) about ten.
    /// </summary>
    private static EffectDurationModel Ticks(float value) => new(value, DurationType.Ticks);

    /// <summary>
    /// The damage is the same whoever casts it, unlike that of Growing. The source DotEffect marks
    /// both as damage from an effect and not from a blow.
    /// </summary>
    private static DamageModel Lasting(float damage, DamageType type = DamageType.Base) => new(damage, type, DamageSource.DotEffect);

    /// <param name="share">Of the damage of the enemy who casts it.</param>
    /// <param name="damage">From anybody else.</param>
    private static DamageTableModel Growing(float share, float damage, DamageType type) => new(type, DamageSource.DotEffect, share, damage);

    /// <summary>On the victim, as long as the effect lasts.</summary>
    private static IComponentDataModel[] Seen(params string[] names) => SeenOnVictim([.. names.Select(name => (name, VfxConstants.Effects))]);

    /// <summary>
    /// Its visual is filed under Enemies, and Seen looks under Effects, so it has to go to
    /// SeenOnVictim directly.
    /// </summary>
    private static IComponentDataModel[] SeenSpawning() => SeenOnVictim(("SkeletonSpawn", VfxConstants.Enemies));

    /// <summary>
    /// However many paths there are, they go into one action model, so the result has three
    /// components: ToxinLoop and DaggerPoison share theirs. The action type stays at its default,
    /// where SeenOnCaster asks for ActionType.Action.
    /// </summary>
    private static IComponentDataModel[] SeenOnVictim(params (string, string)[] paths) =>
        [new VfxEffectActionModel(paths), new VfxEffectActionTypeModel(), new VfxEffectTargetModel(IsCasterTarget: false)];

    /// <summary>Each time the effect acts.</summary>
    private static IComponentDataModel[] SeenOnCaster(string name, string category) =>
        [new VfxEffectActionModel(name, category), new VfxEffectActionTypeModel(ActionType.Action), new VfxEffectTargetModel(IsCasterTarget: true)];
}
