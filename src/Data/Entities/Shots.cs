using Brevane.Tarnwick.Data.ECS;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Data.Entities;

/// <summary>The families of shots that enemies send out. Each is as strong as who shoots it.</summary>
internal static class Shots
{
    public static SetupAction EndsAtWalls { get; } = new DestroyOnImpact(DestroyOnWalls: true, DestroyOnProps: false).ToAddComponentAction();

    /// <summary>Only calls others down, and is on nobody's side.</summary>
    public static SetupAction[] Circle { get; } = [Single, Lasts(5)];

    public static SetupAction[] Stone { get; } = [.. Flying(7.5f, reach: 1), Lasts(5), EndsAtWalls];

    public static SetupAction[] Rock { get; } = Flying(15, reach: 1.5f);

    /// <summary>Circles about its golem, at a speed that no effect changes, and bursts.</summary>
    public static SetupAction[] Sphere { get; } =
        [.. Flying(2.5f, reach: .6f), new MoveSpeedMultiplier(1).ToAddComponentAction(), Casts("skill.damage.aoe")];

    /// <summary>A bite, stab or blow: nobody sees it fly.</summary>
    public static SetupAction[] Bite(float reach, string? skill = null) => Bolt(9, reach, skill, seconds: .1f);

    public static SetupAction[] Bolt(float speed, float reach, string? skill = null, float seconds = 5) =>
        [.. Flying(speed, reach), Lasts(seconds), EndsAtWalls, .. skill is null ? [] : new[] { Casts(skill) }];

    /// <summary>Strikes all in front of the attacker at once, by its skill.</summary>
    public static SetupAction[] Sweep(string skill) => [.. Landing(reach: 5, seconds: 0), Casts(skill)];

    /// <summary>What comes down where a circle has warned.</summary>
    public static SetupAction[] Landing(float reach, float seconds) => [Single, AgainstHeroes, Reaches(reach), Lasts(seconds)];

    public static SetupAction[] Flying(float speed, float reach) =>
    [
        Single, AgainstHeroes, Reaches(reach), new MoveSpeed(speed).ToAddComponentAction(),
        new MoveSpeedMultiplier(1, .2f, 2.5f).ToAddComponentAction(),
    ];

    /// <summary>How much, its shooter decides.</summary>
    public static SetupAction HurtsAs(DamageSource source) => new Damage(0, DamageType.Base, source).ToAddBufferAction();

    private static SetupAction Single => new AmmoDamageParameters(true).ToAddComponentAction();

    private static SetupAction AgainstHeroes => new EnemyTargetTag().ToAddComponentAction(addOnlyIfExists: false);

    private static SetupAction Reaches(float distance) => new DamageDistance(distance).ToAddComponentAction();

    private static SetupAction Lasts(float seconds) => new AutoDispose(seconds).ToAddComponentAction();

    private static SetupAction Casts(string skill) => new AmmoSkill(skill).ToAddComponentAction();
}
