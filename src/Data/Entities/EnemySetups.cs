using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>What enemies of one family have in common, beside what their archetype and their mind give them.</summary>
internal static class EnemySetups
{
    public const string Toxic = "green.slime.ability.passive.toxic", StrongToxic = "green.slime.red.ability.passive.toxic",
        AcidTrail = "green.slime.ability.passive.acid.trail";

    /// <summary>How a thrower slows down while it recovers from its attack.</summary>
    private const float Slowdown = -.3f;

    private static readonly SetupAction
        CrossesTraps = new PathfindingParameters(IsIgnoreTraps: true, false).ToAddComponentAction(),
        ComesSlowly = new StartMovementDelay(1.25f).ToAddComponentAction(),
        StrikesOnce = new OptimalAttackQuantity(1).ToAddComponentAction(),
        CalmsDown = new AggressiveCooldown(3).ToAddComponentAction(),
        ShrugsOffStuns = new IgnoredEffect("effect.stun").ToAddBufferAction();

    public static SetupAction Flies { get; } = new PathfindingParameters(IsIgnoreTraps: true, false, IsFlying: true).ToAddComponentAction();

    public static SetupAction[] Swordsman { get; } = Warns(.3f, ComesSlowly);

    public static SetupAction[] Mage { get; } = Warns(.5f, CrossesTraps);

    /// <summary>Casts from where it has appeared, always at least as far as heroes shoot: it cannot come.</summary>
    public static SetupAction[] Rooted { get; } = Attacks(pace: .5f, warning: .5f, new AttackDistance(8, 25).ToAddComponentAction());

    public static SetupAction[] Sniper { get; } = Attacks(
        pace: .5f, warning: .5f, Flies, Rests(1.5f), KeepsAt(5, attack: 5, aggressive: 7, 1, 4, 50), StrikesOnce, CalmsDown, StaysWithin(2));

    public static SetupAction[] Hound { get; } = Attacks(
        pace: .5f, warning: .5f, ComesSlowly, KeepsAt(1, attack: 1.5f, aggressive: 5, 1, 3, 60), StaysWithin(2));

    public static SetupAction[] GolemBoss { get; } = Attacks(
        pace: 1.25f, warning: 0, CrossesTraps, ComesSlowly, Rests(1), new GolemBossAttackCooldown(5).ToAddComponentAction(),
        new GolemAttackStatus(true).ToAddComponentAction(), ShrugsOffStuns);

    public static SetupAction[] KnightBoss { get; } = Attacks(
        pace: 1, warning: .5f, Rests(2), StrikesOnce, new BossKnightBehaviorParameters(2, 5, 2, 5, 30).ToAddComponentAction(),
        new StepsCooldown(2).ToAddComponentAction(),
        new KnightBossCastAreaAmmoParameters("enemy.knight.cast.area.ammo", "KnightCastAreaAmmo", 5).ToAddComponentAction(),
        new KnightBossCastAmmoAroundParameters("enemy.knight.boss.single.ammo", "KnightBossSingleAmmo", 30).ToAddComponentAction(),
        new KnightBossRandomAttackCooldown(.5f).ToAddComponentAction(), ShrugsOffStuns);

    /// <summary>One whose mind, in the table of behaviours, does the rest.</summary>
    /// <param name="seconds">How long it announces a blow. 0 is one second.</param>
    public static SetupAction[] Warns(float seconds, params SetupAction[] more) => [new AttackPrepareDuration(seconds).ToAddComponentAction(), .. more];

    /// <summary>One that jumps at the hero for half a second.</summary>
    public static SetupAction[] Leaps(params SetupAction[] more) =>
        Warns(.5f, [new AttackSpeedMultiplier(2).ToAddComponentAction(), ComesSlowly, .. more]);

    /// <summary>Strikes who is near, and rushes at who is not.</summary>
    public static SetupAction[] Charger(float warning) => Attacks(
        pace: 1, warning, ComesSlowly, new SpurtBehaviorParameters(1, 4, 5).ToAddComponentAction(), CalmsDown, StaysWithin(1));

    public static SetupAction[] Thrower(float warning) => Attacks(
        pace: .5f, warning, CrossesTraps, ComesSlowly, Rests(3), KeepsAt(3, attack: 4.5f, aggressive: 8, 1, 3, 60), StrikesOnce, CalmsDown,
        StaysWithin(2));

    public static SetupAction[] Whirler(float warning) => Attacks(
        pace: .4f, warning, CrossesTraps, ComesSlowly, KeepsAt(3, attack: 2.5f, aggressive: 8, 1, 3, 60), StaysWithin(2));

    public static SetupAction Dashes(float distance, float radius) => new DashAttackParameters(distance, radius).ToAddComponentAction();

    public static SetupAction Passives(params string[] ids) => new CharacterPassiveAbilitiesIds(ids).ToAddComponentAction();

    /// <summary>One without a mind: the tags of its archetype drive it.</summary>
    private static SetupAction[] Attacks(float pace, float warning, params SetupAction[] more) => Warns(
        warning,
        [
            new AttackSpeedMultiplier(pace).ToAddComponentAction(),
            new AttackAnimationElement[] { new("Attack", .5f), new("Attack2", 1) }.ToAddBufferAction(), .. more,
        ]);

    private static SetupAction Rests(float seconds) => new AttackCooldown(seconds, Slowdown).ToAddComponentAction();

    private static SetupAction KeepsAt(float optimal, float attack, float aggressive, int lessDiff, int moreDiff, float angle) =>
        new BehaviorParameters(optimal, attack, aggressive, lessDiff, moreDiff, angle).ToAddComponentAction();

    private static SetupAction StaysWithin(float distance) => new RestWalkParameters(distance).ToAddComponentAction();
}
