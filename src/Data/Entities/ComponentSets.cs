/*
 * Builds named lists of component types, small ones first, and larger ones by spreading the small
 * ones into them. A spread copies the elements once, while the class is initialised, so each list
 * is flat and stands on its own afterwards. Static fields get their values from top to bottom: a
 * list has to stand below those it spreads, or it would find null there and the class would fail
 * to initialise. A type added to a small list reaches the lists that spread it, directly or
 * through another. Some lists overlap, and nothing here drops the repeats when two are joined.
 */
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>What several kinds of entities have in common: the words in which <see cref="Archetypes"/> tells what each of them has.</summary>
internal static class ComponentSets
{
    public static readonly ComponentType[] WorldTransformComponents = [typeof(Rotation), typeof(Position)];

    public static readonly ComponentType[] MoveComponents = [typeof(MoveDirection), typeof(CharacterScaledDirection)];

    /// <summary>
    /// Six types with the two of MoveComponents, so whoever takes this list needs no MoveComponents
    /// beside it.
    /// </summary>
    public static readonly ComponentType[] MoveSpeedComponents =
    [
        typeof(MoveSpeed), typeof(MoveSpeedMultiplier), typeof(MoveSpeedMultiplierModifier), typeof(MoveSpeedMultiplierChangedTag),
        .. MoveComponents,
    ];

    public static readonly ComponentType[] DamageComponents = [typeof(Damage), typeof(DamageDistance)];

    public static readonly ComponentType[] AmmoBaseComponents =
    [
        typeof(Ammo), typeof(PrevTarget), typeof(AmmoDamageParameters), typeof(AmmoParentEntity),
    ];

    public static readonly ComponentType[] AmmoBlankDestroyComponents = [typeof(AmmoBlankDestroyTag), .. AmmoBaseComponents];

    /// <summary>
    /// DamageDistance stands in DamageComponents too, so joining the two lists names it twice.
    /// </summary>
    public static readonly ComponentType[] DamageMaxHealthPercentageComponents = [typeof(DamageMaxHealth), typeof(DamageDistance)];

    public static readonly ComponentType[] CanAttackComponents = [typeof(CanAttackTag)];

    public static readonly ComponentType[] MovingAttackComponents = [typeof(CanMoveTag)];

    /// <summary>
    /// Comes to five types: the two written here, CanAttackTag, Damage and DamageDistance. The
    /// distant and the neighbor attack both build on it.
    /// </summary>
    public static readonly ComponentType[] AttackTargetComponents =
    [
        typeof(NearestTarget), typeof(CharacterAttackDirection), .. CanAttackComponents, .. DamageComponents,
    ];

    /// <summary>
    /// Spread into the four lists of attack parameters below and also into the distant and the
    /// neighbor attack, so joining one of each kind repeats both types.
    /// </summary>
    public static readonly ComponentType[] AttackParametersComponents = [typeof(AttackPrepareDuration), typeof(AttackCooldown)];

    public static readonly ComponentType[] SimpleAttackParametersComponents =
    [
        typeof(SimpleAttackParameters), .. AttackParametersComponents,
    ];

    public static readonly ComponentType[] ComplexAttackParametersComponents =
    [
        typeof(ComplexAttackParameters), .. AttackParametersComponents,
    ];

    public static readonly ComponentType[] JumpAttackParametersComponents = [typeof(JumpAttackParameters), .. AttackParametersComponents];

    public static readonly ComponentType[] DashAttackParametersComponents = [typeof(DashAttackParameters), .. AttackParametersComponents];

    /// <summary>
    /// Eight types: the tag, five from AttackTargetComponents and two from
    /// AttackParametersComponents. NeighborAttackComponents differs from it in the tag alone.
    /// </summary>
    public static readonly ComponentType[] DistantAttackComponents =
    [
        typeof(DistantAttackTag), .. AttackTargetComponents, .. AttackParametersComponents,
    ];

    public static readonly ComponentType[] RestWalkBehaviorComponents = [typeof(RestWalkTag), typeof(RestWalkParameters)];

