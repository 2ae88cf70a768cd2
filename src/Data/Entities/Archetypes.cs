/*
 * Lists the component types of each kind of entity under its archetype id, for ArchetypeProvider
 * to look up. The private arrays are shared stems that grow step by step: impUp, for one, is
 * Enemy, WalkingEnemy, EnemyWithMind, Rat and Skeleton with the flying set on top. Static fields
 * are filled from top to bottom, so a stem must stand above whatever spreads it; below, it would
 * still be null and the class would fail to load. The sets themselves come from ComponentSets, and
 * the values are put in elsewhere, for shots by AmmoRows.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using static Brevane.Tarnwick.Data.Entities.ComponentSets;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>
/// What each kind of entity has. The components of its scene object join it when it is made. A type that is named twice counts once.
/// </summary>
internal static class Archetypes
{
    /// <summary>
    /// The stem of nearly all enemies, whether they walk or not, which is why speed and path
    /// finding are left out and added by WalkingEnemy. The knight's girl, the foot area and the
    /// arms of the imp do not use it and list what they need, so a component added here does not
    /// reach them.
    /// </summary>
    private static readonly ComponentType[] Enemy =
    [
        typeof(InstanceId), typeof(LinkedEntity), typeof(BodyTag), typeof(CopyToObject), .. EnemyComponents, .. SkillsComponents,
        .. WorldTransformComponents, .. PlayerTargetComponents, .. AttackAnimatorComponents,
    ];

    /// <summary>
    /// Adds speed and path finding to Enemy. What is added here reaches rats, skeletons, slimes,
    /// knights, chargers, hounds, golems, imps and the two bosses, but not Healer and Summoner,
    /// which are built on Enemy directly and stand still.
    /// </summary>
    private static readonly ComponentType[] WalkingEnemy = [.. Enemy, .. MoveSpeedComponents, .. PathFinderComponents];

    /// <summary>Its behaviour model leads it. All others are led by the tags of their behaviour.</summary>
    private static readonly ComponentType[] EnemyWithMind = [.. WalkingEnemy, .. AttackTargetComponents, .. MovingAttackComponents];

    /// <summary>
    /// Four ids of rats share this one array, so they have the same components and can differ in
    /// their values alone. Skeleton and Slime are built on it as well: what is added for rats goes
    /// to them and to impUp too.
    /// </summary>
    private static readonly ComponentType[] Rat = [.. EnemyWithMind, typeof(StartMovementDelay), .. ComplexAttackParametersComponents];

    /// <summary>
    /// A rat that also waits before its first attack. The skeleton stormtroopers do not come from
    /// here in spite of their ids; they are chargers, so a change meant for all skeletons has to be
    /// made there too.
    /// </summary>
    private static readonly ComponentType[] Skeleton = [.. Rat, typeof(FirstAttackDelay)];

    /// <summary>
    /// Adds the ids of passive abilities to Skeleton, for the slime and the red slime. The small
    /// ones are made in other ways: slimesmall from EnemyWithMind with a jump attack, and
    /// slime.small.red from Hound. Neither of them gets what is added here.
    /// </summary>
    private static readonly ComponentType[] Slime = [.. Skeleton, typeof(CharacterPassiveAbilitiesIds)];

    /// <summary>
    /// Has the dash attack in place of the complex one of Rat, and neither of the two delays is
    /// named. It serves the knight and the lord. The boss is led by tags and has a list of its own,
    /// and the imp repeats this mixture with a delay and the flying set.
    /// </summary>
    private static readonly ComponentType[] Knight = [.. EnemyWithMind, .. DashAttackParametersComponents];

    /// <summary>
    /// Led by the tags in SpurtBehaviorComponents, not by a behaviour model, so it grows from
    /// WalkingEnemy and skips EnemyWithMind. The common stormtrooper and the assassin add the
    /// simple attack parameters; the stormtrooper miniboss takes the bare array, so a change here
    /// touches all three.
    /// </summary>
    private static readonly ComponentType[] Charger =
        [.. WalkingEnemy, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. NeighborAttackComponents, .. SpurtBehaviorComponents];

    /// <summary>
    /// The same as Charger but for the behaviour, which is HauntEnemyBehaviorComponents instead of
    /// the spurt. The dog and the small red slime add the simple attack parameters, and the dog
    /// miniboss does without them.
    /// </summary>
    private static readonly ComponentType[] Hound =
        [.. WalkingEnemy, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. NeighborAttackComponents, .. HauntEnemyBehaviorComponents];

    /// <summary>
    /// Like Charger and Hound in its delays and near attack, but with the simple behaviour and the
    /// flying set. The common golem and its miniboss share this array, so a component for just one
    /// of them has to be spread into a new list.
    /// </summary>
    private static readonly ComponentType[] Golem =
    [
        .. WalkingEnemy, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. NeighborAttackComponents, .. SimpleBehaviorComponents,
        .. FlyingMobsComponents,
    ];

    /// <summary>
    /// Differs from Golem in three ways: it haunts instead of the simple behaviour, it does not
    /// name FirstAttackDelay, and it carries DestroyAmmoOnEndAttackTag, which marks that its shots
    /// go when the attack ends. The red golem and its miniboss share it.
    /// </summary>
    private static readonly ComponentType[] RedGolem =
    [
        .. WalkingEnemy, typeof(StartMovementDelay), typeof(DestroyAmmoOnEndAttackTag), .. NeighborAttackComponents,
        .. HauntEnemyBehaviorComponents, .. FlyingMobsComponents,
    ];

    /// <summary>
    /// Built on Enemy and not on WalkingEnemy: with the static behaviour it needs neither speed nor
    /// a path, and it attacks from a distance. Summoner grows from it, so what is added for healers
    /// also goes to those who call up mobs.
    /// </summary>
    private static readonly ComponentType[] Healer =
        [.. Enemy, typeof(FirstAttackDelay), typeof(AttackDistance), .. DistantAttackComponents, .. StaticBehaviorComponents];

    /// <summary>
    /// A healer's components with SpawnMobAfterAttack on top. It makes the common cultist, with
    /// simple attack parameters, and the mage miniboss, without them. The common mage is not one of
    /// these: it comes from EnemyWithMind and can walk.
    /// </summary>
    private static readonly ComponentType[] Summoner = [.. Healer, typeof(SpawnMobAfterAttack)];

    /// <summary>Flies until it hits something.</summary>
    private static readonly ComponentType[] Shot =
    [
        typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), .. WorldTransformComponents,
        .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
    ];

    /// <summary>Circles about its golem.</summary>
    private static readonly ComponentType[] Sphere =
    [
        typeof(CopyToObject), typeof(InstanceId), typeof(RadialMovementParameters), typeof(RadiusChangeCooldown), typeof(AmmoDestroyerTag),
        .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
    ];

    /// <summary>A place on the ground that is struck in a moment, by what is linked to it.</summary>
    private static readonly ComponentType[] CastArea =
    [
        typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(LinkedEntity), typeof(AmmoTimeDurationTag),
        .. WorldTransformComponents, .. AmmoBlankDestroyComponents,
    ];

    /// <summary>Hurts whoever is there, for a moment.</summary>
    private static readonly ComponentType[] Blow =
    [
        typeof(AutoDispose), typeof(CopyFromObject), typeof(InstanceId), typeof(AmmoTimeDurationTag), .. WorldTransformComponents,
        .. DamageComponents, .. AmmoBlankDestroyComponents,
    ];

    /// <summary>
    /// One array for burning, frostbite, bleeding and poisoning. EffectOverTimeTriggerTag fits the
    /// way SkillTable makes them, with a trigger that repeats through Every; an instant effect
    /// would need EffectInstantTriggerTag, as the stun has. Frostbite is among them even where its
    /// skill brings no damage and just slows.
    /// </summary>
    private static readonly ComponentType[] LastingDamage =
        [typeof(DamageEffectTag), typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents];

    /// <summary>
    /// Keys must match letter for letter the ids that data and tables use, such as
    /// archetype.effects.burning in SkillTable, because an unknown one makes ArchetypeProvider
    /// throw. Entries are set by index, so a key that is written twice does not fail: the later
    /// list silently takes the place of the earlier. Ids that name a stem directly, such as the
    /// four rats, hold the same array and not copies. Extensions are entries like any other and
    /// list just what they add. This field stays below the stems, since it reads them when it is
    /// filled.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, ComponentType[]> All = new Dictionary<string, ComponentType[]>
    {
        ["archetype.player.crossbowman"] =
        [
            typeof(NearestTargetChangeDelay), typeof(InstanceId), typeof(SlowdownOnAttack), typeof(BodyTag), typeof(CanCastSkillTag),
            typeof(CopyFromObject), typeof(LinkedEntity), typeof(JoystickAttackDirection), typeof(Resist), typeof(DamageModifier),
            typeof(HealthModifier), typeof(TotalDamageModifier), .. MainPlayerComponents, .. WorldTransformComponents,
            .. MoveSpeedComponents, .. AttackTargetComponents, .. EnemyTargetComponents,
        ],
        ["archetype.player.crossbowman.body"] =
            [typeof(BodyTag), typeof(JoystickAttackDirection), .. PlayerComponents, .. MoveSpeedComponents, .. PlayerAnimatorComponents],
        ["archetype.player.crossbowman.arms"] =
            [typeof(ArmsTag), typeof(JoystickAttackDirection), .. PlayerComponents, .. MoveSpeedComponents, .. PlayerAttackAnimatorComponents],

        ["archetype.enemy.rat"] = Rat,
        ["archetype.enemy.alpha.rat"] = Rat,
        ["archetype.enemy.shaggy.rat"] = Rat,
        ["archetype.enemy.shaggy.rat.warrior"] = Rat,
        ["archetype.enemy.skeleton"] = Skeleton,
        ["archetype.enemy.skeleton.stormtrooper"] = [.. Charger, .. SimpleAttackParametersComponents],
        ["archetype.enemy.skeleton.stormtrooper.miniboss"] = Charger,
        ["archetype.enemy.slime"] = Slime,
        ["archetype.enemy.slime.red"] = Slime,
        ["archetype.enemy.slimesmall"] =
        [
            .. EnemyWithMind, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. NeighborAttackComponents, .. JumpAttackParametersComponents,
        ],
        ["archetype.enemy.slime.small.red"] = [.. Hound, .. SimpleAttackParametersComponents],
        ["archetype.enemy.dog"] = [.. Hound, .. SimpleAttackParametersComponents],
        ["archetype.enemy.dog.miniboss"] = Hound,
        ["archetype.enemy.imp"] = [.. EnemyWithMind, typeof(StartMovementDelay), .. FlyingMobsComponents, .. DashAttackParametersComponents],
        ["archetype.enemy.imp.arms"] = [typeof(EnemyTag), typeof(ArmsTag), typeof(LinkedEntity), .. CanAttackComponents],
        ["archetype.enemy.imp.arm"] = [typeof(EnemyTag), typeof(ArmTag)],
        ["archetype.enemy.impUp"] = [.. Skeleton, .. FlyingMobsComponents],
        ["archetype.enemy.impUp.miniboss"] =
            [.. WalkingEnemy, typeof(FirstAttackDelay), .. DistantAttackComponents, .. SimpleBehaviorComponents, .. FlyingMobsComponents],
        ["archetype.enemy.cultist"] = [.. Summoner, .. SimpleAttackParametersComponents],
        ["archetype.enemy.cultist.assassin"] = [.. Charger, .. SimpleAttackParametersComponents],
        ["archetype.enemy.cultist.healer"] = [.. Healer, .. SimpleAttackParametersComponents],
        ["archetype.enemy.cultist.mage"] = [.. EnemyWithMind, typeof(FirstAttackDelay), .. ComplexAttackParametersComponents],
        ["archetype.enemy.cultist.mage.miniboss"] = Summoner,
        ["archetype.enemy.golem"] = Golem,
        ["archetype.enemy.golem.miniboss"] = Golem,
        ["archetype.enemy.golem.red"] = RedGolem,
        ["archetype.enemy.golem.red.miniboss"] = RedGolem,
        ["archetype.enemy.golem.boss"] =
        [
            .. WalkingEnemy, typeof(FirstAttackDelay), typeof(StartMovementDelay), typeof(GolemBossBehaviorTag), typeof(GolemBossAttackCooldown),
            typeof(GolemBossMovementTag), typeof(GolemAttackStatus), typeof(AnimatedDeathTag), .. NeighborAttackComponents,
            .. MovingAttackComponents, .. BossComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.knight"] = Knight,
        ["archetype.enemy.knight.lord"] = Knight,
        ["archetype.enemy.knight.boss"] =
        [
            .. WalkingEnemy, typeof(FirstAttackDelay), typeof(AnimatedDeathTag), typeof(AttackDistance), typeof(AggressiveStateTag),
            typeof(StepsCooldown), typeof(KnightBossCastAreaAmmoParameters), typeof(KnightBossCastAmmoAroundParameters),
            typeof(KnightBossRandomAttackCooldown), .. NeighborAttackComponents, .. KnightBossBehaviorComponents, .. BossComponents,
            .. FlyingMobsComponents,
        ],
        ["archetype.enemy.knight.girl"] =
        [
            typeof(InstanceId), typeof(FirstAttackDelay), typeof(AnimatedDeathTag), typeof(KnightBossGirlTag), .. EnemyComponents,
            .. SkillsComponents, .. WorldTransformComponents, .. DistantAttackComponents, .. AttackAnimatorComponents,
        ],
        ["archetype.enemy.footArea"] = [typeof(FootAreaTag), typeof(CopyFromObject), .. EnemyComponents, .. WorldTransformComponents],
        ["archetype.character.healthBar"] = [typeof(HpBarTag)],
        ["archetype.character.scaleContainer"] = [typeof(ScaleContainerTag)],
        ["archetype.props"] = [typeof(PropsTag), typeof(InstanceId), typeof(Damage), typeof(CanReceiveDamage), typeof(PlayerTargetTag)],

        ["archetype.ammo.arrow"] = [.. Shot, typeof(AmmoSkill)],
        ["archetype.projectile.power.arrow"] =
        [
            typeof(CopyToObject), typeof(DestroyOnImpact), typeof(InstanceId), typeof(AmmoSkill), typeof(AmmoParentEntity),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents,
        ],
        ["archetype.ammo.fire"] = [.. Shot, typeof(AmmoSkill)],
        ["archetype.ammo.invisible"] = [.. Shot, typeof(AmmoSkill)],
        ["archetype.ammo.cultist.healer"] = [.. Shot, typeof(MoveToPlayerDirectionTag)],
        ["archetype.ammo.girl.fire"] = [.. Shot, typeof(MoveToPlayerDirectionTag)],
        ["archetype.knightBoss.single.ammo"] = Shot,
        ["archetype.ammo.skeleton.aoe"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(AmmoSkill), typeof(DamageDistance),
            .. WorldTransformComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.near.attack"] = Blow,
        ["archetype.ammo.fireCast"] = CastArea,
        ["archetype.ammo.fireCast.bullets"] = Blow,
        ["archetype.ammo.knight.cast.area.ammo"] = CastArea,
        ["archetype.ammo.knight.cast.area.ammo.bullets"] =
        [
            typeof(Ammo), typeof(AutoDispose), typeof(CopyFromObject), typeof(InstanceId), typeof(AmmoTimeDurationTag),
            typeof(AmmoParentEntity), typeof(AmmoDamageParameters), .. WorldTransformComponents, .. DamageComponents,
        ],
        ["archetype.golem.boss.ammo.rock"] =
        [
            typeof(CopyToObject), typeof(InstanceId), typeof(AmmoStopPosition), typeof(AmmoCanStopTag), typeof(AmmoStopState),
            typeof(AmmoGolemBossRockTag), .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBaseComponents,
        ],
        ["archetype.golemBoss.sphere.ammo"] = [.. Sphere, typeof(AmmoGolemBossSphereTag)],
        ["archetype.golem.red.sphere.ammo"] = [.. Sphere, typeof(AmmoSkill), typeof(AmmoDestroySkill)],
        ["archetype.ammo.ricochet.extenstion"] = [typeof(AmmoRicochetParameters)],
        ["archetype.ammo.kickBack.extenstion"] = [typeof(KickBackOnAttackParameters)],

        ["archetype.trap.spikes"] =
        [
            typeof(TrapTag), typeof(TrapTarget), typeof(InstanceId), typeof(AttackDistance), typeof(RoomInstanceId),
            typeof(CanBeBrokenTrapTag), .. WorldTransformComponents, .. DamageMaxHealthPercentageComponents, .. AttackParametersComponents,
        ],
        ["archetype.trap.deep"] =
        [
            typeof(TrapTag), typeof(DeepTrapTag), typeof(TrapTarget), typeof(InstanceId), typeof(AttackDistance), typeof(RoomInstanceId),
            typeof(DeepTrapEffect), .. DamageMaxHealthPercentageComponents,
        ],
        ["archetype.level.item.heal"] =
        [
            typeof(LevelItem), typeof(CopyToObject), typeof(InstanceId), typeof(LevelItemSkill), typeof(NearestTarget),
            .. WorldTransformComponents, .. MoveSpeedComponents,
        ],
        ["archetype.level.item.cultist.bomb"] =
        [
            typeof(LevelItem), typeof(CopyToObject), typeof(Damage), typeof(CultistBombLevelItemTag), typeof(InstanceId),
            .. WorldTransformComponents,
        ],
        ["archetype.level.item.slime.fire.trap"] =
        [
            typeof(LevelItem), typeof(CopyToObject), typeof(Damage), typeof(LevelItemSkill), typeof(InstanceId), typeof(NearestTarget),
            typeof(LevelItemLifeTime), .. WorldTransformComponents,
        ],

        ["archetype.effects.stun"] = [typeof(StunEffectTag), typeof(BeforeEndActionTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.burning"] = LastingDamage,
        ["archetype.effects.frostbite"] = LastingDamage,
        ["archetype.effects.bleeding"] = LastingDamage,
        ["archetype.effects.poisoning"] = LastingDamage,
        ["archetype.effects.damage"] = [typeof(DamageEffectTag), typeof(EffectOverTimeTriggerTag), typeof(Damage), .. EffectComponents],
        ["archetype.effects.death.damage"] =
            [typeof(DamageEffectAoeTag), typeof(EffectDeathTriggerTag), typeof(AoeEffectCircleArea), .. EffectComponents],
        ["archetype.effects.damage.aoe.circle"] =
            [typeof(DamageEffectAoeTag), typeof(EffectInstantTriggerTag), typeof(AoeEffectCircleArea), .. EffectComponents],
        ["archetype.effects.damage.aoe.rectangle"] =
            [typeof(DamageEffectAoeTag), typeof(EffectInstantTriggerTag), typeof(AoeEffectRectangleArea), .. EffectComponents],
        ["archetype.effects.heal"] = [typeof(HealEffectTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.heal.allies"] = [typeof(HealAlliesEffectTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.spawn.mob"] =
        [
            typeof(SpawnMobEffectTag), typeof(MobSpawnParameters), typeof(VfxEffectAction), typeof(EffectOverTimeTriggerTag),
            typeof(SpawnedEnemy), .. EffectComponents,
        ],
        ["archetype.effects.spawn.interactive.item"] =
        [
            typeof(SpawnInteractiveObjectEffectTag), typeof(InteractiveObjectSpawnParameters), typeof(VfxEffectAction),
            typeof(EffectOverTimeTriggerTag), typeof(SpawnedEnemy), .. EffectComponents,
        ],
        ["archetype.effects.teleport.random"] = [typeof(TeleportEffectTag), typeof(VfxEffectAction), .. EffectComponents],
        ["archetype.effects.lightning"] = [typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents],
        ["archetype.effects.appearance"] = [typeof(BeforeEndActionTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.trigger.instant"] = [typeof(EffectInstantTriggerTag), typeof(InstantTriggerEffect), .. EffectTriggersComponents],
        ["archetype.effects.trigger.attack"] = [typeof(EffectAttackTriggerTag), .. EffectTriggersComponents],
    };
}
