/*
 * Builds a lookup from enemy id to the list of setup actions that give such an enemy its
 * components and buffers. Each row calls Enemy, which turns the named numbers into the usual
 * actions and puts the row's own parts after them; those parts are shared fields or come from
 * small helpers such as Dash and Keeps. Nothing touches an entity here, since a SetupAction is a
 * change to be run on one later. Static fields are filled from top to bottom, so the shared parts
 * must stay above the boss lists, and both above the table.
 */
using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>The values of each kind of enemy. In a level its health and speed come from the balance table.</summary>
internal static class EnemyRows
{
    /// <summary>How an attack slows its attacker down while it recovers.</summary>
    private const float Slowdown = -.3f;

    /// <summary>
    /// Parts without a number that differs by enemy, made once and shared by the rows, so a change
    /// here reaches each row that names the part. A row takes at most one of OnFoot, OverTraps and
    /// Flying, because all three fill the same PathfindingParameters, and exactly one of OneAttack
    /// and TwoAttacks. The second value of an attack element is its chance; .5 and 1 in TwoAttacks
    /// add up to 1.5, so they are not shares of one whole.
    /// </summary>
    private static readonly SetupAction
        Walks = new PathfinderHelper(-1).ToAddComponentAction(),
        OnFoot = new PathfindingParameters(false, false).ToAddComponentAction(),
        OverTraps = new PathfindingParameters(IsIgnoreTraps: true, false).ToAddComponentAction(),
        Flying = new PathfindingParameters(IsIgnoreTraps: true, false, IsFlying: true).ToAddComponentAction(),
        StartDelay = new StartMovementDelay(1.25f).ToAddComponentAction(),
        FirstDelay = new FirstAttackDelay(0, 1).ToAddComponentAction(),
        OneAttack = new AttackAnimationElement[] { new("Attack", 1) }.ToAddBufferAction(),
        TwoAttacks = new AttackAnimationElement[] { new("Attack", .5f), new("Attack2", 1) }.ToAddBufferAction(),
        Complex = new ComplexAttackParameters().ToAddComponentAction(),
        Jump = new JumpAttackParameters(.2f).ToAddComponentAction(),
        OneStrikeEach = new OptimalAttackQuantity(1).ToAddComponentAction(),
        CalmsDown = new AggressiveCooldown(3).ToAddComponentAction(),
        ShrugsOffStuns = new IgnoredEffect("effect.stun").ToAddBufferAction();

    /// <summary>
    /// Spread into the row of the golem boss, behind its ordinary parts. The 5 here is a cooldown
    /// in a component of its own and does not replace the cooldown of 1 that the row passes to
    /// Enemy. ShrugsOffStuns must already be filled when this list is made, or the list would hold
    /// a null.
    /// </summary>
    private static readonly SetupAction[] GolemBoss =
    [
        new GolemBossAttackCooldown(5).ToAddComponentAction(), new GolemAttackStatus(true).ToAddComponentAction(), ShrugsOffStuns,
    ];

    /// <summary>
    /// Spread into the row of the knight boss, which adds a general cooldown of 2 and a preparation
    /// of .5 through Enemy. The random attack cooldown of .5 is therefore a separate component
    /// beside AttackCooldown. The numbers go in by position, so check the order of the record's
    /// parameters before changing one.
    /// </summary>
    private static readonly SetupAction[] KnightBoss =
    [
        new BossKnightBehaviorParameters(2, 5, 2, 5, 30).ToAddComponentAction(),
        new StepsCooldown(2).ToAddComponentAction(),
        new KnightBossCastAreaAmmoParameters("enemy.knight.cast.area.ammo", "KnightCastAreaAmmo", 5).ToAddComponentAction(),
        new KnightBossCastAmmoAroundParameters("enemy.knight.boss.single.ammo", "KnightBossSingleAmmo", 30).ToAddComponentAction(),
        new KnightBossRandomAttackCooldown(.5f).ToAddComponentAction(),
        ShrugsOffStuns,
    ];