    /// <summary>
    /// Ten types, once CanMoveTag and the two of the rest walk are spread in.
    /// </summary>
    public static readonly ComponentType[] SimpleBehaviorComponents =
    [
        typeof(BehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(OptimalAttackQuantity), typeof(AttackPositionStatus), typeof(SimpleEnemyBehaviorTag), .. MovingAttackComponents,
        .. RestWalkBehaviorComponents,
    ];

    /// <summary>
    /// Has neither CanMoveTag nor the rest walk nor any cooldown, unlike the simple, spurt and
    /// haunt behaviors.
    /// </summary>
    public static readonly ComponentType[] StaticBehaviorComponents = [typeof(StaticEnemyBehaviorTag), typeof(AttackPositionStatus)];

    /// <summary>
    /// Nine types: compared with SimpleBehaviorComponents it has its own parameters and tag, and no
    /// OptimalAttackQuantity.
    /// </summary>
    public static readonly ComponentType[] SpurtBehaviorComponents =
    [
        typeof(SpurtBehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(AttackPositionStatus), typeof(SpurtBehaviorTag), .. MovingAttackComponents, .. RestWalkBehaviorComponents,
    ];

    /// <summary>
    /// Equal to SimpleBehaviorComponents but for the tag. The common types are written out in both,
    /// so a change to one list does not reach the other.
    /// </summary>
    public static readonly ComponentType[] HauntEnemyBehaviorComponents =
    [
        typeof(BehaviorParameters), typeof(AggressiveCooldown), typeof(IdleStateCooldown), typeof(AggressivePositionStatus),
        typeof(OptimalAttackQuantity), typeof(AttackPositionStatus), typeof(HauntEnemyBehaviorTag), .. MovingAttackComponents,
        .. RestWalkBehaviorComponents,
    ];

    /// <summary>
    /// Keeps CanMoveTag but has no cooldowns and no rest walk, so code that asks for those
    /// components will not find them through this list.
    /// </summary>
    public static readonly ComponentType[] KnightBossBehaviorComponents =
    [
        typeof(BossKnightBehaviorParameters), typeof(AggressivePositionStatus), typeof(OptimalAttackQuantity),
        typeof(AttackPositionStatus), typeof(KnightBossBehaviorTag), .. MovingAttackComponents,
    ];

    public static readonly ComponentType[] BossComponents = [typeof(BossTag)];

    public static readonly ComponentType[] NeighborAttackComponents =
    [
        typeof(NeighborAttackTag), .. AttackTargetComponents, .. AttackParametersComponents,
    ];

    /// <summary>
    /// Comes in through EnemyTargetComponents and PlayerTargetComponents alike, so an entity with
    /// either needs no second mention of it, and joining both repeats its five types.
    /// </summary>
    public static readonly ComponentType[] ReceiveDamageComponents =
    [
        typeof(Health), typeof(HealPercentage), typeof(CanReceiveDamage), typeof(IgnoredEffect), typeof(HealAbsolut),
    ];

    public static readonly ComponentType[] PlayerComponents = [typeof(PlayerTag)];

    public static readonly ComponentType[] MainPlayerComponents = [typeof(MainPlayerTag), typeof(InteractionBlocker), .. PlayerComponents];

    public static readonly ComponentType[] EnemyComponents = [typeof(EnemyTag), typeof(InteractionBlocker), typeof(RoomInstanceId)];

    public static readonly ComponentType[] SkillsComponents = [typeof(SkillElement)];

    public static readonly ComponentType[] EnemyTargetComponents = [typeof(EnemyTargetTag), .. ReceiveDamageComponents];

    public static readonly ComponentType[] PlayerTargetComponents = [typeof(PlayerTargetTag), .. ReceiveDamageComponents];

    public static readonly ComponentType[] AnimatorComponents = [typeof(AnimationState), typeof(AnimationStateChangedTag)];

    /// <summary>
    /// CanAttackTag comes from here as well as through AttackTargetComponents: taking it out of one
    /// list does not take it from a unit that has both.
    /// </summary>
    public static readonly ComponentType[] AttackAnimatorComponents =
    [
        typeof(AttackSpeedMultiplier), typeof(AttackSpeedMultiplierChangedTag), typeof(AttackAnimationElement), .. AnimatorComponents,
        .. CanAttackComponents,
    ];

    /// <summary>
    /// The same two types as AnimatorComponents, but written out: a type added there does not reach
    /// the player's lists.
    /// </summary>
    public static readonly ComponentType[] PlayerAnimatorComponents = [typeof(AnimationState), typeof(AnimationStateChangedTag)];

    public static readonly ComponentType[] PlayerAttackAnimatorComponents =
    [
        typeof(AttackSpeedMultiplier), typeof(AttackSpeedMultiplierChangedTag), typeof(AttackAnimationElement),
        .. PlayerAnimatorComponents, .. CanAttackComponents,
    ];

    public static readonly ComponentType[] PathFinderComponents =
    [
        typeof(MovementPositionContainer), typeof(PathfinderHelper), typeof(PathPosition), typeof(TargetMovementPosition),
        typeof(PathfindingParameters),
    ];

    public static readonly ComponentType[] EffectComponents =
    [
        typeof(EffectTag), typeof(EffectCaster), typeof(EffectTarget), typeof(EffectActionChance), typeof(EffectData),
    ];

    public static readonly ComponentType[] EffectTriggersComponents = [typeof(EffectTriggerTag), typeof(EffectTriggerCaster)];

    public static readonly ComponentType[] FlyingMobsComponents = [typeof(IgnoreTrapsTag)];
}
