using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>
/// What each kind of entity has. The components of its scene object join it when it is made. A type that is named twice counts once.
/// </summary>
internal static class Archetypes
{
    private static readonly ComponentType[] WorldTransformComponents = [typeof(Rotation), typeof(Position)];

    private static readonly ComponentType[] MoveComponents = [typeof(MoveDirection), typeof(CharacterScaledDirection)];

    private static readonly ComponentType[] MoveSpeedComponents =
    [
        typeof(MoveSpeed), typeof(MoveSpeedMultiplier), typeof(MoveSpeedMultiplierModifier), typeof(MoveSpeedMultiplierChangedTag),
        .. MoveComponents,
    ];

    private static readonly ComponentType[] DamageComponents = [typeof(Damage), typeof(DamageDistance)];

    private static readonly ComponentType[] AmmoBaseComponents =
    [
        typeof(Ammo), typeof(PrevTarget), typeof(AmmoDamageParameters), typeof(AmmoParentEntity),
    ];

    private static readonly ComponentType[] AmmoBlankDestroyComponents = [typeof(AmmoBlankDestroyTag), .. AmmoBaseComponents];

    private static readonly ComponentType[] DamageMaxHealthPercentageComponents = [typeof(DamageMaxHealth), typeof(DamageDistance)];

    private static readonly ComponentType[] CanAttackComponents = [typeof(CanAttackTag)];

    private static readonly ComponentType[] MovingAttackComponents = [typeof(CanMoveTag)];

    private static readonly ComponentType[] AttackTargetComponents =
    [
        typeof(NearestTarget), typeof(CharacterAttackDirection), .. CanAttackComponents, .. DamageComponents,
    ];

    private static readonly ComponentType[] AttackParametersComponents = [typeof(AttackPrepareDuration), typeof(AttackCooldown)];

    private static readonly ComponentType[] SimpleAttackParametersComponents =
    [
        typeof(SimpleAttackParameters), .. AttackParametersComponents,
    ];

    private static readonly ComponentType[] ComplexAttackParametersComponents =
    [
        typeof(ComplexAttackParameters), .. AttackParametersComponents,
    ];

    private static readonly ComponentType[] JumpAttackParametersComponents = [typeof(JumpAttackParameters), .. AttackParametersComponents];

    private static readonly ComponentType[] DashAttackParametersComponents = [typeof(DashAttackParameters), .. AttackParametersComponents];

    private static readonly ComponentType[] DistantAttackComponents =
    [
        typeof(DistantAttackTag), .. AttackTargetComponents, .. AttackParametersComponents,
    ];

    private static readonly ComponentType[] RestWalkBehaviorComponents = [typeof(RestWalkTag), typeof(RestWalkParameters)];