    /// <summary>
    /// The rows are written through the indexer, so a repeated id silently replaces the earlier row
    /// instead of failing. A number that a row leaves out yields no action at all: enemy.golem
    /// differs from its miniboss only in having no prepare, and so gets 14 actions where the
    /// miniboss gets 15. Rows without speed, such as enemy.cultist, get neither a move speed nor
    /// its multiplier. The lists are built once and handed out as they are, so readers must not
    /// write to them.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SetupAction[]> All = new Dictionary<string, SetupAction[]>
    {
        ["enemy.skeleton.stormtrooper.miniboss"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Spurt(1, 4, 5), Rest(1), OneStrikeEach, CalmsDown], health: 20,
            speed: 2.8f, attackSpeed: 1, prepare: .6f, cooldown: 3),
        ["enemy.imp.up.miniboss"] = Enemy(
            [Walks, Flying, FirstDelay, TwoAttacks, Keeps(5, 5, 7, 1, 4, 50), Rest(2), OneStrikeEach, CalmsDown], health: 18, speed: 4,
            attackSpeed: .5f, prepare: .5f, cooldown: 1.5f),
        ["enemy.cultist.mage.miniboss"] = Enemy(
            [FirstDelay, TwoAttacks, Range(5, 25), CalmsDown, SpawnsMob("enemy.skeleton")], health: 18, attackSpeed: .5f, prepare: .5f,
            cooldown: 5),
        ["enemy.golem.miniboss"] = Enemy(
            [Walks, OverTraps, StartDelay, FirstDelay, TwoAttacks, Keeps(3, 4.5f, 8, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 40, speed: 2, attackSpeed: .5f, prepare: .5f, cooldown: 3),
        ["enemy.golem.red.miniboss"] = Enemy(
            [Walks, OverTraps, StartDelay, FirstDelay, TwoAttacks, Keeps(3, 2.5f, 8, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 40, speed: 2, attackSpeed: .4f, prepare: .5f, cooldown: 3),
        ["enemy.dog.miniboss"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Keeps(1, 1.5f, 5, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 20, speed: 2.8f, attackSpeed: .5f, prepare: .5f, cooldown: 3),
        ["enemy.imp"] = Enemy([Flying, TwoAttacks, Dash(6.5f, 1)], health: 18, speed: 4, attackSpeed: .8f, prepare: .5f, cooldown: 1.5f),
        ["enemy.imp.black"] = Enemy(
            [Flying, TwoAttacks, Dash(6.5f, 1)], health: 30, speed: 4, attackSpeed: .8f, prepare: .5f, cooldown: 1.5f),
        ["enemy.imp.black.boss"] = Enemy(
            [Flying, TwoAttacks, Dash(10, 2.5f)], health: 30, speed: 4, attackSpeed: .8f, prepare: .5f, cooldown: 1.5f),
        ["enemy.imp.up"] = Enemy(
            [Flying, FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.imp.sublime"] = Enemy(
            [Flying, FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.skeleton"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.skeleton.warrior"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.skeleton.ancient.warrior"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.skeleton.titan"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.skeleton.god.bones"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.skeleton.stormtrooper"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Complex], health: 20, speed: 2.8f, attackSpeed: 3.3333f, prepare: .3f),
        ["enemy.dog"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Keeps(1, 1.5f, 5, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 20, speed: 2.8f, attackSpeed: .5f, prepare: .5f, cooldown: 3),
        ["enemy.rat"] = Enemy([FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 2, prepare: .5f, cooldown: 1),
        ["enemy.alpha.rat"] = Enemy([FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.shaggy.rat"] = Enemy([FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.shaggy.rat.warrior"] = Enemy(
            [FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.rat.tutorial"] = Enemy([FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 2, prepare: .5f, cooldown: 1),
        ["enemy.shaggy.rat.tutorial"] = Enemy(
            [FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.shaggy.rat.warrior.tutorial"] = Enemy(
            [FirstDelay, TwoAttacks, Complex], health: 20, speed: 3, attackSpeed: 1.5f, prepare: .5f, cooldown: 1),
        ["enemy.slime"] = Enemy(
            [FirstDelay, TwoAttacks, Complex, Passives("green.slime.ability.passive.toxic")], health: 24, speed: 3.1f, attackSpeed: 2,
            prepare: .5f, cooldown: 1),
        ["enemy.slime.red"] = Enemy(
            [FirstDelay, TwoAttacks, Complex, Passives("green.slime.red.ability.passive.toxic", "green.slime.ability.passive.acid.trail")],
            health: 24, speed: 3.1f, attackSpeed: 2, prepare: .5f, cooldown: 1),
        ["enemy.slime.boss.red"] = Enemy(
            [FirstDelay, TwoAttacks, Complex, Passives("green.slime.red.ability.passive.toxic", "green.slime.ability.passive.acid.trail")],
            health: 24, speed: 3.1f, attackSpeed: 2, prepare: .5f, cooldown: 1),
        ["enemy.slimesmall"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Jump], health: 20, speed: 2.8f, attackSpeed: 2, prepare: .5f),
        ["enemy.slime.big"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Jump], health: 20, speed: 2.8f, attackSpeed: 2, prepare: .5f),
        ["enemy.slime.small.red"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Jump, Passives("green.slime.ability.passive.toxic")], health: 20,
            speed: 2.8f, attackSpeed: 2, prepare: .5f),
        ["enemy.slime.big.red"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Jump, Passives("green.slime.ability.passive.toxic")], health: 20,
            speed: 2.8f, attackSpeed: 2, prepare: .5f),
        ["enemy.golem"] = Enemy(
            [Walks, OverTraps, StartDelay, FirstDelay, TwoAttacks, Keeps(3, 4.5f, 8, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 40, speed: 2, attackSpeed: .5f, cooldown: 3),
        ["enemy.golem.red"] = Enemy(
            [Walks, OverTraps, StartDelay, FirstDelay, TwoAttacks, Keeps(3, 2.5f, 8, 1, 3, 60), Rest(2), OneStrikeEach, CalmsDown],
            health: 40, speed: 2, attackSpeed: .4f, cooldown: 3),
        ["enemy.golem.boss"] = Enemy(
            [Walks, OverTraps, StartDelay, FirstDelay, TwoAttacks, .. GolemBoss], health: 1500, speed: 3, attackSpeed: 1.25f, cooldown: 1),
        ["enemy.cultist"] = Enemy(
            [FirstDelay, TwoAttacks, Range(5, 25), CalmsDown, SpawnsMob("enemy.skeleton")], health: 18, attackSpeed: .5f, prepare: .5f,
            cooldown: 5),
        ["enemy.cultist.assassin"] = Enemy(
            [Walks, OnFoot, StartDelay, FirstDelay, TwoAttacks, Spurt(1, 4, 5), Rest(1), OneStrikeEach, CalmsDown], health: 20,
            speed: 2.8f, attackSpeed: 1, prepare: .5f, cooldown: 3),
        ["enemy.cultist.mage"] = Enemy(
            [Walks, OverTraps, FirstDelay, TwoAttacks, Complex], health: 18, speed: 2, attackSpeed: 1.429f, prepare: .5f),
        ["enemy.cultist.healer"] = Enemy(
            [FirstDelay, TwoAttacks, Range(5, 25), CalmsDown], health: 18, attackSpeed: .5f, prepare: .5f, cooldown: 5),
        ["enemy.cultist.high.mage"] = Enemy(
            [Walks, OverTraps, FirstDelay, TwoAttacks, Complex], health: 18, speed: 2, attackSpeed: 1.429f, prepare: .5f),
        ["enemy.cultist.elder.mage"] = Enemy(
            [Walks, OverTraps, FirstDelay, TwoAttacks, Complex], health: 18, speed: 2, attackSpeed: 1.429f, prepare: .5f),
        ["enemy.cultist.avatar"] = Enemy(
            [Walks, OverTraps, FirstDelay, TwoAttacks, Complex], health: 18, speed: 2, attackSpeed: 1.429f, prepare: .5f),
        ["enemy.cultist.boss.avatar"] = Enemy(
            [Walks, OverTraps, FirstDelay, TwoAttacks, Complex], health: 18, speed: 2, attackSpeed: 1.429f, prepare: .5f),
        ["enemy.knight"] = Enemy(
            [Walks, OnFoot, OneAttack, Dash(8, 1)], health: 95, speed: 4.2f, attackSpeed: 1, prepare: .65f, cooldown: 2),
        ["enemy.knight.lord"] = Enemy(
            [Walks, OnFoot, OneAttack, Dash(8, 2.5f)], health: 95, speed: 4.2f, attackSpeed: 1, prepare: .65f, cooldown: 2),
        ["enemy.knight.boss"] = Enemy(
            [Walks, OnFoot, FirstDelay, OneAttack, OneStrikeEach, .. KnightBoss], health: 95, speed: 4.2f, attackSpeed: 1, prepare: .5f,
            cooldown: 2),
        ["enemy.knight.girl"] = Enemy([FirstDelay, TwoAttacks, Range(5, 20)], attackSpeed: 5, prepare: .5f, cooldown: 3.5f),
    };

    /// <summary>
    /// Puts the common values first and the row's own parts last. Only the attack speed is set for
    /// every enemy, as 1 if the row is silent; the others appear when given. Speed brings two
    /// actions, the speed itself and a multiplier with base 1, least boost .2 and greatest 2.5. For
    /// enemy.imp that makes six actions from five numbers, and with Flying, TwoAttacks and Dash
    /// nine in all. enemy.knight.girl has no health or speed and ends with six.
    /// </summary>
    private static SetupAction[] Enemy(
        SetupAction[] more, float? health = null, float? speed = null, float attackSpeed = 1, float? prepare = null, float? cooldown = null) =>
    [
        .. Given(health, static value => new Health(value).ToAddComponentAction()),
        .. Given(speed, static value => new MoveSpeed(value).ToAddComponentAction()),
        .. Given(speed, static _ => new MoveSpeedMultiplier(1, .2f, 2.5f).ToAddComponentAction()),
        new AttackSpeedMultiplier(attackSpeed).ToAddComponentAction(),
        .. Given(prepare, static value => new AttackPrepareDuration(value).ToAddComponentAction()),
        .. Given(cooldown, static value => new AttackCooldown(value, Slowdown).ToAddComponentAction()),
        .. more,
    ];

    /// <summary>
    /// Gives a list of one or none, so that Enemy can spread it without a branch. Only null counts
    /// as left out: a 0 still makes an action that sets 0. The value is tested when the row is
    /// built, not when the action runs.
    /// </summary>
    private static SetupAction[] Given(float? value, Func<float, SetupAction> make) => value is { } given ? [make(given)] : [];

    /// <summary>
    /// Both numbers are plain floats, so swapping them would still compile. The black imp's boss
    /// dashes 10 with a radius of 2.5 against 6.5 and 1 for the common one, while the knight lord
    /// changes only the radius.
    /// </summary>
    private static SetupAction Dash(float distance, float radius) => new DashAttackParameters(distance, radius).ToAddComponentAction();

    /// <summary>
    /// Sets both ends of the attack distance, nearer one first, as in 5 to 25 for the cultists that
    /// have no speed. Nothing here checks the order.
    /// </summary>
    private static SetupAction Range(float from, float to) => new AttackDistance(from, to).ToAddComponentAction();

    /// <summary>
    /// Takes three distances, two whole-number differences and an angle, all by position. In each
    /// row the aggressive distance is the largest, but the attack distance may lie on either side
    /// of the optimal one: the golem has 4.5 against 3, the red golem 2.5 against 3.
    /// </summary>
    private static SetupAction Keeps(float optimal, float attack, float aggressive, int lessDiff, int moreDiff, float angle) =>
        new BehaviorParameters(optimal, attack, aggressive, lessDiff, moreDiff, angle).ToAddComponentAction();

    /// <summary>
    /// The distances rise in the rows that use it: 1 to attack, 4 to spurt, 5 to turn aggressive.
    /// These rows take Spurt in place of Keeps, not beside it.
    /// </summary>
    private static SetupAction Spurt(float attack, float spurt, float aggressive) =>
        new SpurtBehaviorParameters(attack, spurt, aggressive).ToAddComponentAction();

    /// <summary>
    /// A distance, not a time; the pause after an attack is the cooldown given to Enemy. Rows with
    /// Spurt use 1 and rows with Keeps use 2.
    /// </summary>
    private static SetupAction Rest(float distance) => new RestWalkParameters(distance).ToAddComponentAction();

    /// <summary>
    /// Puts all ids into one component, so an enemy with several passives must name them in a
    /// single call, as the red slime does with its two. Two calls would make two actions for the
    /// same component, not one joined list.
    /// </summary>
    private static SetupAction Passives(params string[] ids) => new CharacterPassiveAbilitiesIds(ids).ToAddComponentAction();

    /// <summary>
    /// The mob is named by its id, here enemy.skeleton, which is also a key of the table. The id is
    /// not looked up at this point, so a misspelt one passes unnoticed here.
    /// </summary>
    private static SetupAction SpawnsMob(string mob) => new SpawnMobAfterAttack(mob).ToAddComponentAction();
}