    private static readonly ComponentType[] SimpleBehaviorComponents =
    [
        typeof(BehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(OptimalAttackQuantity), typeof(AttackPositionStatus), typeof(SimpleEnemyBehaviorTag), .. MovingAttackComponents,
        .. RestWalkBehaviorComponents,
    ];

    private static readonly ComponentType[] StaticBehaviorComponents = [typeof(StaticEnemyBehaviorTag), typeof(AttackPositionStatus)];

    private static readonly ComponentType[] SpurtBehaviorComponents =
    [
        typeof(SpurtBehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(AttackPositionStatus), typeof(SpurtBehaviorTag), .. MovingAttackComponents, .. RestWalkBehaviorComponents,
    ];

    private static readonly ComponentType[] HauntEnemyBehaviorComponents =
    [
        typeof(BehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(OptimalAttackQuantity), typeof(AttackPositionStatus), typeof(HauntEnemyBehaviorTag), .. MovingAttackComponents,
        .. RestWalkBehaviorComponents,
    ];

    private static readonly ComponentType[] KnightBossBehaviorComponents =
    [
        typeof(BossKnightBehaviorParameters), typeof(AggressivePositionStatus), typeof(OptimalAttackQuantity),
        typeof(AttackPositionStatus), typeof(KnightBossBehaviorTag), .. MovingAttackComponents,
    ];

    private static readonly ComponentType[] BossComponents = [typeof(BossTag)];

    private static readonly ComponentType[] NeighborAttackComponents =
    [
        typeof(NeighborAttackTag), .. AttackTargetComponents, .. AttackParametersComponents,
    ];

    private static readonly ComponentType[] ReceiveDamageComponents =
    [
        typeof(Health), typeof(HealPercentage), typeof(CanReceiveDamage), typeof(IgnoredEffect), typeof(HealAbsolut),
    ];

    private static readonly ComponentType[] PlayerComponents = [typeof(PlayerTag)];

    private static readonly ComponentType[] MainPlayerComponents = [typeof(MainPlayerTag), typeof(InteractionBlocker), .. PlayerComponents];

    private static readonly ComponentType[] EnemyComponents = [typeof(EnemyTag), typeof(InteractionBlocker), typeof(RoomInstanceId)];

    private static readonly ComponentType[] SkillsComponents = [typeof(SkillElement)];

    private static readonly ComponentType[] EnemyTargetComponents = [typeof(EnemyTargetTag), .. ReceiveDamageComponents];

    private static readonly ComponentType[] PlayerTargetComponents = [typeof(PlayerTargetTag), .. ReceiveDamageComponents];

    private static readonly ComponentType[] AnimatorComponents = [typeof(AnimationState), typeof(AnimationStateChangedTag)];

    private static readonly ComponentType[] AttackAnimatorComponents =
    [
        typeof(AttackSpeedMultiplier), typeof(AttackSpeedMultiplierChangedTag), typeof(AttackAnimationElement), .. AnimatorComponents,
        .. CanAttackComponents,
    ];

    private static readonly ComponentType[] PlayerAnimatorComponents = [typeof(AnimationState), typeof(AnimationStateChangedTag)];

    private static readonly ComponentType[] PlayerAttackAnimatorComponents =
    [
        typeof(AttackSpeedMultiplier), typeof(AttackSpeedMultiplierChangedTag), typeof(AttackAnimationElement),
        .. PlayerAnimatorComponents, .. CanAttackComponents,
    ];

    private static readonly ComponentType[] PathFinderComponents =
    [
        typeof(MovementPositionContainer), typeof(PathfinderHelper), typeof(PathPosition), typeof(TargetMovementPosition),
        typeof(PathfindingParameters),
    ];

    private static readonly ComponentType[] EffectComponents =
    [
        typeof(EffectTag), typeof(EffectCaster), typeof(EffectTarget), typeof(EffectActionChance), typeof(EffectData),
    ];

    private static readonly ComponentType[] EffectTriggersComponents = [typeof(EffectTriggerTag), typeof(EffectTriggerCaster)];

    private static readonly ComponentType[] FlyingMobsComponents = [typeof(IgnoreTrapsTag)];

    private static readonly ComponentType[] EnemyCore =
    [
        typeof(InstanceId), typeof(LinkedEntity), typeof(BodyTag), typeof(CopyToObject), .. EnemyComponents, .. SkillsComponents,
        .. WorldTransformComponents, .. PlayerTargetComponents, .. AttackAnimatorComponents,
    ];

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
        [
            typeof(BodyTag), typeof(JoystickAttackDirection), .. PlayerComponents, .. MoveSpeedComponents, .. PlayerAnimatorComponents,
        ],
        ["archetype.player.crossbowman.arms"] =
        [
            typeof(ArmsTag), typeof(JoystickAttackDirection), .. PlayerComponents, .. MoveComponents, .. MoveSpeedComponents,
            .. PlayerAttackAnimatorComponents,
        ],
        ["archetype.enemy.impUp.miniboss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), .. MoveSpeedComponents, .. DistantAttackComponents, .. PathFinderComponents,
            .. SimpleBehaviorComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.skeleton.stormtrooper.miniboss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. PathFinderComponents, .. SpurtBehaviorComponents,
        ],
        ["archetype.enemy.cultist.mage.miniboss"] =
        [
            .. EnemyCore, typeof(SpawnMobAfterAttack), typeof(FirstAttackDelay), typeof(AttackDistance), .. DistantAttackComponents,
            .. StaticBehaviorComponents,
        ],
        ["archetype.enemy.golem.miniboss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. PathFinderComponents, .. SimpleBehaviorComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.golem.red.miniboss"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), typeof(DestroyAmmoOnEndAttackTag), .. MoveSpeedComponents,
            .. NeighborAttackComponents, .. PathFinderComponents, .. HauntEnemyBehaviorComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.dog.miniboss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. PathFinderComponents, .. HauntEnemyBehaviorComponents,
        ],
        ["archetype.enemy.imp"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), .. MoveSpeedComponents, .. DamageComponents, .. PathFinderComponents,
            .. MovingAttackComponents, .. FlyingMobsComponents, .. AttackTargetComponents, .. DashAttackParametersComponents,
        ],
        ["archetype.enemy.impUp"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), typeof(IgnoreTrapsTag), .. AttackTargetComponents,
            .. PathFinderComponents, .. MovingAttackComponents, .. MoveSpeedComponents, .. ComplexAttackParametersComponents,
            .. AttackParametersComponents,
        ],
        ["archetype.enemy.skeleton"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. PathFinderComponents,
            .. AttackTargetComponents, .. MovingAttackComponents, .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.skeleton.stormtrooper"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. PathFinderComponents, .. SpurtBehaviorComponents, .. SimpleAttackParametersComponents,
        ],
        ["archetype.enemy.dog"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. PathFinderComponents, .. HauntEnemyBehaviorComponents, .. SimpleAttackParametersComponents,
        ],
        ["archetype.enemy.rat"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. MoveSpeedComponents, .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.alpha.rat"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. MoveSpeedComponents, .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.shaggy.rat"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. MoveSpeedComponents, .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.shaggy.rat.warrior"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. MoveSpeedComponents, .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.slime"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), typeof(CharacterPassiveAbilitiesIds),
            .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents, .. MoveSpeedComponents,
            .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.slime.red"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), typeof(CharacterPassiveAbilitiesIds),
            .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents, .. MoveSpeedComponents,
            .. ComplexAttackParametersComponents,
        ],
        ["archetype.enemy.slimesmall"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MovingAttackComponents, .. MoveSpeedComponents,
            .. NeighborAttackComponents, .. JumpAttackParametersComponents, .. PathFinderComponents,
        ],
        ["archetype.enemy.slime.small.red"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. SimpleAttackParametersComponents, .. PathFinderComponents, .. HauntEnemyBehaviorComponents,
        ],
        ["archetype.enemy.cultist"] =
        [
            .. EnemyCore, typeof(SpawnMobAfterAttack), typeof(FirstAttackDelay), typeof(AttackDistance), .. DistantAttackComponents,
            .. SimpleAttackParametersComponents, .. StaticBehaviorComponents,
        ],
        ["archetype.enemy.cultist.mage"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), .. ComplexAttackParametersComponents, .. AttackTargetComponents,
            .. PathFinderComponents, .. MovingAttackComponents, .. MoveSpeedComponents, .. AttackParametersComponents,
        ],
        ["archetype.enemy.cultist.healer"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(AttackDistance), .. DistantAttackComponents,
            .. SimpleAttackParametersComponents, .. StaticBehaviorComponents,
        ],
        ["archetype.enemy.cultist.assassin"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. SimpleAttackParametersComponents, .. PathFinderComponents, .. SpurtBehaviorComponents,
        ],
        ["archetype.enemy.golem"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. AttackParametersComponents, .. PathFinderComponents, .. SimpleBehaviorComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.golem.red"] =
        [
            .. EnemyCore, typeof(StartMovementDelay), typeof(DestroyAmmoOnEndAttackTag), .. MoveSpeedComponents,
            .. NeighborAttackComponents, .. AttackParametersComponents, .. PathFinderComponents, .. HauntEnemyBehaviorComponents,
            .. FlyingMobsComponents,
        ],
        ["archetype.enemy.golem.boss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(StartMovementDelay), typeof(GolemBossBehaviorTag),
            typeof(GolemBossAttackCooldown), typeof(GolemBossMovementTag), typeof(GolemAttackStatus), typeof(AnimatedDeathTag),
            .. MoveSpeedComponents, .. NeighborAttackComponents, .. AttackParametersComponents, .. PathFinderComponents,
            .. MovingAttackComponents, .. BossComponents, .. FlyingMobsComponents,
        ],
        ["archetype.enemy.knight"] =
        [
            .. EnemyCore, .. MoveSpeedComponents, .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. DashAttackParametersComponents,
        ],
        ["archetype.enemy.knight.lord"] =
        [
            .. EnemyCore, .. MoveSpeedComponents, .. AttackTargetComponents, .. PathFinderComponents, .. MovingAttackComponents,
            .. DashAttackParametersComponents,
        ],
        ["archetype.enemy.knight.boss"] =
        [
            .. EnemyCore, typeof(FirstAttackDelay), typeof(AnimatedDeathTag), typeof(AttackDistance), typeof(AggressiveStateTag),
            typeof(StepsCooldown), typeof(KnightBossCastAreaAmmoParameters), typeof(KnightBossCastAmmoAroundParameters),
            typeof(KnightBossRandomAttackCooldown), typeof(IgnoreTrapsTag), .. MoveSpeedComponents, .. NeighborAttackComponents,
            .. AttackParametersComponents, .. PathFinderComponents, .. KnightBossBehaviorComponents, .. BossComponents,
        ],
        ["archetype.enemy.knight.girl"] =
        [
            typeof(InstanceId), typeof(FirstAttackDelay), typeof(AnimatedDeathTag), typeof(KnightBossGirlTag), .. EnemyComponents,
            .. SkillsComponents, .. WorldTransformComponents, .. DistantAttackComponents, .. AttackAnimatorComponents,
            .. AttackParametersComponents,
        ],
        ["archetype.enemy.imp.arms"] = [typeof(EnemyTag), typeof(ArmsTag), typeof(LinkedEntity), .. CanAttackComponents],
        ["archetype.enemy.imp.arm"] = [typeof(EnemyTag), typeof(ArmTag)],
        ["archetype.enemy.footArea"] = [typeof(FootAreaTag), typeof(CopyFromObject), .. EnemyComponents, .. WorldTransformComponents],
        ["archetype.character.healthBar"] = [typeof(HpBarTag)],
        ["archetype.character.scaleContainer"] = [typeof(ScaleContainerTag)],
        ["archetype.props"] = [typeof(PropsTag), typeof(InstanceId), typeof(Damage), typeof(CanReceiveDamage), typeof(PlayerTargetTag)],
        ["archetype.ammo.arrow"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), typeof(AmmoSkill),
            typeof(AmmoParentEntity), .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents,
            .. AmmoBlankDestroyComponents,
        ],
        ["archetype.projectile.power.arrow"] =
        [
            typeof(CopyToObject), typeof(DestroyOnImpact), typeof(InstanceId), typeof(AmmoSkill), typeof(AmmoParentEntity),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents,
        ],
        ["archetype.ammo.fire"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), typeof(AmmoSkill),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.invisible"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), typeof(AmmoSkill),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.cultist.healer"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), typeof(MoveToPlayerDirectionTag),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.girl.fire"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), typeof(MoveToPlayerDirectionTag),
            .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.knightBoss.single.ammo"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(DestroyOnImpact), .. WorldTransformComponents,
            .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.skeleton.aoe"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(AmmoSkill), typeof(DamageDistance),
            .. WorldTransformComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.near.attack"] =
        [
            typeof(AutoDispose), typeof(CopyFromObject), typeof(InstanceId), typeof(AmmoTimeDurationTag), .. WorldTransformComponents,
            .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.fireCast"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(LinkedEntity), typeof(AmmoTimeDurationTag),
            .. WorldTransformComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.fireCast.bullets"] =
        [
            typeof(AutoDispose), typeof(CopyFromObject), typeof(InstanceId), typeof(AmmoTimeDurationTag), .. WorldTransformComponents,
            .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.knight.cast.area.ammo"] =
        [
            typeof(AutoDispose), typeof(CopyToObject), typeof(InstanceId), typeof(LinkedEntity), typeof(AmmoTimeDurationTag),
            .. WorldTransformComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.knight.cast.area.ammo.bullets"] =
        [
            typeof(Ammo), typeof(AutoDispose), typeof(CopyFromObject), typeof(InstanceId), typeof(AmmoTimeDurationTag),
            typeof(AmmoParentEntity), typeof(AmmoDamageParameters), .. WorldTransformComponents, .. DamageComponents,
        ],
        ["archetype.golem.boss.ammo.rock"] =
        [
            typeof(CopyToObject), typeof(InstanceId), typeof(AmmoStopPosition), typeof(AmmoCanStopTag), typeof(AmmoStopState),
            typeof(AmmoGolemBossRockTag), .. WorldTransformComponents, .. MoveSpeedComponents, .. DamageComponents,
            .. AmmoBaseComponents,
        ],
        ["archetype.golemBoss.sphere.ammo"] =
        [
            typeof(CopyToObject), typeof(InstanceId), typeof(RadialMovementParameters), typeof(RadiusChangeCooldown),
            typeof(AmmoDestroyerTag), typeof(AmmoParentEntity), typeof(AmmoGolemBossSphereTag), .. WorldTransformComponents,
            .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.golem.red.sphere.ammo"] =
        [
            typeof(CopyToObject), typeof(InstanceId), typeof(RadialMovementParameters), typeof(RadiusChangeCooldown),
            typeof(AmmoDestroyerTag), typeof(AmmoParentEntity), typeof(AmmoSkill), typeof(AmmoDestroySkill), .. WorldTransformComponents,
            .. MoveSpeedComponents, .. DamageComponents, .. AmmoBlankDestroyComponents,
        ],
        ["archetype.ammo.ricochet.extenstion"] = [typeof(AmmoRicochetParameters)],
        ["archetype.ammo.kickBack.extenstion"] = [typeof(KickBackOnAttackParameters)],
        ["archetype.trap.spikes"] =
        [
            typeof(TrapTag), typeof(TrapTarget), typeof(InstanceId), typeof(AttackDistance), typeof(RoomInstanceId),
            typeof(CanBeBrokenTrapTag), .. WorldTransformComponents, .. DamageMaxHealthPercentageComponents,
            .. AttackParametersComponents,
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
        ["archetype.effects.stun"] =
        [
            typeof(StunEffectTag), typeof(BeforeEndActionTag), typeof(EffectInstantTriggerTag), .. EffectComponents,
        ],
        ["archetype.effects.burning"] =
        [
            typeof(DamageEffectTag), typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents,
        ],
        ["archetype.effects.frostbite"] =
        [
            typeof(DamageEffectTag), typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents,
        ],
        ["archetype.effects.bleeding"] =
        [
            typeof(DamageEffectTag), typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents,
        ],
        ["archetype.effects.poisoning"] =
        [
            typeof(DamageEffectTag), typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents,
        ],
        ["archetype.effects.heal"] = [typeof(HealEffectTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.death.damage"] =
        [
            typeof(DamageEffectAoeTag), typeof(EffectDeathTriggerTag), typeof(AoeEffectCircleArea), .. EffectComponents,
        ],
        ["archetype.effects.damage.aoe.circle"] =
        [
            typeof(DamageEffectAoeTag), typeof(EffectInstantTriggerTag), typeof(AoeEffectCircleArea), .. EffectComponents,
        ],
        ["archetype.effects.damage.aoe.rectangle"] =
        [
            typeof(DamageEffectAoeTag), typeof(EffectInstantTriggerTag), typeof(AoeEffectRectangleArea), .. EffectComponents,
        ],
        ["archetype.effects.trigger.instant"] =
        [
            typeof(EffectInstantTriggerTag), typeof(InstantTriggerEffect), .. EffectTriggersComponents,
        ],
        ["archetype.effects.trigger.attack"] = [typeof(EffectAttackTriggerTag), .. EffectTriggersComponents],
        ["archetype.effects.damage"] = [typeof(DamageEffectTag), typeof(EffectOverTimeTriggerTag), typeof(Damage), .. EffectComponents],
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
        ["archetype.effects.heal.allies"] = [typeof(HealAlliesEffectTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
        ["archetype.effects.teleport.random"] = [typeof(TeleportEffectTag), typeof(VfxEffectAction), .. EffectComponents],
        ["archetype.effects.lightning"] = [typeof(BeforeEndActionTag), typeof(EffectOverTimeTriggerTag), .. EffectComponents],
        ["archetype.effects.appearance"] = [typeof(BeforeEndActionTag), typeof(EffectInstantTriggerTag), .. EffectComponents],
    };
}
